import { IconChevronRight } from '@tabler/icons-react'
import { memo } from 'react'
import type { Event } from '../../data/records/event'
import { localizeCategoryName } from '../../l10n/categoryName'
import { openPage } from '../../navigation/navigation'
import { CategoryFlag } from '../CategoryFlag'
import { Guard } from '../Guard'
import { CompetitionLogo } from '../Picture'
import { MatchRow } from './MatchRow'
import styles from './TournamentGroup.module.css'

interface TournamentGroupProps {
  events: readonly Event[]
}

const isUnchanged = ({ events: a }: TournamentGroupProps, { events: b }: TournamentGroupProps) =>
  a.length === b.length && a.every((event, index) => event === b[index])

/** The matches of one tournament under its name. It is drawn again when one of them has news. */
export const TournamentGroup = memo(function TournamentGroup({ events }: TournamentGroupProps) {
  return (
    <section className={styles.group}>
      <GroupHeader tournament={events[0]?.tournament ?? null} />
      {events.map((event) => (
        <Guard key={event.id}>
          <MatchRow event={event} />
        </Guard>
      ))}
    </section>
  )
}, isUnchanged)

const GroupHeader = memo(function GroupHeader({ tournament }: Pick<Event, 'tournament'>) {
  const id = tournament?.uniqueTournament?.id
  const name = tournament?.name ?? '-'
  const category = tournament?.category
  return (
    <button
      type="button"
      className={styles.header}
      disabled={id == null}
      onClick={() => id != null && openPage({ page: 'competition', id, name })}
    >
      <CompetitionLogo id={id} size={29} />
      <span className={styles.names}>
        <span className={styles.name}>{name}</span>
        <span className={styles.category}>
          <CategoryFlag category={category} size={13} />
          {category?.name ? localizeCategoryName(category.name) : '-'}
        </span>
      </span>
      <IconChevronRight className={styles.chevron} size={18} aria-hidden />
    </button>
  )
})

/** Cuts a list where the tournament changes; the service sends the matches of one side by side. */
export function byTournament(events: readonly Event[]): Event[][] {
  const groups: Event[][] = []
  let lastKey: unknown
  for (const event of events) {
    const key = event.tournament?.id ?? event.tournament?.name ?? '-'
    if (key === lastKey) groups.at(-1)?.push(event)
    else groups.push([event])
    lastKey = key
  }
  return groups
}

export function TournamentGroups({ events }: { events: readonly Event[] }) {
  return byTournament(events).map((group) => (
    // A tournament can come back further down, so its first match names the group.
    <TournamentGroup key={group[0]?.id} events={group} />
  ))
}
