import { countOf, goalsOf, kicksScored } from '../world/course'
import type { Match } from '../world/match'
import { refereeOf } from '../world/referees'
import { resultOf } from '../world/result'
import { type State, stateOf } from '../world/state'
import { seasonObject, sport, tournamentObject } from './competition'
import { countryObject, shortTeam, teamInMatch, venueObject } from './team'

function scoreObject({ moments, periods }: State, isHome: boolean) {
  const goals = goalsOf(moments, isHome)
  const isShootOut = periods.at(-1)?.description === 'Penalties'
  return {
    current: goals,
    display: goals,
    ...(isShootOut && { penalties: kicksScored(moments, isHome) }),
  }
}

function winnerCode(match: Match): 1 | 2 | 3 {
  const { lead } = resultOf(match)
  return lead > 0 ? 1 : lead < 0 ? 2 : 3
}

/** What only a match has that has begun. */
function progress(match: Match, state: State) {
  if (state.phase !== 'inprogress' && state.phase !== 'finished') return {}
  const { period, periods } = state
  return {
    homeScore: scoreObject(state, true),
    awayScore: scoreObject(state, false),
    homeRedCards: countOf(state.moments, true, 'red'),
    awayRedCards: countOf(state.moments, false, 'red'),
    ...(state.phase === 'finished' && { winnerCode: winnerCode(match) }),
    ...(period && {
      time: {
        currentPeriodStartTimestamp: match.start + period.start,
        injuryTime1: periods[0]?.added,
        injuryTime2: periods[1]?.added,
      },
      statusTime: {},
    }),
  }
}

/** A text that names a match, for paths. */
const customIdOf = ({ id }: Match) => id.toString(36)
export const idOfCustomId = (customId: string) => Number.parseInt(customId, 36)

/** A match as lists hold it. */
export function eventObject(match: Match, now: number) {
  const state = stateOf(match, now)
  return {
    id: match.id,
    customId: customIdOf(match),
    startTimestamp: match.start,
    status: { type: state.phase, description: state.description },
    tournament: tournamentObject(match.stage),
    season: seasonObject(match.season),
    roundInfo: { round: match.round, ...(match.roundName && { name: match.roundName }) },
    homeTeam: shortTeam(match.home),
    awayTeam: shortTeam(match.away),
    ...progress(match, state),
  }
}

/** A match as its own page shows it. */
export function completeEvent(match: Match, now: number) {
  const { id, name, country } = refereeOf(match)
  const time = Math.min(match.start, now)
  return {
    ...eventObject(match, now),
    homeTeam: teamInMatch(match.home, time),
    awayTeam: teamInMatch(match.away, time),
    venue: venueObject(match.home),
    referee: { id, name, country: countryObject(country), sport },
  }
}
