import { type QueryKey, type UseQueryOptions, useQuery } from '@tanstack/react-query'
import type { UniqueTournament } from '#/data/records/competition'
import { text } from '#/l10n/text'
import { Guard } from './Guard'
import { OptionalPart } from './OptionalPart'
import { CompetitionLogo } from './Picture'
import { Strip, Tile } from './Strip'
import styles from './TournamentsStrip.module.css'

type ShownTournament = Pick<UniqueTournament, 'id' | 'name'>

interface TournamentsStripProps {
  tournaments: readonly ShownTournament[]
  title?: string
}

/** Such as "European Champions Cup", which needs more room to stand on two lines. */
const isLong = ({ name }: ShownTournament) => !!name && name.length > 18

/** Competitions side by side, each a way to its page. */
export const TournamentsStrip = ({ tournaments, title }: TournamentsStripProps) => (
  <Strip title={title} bare className={styles.strip}>
    {tournaments.map(({ id, name }, index) => (
      <Tile
        key={id ?? `nameless ${index}`}
        page="competition"
        id={id}
        name={name}
        width={tournaments.some(isLong) ? 90 : 80}
        picture={
          <span className={styles.disc}>
            <CompetitionLogo id={id} size={34} />
          </span>
        }
      />
    ))}
  </Strip>
)

interface OwnTournamentsProps<Data, Key extends QueryKey> {
  query: UseQueryOptions<Data, Error, Data, Key>
}

/** The competitions of a team or a player, where there are any. */
export const OwnTournaments = <Data extends readonly ShownTournament[], Key extends QueryKey>(
  props: OwnTournamentsProps<Data, Key>,
) => (
  <Guard>
    <Asking {...props} />
  </Guard>
)

const Asking = <Data extends readonly ShownTournament[], Key extends QueryKey>({
  query,
}: OwnTournamentsProps<Data, Key>) => (
  <OptionalPart query={useQuery(query)} placeholder={null}>
    {(tournaments) =>
      !!tournaments.length && (
        <TournamentsStrip tournaments={tournaments} title={text('tournaments')} />
      )
    }
  </OptionalPart>
)
