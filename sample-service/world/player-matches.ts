import { type Competition, competitionsOf } from './competitions'
import { fixturesOf } from './fixtures'
import type { Match } from './match'
import { matchesOfRound, matchesOfSeason } from './matches'
import { type Performance, performancesOf } from './performances'
import { clubOf, type Player } from './players'
import { type Season, seasonsOf } from './seasons'
import { squadOf } from './squads'
import { isOver } from './state'
import { nationalSides, type Team } from './teams'
import { startOfWeek, week } from './time'
import { transfersOfPlayer } from './transfers'

/** The side of his country, if he is in it. */
export function sideOf({ id, country }: Player, time: number): Team | undefined {
  const side = nationalSides.find((each) => each.country === country)
  return side && squadOf(side, time).some((player) => player.id === id) ? side : undefined
}

/** The team of a match that he belongs to, whether he plays or not. */
export function teamIn(player: Player, { home, away, start }: Match): Team | undefined {
  const { country } = player
  if (home.national && home.country !== country && away.country !== country) return undefined
  const team = home.national ? sideOf(player, start) : clubOf(player, start)
  return team === home || team === away ? team : undefined
}

/** Everywhere that he may have played since some time, his present league first. */
export function competitionsOfPlayer(player: Player, since: number, now: number): Competition[] {
  const left = transfersOfPlayer(player, now).filter(({ at }) => at > since)
  const teams = [
    clubOf(player, now),
    sideOf(player, now) ?? sideOf(player, since) ?? [],
    left.map(({ from }) => from),
  ]
  return [...new Set(teams.flat().flatMap(competitionsOf))]
}

/** The finished matches of his teams, newest first. */
export function matchesOfPlayer(player: Player, now: number, weeks: number): Iterable<Match> {
  return fixturesOf(
    competitionsOfPlayer(player, now - weeks * week, now),
    (match) => match.fate === 'played' && teamIn(player, match) !== undefined,
    now,
    'last',
    weeks,
  )
}

export interface Appearance {
  match: Match
  performance: Performance
}

/** What he did in those of the matches in which he played. */
export const appearancesIn = (matches: Match[], player: Player, now: number): Appearance[] =>
  matches.flatMap((match) => {
    const performance = teamIn(player, match) && performancesOf(match, now).get(player.id)
    return performance ? [{ match, performance }] : []
  })

/** What he did in a season so far, oldest first. */
export const appearancesOfSeason = (player: Player, season: Season, now: number): Appearance[] =>
  appearancesIn(matchesOfSeason(season), player, now).filter(({ match }) => isOver(match, now))

/** The seasons of a competition in which he has played, newest first. */
export function seasonsOfPlayer(player: Player, competition: Competition, now: number): Season[] {
  const { teams } = competition
  /** Spares the rounds that his team of the time has nothing to do with. */
  function isThere(time: number) {
    const team = teams[0]?.national ? sideOf(player, time) : clubOf(player, time)
    return team !== undefined && teams.includes(team)
  }
  return seasonsOf(competition, now).filter((season) =>
    season.weeks.some((week, round) => {
      const [start, end] = [startOfWeek(week), startOfWeek(week + 1)]
      if (start > now || !(isThere(start) || isThere(end))) return false
      const appearances = appearancesIn(matchesOfRound(season, round), player, now)
      return appearances.some(({ match }) => isOver(match, now))
    }),
  )
}
