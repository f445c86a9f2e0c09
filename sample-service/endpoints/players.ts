/*
 * Answers for one player: his details, transfers, attributes, caps and what he did in matches. The
 * answers go through ofPlayer, which looks him up at the time asked about; ofSeason adds the
 * season and his appearances in it, and gives null when either is missing. Matches of his teams
 * and his appearances are kept apart, since he need not have played in each match, and most of the
 * summaries count appearances.
 */
import { seasonObject, uniqueTournamentObject } from '../objects/competition'
import { eventObject } from '../objects/event'
import { playerObject } from '../objects/player'
import { shortTeam } from '../objects/team'
import { transferObject } from '../objects/transfer'
import type { Competition } from '../world/competitions'
import { pageOf, resultsBetween } from '../world/fixtures'
import type { Match } from '../world/match'
import type { Performance } from '../world/performances'
import {
  type Appearance,
  appearancesIn,
  appearancesOfSeason,
  competitionsOfPlayer,
  matchesOfPlayer,
  seasonsOfPlayer,
  sideOf,
  teamIn,
} from '../world/player-matches'
import { playersIn } from '../world/player-statistics'
import type { Player, Position } from '../world/players'
import { Random } from '../world/random'
import { playerOf, sidesRenewed } from '../world/squads'
import { day } from '../world/time'
import { transfersOfPlayer } from '../world/transfers'
import { type Asked, type Endpoints, found } from './endpoint'
import { seasonIn } from './team-seasons'

/** What the best of each position reach, in per cent. */
const heights: Record<Position, Record<string, number>> = {
  G: { attacking: 25, technical: 60, tactical: 75, defending: 85, creativity: 45 },
  D: { attacking: 55, technical: 70, tactical: 85, defending: 98, creativity: 60 },
  M: { attacking: 75, technical: 92, tactical: 88, defending: 72, creativity: 95 },
  F: { attacking: 98, technical: 90, tactical: 68, defending: 42, creativity: 85 },
}

/** Nobody has watched a youngster without a number yet. */
function attributes({ id, number, position, skill }: Player) {
  // An empty list still answers the request, whereas null would make it a 404.
  if (number === undefined) return []
  // The generator is built from a fixed word and the id, not from the time, so the values do not
  // hang on when they are asked for.
  const random = new Random('attributes', id)
  // The height is scaled by a base of one half, by skill and by a small random share. A defender
  // of skill 0.8 who draws 0.5 gets 98 * (0.5 + 0.36 + 0.025) = 86.73 for defending, rounded to
  // 87.
  const values = Object.entries(heights[position]).map(([name, height]) => [
    name,
    Math.round(height * (0.5 + skill * 0.45 + random.next() * 0.05)),
  ])
  return [{ id, position, yearShift: 0, ...Object.fromEntries(values) }]
}

/** National sides play every week, for there to be something to see. A cap takes about a month. */
const givesCap = ({ round }: Match) => round % 4 === 0

function nationalTeam(player: Player, now: number) {
  const side = sideOf(player, now)
  if (!side) return []
  // Rounds 4, 8, 12 and so on remain of the side's results since the squads were renewed.
  const matches = resultsBetween(side, sidesRenewed, now, now).filter(givesCap)
  const caps = appearancesIn(matches, player, now)
  // The debut is read from the end of the list, so this counts on the results coming newest first.
  // Without a cap there is no debut, and the list of statistics is empty.
  const debut = caps.at(-1)
  if (!debut) return []
  return [
    {
      team: shortTeam(side),
      appearances: caps.length,
      goals: caps.reduce((sum, { performance }) => sum + performance.goals, 0),
      debutTimestamp: debut.match.start,
    },
  ]
}

/** The competitions in which he has played in the last twelve months. */
function lastYear(player: Player, now: number) {
  const played = new Set<Competition>()
  for (const match of matchesOfPlayer(player, now, 52)) {
    const { competition } = match.season
    // Appearances are looked up match by match, and the cheap test of the set comes first: once a
    // competition is in, its other matches need no lookup.
    if (!played.has(competition) && appearancesIn([match], player, now).length > 0) {
      played.add(competition)
    }
  }
  // Whole-number ids used as object keys are walked in ascending order, so the order in which he
  // played is lost here.
  return Object.fromEntries(
    [...played].map((competition) => [competition.id, uniqueTournamentObject(competition)]),
  )
}

/** Only what there is to tell about. */
function incidents({ goals, assists, yellowCards, redCards, penaltyGoals }: Performance) {
  const counts = Object.entries({ goals, assists, yellowCards, redCards, penaltyGoals })
  // Two goals and nothing else leave just the entry for goals, and a quiet match leaves an empty
  // object.
  return Object.fromEntries(counts.filter(([, count]) => count > 0))
}

function lastEvents(player: Player, now: number) {
  const { matches } = pageOf(matchesOfPlayer(player, now, 52), 0, 'last')
  // The events hold the whole page of matches, but ratings and incidents exist just for those he
  // appeared in. The maps are keyed by match id, so a reader must expect an event without a
  // rating.
  const appearances = appearancesIn(matches, player, now)
  return {
    events: matches.map((match) => eventObject(match, now)),
    statisticsMap: Object.fromEntries(
      appearances.map(({ match, performance }) => [match.id, { rating: performance.rating }]),
    ),
    incidentsMap: Object.fromEntries(
      appearances.map(({ match, performance }) => [match.id, incidents(performance)]),
    ),
    playedForTeamMap: Object.fromEntries(
      matches.map((match) => [match.id, teamIn(player, match)?.id]),
    ),
  }
}

function seasons(player: Player, now: number) {
  // Five years of 365 days are searched for competitions. One in which he has no season is
  // dropped, because flatMap turns its empty list into nothing.
  const list = competitionsOfPlayer(player, now - 5 * 365 * day, now).flatMap((competition) => {
    const played = seasonsOfPlayer(player, competition, now)
    return played.length > 0
      ? [
          {
            uniqueTournament: uniqueTournamentObject(competition),
            seasons: played.map(seasonObject),
          },
        ]
      : []
  })
  // No seasons at all means null and so a 404, not an empty list.
  return list.length > 0 ? { uniqueTournamentSeasons: list } : null
}

/** Answers for a player. */
const ofPlayer = <T>({ now }: Asked, id: string, answer: (player: Player, now: number) => T) =>
  found(playerOf(Number(id), now), (player) => answer(player, now))

/** Answers for what a player did in a season, if he has played. */
const ofSeason = <T>(
  asked: Asked,
  [id = '', competitionId = '', seasonId = '']: string[],
  answer: (player: Player, appearances: Appearance[], now: number) => T,
) =>
  ofPlayer(asked, id, (player, now) =>
    found(seasonIn(competitionId, seasonId), (season) => {
      const appearances = appearancesOfSeason(player, season, now)
      // A season without an appearance is treated like an unknown one, so the answers below can
      // count on at least one match.
      return appearances.length > 0 ? answer(player, appearances, now) : null
    }),
  )

/** A player, his career and what he does on the pitch. */
export const playerEndpoints: Endpoints = {
  '/player/{id}': (asked, id) =>
    ofPlayer(asked, id, (player, now) => ({ player: playerObject(player, now) })),
  '/player/{id}/attribute-overviews': (asked, id) =>
    ofPlayer(asked, id, (player) => ({ playerAttributeOverviews: attributes(player) })),
  '/player/{id}/transfer-history': (asked, id) =>
    ofPlayer(asked, id, (player, now) => ({
      transferHistory: transfersOfPlayer(player, now).map(transferObject),
    })),
  '/player/{id}/national-team-statistics': (asked, id) =>
    ofPlayer(asked, id, (player, now) => ({ statistics: nationalTeam(player, now) })),
  '/player/{id}/last-year-summary': (asked, id) =>
    ofPlayer(asked, id, (player, now) => ({ uniqueTournamentsMap: lastYear(player, now) })),
  '/player/{id}/events/last/0': (asked, id) => ofPlayer(asked, id, lastEvents),
  '/player/{id}/statistics/seasons': (asked, id) => ofPlayer(asked, id, seasons),
  '/player/{id}/unique-tournament/{competitionId}/season/{seasonId}/statistics/overall': (
    asked,
    ...ids
  ) =>
    ofSeason(asked, ids, (player, appearances, now) => {
      const matches = appearances.map(({ match }) => match)
      // The statistics are worked out for the players in these matches, and his are then picked by
      // id. Just the matches he appeared in are handed over, which keeps the others out of the
      // sums.
      const his = playersIn(matches, now).find((each) => each.player.id === player.id)
      return { statistics: his?.statistics }
    }),
  '/player/{id}/unique-tournament/{competitionId}/season/{seasonId}/last-ratings': (
    asked,
    ...ids
  ) =>
    ofSeason(asked, ids, (_, appearances, now) => ({
      lastRatings: appearances
        .reverse()
        .map(({ match, performance: { rating } }) => ({ event: eventObject(match, now), rating })),
    })),
}
