import { queryOptions } from '@tanstack/react-query'
import { type Event, eventsOf } from './records/event'
import { dataOf, path, request } from './request'

/** The earlier meetings of the two teams of a match. A match without `customId` has none. */
export const headToHeadEvents = ({ id, customId }: Event) =>
  queryOptions({
    queryKey: ['event', id, 'h2h-events'],
    queryFn: ({ signal }) =>
      dataOf(
        request<readonly Event[]>(path`/event/${customId ?? ''}/h2h/events`, eventsOf, [], {
          signal,
        }),
      ),
    enabled: !!customId,
  })
