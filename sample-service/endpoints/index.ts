/*
 * Joins the endpoint tables into one and answers a path with it. When the module loads, each path
 * becomes a route with a regular expression; a request then walks the routes in table order, and
 * the first that fits gives the answer.
 */
import { comparisonEndpoints } from './comparison'
import { competitionSeasonEndpoints } from './competition-seasons'
import { competitionEndpoints } from './competitions'
import { dayEndpoints } from './days'
import type { Asked, Endpoint, Endpoints } from './endpoint'
import { managerEndpoints } from './managers'
import { matchEndpoints } from './match'
import { playerEndpoints } from './players'
import { searchEndpoints } from './search'
import { standingsEndpoints } from './standings'
import { startEndpoints } from './start'
import { teamSeasonEndpoints } from './team-seasons'
import { teamEndpoints } from './teams'
import { televisionEndpoints } from './television'

const all: Endpoints = {
  ...startEndpoints,
  ...dayEndpoints,
  ...matchEndpoints,
  ...comparisonEndpoints,
  ...televisionEndpoints,
  ...standingsEndpoints,
  ...competitionEndpoints,
  ...competitionSeasonEndpoints,
  ...teamEndpoints,
  ...teamSeasonEndpoints,
  ...playerEndpoints,
  ...managerEndpoints,
  ...searchEndpoints,
}

/** Everything the service answers, as the tables name it. */
export const paths: readonly string[] = Object.keys(all)

interface Route {
  pattern: RegExp
  endpoint: Endpoint
}

const routes = Object.entries(all).map(([path, endpoint]): Route => {
  // Each name in braces becomes a group that takes one non-empty segment: '/event/{id}/lineups'
  // fits '/event/12/lineups' but not '/event/12/x/lineups'.
  return { pattern: new RegExp(`^${path.replace(/\{\w+\}/g, '([^/]+)')}$`), endpoint }
})

/** Finds the endpoint of a path and asks it; null for an unknown path or thing. */
export function answerPath(path: string, asked: Asked): object | null {
  for (const { pattern, endpoint } of routes) {
    const parts = path.match(pattern)
    // The whole match is cut off, so the endpoint gets its parts in path order. Its null is final;
    // no later route is tried.
    if (parts) return endpoint(asked, ...parts.slice(1))
  }
  return null
}
