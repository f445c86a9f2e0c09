import { queryOptions, useQuery } from '@tanstack/react-query'
import type { ComponentType, ReactNode } from 'react'
import { queryClient } from '#/data/queryClient'
import { startAgain } from '#/platform/startAgain'
import { BallLoadingView } from '#/ui/BallLoadingView'
import { ErrorRetryView } from '#/ui/ErrorRetryView'
import { Loaded } from '#/ui/Loaded'

/** The app starts again at most once for each time that it is used: it must never do so for ever. */
let isUsed = false
addEventListener(
  'click',
  () => {
    isUsed = true
  },
  { capture: true, once: true },
)

/** A server may take the connection and never answer. */
const longestWait = 15_000
const silence = () =>
  new Promise<never>((_, reject) => setTimeout(reject, longestWait, new Error('No answer')))

/** A screen whose code is fetched once, when it is first needed or while nobody waits for it. */
export function onDemand<Props extends object>(
  name: string,
  load: () => Promise<{ default: ComponentType<Props> }>,
) {
  // What couldn't be had is asked for again when it is next needed.
  const code = queryOptions({
    queryKey: ['code', name],
    queryFn: async ({ client, queryKey }) => {
      try {
        return (await Promise.race([load(), silence()])).default
      } catch (error) {
        // A browser never asks again for a script that it couldn't have: only a new document does.
        const isInSight = client.getQueryCache().find({ queryKey })?.isActive()
        if (isInSight && isUsed) await startAgain()
        throw error
      }
    },
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
    refetchOnReconnect: true,
  })
  /** The header stands over what shows in place of the screen. */
  function OnDemand({ header, ...props }: Props & { header?: ReactNode }) {
    const underHeader = (view: ReactNode) => (
      <>
        {header}
        {view}
      </>
    )
    return (
      <Loaded
        query={useQuery(code)}
        loading={underHeader(<BallLoadingView />)}
        error={(retry) => underHeader(<ErrorRetryView onRetry={retry} />)}
      >
        {(Screen) => <Screen {...(props as unknown as Props)} />}
      </Loaded>
    )
  }
  return Object.assign(OnDemand, { preload: () => queryClient.prefetchQuery(code) })
}
