import { refresh } from './answerTo'
import { keepUnchanged } from './keepUnchanged'
import { queryClient } from './queryClient'
import { type Event, hasBegun, phaseOf } from './records/event'
import { path } from './request'

/** What changes while a match runs. */
export const newsOf = ({ status, homeScore, awayScore, time, statusTime, winnerCode }: Event) => ({
  status,
  homeScore,
  awayScore,
  time,
  statusTime,
  winnerCode,
})

/** Matches that have ended since the last answer join the last games of their teams. */
export function noteEnds(before: readonly Event[] = [], now: readonly Event[]): void {
  const open = new Set(before.filter((event) => phaseOf(event) !== 'over').map(({ id }) => id))
  const ended = now.filter((event) => phaseOf(event) === 'over' && open.has(event.id))
  const teams = ended.flatMap(({ homeTeam, awayTeam }) => [homeTeam, awayTeam])
  refresh(...teams.map((team) => path`/team/${team?.id ?? ''}/performance`))
}

/**
 * The page of a match tells all lists that hold it how it stands: the way back never leads to an
 * older score. They are asked for anew when they are next looked at.
 */
export function tellLists(event: Event): void {
  if (!hasBegun(event)) return
  const { id, homeRedCards, awayRedCards } = event
  const news = { ...newsOf(event), homeRedCards, awayRedCards }
  const before: Event[] = []
  const tell = (known: Event) => {
    before.push(known)
    return { ...known, ...news }
  }
  for (const { queryKey, state } of queryClient.getQueryCache().getAll()) {
    const { data, dataUpdatedAt: updatedAt } = state
    const told = keepUnchanged(data, inLists(data, id, tell))
    if (told === data) continue
    queryClient.setQueryData(queryKey, told, { updatedAt })
    queryClient.invalidateQueries({ queryKey, exact: true, refetchType: 'none' })
  }
  noteEnds(before, [event])
}

const isMatch = (value: unknown): value is Event => 'homeTeam' in Object(value)

/** An answer with a match changed, when it is a list that holds it or has come page by page. */
function inLists(answer: unknown, id: number, change: (event: Event) => Event): unknown {
  if (Array.isArray(answer)) {
    const place = isMatch(answer[0]) ? answer.findIndex((event) => event.id === id) : -1
    return place < 0 ? answer : answer.with(place, change(answer[place]))
  }
  const { pages } = Object(answer)
  if (!Array.isArray(pages)) return answer
  const changed = pages.map((page) => ({ ...page, events: inLists(page.events, id, change) }))
  return { ...Object(answer), pages: changed }
}
