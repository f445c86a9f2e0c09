import { useQuery } from '@tanstack/react-query'
import { categoryUniqueTournaments } from '#/data/categoryUniqueTournaments'
import type { UniqueTournament } from '#/data/records/competition'
import { EntityRow } from '#/ui/EntityRow'
import { FollowStar } from '#/ui/FollowStar'
import { Guard } from '#/ui/Guard'
import { LoadedBelow, NothingBelow } from '#/ui/LoadedBelow'
import { CompetitionLogo } from '#/ui/Picture'
import styles from './CategoryCompetitions.module.css'

/** The competitions of a country or region. */
export function CategoryCompetitions({ id }: { id: number }) {
  const query = useQuery(categoryUniqueTournaments(id))
  return (
    <LoadedBelow query={query}>
      {(competitions) =>
        competitions.length ? (
          competitions.map((competition, index) => (
            <Guard key={competition.id ?? `nameless ${index}`}>
              <CompetitionRow {...competition} />
            </Guard>
          ))
        ) : (
          <NothingBelow />
        )
      }
    </LoadedBelow>
  )
}

function CompetitionRow({ id, name }: UniqueTournament) {
  const entry = id !== null && {
    type: 'uniqueTournament' as const,
    entity: { id, name: name ?? '-' },
  }
  return (
    <EntityRow
      page="competition"
      id={id}
      name={name}
      picture={<CompetitionLogo id={id} size={28} />}
      star={entry && <FollowStar item={entry} entry={entry} className={styles.star} />}
      className={styles.row}
    />
  )
}
