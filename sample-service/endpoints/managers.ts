/*
 * Answers for a manager from the spells he has had with teams. The results of each spell's team
 * between its two times are added up into one record: over all spells for the manager himself, and
 * spell by spell for his career history. An unknown id ends in null before anything is counted.
 */
import { categoryObject } from '../objects/competition'
import { countryObject, shortTeam } from '../objects/team'
import { categoryOf } from '../world/categories'
import { resultsBetween } from '../world/fixtures'
import { outcomeFor } from '../world/form'
import { type Manager, managerWithId, spellsOf } from '../world/managers'
import type { Spell } from '../world/moves'
import { resultOf } from '../world/result'
import { type Endpoints, found } from './endpoint'

/** What his teams did while he was with them. */
function performanceIn(spells: Spell[], now: number) {
  const performance = { total: 0, wins: 0, draws: 0, losses: 0, goalsScored: 0, goalsConceded: 0 }
  for (const { team, from, to } of spells) {
    for (const match of resultsBetween(team, from, to, now)) {
      const { homeGoals, awayGoals } = resultOf(match)
      const isHome = match.home === team
      performance.total++
      // The outcome is seen from the team's side, and its letter picks the counter to raise. The
      // const assertion keeps the names literal, so that they are accepted as keys of the record.
      performance[({ W: 'wins', D: 'draws', L: 'losses' } as const)[outcomeFor(team, match)]]++
      // Goals are turned to the team's side: a 1-3 away win adds three scored and one conceded.
      performance.goalsScored += isHome ? homeGoals : awayGoals
      performance.goalsConceded += isHome ? awayGoals : homeGoals
    }
  }
  // Points are derived at the end: 10 wins and 4 draws make 34, whatever the competition.
  return { ...performance, totalPoints: performance.wins * 3 + performance.draws }
}

function managerDetails(manager: Manager, now: number) {
  const { id, name, shortName, born, country, formation } = manager
  const spells = spellsOf(manager, now)
  return {
    id,
    name,
    shortName,
    dateOfBirthTimestamp: born,
    country: countryObject(country),
    nationality: country.name,
    preferredFormation: formation,
    performance: performanceIn(spells, now),
    teams: spells.map(({ team }) => ({
      ...shortTeam(team),
      category: categoryObject(categoryOf(team.country)),
    })),
  }
}

/** Managers and the teams they have had. */
export const managerEndpoints: Endpoints = {
  '/manager/{id}': ({ now }, id) =>
    found(managerWithId(Number(id)), (manager) => ({ manager: managerDetails(manager, now) })),
  '/manager/{id}/career-history': ({ now }, id) =>
    found(managerWithId(Number(id)), (manager) => ({
      careerHistory: spellsOf(manager, now).map((spell) => ({
        team: shortTeam(spell.team),
        performance: performanceIn([spell], now),
        startTimestamp: spell.from,
        ...(spell.to <= now && { endTimestamp: spell.to }),
      })),
    })),
}
