import type { Event } from '../src/data/records/event'
import { liveMatches, openLiveMatches } from '../tests/matches'
import { inPhoneBrowser } from './browser'
import type { Figure } from './figure'
import { median } from './median'

const amount = 300
const refreshes = 3

/**
 * What a refresh costs when very many matches are live: every tenth has a new score, the first one
 * is over, and another has begun.
 */
export const benchLiveRefresh = () =>
  inPhoneBrowser(async (page, { sample }): Promise<Figure[]> => {
    const events = await liveMatches(sample)
    const session = await page.context().newCDPSession(page)
    await session.send('Performance.enable')
    const scriptTime = async () => {
      const { metrics } = await session.send('Performance.getMetrics')
      return 1000 * (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? 0)
    }

    const costs: number[] = []
    let asked = 0
    await page.route('**/api/v1/sport/football/events/live', async (route) => {
      asked += 1
      const json = {
        events: Array.from({ length: amount }, (_, place) => {
          const index = place + asked
          const event = events[index % events.length] as Event
          const goals = index % 10 === 0 ? asked : 0
          return {
            ...event,
            id: 1 + index,
            tournament: { ...event.tournament, id: Math.floor(index / 5) },
            homeScore: { current: goals, display: goals },
          }
        }),
      }
      const before = await scriptTime()
      await route.fulfill({ json })
      await page.waitForTimeout(900)
      if (asked > 1) costs.push((await scriptTime()) - before)
    })

    await openLiveMatches(page)
    while (costs.length < refreshes) await page.waitForTimeout(1000)
    return [
      {
        name: `Script for a refresh of ${amount} live matches`,
        value: median(costs),
        unit: 'ms',
        yardstick: { name: 'the limit', value: 50 },
      },
    ]
  })
