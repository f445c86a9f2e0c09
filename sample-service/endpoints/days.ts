import { categoryObject, uniqueTournamentObject } from '../objects/competition'
import { completeEvent, eventObject } from '../objects/event'
import { categories } from '../world/categories'
import { competitionsIn } from '../world/competitions'
import { ownTeamId } from '../world/known-clubs'
import type { Match } from '../world/match'
import { matchesBetween } from '../world/matches'
import { isOver, longestMatch } from '../world/state'
import { day, hour } from '../world/time'
import { type Endpoints, found } from './endpoint'

const categoryWithId = (id: string) => categories.find((category) => category.id === Number(id))

const liveMatches = (now: number) =>
  matchesBetween(now - longestMatch, now + 1, now).filter(
    (match) => match.fate === 'played' && !isOver(match, now),
  )

/** The app's lists show neighbours of one competition together. */
const grouped = (matches: Match[]) =>
  [...matches].sort((a, b) => a.stage.id - b.stage.id || a.start - b.start || a.id - b.id)

/** The start of a date, or null for anything but a day from 2000 to 2100. */
function midnight(date: string): number | null {
  const time = /^(20\d\d|2100)-\d\d-\d\d$/.test(date) ? Date.parse(date) / 1000 : Number.NaN
  return Number.isNaN(time) ? null : time
}

/** How far a phone's day may be from the one in Greenwich, in seconds. */
function offsetFrom(text: string): number | null {
  const offset = /^-?\d+$/.test(text) ? Number(text) : Number.NaN
  return offset >= -12 * hour && offset <= 14 * hour ? offset : null
}

function countBy<K>(matches: Match[], keyOf: (match: Match) => K): Map<K, number> {
  const counts = new Map<K, number>()
  for (const match of matches) counts.set(keyOf(match), (counts.get(keyOf(match)) ?? 0) + 1)
  return counts
}

const categoryOf = ({ stage }: Match) => stage.competition.category

/** The categories of the day that begins then. */
function categoriesOfDay(start: number, now: number) {
  const matches = matchesBetween(start, start + day, now)
  return [...countBy(matches, categoryOf)].map(([category, totalEvents]) => ({
    category: categoryObject(category),
    totalEvents,
    uniqueTournamentIds: [
      ...new Set(
        matches
          .filter((match) => categoryOf(match) === category)
          .map(({ stage }) => stage.competition.id),
      ),
    ],
  }))
}

/** Matches of the days beside it too, so that the date is complete in every time zone. */
const aroundDay = (start: number, now: number) =>
  matchesBetween(start - 14 * hour, start + day + 12 * hour, now)

/** The own team's match, if there is one soon, and the best teams that play now or later today. */
function featured(now: number): Match[] {
  const strength = ({ home, away, start }: Match) =>
    home.strength +
    away.strength +
    (start <= now ? 0.5 : 0) +
    (home.id === ownTeamId || away.id === ownTeamId ? 9 : 0)
  return matchesBetween(now - 2 * hour, now + 10 * hour, now)
    .filter(({ fate }) => fate === 'played')
    .sort((a, b) => strength(b) - strength(a))
    .slice(0, 10)
    .sort((a, b) => a.start - b.start)
}

/** Lists of categories and of their matches. */
export const dayEndpoints: Endpoints = {
  '/sport/football/categories': () => ({ categories: categories.map(categoryObject) }),
  '/sport/football/{date}/{offset}/categories': ({ now }, date, offset) =>
    found(midnight(date), (start) =>
      found(offsetFrom(offset), (ahead) => ({ categories: categoriesOfDay(start - ahead, now) })),
    ),
  '/sport/football/live-categories': ({ now }) => ({
    liveCategories: Object.fromEntries(countBy(liveMatches(now), (match) => categoryOf(match).id)),
  }),
  '/category/{id}/unique-tournaments': (_, id) =>
    found(categoryWithId(id), (category) => ({
      groups: [{ uniqueTournaments: competitionsIn(category).map(uniqueTournamentObject) }],
    })),
  '/category/{id}/scheduled-events/{date}': ({ now }, id, date) =>
    found(midnight(date), (start) =>
      found(categoryWithId(id), (category) => {
        const matches = aroundDay(start, now).filter((match) => categoryOf(match) === category)
        return { events: grouped(matches).map((match) => eventObject(match, now)) }
      }),
    ),
  '/sport/football/events/live': ({ now }) => ({
    events: grouped(liveMatches(now)).map((match) => eventObject(match, now)),
  }),
  '/sport/{offset}/event-count': ({ now }, offset) =>
    found(offsetFrom(offset), (ahead) => {
      const start = Math.floor((now + ahead) / day) * day - ahead
      const total = matchesBetween(start, start + day, now).length
      return { football: { live: liveMatches(now).length, total } }
    }),
  '/buzzer/tiles/{code}': ({ now }) => ({
    buzzerTiles: featured(now).map((match) => ({ event: completeEvent(match, now) })),
  }),
}
