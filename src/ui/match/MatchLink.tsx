import type { ComponentProps, ReactNode } from 'react'
import { eventQuery } from '#/data/event'
import { newsOf } from '#/data/matchNews'
import { queryClient } from '#/data/queryClient'
import { type Event, phaseOf } from '#/data/records/event'
import { openPage, useNavigation } from '#/navigation/navigation'
import { topPage } from '#/navigation/wayBack'
import { PageLink } from '../PageLink'
import { matchName } from './matchTexts'

const holds = (answer: unknown, event: Event): boolean =>
  answer === event ||
  (typeof answer === 'object' &&
    answer !== null &&
    !('homeTeam' in answer) &&
    Object.values(answer).some((part) => holds(part, event)))

/** When the list in which a match was tapped last heard of it. */
const heardAt = (event: Event) =>
  Math.max(
    0,
    ...queryClient
      .getQueryCache()
      .findAll({ type: 'active' })
      .filter(({ state }) => holds(state.data, event))
      .map(({ state }) => state.dataUpdatedAt),
  )

/** Hands the page what the tapped row knows, unless the page has heard more since. */
function tellPage(event: Event) {
  const { queryKey } = eventQuery(event.id)
  const state = queryClient.getQueryState(queryKey)
  const updatedAt = heardAt(event)
  if (!state?.data || state.dataUpdatedAt < updatedAt) {
    // The row's event is short: the page keeps what only the whole one has.
    const whole = state?.data ? { ...state.data, ...newsOf(event) } : event
    queryClient.setQueryData(queryKey, whole, { updatedAt })
  }
  queryClient.invalidateQueries({ queryKey, refetchType: 'none' })
}

interface MatchLinkProps extends Pick<ComponentProps<'a'>, 'className' | 'aria-label'> {
  event: Event
  children: ReactNode
}

/**
 * Leads to the page of a match, which shows what is known until it has asked for more. A match that
 * isn't played has no page: a button looks whether that has changed.
 */
export const MatchLink = ({ event, ...rest }: MatchLinkProps) =>
  phaseOf(event) ? (
    <PageLink
      {...rest}
      page="match"
      id={event.id}
      name={matchName(event)}
      onOpen={() => tellPage(event)}
    />
  ) : (
    <button {...rest} type="button" onClick={() => lookForPage(event)} />
  )

/** A match that had no page, such as a postponed one, may have one now. */
async function lookForPage(event: Event): Promise<void> {
  const place = topPage(useNavigation.getState())
  const { tab } = useNavigation.getState()
  const fresh = await queryClient.fetchQuery(eventQuery(event.id)).catch(() => event)
  const now = useNavigation.getState()
  if (phaseOf(fresh) && now.tab === tab && topPage(now) === place)
    openPage({ page: 'match', id: event.id, name: matchName(event) })
}
