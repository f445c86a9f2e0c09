/*
 * Proposes competitions, teams and players to somebody who starts using the app. Each list begins
 * with the entries known everywhere and goes on with ones derived from the country code or from
 * the strongest clubs. Teams and players are cut into pages after the whole list is built, and the
 * players build on the list of teams.
 */
import { uniqueTournamentObject } from '../objects/competition'
import { playerObject } from '../objects/player'
import { shortTeam } from '../objects/team'
import { userCountry } from '../world/categories'
import { type Competition, competitionOf, competitions } from '../world/competitions'
import { countries } from '../world/countries'
import { knownClubs, knownSides } from '../world/known-clubs'
import { knownPlayers } from '../world/known-players'
import type { Player } from '../world/players'
import { playerOf, squadOf } from '../world/squads'
import { bestClubs, type Team, teamOf } from '../world/teams'
import type { Endpoints } from './endpoint'

/**
 * Ids that find nothing vanish, and the rest keep their order.
 */
const known = <T>(ids: number[], find: (id: number) => T | null | undefined): T[] =>
  ids.flatMap((id) => find(id) ?? [])

const countryWithCode = (code: string) =>
  countries.find(({ alpha2 }) => alpha2 === code.toUpperCase())

/** Those known everywhere, and the first league of the user's country. */
function topCompetitions(code: string): Competition[] {
  const country = countryWithCode(code)
  // An unknown code leaves undefined among the names, which fits no category.
  const names = ['England', 'Spain', 'Germany', 'Italy', 'France', country?.name, 'Brazil']
  const leagues = competitions.filter(
    ({ tier, category }) => tier === 1 && names.includes(category.name),
  )
  // The set keeps the first place of a duplicate, so the known ones stay in front when the list is
  // cut to ten.
  return [...new Set([...known([17, 16, 1, 133], competitionOf), ...leagues])].slice(0, 10)
}

function suggestedTeams(code: string): Team[] {
  const country = countryWithCode(code)
  const ids = [...knownClubs, ...Object.values(knownSides)].map(({ id }) => id)
  // The user's country is put first, ahead of the full list that is used alone for an unknown
  // code.
  const clubs = bestClubs(country ? [country, ...countries] : countries, 24)
  return [...new Set([...known(ids, teamOf), ...clubs])]
}

/**
 * After the known players come the 19th and 20th of each suggested club's squad; a shorter squad
 * gives fewer. National sides are skipped, and known players are not repeated.
 */
const suggestedPlayers = (code: string, now: number): Player[] => [
  ...known(
    knownPlayers.map(({ id }) => id),
    (id) => playerOf(id, now),
  ),
  ...suggestedTeams(code)
    .filter(({ national }) => !national)
    .flatMap((club) => squadOf(club, now).slice(18, 20))
    .filter(({ id }) => !knownPlayers.some((player) => player.id === id)),
]

/**
 * Pages count from 0: page 2 holds entries 40 to 59, and a page past the end is empty.
 */
const pageOf = <T>(list: T[], page: string): T[] =>
  list.slice(Number(page) * 20, Number(page) * 20 + 20)

/** Where the user is, and what he may want to follow. */
export const startEndpoints: Endpoints = {
  '/country/alpha2': () => ({ alpha2: userCountry }),
  '/config/top-unique-tournaments/{code}/football': (_, code) => ({
    uniqueTournaments: topCompetitions(code).map(uniqueTournamentObject),
  }),
  '/config/follow-suggestions/teams/{code}/sport/football/{page}': (_, code, page) => ({
    teams: pageOf(suggestedTeams(code), page).map(shortTeam),
  }),
  '/config/follow-suggestions/players/{code}/sport/football/{page}': ({ now }, code, page) => ({
    players: pageOf(suggestedPlayers(code, now), page).map((player) => playerObject(player, now)),
  }),
}
