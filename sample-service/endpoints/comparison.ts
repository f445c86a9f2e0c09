/*
 * Answers what two teams did before they met: earlier meetings, duels of teams and managers,
 * streaks and form. Each endpoint looks up the match by its id and hands it on with the present
 * time. The helpers then cut that time off at kick-off, so an old match keeps its comparison while
 * a coming one is compared as of now.
 */
import { eventObject, idOfCustomId } from '../objects/event'
import { meetingsOf, resultsOfTeam } from '../world/fixtures'
import { average, outcomeFor, recentRatings } from '../world/form'
import { managerOf } from '../world/managers'
import type { Match } from '../world/match'
import { standingsOf } from '../world/standings'
import { rowsOf, type Streak, sharesOf } from '../world/streaks'
import type { Team } from '../world/teams'
import { type Endpoints, found } from './endpoint'
import { knownMatch } from './match'

/** Comparisons tell how things stood before kick-off, also when the match is long over. */
const before = (match: Match, now: number) => Math.min(match.start, now)

const earlierMeetings = (match: Match, now: number) =>
  meetingsOf(match.home, match.away, before(match, now))

/**
 * Counts from the view of `home`, the home team of the match being compared, wherever a meeting
 * was played. Outcomes W, L, W, D give two home wins, one draw and one away win. Without meetings
 * there is no duel at all, rather than three zeros.
 */
function duel(home: Team, meetings: Match[]) {
  if (meetings.length === 0) return undefined
  const outcomes = meetings.map((match) => outcomeFor(home, match))
  const count = (outcome: string) => outcomes.filter((each) => each === outcome).length
  return { homeWins: count('W'), draws: count('D'), awayWins: count('L') }
}

/** Only matches in which both managers were with their teams already. */
function managerDuel({ home, away }: Match, meetings: Match[], time: number) {
  const one = managerOf(home, time)
  const other = managerOf(away, time)
  if (!one || !other) return undefined
  // Managers are compared by identity, so `managerOf` has to return the same object for the same
  // manager at both times.
  const isTheirs = (meeting: Match) =>
    managerOf(home, meeting.start) === one && managerOf(away, meeting.start) === other
  // When no meeting passes the filter, `duel` gives undefined here too.
  return duel(home, meetings.filter(isTheirs))
}

const of = (team: 'home' | 'away' | 'both', streaks: Streak[]) =>
  streaks.map((streak) => ({ ...streak, team }))

function streaks(match: Match, now: number) {
  const { home, away } = match
  // Streaks look at no more than the last twelve results of a team.
  const lastOf = (team: Team) => resultsOfTeam(team, before(match, now), 12)
  const [homeLast, awayLast] = [lastOf(home), lastOf(away)]
  // Shares of the meetings concern both teams alike, so they are worked out once and marked
  // `both`, while the rows are told for each team.
  const meetings = earlierMeetings(match, now)
  return {
    general: [
      ...of('home', [...rowsOf(home, homeLast), ...sharesOf(home, homeLast)]),
      ...of('away', [...rowsOf(away, awayLast), ...sharesOf(away, awayLast)]),
    ],
    head2head: [
      ...of('home', rowsOf(home, meetings)),
      ...of('away', rowsOf(away, meetings)),
      ...of('both', sharesOf(home, meetings)),
    ],
  }
}

/**
 * The table, the last five results and the ratings are all taken at the same moment. A team that
 * is not in the table has index -1, which gives position 0 and "0" points. Without ratings a dash
 * takes the place of the average.
 */
function pregameForm(match: Match, team: Team, now: number) {
  const time = before(match, now)
  const rows = standingsOf(match.season, match.stage, time)
  const place = rows.findIndex((row) => row.team === team)
  const ratings = [...recentRatings(team, time).values()]
  return {
    position: place + 1,
    value: `${rows[place]?.points ?? 0}`,
    form: resultsOfTeam(team, time, 5).map((result) => outcomeFor(team, result)),
    avgRating: ratings.length ? average(ratings).toFixed(2) : '-',
  }
}

/** What the two teams of a match did before it. */
export const comparisonEndpoints: Endpoints = {
  '/event/{id}/h2h': ({ now }, id) =>
    found(knownMatch(id, now), (match) => {
      const meetings = earlierMeetings(match, now)
      return {
        teamDuel: duel(match.home, meetings),
        managerDuel: managerDuel(match, meetings, before(match, now)),
      }
    }),
  '/event/{customId}/h2h/events': ({ now }, customId) =>
    found(knownMatch(idOfCustomId(customId), now), (match) => ({
      events: earlierMeetings(match, now).map((meeting) => eventObject(meeting, now)),
    })),
  '/event/{id}/team-streaks': ({ now }, id) =>
    found(knownMatch(id, now), (match) => streaks(match, now)),
  '/event/{id}/pregame-form': ({ now }, id) =>
    found(knownMatch(id, now), (match) => ({
      label: 'Pts',
      homeTeam: pregameForm(match, match.home, now),
      awayTeam: pregameForm(match, match.away, now),
    })),
}
