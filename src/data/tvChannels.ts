import { queryOptions } from '@tanstack/react-query'
import { isSameCountry, knownCountryCode } from './country'
import { matchRefresh } from './matchPart'
import { queryClient } from './queryClient'
import { integer, keyOf, listOf, mapOf, record, required, text } from './record'
import { type Event, phaseOf } from './records/event'
import { dataOf, path, request } from './request'

const channelFromJson = record({ name: required(text) })
const votesFromJson = record({ tvChannel: required(channelFromJson) })

/** A channel keeps its name, so that it is asked for once. */
const channelName = (event: Event, channelId: number) =>
  queryOptions({
    queryKey: ['tv-channel', channelId],
    queryFn: ({ signal }) =>
      dataOf(
        request(
          path`/tv/channel/${channelId}/event/${event.id}/votes`,
          (body) => keyOf(body, 'tvChannelVotes', votesFromJson).tvChannel.name,
          '',
          { signal },
        ),
      ),
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
  })

const fetchChannelIds = (event: Event, signal: AbortSignal) =>
  request<Readonly<Record<string, readonly number[]>>>(
    path`/tv/event/${event.id}/country-channels`,
    (body) => keyOf(body, 'countryChannels', mapOf(listOf(integer))),
    {},
    { signal },
  )

/** The names of the channels that show a match in the user's country. */
export const tvChannels = (event: Event) =>
  queryOptions({
    queryKey: ['tv', 'event', `${event.id}`],
    queryFn: async ({ signal }) => {
      const [code, idsOf] = await Promise.all([
        knownCountryCode(),
        dataOf(fetchChannelIds(event, signal)),
      ])
      const country = Object.keys(idsOf).find((key) => isSameCountry(key, code)) ?? ''
      const names = await Promise.all(
        (idsOf[country] ?? []).map((id) =>
          queryClient.fetchQuery(channelName(event, id)).catch(() => null),
        ),
      )
      return names.filter((name) => name !== null)
    },
    ...(phaseOf(event) === 'running' && matchRefresh),
  })
