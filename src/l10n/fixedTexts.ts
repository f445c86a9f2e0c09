import { errorMessage } from '../data/request'

/**
 * Texts that read the same in every language: no catalogue has them. What a catalogue has is asked
 * for with `text`.
 */
export const fixed = {
  back: 'Back',
  bestPlayers: 'Best Players',
  defendingStatistics: 'Defending Stats',
  duelsStatistics: 'Duels Stats',
  end: '- E N D -',
  error: errorMessage,
  generalStatistics: 'General Stats',
  headToHeadStreaks: 'Head 2 Head Streaks',
  highContrast: 'High Contrast',
  highContrastDetail: 'Enable a darker dark theme',
  home: 'Home',
  lastMeetings: 'LAST MEETINGS',
  lastMeetingsByTeam: 'LAST MEETINGS BY TEAM',
  linkCopied: 'Link copied',
  linkNotShared: 'The link could not be shared',
  live: 'LIVE',
  managerDuel: 'Manager H2H',
  missingPlayers: 'Players Injuries and Suspensions',
  newsError: 'AN ERROR OCCURRED',
  noneLive: 'Live 0',
  moreShots: 'Shots Extras',
  passesStatistics: 'Passes Stats',
  previousMatches: 'Previous Matches',
  showAll: 'Show all',
  substitutes: 'Players Substitute',
  trendCompetitions: 'TREND COMPETITIONS',
  tryAgain: 'Try again',
  tryAgainLeague: 'Try again League',
} as const
