import { castOf, type Deed } from '../world/cast'
import { goalsOf, kicksScored, type Moment } from '../world/course'
import { managerOf } from '../world/managers'
import type { Match } from '../world/match'
import type { Period } from '../world/result'
import { type State, stateOf } from '../world/state'
import { shortPlayer } from './player'

const scoreAfter = (moments: Moment[]) => ({
  homeScore: goalsOf(moments, true),
  awayScore: goalsOf(moments, false),
})

const kicksAfter = (moments: Moment[]) => ({
  homeScore: kicksScored(moments, true),
  awayScore: kicksScored(moments, false),
})

const timeOfMoment = ({ isHome, minute, added }: Moment) => ({
  isHome,
  time: minute,
  ...(added > 0 && { addedTime: added }),
})

const card = (incidentClass: string, playerName: string) => ({
  incidentType: 'card',
  incidentClass,
  playerName,
  reason: 'Foul',
})

const goalClasses: Partial<Record<Moment['kind'], string>> = {
  penalty: 'penalty',
  ownGoal: 'ownGoal',
}

/** `moments` are those up to this one. */
function incidentOf(deed: Deed, moments: Moment[]) {
  const player = shortPlayer(deed.player)
  const partner = deed.partner && shortPlayer(deed.partner)
  const common = { ...timeOfMoment(deed), player }
  switch (deed.kind) {
    case 'goal':
    case 'penalty':
    case 'ownGoal':
      return {
        incidentType: 'goal',
        incidentClass: goalClasses[deed.kind] ?? 'regular',
        ...common,
        ...scoreAfter(moments),
        assist1: deed.kind === 'goal' ? partner : undefined,
      }
    case 'yellow':
      return { ...card('yellow', player.name), ...common }
    case 'red':
      return { ...card(deed.isSecondYellow ? 'yellowRed' : 'red', player.name), ...common }
    case 'substitution':
      return {
        incidentType: 'substitution',
        ...timeOfMoment(deed),
        playerIn: partner,
        playerOut: player,
      }
    case 'confirmed':
    case 'disallowed':
      return { incidentType: 'varDecision', confirmed: deed.kind === 'confirmed', ...common }
    case 'missedPenalty':
      return { incidentType: 'inGamePenalty', incidentClass: 'missed', reason: 'Saved', ...common }
    default:
      return {
        incidentType: 'penaltyShootout',
        incidentClass: deed.kind === 'scoredKick' ? 'scored' : 'missed',
        isHome: deed.isHome,
        player,
        ...kicksAfter(moments),
      }
  }
}

function coachBooked(match: Match, moment: Moment) {
  const manager = managerOf(moment.isHome ? match.home : match.away, match.start)
  if (!manager) return []
  const { id, name } = manager
  return [{ ...card('yellow', name), ...timeOfMoment(moment), manager: { id, name } }]
}

const endings: Record<Period['description'], string> = {
  '1st half': 'HT',
  '2nd half': 'FT',
  '1st extra': 'ET HT',
  '2nd extra': 'AET',
  Penalties: 'PEN',
}

/** The minutes added to a period are shown when it has run its length, the score at its end. */
function incidentsOfPeriod(period: Period, { moments }: State, elapsed: number) {
  const { description, start, end, added } = period
  const isShootOut = description === 'Penalties'
  const minute = period.from + Math.round((end - start) / 60) - added
  const length = { incidentType: 'injuryTime', length: added, time: minute }
  const played = moments.filter(({ at }) => at < end)
  const ending = {
    incidentType: 'period',
    text: endings[description],
    ...(isShootOut ? kicksAfter(played) : scoreAfter(played)),
    time: isShootOut ? 999 : minute,
    isLive: false,
  }
  return [
    ...(added > 0 ? [{ at: end - added * 60, incident: length }] : []),
    { at: end, incident: ending },
  ].filter(({ at }) => at <= elapsed)
}

/** All that has happened by now, oldest first. */
export function incidentsOf(match: Match, now: number): object[] {
  const state = stateOf(match, now)
  if (state.periods.length === 0) return []
  const elapsed = now - match.start
  const upTo = (last: Moment) => state.moments.filter(({ at }) => at <= last.at)
  return [
    ...castOf(match)
      .deeds.filter(({ at }) => at <= elapsed)
      .map((deed) => ({ at: deed.at, incident: incidentOf(deed, upTo(deed)) })),
    ...state.moments
      .filter(({ kind }) => kind === 'coachBooked')
      .flatMap((moment) =>
        coachBooked(match, moment).map((incident) => ({ at: moment.at, incident })),
      ),
    ...state.periods.flatMap((period) => incidentsOfPeriod(period, state, elapsed)),
  ]
    .sort((a, b) => a.at - b.at)
    .map(({ incident }) => incident)
}
