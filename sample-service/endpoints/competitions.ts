/*
 * Answers what concerns a competition beyond a single season: its dates, title holders,
 * neighbours, list of seasons, featured matches and videos. Each endpoint turns the id into a
 * competition, and where a season is needed takes the one that belongs to the present week. The
 * profile is put together from several independent parts, whose keys must not clash, since later
 * ones would replace earlier ones.
 */
import { seasonObject, uniqueTournamentObject } from '../objects/competition'
import { eventObject } from '../objects/event'
import { highlightsObject } from '../objects/media'
import { shortTeam } from '../objects/team'
import { type Competition, competitionOf, competitions } from '../world/competitions'
import { fixturesOfSeason } from '../world/fixtures'
import { honoursOf } from '../world/honours'
import type { Match } from '../world/match'
import { type Season, seasonAt, seasonsOf } from '../world/seasons'
import { day, startOfWeek, weekAt } from '../world/time'
import { type Endpoints, found } from './endpoint'

const competitionWithId = (id: string) => competitionOf(Number(id))

const presentSeason = (competition: Competition, now: number) => seasonAt(competition, weekAt(now))

/**
 * Seasons are kept as weeks. One that runs from week 10 to week 47 starts with week 10 and ends
 * one day before week 48 begins, on the last day of its last week.
 */
function dates({ weeks }: Season) {
  return {
    startDateTimestamp: startOfWeek(weeks[0] ?? 0),
    endDateTimestamp: startOfWeek((weeks.at(-1) ?? 0) + 1) - day,
  }
}

/**
 * Without a holder both of its fields are undefined. Several teams can share the highest number of
 * titles, so all with exactly that number are listed.
 */
function honours(competition: Competition, now: number) {
  const { holder, titles } = honoursOf(competition, now)
  const most = Math.max(...titles.values())
  return {
    titleHolder: holder && shortTeam(holder),
    titleHolderTitles: holder && titles.get(holder),
    mostTitlesTeams: competition.teams.filter((team) => titles.get(team) === most).map(shortTeam),
    mostTitles: most,
  }
}

/** The leagues above and below, and whatever else is played in the same country or region. */
function related(competition: Competition) {
  const { tier, category } = competition
  const listed = (isWanted: (other: Competition) => boolean) =>
    competitions
      .filter((other) => other.category.flag === category.flag && other !== competition)
      .filter(isWanted)
      .map(uniqueTournamentObject)
  // Tier 0 stands for cups and 1 for the highest league. A league of tier 2 gets tier 1 above,
  // tier 3 below and the cups as linked. The check for `tier > 1` keeps cups from being listed
  // above a first league, and a cup itself has everything else linked.
  return {
    upperDivisions: listed((other) => tier > 1 && other.tier === tier - 1),
    lowerDivisions: listed((other) => tier > 0 && other.tier === tier + 1),
    linkedUniqueTournaments: listed((other) => tier === 0 || other.tier === 0),
  }
}

/** The last matches, those being played and the next ones. */
function featured(season: Season, now: number): Match[] {
  // Matches that are not played are dropped only after both cuts, so there can be fewer than
  // twelve. The sort then brings both parts into the order of kick-off.
  const last = fixturesOfSeason(season, now, 'last').slice(0, 4)
  const next = fixturesOfSeason(season, now, 'next').slice(0, 8)
  return [...last, ...next]
    .filter(({ fate }) => fate === 'played')
    .sort((a, b) => a.start - b.start)
}

/** A competition as a whole. */
export const competitionEndpoints: Endpoints = {
  '/unique-tournament/{id}': ({ now }, id) =>
    found(competitionWithId(id), (competition) => ({
      uniqueTournament: {
        ...uniqueTournamentObject(competition),
        ...dates(presentSeason(competition, now)),
        ...honours(competition, now),
        ...related(competition),
      },
    })),
  '/unique-tournament/{id}/seasons': ({ now }, id) =>
    found(competitionWithId(id), (competition) => ({
      seasons: seasonsOf(competition, now).map(seasonObject),
    })),
  '/unique-tournament/{id}/featured-events': ({ now }, id) =>
    found(competitionWithId(id), (competition) => ({
      featuredEvents: featured(presentSeason(competition, now), now).map((match) =>
        eventObject(match, now),
      ),
    })),
  '/unique-tournament/{id}/media': ({ now, origin }, id) =>
    found(competitionWithId(id), (competition) => ({
      media: fixturesOfSeason(presentSeason(competition, now), now, 'last')
        .filter(({ fate }) => fate === 'played')
        .slice(0, 8)
        .map((match) => highlightsObject(match, origin)),
    })),
}
