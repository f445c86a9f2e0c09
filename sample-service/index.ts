import { setTimeout } from 'node:timers/promises'
import { Clock } from './clock'
import { answerPath } from './endpoints'
import { pictured } from './pictured'
import { answerPicture } from './pictures'

interface SampleAnswer {
  status: number
  type: string
  body: string | Uint8Array
}

export interface SampleOptions {
  /** Milliseconds since 1970; now when missing. */
  start?: number | undefined
  /** 60 plays a match in two minutes; 1 when missing. */
  speed?: number | undefined
  /** Whether those who ask have clocks with the real time; tests give theirs the sample world's. */
  forRealClocks?: boolean
}

/** A server's error, an answer after three seconds, or one that is not what was asked for. */
type Fault = 'error' | 'slow' | 'nonsense'

export interface SampleService {
  /**
   * Takes a path with its query, e.g. "/api/v1/sport/football/events/live", or a whole address:
   * the links of the news page lead to the host that it was asked from.
   */
  answer(url: string): Promise<SampleAnswer>
  now(): number
  setClock(time: number, speed?: number): void
  /**
   * Makes an endpoint misbehave until it is set to null. The path is the one asked, without
   * "/api/v1" and query, e.g. "/event/7/lineups". It must match as a whole: no prefixes.
   */
  setFault(path: string, fault: Fault | null): void
}

const json = (status: number, body: object, lead = 0): SampleAnswer => ({
  status,
  type: 'application/json',
  body: JSON.stringify(body, lead ? inTimeOfAsker(lead) : undefined),
})

/** The app tells the minute of a match by its own clock, which is some seconds ahead of this one. */
const inTimeOfAsker = (lead: number) => (key: string, value: unknown) =>
  key === 'currentPeriodStartTimestamp' ? Number(value) + lead : value

function answerNow(path: string, url: URL, now: number, lead: number): SampleAnswer {
  const { searchParams, origin } = url
  const body = answerPath(path, { now: Math.floor(now / 1000), query: searchParams, origin })
  return body ? json(200, body, lead) : json(404, { error: { code: 404, message: 'Not Found' } })
}

/** Stands in for the live data service: a whole world of football out of a seed and a clock. */
export function createSampleService(options: SampleOptions = {}): SampleService {
  const { start, speed, forRealClocks } = options
  const clock = new Clock(start, speed)
  const faults = new Map<string, Fault>()

  return {
    async answer(address) {
      const url = new URL(address, 'http://localhost')
      const path = url.pathname.replace(/^\/api\/v1/, '')
      const fault = faults.get(path)
      if (fault === 'error') return json(500, { error: { code: 500, message: 'Out of order' } })
      if (fault === 'nonsense') return json(200, { nonsense: ['What was the question?'] })
      if (fault === 'slow') await setTimeout(3000)
      const now = clock.now()
      const lead = forRealClocks ? Math.round((Date.now() - now) / 1000) : 0
      return answerPicture(url, pictured) ?? answerNow(path, url, now, lead)
    },
    now: () => clock.now(),
    setClock: (time, newSpeed) => clock.set(time, newSpeed),
    setFault(path, fault) {
      if (fault) faults.set(path, fault)
      else faults.delete(path)
    },
  }
}
