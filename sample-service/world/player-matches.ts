import { type Competition, competitionsOf } from './competitions'
import { fixturesOf } from './fixtures'
import { type Match, matchesOfRound, matchesOfSeason } from './matches'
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
  appearancesIn(
    matchesOfSeason(season).filter((match) => isOver(match, now)),
    player,
    now,
  )

/** The seasons of a competition in which he has played, newest first. */
export const seasonsOfPlayer = (player: Player, competition: Competition, now: number): Season[] =>
  seasonsOf(competition, now).filter((season) =>
    season.weeks.some((week, round) => {
      if (startOfWeek(week) > now) return false
      const finished = matchesOfRound(season, round).filter((match) => isOver(match, now))
      return appearancesIn(finished, player, now).length > 0
    }),
  )
