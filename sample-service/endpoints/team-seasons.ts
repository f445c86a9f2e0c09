/*
 * Answers for a team season by season: where it stood in tables, which seasons have statistics,
 * and what it did in one of them. The lists start from the team's competitions and ask each for
 * the seasons played. The answers for one season go through ofSeason, which checks team, season
 * and results in turn and gives null at the first that is missing.
 */
import { seasonObject, tournamentObject, uniqueTournamentObject } from '../objects/competition'
import { teamStatisticsObject } from '../objects/season-statistics'
import { topPlayersOfTeam } from '../objects/top-players'
import { competitionsOf } from '../world/competitions'
import { resultsInSeason, seasonsPlayed } from '../world/fixtures'
import type { Match } from '../world/match'
import { playersIn } from '../world/player-statistics'
import { type Season, seasonOf } from '../world/seasons'
import type { Stage } from '../world/stages'
import { stageOfTeam } from '../world/standings'
import type { Team } from '../world/teams'
import { type Endpoints, found } from './endpoint'
import { teamWithId } from './teams'

/** A season of a competition by their two ids. */
export function seasonIn(competitionId: string, seasonId: string): Season | null {
  const season = seasonOf(Number(seasonId))
  // The two ids must belong together: a season of another competition gives null, as does an
  // unknown one, whose missing id equals no number.
  return season?.competition.id === Number(competitionId) ? season : null
}

/**
 * Two paths share this list. A competition stays in it even when its seasons are empty.
 */
const statisticsSeasons = (team: Team, now: number) => ({
  uniqueTournamentSeasons: competitionsOf(team).map((competition) => ({
    uniqueTournament: uniqueTournamentObject(competition),
    seasons: seasonsPlayed(team, competition, now).map(seasonObject),
  })),
})

/** The tables that a team stood in; a cup has drawn it into another group each time. */
function tables(team: Team, now: number): Map<Stage, Season[]> {
  // This map hides the imported function of the same name, which cannot be called inside here.
  const found = new Map<Stage, Season[]>()
  for (const competition of competitionsOf(team)) {
    // A competition without groups has no table to show, so its seasons are not looked at.
    if (competition.groups === 0) continue
    for (const season of seasonsPlayed(team, competition, now)) {
      const stage = stageOfTeam(team, season)
      // Seasons gather under their stage: a team in group A twice and in group B once gets two
      // entries, with two seasons and one. This needs the same stage object each time, because a
      // map compares objects by identity.
      if (stage) found.set(stage, [...(found.get(stage) ?? []), season])
    }
  }
  return found
}

/** Answers for what a team did in a season, if it has begun. */
const ofSeason = <T>(
  [id = '', competitionId = '', seasonId = '']: string[],
  now: number,
  answer: (team: Team, finished: Match[]) => T,
) =>
  found(teamWithId(id), (team) =>
    found(seasonIn(competitionId, seasonId), (season) => {
      const finished = resultsInSeason(team, season, now)
      // A season with no finished match yet gives null, so the statistics and top players are
      // worked out from at least one result.
      return finished.length > 0 ? answer(team, finished) : null
    }),
  )

/** The seasons of a team: its tables, its statistics and its best players. */
export const teamSeasonEndpoints: Endpoints = {
  '/team/{id}/standings/seasons': ({ now }, id) =>
    found(teamWithId(id), (team) => ({
      tournamentSeasons: [...tables(team, now)].map(([stage, seasons]) => ({
        tournament: tournamentObject(stage),
        seasons: seasons.map(seasonObject),
      })),
    })),
  '/team/{id}/team-statistics/seasons': ({ now }, id) =>
    found(teamWithId(id), (team) => statisticsSeasons(team, now)),
  '/team/{id}/player-statistics/seasons': ({ now }, id) =>
    found(teamWithId(id), (team) => statisticsSeasons(team, now)),
  '/team/{id}/unique-tournament/{competitionId}/season/{seasonId}/statistics/overall': (
    { now },
    ...ids
  ) =>
    ofSeason(ids, now, (team, finished) => ({
      statistics: teamStatisticsObject(team, finished, now),
    })),
  '/team/{id}/unique-tournament/{competitionId}/season/{seasonId}/top-players/overall': (
    { now },
    ...ids
  ) =>
    ofSeason(ids, now, (team, finished) => ({
      topPlayers: topPlayersOfTeam(playersIn(finished, now, team)),
    })),
}
