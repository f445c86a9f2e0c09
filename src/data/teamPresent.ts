import { queryOptions } from '@tanstack/react-query'
import { answerTo, keyOfPath } from './answerTo'
import { matchesRefresh } from './event'
import { noteEnds } from './matchNews'
import { queryClient } from './queryClient'
import { type Event, eachOnce, eventsOf } from './records/event'
import { periods } from './refreshEvery'
import { errorMessage, path } from './request'

const directions = ['last', 'next'] as const

const half = (id: number, direction: (typeof directions)[number]) => ({
  ...answerTo(path`/team/${id}/events/${direction}/0`, eventsOf),
  staleTime: 0,
})

const presentKey = (id: number) => [...keyOfPath(path`/team/${id}/events`), 'present']

/**
 * The last matches of a team and the next ones, in the order of time. They are asked for again
 * while one is live or may begin. It takes both halves to fail: what one had before stays.
 */
export const teamPresent = (id: number) =>
  queryOptions({
    queryKey: presentKey(id),
    queryFn: async (): Promise<readonly Event[]> => {
      const halves = directions.map((direction) => half(id, direction))
      const answers = await Promise.allSettled(halves.map((each) => queryClient.fetchQuery(each)))
      if (answers.every(({ status }) => status === 'rejected')) throw new Error(errorMessage)
      // A match that has just ended may stand in both.
      const events = eachOnce(
        halves.flatMap(({ queryKey }) => queryClient.getQueryData(queryKey) ?? []),
      )
      noteEnds(queryClient.getQueryData(presentKey(id)), events)
      return events
    },
    staleTime: periods.matches,
    ...matchesRefresh,
  })
