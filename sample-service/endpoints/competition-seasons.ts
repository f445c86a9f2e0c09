/*
 * Answers everything about one season of a competition: totals, best players and teams, elevens of
 * the rounds, tables and matches. `ofSeason` finds the season from the two ids in the path and
 * passes it on with the remaining parts, so the answers themselves deal with a known season only.
 * The world modules work out the figures for the given time, and the object modules give them the
 * shape of the service. An answer of null means that there is nothing to tell.
 */
import { tournamentObject } from '../objects/competition'
import { eventObject } from '../objects/event'
import { shortPlayer } from '../objects/player'
import { standingsRows } from '../objects/standings'
import { shortTeam } from '../objects/team'
import { topPlayersOfCompetition } from '../objects/top-players'
import { topTeamsObject } from '../objects/top-teams'
import { bestEleven, type Eleven, type PlayedRound, roundsPlayed } from '../world/best-eleven'
import type { Competition } from '../world/competitions'
import { fixturesOfSeason, pageOf } from '../world/fixtures'
import { playersOfSeason } from '../world/player-statistics'
import { Random } from '../world/random'
import { resultOf } from '../world/result'
import { totalsOfSeason } from '../world/season-totals'
import type { Season } from '../world/seasons'
import { squadOf } from '../world/squads'
import { type Stage, stagesOf } from '../world/stages'
import { standingsOf } from '../world/standings'
import { teamsOfSeason } from '../world/team-statistics'
import { type Asked, type Endpoint, type Endpoints, found } from './endpoint'
import { isTableKind, teamEvents } from './standings'
import { seasonIn } from './team-seasons'
import { isDirection } from './teams'

/** The league, or each of its groups; a cup without groups has one table of all its teams. */
function tables(competition: Competition): Stage[] {
  // The first stage is the whole competition and the groups follow. A league with [whole] keeps
  // it, [whole, A, B] becomes [A, B], and no stages give no tables.
  const [whole, ...groups] = stagesOf(competition)
  return groups.length > 0 || !whole ? groups : [whole]
}

/** Leagues keep their teams in this world; a few of them are said to have just come. */
function newcomers(season: Season) {
  const { tier, teams } = season.competition
  // The draw starts from the id of the season, so a season names the same newcomers each time it
  // is asked for.
  const drawn = new Random('newcomers', season.id).shuffled(teams).map(shortTeam)
  // A first division can only get teams from below, a second from both sides, and deeper ones only
  // from above. Cups have tier 0 and get none. The two slices do not overlap, so no team comes
  // from both sides.
  return {
    newcomersUpperDivision: tier > 1 ? drawn.slice(0, 3) : [],
    newcomersLowerDivision: tier === 1 || tier === 2 ? drawn.slice(3, 6) : [],
  }
}

function info(season: Season, now: number) {
  const { goals, homeWins, awayWins, draws, yellowCards, redCards } = totalsOfSeason(season, now)
  // Every counted match is a win for one side or a draw, so a sum of 0 means that none has been
  // counted. The season then has no info, rather than one full of zeros.
  if (homeWins + awayWins + draws === 0) return null
  return {
    info: {
      id: season.id,
      goals,
      homeTeamWins: homeWins,
      awayTeamWins: awayWins,
      draws,
      yellowCards,
      redCards,
      numberOfCompetitors: season.competition.teams.length,
      ...newcomers(season),
    },
  }
}

/**
 * The number of a round serves as its id, which the path of its eleven takes again. Its time is
 * the end of the match that finishes last, not of the one that starts last. Without a name the
 * round is called by its number.
 */
const roundObject = ({ number, matches }: PlayedRound) => ({
  id: number,
  roundName: matches[0]?.roundName ?? `${number}`,
  createdAtTimestamp: Math.max(...matches.map((match) => match.start + resultOf(match).end)),
})

/**
 * Shirt numbers and ratings go out as text, the rating with one decimal: 7 becomes "7.0".
 */
const elevenObject = ({ formation, players }: Eleven) => ({
  formation,
  players: players.map(({ player, team, rating }) => ({
    player: { ...shortPlayer(player), jerseyNumber: `${player.number}` },
    team: { id: team.id },
    rating: rating.toFixed(1),
  })),
})

/** The best known of the strongest teams. */
const followed = ({ competition }: Season, now: number) =>
  [...competition.teams]
    .sort((a, b) => b.strength - a.strength)
    .slice(0, 8)
    .flatMap((team) => squadOf(team, now).map((player) => ({ player, team })))
    .sort((a, b) => b.player.skill - a.player.skill)
    .slice(0, 15)

/** Null for a list without anything in it, where the service knows no empty ones. */
const orNone = <T>(list: T[]): T[] | null => (list.length > 0 ? list : null)

const path = '/unique-tournament/{id}/season/{seasonId}'

/**
 * Turns a function of a season into an endpoint. The first two parts of the path choose the season
 * and the others go on in their order, so for `/standings/{kind}` the kind arrives as the third
 * argument. `seasonIn` gets both ids, as a season is looked up within its competition.
 */
const ofSeason =
  (answer: (season: Season, asked: Asked, ...parts: string[]) => object | null): Endpoint =>
  (asked, id = '', seasonId = '', ...parts) =>
    found(seasonIn(id, seasonId), (season) => answer(season, asked, ...parts))

/** A season of a competition. */
export const competitionSeasonEndpoints: Endpoints = {
  [`${path}/info`]: ofSeason((season, { now }) => info(season, now)),
  [`${path}/top-players/overall`]: ofSeason((season, { now }) =>
    found(orNone(playersOfSeason(season, now)), (players) => ({
      topPlayers: topPlayersOfCompetition(players),
    })),
  ),
  [`${path}/top-teams/overall`]: ofSeason((season, { now }) =>
    found(orNone(teamsOfSeason(season, now)), (teams) => ({ topTeams: topTeamsObject(teams) })),
  ),
  [`${path}/team-of-the-week/rounds`]: ofSeason((season, { now }) =>
    found(orNone(roundsPlayed(season, now)), (rounds) => ({ rounds: rounds.map(roundObject) })),
  ),
  [`${path}/team-of-the-week/{roundId}`]: ofSeason((season, { now }, roundId) => {
    // The part of the path is text while rounds have numbers. Something that is no number becomes
    // NaN, which equals no round.
    const round = roundsPlayed(season, now).find(({ number }) => number === Number(roundId))
    // An unknown round stays undefined and skips `bestEleven`, so `found` deals with both a
    // missing round and a missing eleven.
    return found(round && bestEleven(round, now), elevenObject)
  }),
  [`${path}/top-followed-players`]: ofSeason((season, { now }) => ({
    topFollowedPlayers: followed(season, now).map(({ player, team }) => ({
      player: shortPlayer(player),
      team: { id: team.id },
    })),
  })),
  [`${path}/teams`]: ofSeason(({ competition }) => ({ teams: competition.teams.map(shortTeam) })),
  [`${path}/standings/{kind}`]: ofSeason((season, { now }, kind = '') =>
    isTableKind(kind)
      ? {
          standings: tables(season.competition).map((stage) => ({
            name: stage.name.replace(`${season.competition.name}, `, ''),
            tournament: tournamentObject(stage),
            rows: standingsRows(stage, standingsOf(season, stage, now, kind)),
          })),
        }
      : null,
  ),
  [`${path}/team-events/total`]: ofSeason((season, { now }) => ({
    tournamentTeamEvents: Object.fromEntries(
      tables(season.competition).map((stage) => [stage.id, teamEvents(season, stage, now)]),
    ),
  })),
  [`${path}/events/{direction}/{page}`]: ofSeason((season, { now }, direction = '', page) => {
    // The check also narrows the text to the two directions that `fixturesOfSeason` takes. Any
    // other word has no answer.
    if (!isDirection(direction)) return null
    const fixtures = fixturesOfSeason(season, now, direction)
    // The direction is needed twice: first to choose the matches, then to cut the page from them.
    const { matches, hasNextPage } = pageOf(fixtures, Number(page), direction)
    return { events: matches.map((match) => eventObject(match, now)), hasNextPage }
  }),
}
