import { useQuery } from '@tanstack/react-query'
import { useLayoutEffect, useRef } from 'react'
import { eventQuery } from '../../data/event'
import { type Event, isLive } from '../../data/records/event'
import { refreshEvery } from '../../data/refreshEvery'
import { useClock } from '../clock'
import { Guard } from '../Guard'
import { CompetitionLogo, TeamCrest } from '../Picture'
import styles from './MatchCarousel.module.css'
import { eventScoreText, liveMinuteText, relativeDayText, roundText, startText } from './matchTexts'
import { openMatchPage } from './openMatchPage'

interface MatchCarouselProps {
  /** Missing while they are on their way: the carousel keeps its place. */
  events?: readonly Event[]
  /** When the service sent them. */
  at?: number
}

/** The match that matters now: one that runs, else the next one, else the last. */
function present(events: readonly Event[]): number {
  const live = events.findIndex(isLive)
  if (live >= 0) return live
  const next = events.findIndex(({ status }) => status?.type === 'notstarted')
  return next >= 0 ? next : events.length - 1
}

/** Matches to swipe through, one at a time. It opens at the one that matters now. */
export function MatchCarousel({ events = [], at = 0 }: MatchCarouselProps) {
  const row = useRef<HTMLDivElement>(null)
  const isOpened = useRef(false)
  useLayoutEffect(() => {
    const [first, tile] = [0, present(events)].map((index) => row.current?.children[index])
    if (isOpened.current || !row.current || !first || !tile) return
    isOpened.current = true
    row.current.scrollLeft = tile.getBoundingClientRect().left - first.getBoundingClientRect().left
  }, [events])
  return (
    <div ref={row} className={styles.row}>
      {events.map((event) => (
        <div key={event.id} className={styles.place}>
          <Guard>
            {isLive(event) ? <LiveMatchTile event={event} at={at} /> : <Tile event={event} />}
          </Guard>
        </div>
      ))}
    </div>
  )
}

/** Asks for its match as long as that is live. */
function LiveMatchTile({ event, at }: { event: Event; at: number }) {
  const { refetchInterval } = refreshEvery(30_000)
  const { data, dataUpdatedAt } = useQuery({
    ...eventQuery(event.id),
    initialData: event,
    initialDataUpdatedAt: at,
    staleTime: 30_000,
    refetchInterval: (query) =>
      (!query.state.data || isLive(query.state.data)) && refetchInterval(query),
  })
  return <Tile event={dataUpdatedAt < at ? event : data} />
}

function Tile({ event }: { event: Event }) {
  const { tournament, homeTeam, awayTeam } = event
  const day = useClock((now) => relativeDayText(event, now))
  const minute = useClock((now) => (isLive(event) ? liveMinuteText(event, now) : ''))
  return (
    <button type="button" className={styles.tile} onClick={() => openMatchPage(event)}>
      <span className={styles.caption}>
        <CompetitionLogo id={tournament?.uniqueTournament?.id} size={14} />
        <span>{[tournament?.name ?? '-', roundText(event)].filter(Boolean).join(',  ')}</span>
      </span>
      <span className={styles.date}>
        {startText(event, 'EEEE, dd MMM, yyyy')}
        {'  '}
        {day}
      </span>
      <span className={styles.teams}>
        <Side team={homeTeam} />
        <span className={isLive(event) ? styles.live : ''}>
          <span className={styles.score}>{eventScoreText(event)}</span>
          {minute && <span className={styles.minute}>{minute}</span>}
        </span>
        <Side team={awayTeam} />
      </span>
    </button>
  )
}

const Side = ({ team }: { team: Event['homeTeam'] }) => (
  <span className={styles.side}>
    <TeamCrest id={team?.id} size={28} />
    <span className={styles.name}>{team?.name ?? '-'}</span>
  </span>
)
