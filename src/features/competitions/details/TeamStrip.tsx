import { translated } from '#/l10n/translated'
import { TeamCrest } from '#/ui/Picture'
import { RoundLogo } from '#/ui/RoundLogo'
import { Strip, Tile } from '#/ui/Strip'

interface TeamStripProps {
  teams: readonly {
    id: number | null
    name: string | null
    shortName?: string | null
  }[]
}

/** Teams side by side, each a way to its page. */
export const TeamStrip = ({ teams }: TeamStripProps) => (
  <Strip bare>
    {teams.map(({ id, name, shortName = name }, index) => (
      <Tile
        key={id ?? `at ${index}`}
        page="team"
        id={id}
        name={name}
        label={translated(shortName)}
        picture={
          <RoundLogo size={42}>
            <TeamCrest id={id} size={32} />
          </RoundLogo>
        }
      />
    ))}
  </Strip>
)
