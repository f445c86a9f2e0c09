import { setImmediate } from 'node:timers/promises'
import type { SampleService } from './index'
import { competitions } from './world/competitions'
import { seasonsOf } from './world/seasons'

/**
 * Asks, while nobody waits, for what takes a young process several times as long as an older one:
 * the matches of today, and the statistics of seasons. Other requests come in between.
 */
export async function warmUp({ answer, now }: SampleService): Promise<void> {
  const cups = competitions.filter(({ category }) => !category.alpha2)
  const seasons = cups.map((cup) => {
    const [, last] = seasonsOf(cup, now() / 1000, 2)
    return `/unique-tournament/${cup.id}/season/${last?.id}`
  })
  for (const path of [
    '/sport/football/events/live',
    ...seasons.flatMap((season) => [
      `${season}/top-players/overall`,
      `${season}/top-teams/overall`,
    ]),
  ]) {
    await answer(`/api/v1${path}`)
    await setImmediate()
  }
}
