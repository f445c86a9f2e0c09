import { IconChevronRight } from '@tabler/icons-react'
import { memo } from 'react'
import type { Event } from '#/data/records/event'
import { CategoryLine } from '../CategoryLine'
import { Guard } from '../Guard'
import { PageLink } from '../PageLink'
import { CompetitionLogo } from '../Picture'
import { MatchRow } from './MatchRow'
import styles from './TournamentGroup.module.css'

interface TournamentGroupProps {
  events: readonly Event[]
}

/** The height of matches under the names of their tournaments, known before they are drawn. */
export const heightOfMatches = (matches: number, tournaments = 1) =>
  `${matches * 3.125 + tournaments * 2.625}rem`

const isUnchanged = ({ events: a }: TournamentGroupProps, { events: b }: TournamentGroupProps) =>
  a.length === b.length && a.every((event, index) => event === b[index])

/** The matches of one tournament under its name. It is drawn again when one of them has news. */
const TournamentGroup = memo(function TournamentGroup({ events }: TournamentGroupProps) {
  return (
    <section
      className={styles.group}
      style={{ containIntrinsicHeight: heightOfMatches(events.length) }}
    >
      <GroupHeader tournament={events[0]?.tournament ?? null} />
      {events.map((event) => (
        <Guard key={event.id}>
          <MatchRow event={event} />
        </Guard>
      ))}
    </section>
  )
}, isUnchanged)

export const GroupHeader = memo(function GroupHeader({ tournament }: Pick<Event, 'tournament'>) {
  const id = tournament?.uniqueTournament?.id
  const name = tournament?.name ?? '-'
  return (
    <PageLink page="competition" id={id} name={name} className={styles.header}>
      <CompetitionLogo id={id} size={29} />
      <span className={styles.names}>
        <span className={styles.name} dir="auto">
          {name}
        </span>
        <CategoryLine category={tournament?.category} className={styles.category} />
      </span>
      <IconChevronRight className={styles.chevron} size={18} aria-hidden />
    </PageLink>
  )
})

/**
 * Cuts a list where the tournament changes; the service sends the matches of one side by side.
 * A tournament that comes back further down has another group there.
 */
export function byTournament(events: readonly Event[]): Map<string, Event[]> {
  const groups = new Map<string, Event[]>()
  let group: Event[] = []
  let last: string | undefined
  for (const event of events) {
    const tournament = String(event.tournament?.id ?? event.tournament?.name ?? '-')
    if (tournament !== last) {
      let key = tournament
      while (groups.has(key)) key += ' again'
      group = []
      groups.set(key, group)
    }
    group.push(event)
    last = tournament
  }
  return groups
}

export const TournamentGroups = memo(function TournamentGroups({ events }: TournamentGroupProps) {
  return [...byTournament(events)].map(([key, group]) => (
    <TournamentGroup key={key} events={group} />
  ))
})
