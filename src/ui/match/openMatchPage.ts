import { eventQuery } from '../../data/event'
import { queryClient } from '../../data/queryClient'
import { type Event, hasBegun } from '../../data/records/event'
import { openPage, topPage, useNavigation } from '../../navigation/navigation'

/** Only a match that is to come, runs or is over has a page. */
const hasPage = (event: Event) => hasBegun(event) || event.status?.type === 'notstarted'

const nameOf = ({ homeTeam, awayTeam }: Event) =>
  `${homeTeam?.name ?? '-'} - ${awayTeam?.name ?? '-'}`

/** What a list's short event knows better than the whole one that was received before it. */
function withNewsOf(event: Event, known: Event | undefined): Event {
  if (!known) return event
  const { status, homeScore, awayScore, time, statusTime, winnerCode } = event
  return { ...known, status, homeScore, awayScore, time, statusTime, winnerCode }
}

/**
 * Opens a match. Its page shows what the tapped row knew until it has asked for more.
 * A match that had no page, such as a postponed one, is asked for first: it may have one now.
 */
export async function openMatchPage(event: Event): Promise<void> {
  const query = eventQuery(event.id)
  const open = () => openPage({ page: 'match', id: event.id, name: nameOf(event) })
  if (hasPage(event)) {
    queryClient.setQueryData(query.queryKey, (known) => withNewsOf(event, known))
    // Whatever is known of the match may be older than this row, and is asked for again.
    queryClient.invalidateQueries({ queryKey: query.queryKey, refetchType: 'none' })
    open()
    return
  }
  const place = topPage(useNavigation.getState())
  const { tab } = useNavigation.getState()
  const fresh = await queryClient.fetchQuery(query).catch(() => event)
  const now = useNavigation.getState()
  if (hasPage(fresh) && now.tab === tab && topPage(now) === place) open()
}
