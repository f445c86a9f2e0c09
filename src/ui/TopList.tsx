import { IconChevronRight } from '@tabler/icons-react'
import type { ReactNode } from 'react'
import { subjectName } from '#/l10n/translated'
import { useOverlay } from '#/navigation/overlay'
import { Card } from './Card'
import { Guard } from './Guard'
import { NoDataView } from './NoDataView'
import { PageLink } from './PageLink'
import { PlayerPhoto, TeamCrest } from './Picture'
import { RoundLogo } from './RoundLogo'
import { ratingColours } from './ratingColours'
import { Sheet } from './Sheet'
import type { WriteStatistic } from './statisticTexts'
import styles from './TopList.module.css'

/** One of the best in something. */
interface Leader {
  page: 'player' | 'team'
  id: number | null
  name: string | null
  /** The line under the name. */
  children?: ReactNode
  value: string
  /** Where the list is about ratings, the value wears its colour. */
  isRating?: boolean
}

interface TopListProps {
  label: string
  /** The best first. */
  leaders: readonly Leader[]
}

const shown = 3

/** The first three in something; a tap on the label shows them all. */
function TopList({ label, leaders }: TopListProps) {
  const sheet = useOverlay()
  return (
    <Card flush className={styles.card}>
      <button type="button" className={styles.head} onClick={sheet.open}>
        {label}
        <IconChevronRight className={styles.arrow} size={18} aria-hidden />
      </button>
      <Rows leaders={leaders.slice(0, shown)} />
      {sheet.isOpen && (
        <Sheet overlay={sheet} title={label}>
          <Rows leaders={leaders} />
        </Sheet>
      )}
    </Card>
  )
}

const Rows = ({ leaders }: Pick<TopListProps, 'leaders'>) => (
  <ol>
    {leaders.map((leader, index) => (
      <li key={`${leader.id} ${index}`}>
        <Guard>
          <Row leader={leader} />
        </Guard>
      </li>
    ))}
  </ol>
)

function Row({ leader: { page, id, name, children, value, isRating } }: { leader: Leader }) {
  const Picture = page === 'player' ? PlayerPhoto : TeamCrest
  return (
    <PageLink page={page} id={id} name={name} className={styles.row}>
      <RoundLogo size={42}>
        <Picture id={id} size={page === 'player' ? 38 : 32} />
      </RoundLogo>
      <span className={styles.who}>
        <span className={styles.name} dir="auto">
          {subjectName(page, name)}
        </span>
        {children && <span className={styles.below}>{children}</span>}
      </span>
      <span className={styles.value} style={isRating ? ratingColours(value) : undefined}>
        {value}
      </span>
    </PageLink>
  )
}

/** Each category with its label and how its figure is written, in the order in which they stand. */
export type Categories = readonly (readonly [key: string, label: string, write: WriteStatistic])[]

interface TopListsProps {
  categories: Categories
  leadersOf: (category: string, write: WriteStatistic) => readonly Leader[] | undefined
}

/** The best in one thing after the other; a category without anybody is left out. */
export function TopLists({ categories, leadersOf }: TopListsProps) {
  const lists = categories.map(([key, label, write]) => ({
    key,
    label,
    leaders: leadersOf(key, write) ?? [],
  }))
  const known = lists.filter(({ leaders }) => leaders.length)
  if (!known.length) return <NoDataView />
  return known.map(({ key, ...list }) => <TopList key={key} {...list} />)
}
