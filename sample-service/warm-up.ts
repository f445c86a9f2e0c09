import { setImmediate } from 'node:timers/promises'
import type { SampleService } from './index'
import { competitions } from './world/competitions'
import { seasonsOf } from './world/seasons'

/**
 * The statistics of a season take the most work, and in a young process several times as long. So
 * this asks for those of all international cups while nobody waits; requests come in between.
 */
export async function warmUp({ answer, now }: SampleService): Promise<void> {
  for (const competition of competitions.filter(({ category }) => !category.alpha2)) {
    const [, lastSeason] = seasonsOf(competition, now() / 1000, 2)
    const path = `/api/v1/unique-tournament/${competition.id}/season/${lastSeason?.id}`
    for (const list of ['top-players', 'top-teams']) {
      await answer(`${path}/${list}/overall`)
      await setImmediate()
    }
  }
}
