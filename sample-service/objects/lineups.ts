import type { Absence, Lineup } from '../world/cast'
import type { Performance } from '../world/performances'
import type { Player } from '../world/players'
import type { Team } from '../world/teams'
import { shortPlayer } from './player'

const reasons: Record<Absence['reason'], number> = { injured: 1, suspended: 11, unknown: 0 }

const performanceObject = ({ rating, minutes, goals, penaltiesWon }: Performance) => ({
  rating,
  minutesPlayed: minutes,
  ...(goals > 0 && { goals }),
  ...(penaltiesWon > 0 && { penaltyWon: penaltiesWon }),
})

interface Reports {
  /** What they do in this match, by player id. */
  performances: Map<number, Performance>
  /** Before it begins, their ratings in the matches before. */
  ratings: Map<number, number>
}

/** One side's players, those who start first. */
export function lineupObject(team: Team, lineup: Lineup, { performances, ratings }: Reports) {
  const { formation, starters, bench, absent } = lineup
  const captain = starters.reduce((oldest, player) => (player.born < oldest.born ? player : oldest))
  const entry = (player: Player, substitute: boolean) => {
    const performance = performances.get(player.id)
    return {
      player: shortPlayer(player),
      position: player.position,
      jerseyNumber: `${player.number}`,
      shirtNumber: player.number,
      substitute,
      captain: player === captain,
      ...(performance
        ? { statistics: performanceObject(performance) }
        : { avgRating: ratings.get(player.id) }),
    }
  }
  return {
    formation,
    players: [
      ...starters.map((player) => entry(player, false)),
      ...bench.map((player) => entry(player, true)),
    ],
    missingPlayers: absent.map(({ player, type, reason }) => ({
      player: shortPlayer(player),
      type,
      reason: reasons[reason],
    })),
    playerColor: { primary: team.primary.slice(1), number: team.secondary.slice(1) },
  }
}
