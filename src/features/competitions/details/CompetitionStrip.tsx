import type { UniqueTournament } from '../../../data/records/competition'
import { CompetitionLogo } from '../../../ui/Picture'
import { Strip, Tile } from '../../../ui/Strip'

interface CompetitionStripProps {
  competitions: readonly Pick<UniqueTournament, 'id' | 'name'>[]
}

/** Competitions side by side, each a way to its page. */
export const CompetitionStrip = ({ competitions }: CompetitionStripProps) => (
  <Strip bare>
    {competitions.map(({ id, name }, index) => (
      <Tile
        key={id ?? `at ${index}`}
        page="competition"
        id={id}
        name={name}
        width={90}
        picture={<CompetitionLogo id={id} size={40} />}
      />
    ))}
  </Strip>
)
