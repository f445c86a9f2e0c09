import { type QueryKey, type UseQueryOptions, useQuery } from '@tanstack/react-query'
import { useLayoutEffect, useRef } from 'react'
import { type Event, isLive, phaseOf } from '#/data/records/event'
import { lastAnswer } from '#/data/request'
import { translated } from '#/l10n/translated'
import { useClock } from '../clock'
import { Guard } from '../Guard'
import { OptionalPart } from '../OptionalPart'
import { CompetitionLogo, TeamCrest } from '../Picture'
import { liveMinuteText, toldTime } from './liveClock'
import styles from './MatchCarousel.module.css'
import { MatchLink } from './MatchLink'
import { relativeDayText, roundText, startText } from './matchTexts'
import { ScoreText } from './ScoreText'

type Events = readonly Event[]

interface MatchCarouselProps<Key extends QueryKey> {
  query: UseQueryOptions<Events, Error, Events, Key>
}

/** Matches to swipe through, one at a time. It opens at the one that matters now. */
export function MatchCarousel<Key extends QueryKey>({ query }: MatchCarouselProps<Key>) {
  return (
    <OptionalPart query={useQuery(query)} placeholder={<div className={styles.row} />}>
      {(events) => !!events.length && <Tiles events={events} />}
    </OptionalPart>
  )
}

/** The match that matters now: one that runs, else the next one, else the last. */
function present(events: Events): number {
  const running = events.findIndex((event) => phaseOf(event) === 'running')
  if (running >= 0) return running
  const next = events.findIndex((event) => phaseOf(event) === 'coming')
  return next >= 0 ? next : events.length - 1
}

function Tiles({ events }: { events: Events }) {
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
            <Tile event={event} />
          </Guard>
        </div>
      ))}
    </div>
  )
}

function Tile({ event }: { event: Event }) {
  const { tournament, homeTeam, awayTeam } = event
  const day = useClock((now) => relativeDayText(event, now))
  const minute = useClock((now) =>
    isLive(event) ? liveMinuteText(event, toldTime(now, lastAnswer)) : '',
  )
  return (
    <MatchLink event={event} className={styles.tile}>
      <span className={styles.caption}>
        <CompetitionLogo id={tournament?.uniqueTournament?.id} size={14} />
        <span className={styles.tournament}>
          {[tournament?.name ?? '-', roundText(event)].filter(Boolean).join(',  ')}
        </span>
      </span>
      <span className={styles.date}>
        {startText(event, 'EEEE, dd MMM, yyyy')}
        {'  '}
        {day}
      </span>
      <span className={styles.teams}>
        <Side team={homeTeam} />
        <span className={isLive(event) ? styles.live : ''}>
          <span className={styles.score}>
            <ScoreText event={event} />
          </span>
          {minute && (
            <span className={styles.minute} dir="ltr">
              {minute}
            </span>
          )}
        </span>
        <Side team={awayTeam} />
      </span>
    </MatchLink>
  )
}

const Side = ({ team }: { team: Event['homeTeam'] }) => (
  <span className={styles.side}>
    <TeamCrest id={team?.id} size={28} />
    <span className={styles.name} dir="auto">
      {translated(team?.name)}
    </span>
  </span>
)
