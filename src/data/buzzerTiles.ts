import { queryOptions } from '@tanstack/react-query'
import { knownCountryCode } from './country'
import { anyList, keyOf, record, required, text } from './record'
import { type Event, eachOnce, eventFromJson } from './records/event'
import { periods, refreshEvery } from './refreshEvery'
import { dataOf, path, request } from './request'

const tileFromJson = record({ event: required(eventFromJson) })
const sportOfTile = record({
  event: record({ tournament: record({ category: record({ sport: record({ name: text }) }) }) }),
})

/** A tile that can't be read leaves a gap in the strip, not the strip out. */
function eventOfTile(json: unknown): Event[] {
  try {
    const sport = sportOfTile(json).event?.tournament?.category?.sport?.name
    return sport === 'Football' ? [tileFromJson(json).event] : []
  } catch (error) {
    console.debug(`A featured match was left out: ${error}`)
    return []
  }
}

const fetchBuzzerTiles = (code: string, signal?: AbortSignal) =>
  request<readonly Event[]>(
    path`/buzzer/tiles/${code}`,
    (body) => eachOnce(keyOf(body, 'buzzerTiles', anyList).flatMap(eventOfTile)),
    [],
    { signal },
  )

/** The football matches that the service features in the user's country, each once. */
export const buzzerTiles = queryOptions({
  queryKey: ['buzzer tiles'],
  queryFn: async ({ signal }) => dataOf(fetchBuzzerTiles(await knownCountryCode(), signal)),
  staleTime: periods.matches,
  ...refreshEvery(periods.matches),
})
