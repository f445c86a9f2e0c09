import type { SampleService } from '../sample-service/index'
import { liveMatches } from '../tests/matches'
import { inPhoneBrowser } from './browser'
import type { Figure } from './figure'

const refreshPeriod = 15
const warmUp = 10 * 60
const hour = 3600

/** An hour on the page of a live match, as fast as the page can follow. */
export const benchLiveHour = () =>
  inPhoneBrowser(async (page, { sample }): Promise<Figure[]> => {
    // Always the same match, which makes the figures those of the code.
    sample.setClock(Date.UTC(2026, 11, 26, 15))
    const id = await matchInFirstHalf(sample)
    await page.clock.install({ time: sample.now() })
    await page.goto(`/match/${id}`)
    const session = await page.context().newCDPSession(page)
    const scroller = page.locator('[role=tabpanel]:not([inert]) [data-scroller]').last()
    await page.getByText('LAST MEETINGS', { exact: true }).waitFor()
    await scroller.evaluate((element) => element.scrollTo(0, 300))
    // The uppermost text in sight: what comes above it must not move it.
    const read = await page.evaluateHandle(() => document.elementFromPoint(195, 130))
    const place = () => read.evaluate((element) => element?.getBoundingClientRect().top ?? 0)
    const placeBefore = await place()

    const memory = async () => {
      await session.send('HeapProfiler.collectGarbage')
      const { usedSize } = await session.send('Runtime.getHeapUsage')
      return usedSize / 1e6
    }
    const pass = async (seconds: number) => {
      for (let passed = 0; passed < seconds; passed += refreshPeriod) {
        sample.setClock(sample.now() + refreshPeriod * 1000)
        await page.clock.runFor(refreshPeriod * 1000)
        await page.waitForLoadState('networkidle')
      }
    }
    await pass(warmUp)
    const before = await memory()
    await pass(hour)
    return [
      {
        name: 'Memory after an hour on a live match',
        value: await memory(),
        unit: 'MB',
        yardstick: { name: 'at its beginning', value: before },
      },
      {
        name: 'Where what was read then stands',
        value: await place(),
        unit: 'px',
        yardstick: { name: 'where it stood', value: placeBefore },
      },
    ]
  })

async function matchInFirstHalf(sample: SampleService): Promise<number> {
  for (;;) {
    const match = (await liveMatches(sample)).find(
      ({ status, time }) =>
        status?.description === '1st half' &&
        sample.now() / 1000 - (time?.currentPeriodStartTimestamp ?? 0) < 15 * 60,
    )
    if (match) return match.id
    sample.setClock(sample.now() + 5 * 60_000)
  }
}
