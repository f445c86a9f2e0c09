import { useQuery } from '@tanstack/react-query'
import { pregameForm } from '#/data/pregameForm'
import { type Event, hasBegun } from '#/data/records/event'
import type { EventTeam } from '#/data/records/team'
import { text } from '#/l10n/text'
import { TeamCrest } from '#/ui/Picture'
import { DuelCard } from './DuelCard'
import { sideColour } from './sideColour'
import styles from './TeamDuelCard.module.css'

/** The record of the two teams against each other; before the match also their league places. */
export function TeamDuelCard({ event }: { event: Event }) {
  const enabled = !hasBegun(event)
  const { data: form, isLoading } = useQuery({ ...pregameForm(event), enabled })
  const placeOf = (side: 'homeTeam' | 'awayTeam') => {
    if (isLoading) return ''
    const position = enabled ? form?.[side].position : null
    return position == null ? null : `#${position}`
  }
  return (
    <DuelCard
      event={event}
      between="teamDuel"
      title={text('Previous Matches')}
      home={<Side team={event.homeTeam} place={placeOf('homeTeam')} />}
      away={<Side team={event.awayTeam} place={placeOf('awayTeam')} />}
    />
  )
}

interface SideProps {
  team: EventTeam | null
  /** Empty while it is being asked for: the crest stands still when it arrives. */
  place: string | null
}

const Side = ({ team, place }: SideProps) => (
  <span>
    {place !== null && (
      <span className={styles.place} style={sideColour(team)}>
        {place}
      </span>
    )}
    <TeamCrest id={team?.id} size={30} />
  </span>
)
