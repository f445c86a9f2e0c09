import { placesIn } from './cast'
import { formations } from './managers'
import type { Match } from './match'
import { matchesOfRound } from './matches'
import { type Performance, performancesOf } from './performances'
import type { Season } from './seasons'
import { isOver } from './state'
import { startOfWeek } from './time'

/** A round of which every match is finished, or will not be played. */
export interface PlayedRound {
  /** From 1. */
  number: number
  matches: Match[]
}

/** Newest first. */
export function roundsPlayed(season: Season, now: number): PlayedRound[] {
  return season.weeks
    .flatMap((week, round) => {
      if (startOfWeek(week) > now) return []
      const matches = matchesOfRound(season, round).filter(({ fate }) => fate === 'played')
      const isPlayed = matches.length > 0 && matches.every((match) => isOver(match, now))
      return isPlayed ? [{ number: round + 1, matches }] : []
    })
    .reverse()
}

export interface Eleven {
  formation: string
  /** Goalkeeper first, then defence to attack. */
  players: Performance[]
}

/** The players with the best ratings, in the formation that has room for most of them. */
export function bestEleven({ matches }: PlayedRound, now: number): Eleven | undefined {
  const all = matches
    .flatMap((match) => [...performancesOf(match, now).values()])
    .sort((a, b) => b.rating - a.rating)
  const total = ({ players }: Eleven) => players.reduce((sum, { rating }) => sum + rating, 0)
  return formations
    .map((formation) => {
      const players = Object.entries(placesIn(formation)).flatMap(([position, amount]) =>
        all.filter(({ player }) => player.position === position).slice(0, amount),
      )
      return { formation, players }
    })
    .filter(({ players }) => players.length === 11)
    .sort((a, b) => total(b) - total(a))[0]
}
