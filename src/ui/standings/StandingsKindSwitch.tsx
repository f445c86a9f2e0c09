import type { StandingsKind } from '#/data/standings'
import { text } from '#/l10n/text'
import { KindSwitch } from '../KindSwitch'

interface StandingsKindSwitchProps {
  kind: StandingsKind
  onSelect: (kind: StandingsKind) => void
}

/** Chooses which matches a table counts. */
export const StandingsKindSwitch = (props: StandingsKindSwitchProps) => (
  <KindSwitch
    kinds={[
      ['total', text('total')],
      ['home', text('home')],
      ['away', text('away')],
    ]}
    {...props}
  />
)
