import { Random } from './random'
import { remember } from './remember'
import { type Team, teams } from './teams'
import { timeOf } from './time'

/** Everybody is known by the team that he is with on this day, in the past and in the future too. */
export const settled = timeOf(2026, 9)

/** Whoever holds a place in one of the teams of a market takes that place in another of them. */
export interface Move {
  at: number
  place: number
  /** How many teams further. */
  by: number
}

/** The time that somebody has with a team. */
export interface Spell {
  team: Team
  from: number
  to: number
}

const firstYear = 2010
const lastYear = 2040
const marketSize = 20

const strongest = (tier: number) =>
  teams.filter((team) => team.tier === tier).sort((a, b) => b.strength - a.strength)

/** The best trade with the whole world, the others with their neighbours. */
const markets = [strongest(0), strongest(1), teams.filter(({ tier }) => tier > 1)].flatMap(
  (equals) =>
    Array.from({ length: Math.ceil(equals.length / marketSize) }, (_, n) =>
      equals.slice(n * marketSize, (n + 1) * marketSize),
    ),
)
const marketOf = new Map(markets.flatMap((market) => market.map((team) => [team, market])))

/**
 * Who is where at any time. As a place passes round a whole market at once, it always has one
 * holder in each team, and line-ups, transfers and careers tell the same story.
 */
export class Moves {
  private readonly inMarket: (market: Team[]) => Move[]

  constructor(kind: string, inYear: (year: number, random: Random) => Move[]) {
    this.inMarket = remember((market) => {
      // The few teams that are left over keep their people.
      if (market.length < marketSize) return []
      const years = Array.from({ length: lastYear - firstYear }, (_, n) => firstYear + n)
      return years
        .flatMap((year) => inYear(year, new Random(kind, year, market[0]?.id ?? 0)))
        .sort((a, b) => a.at - b.at)
    })
  }

  /** All moves that a team has a part in, oldest first. */
  of(team: Team): Move[] {
    return this.inMarket(marketOf.get(team) ?? [])
  }

  countAt(team: Team, time: number): number {
    return this.of(team).findLastIndex(({ at }) => at <= time) + 1
  }

  /** How far a place's people are from where they are when settled. */
  private distance(team: Team, place: number, time: number): number {
    let distance = 0
    for (const move of this.of(team)) {
      if (move.place !== place) continue
      if (move.at > settled && move.at <= time) distance += move.by
      if (move.at <= settled && move.at > time) distance -= move.by
    }
    return distance
  }

  /** The team by which the holder of a place is known. */
  homeOf(team: Team, place: number, time: number): Team {
    return neighbour(team, -this.distance(team, place, time))
  }

  /** Where somebody is who is known by his home and his place. */
  teamAt(home: Team, place: number, time: number): Team {
    return neighbour(home, this.distance(home, place, time))
  }

  /** His way from team to team, oldest first; it has neither beginning nor end. */
  spellsOf(home: Team, place: number): Spell[] {
    const own = this.of(home).filter((move) => move.place === place)
    const starts = [Number.NEGATIVE_INFINITY, ...own.map(({ at }) => at)]
    return starts.map((from, n) => ({
      team: this.teamAt(home, place, from),
      from,
      to: starts[n + 1] ?? Number.POSITIVE_INFINITY,
    }))
  }
}

function neighbour(team: Team, distance: number): Team {
  const market = marketOf.get(team) ?? []
  return market.at((market.indexOf(team) + distance) % market.length) ?? team
}
