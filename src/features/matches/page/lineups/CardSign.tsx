import { text } from '#/l10n/text'
import { incidentPictures } from '#/ui/match/incidentPictures'
import { Happened } from './Happened'
import type { PlayerChanges } from './playerChanges'

interface CardSignProps {
  card: PlayerChanges['card'] | undefined
  className?: string | undefined
}

export const CardSign = ({ card, className }: CardSignProps) => (
  <Happened sign={card} className={className}>
    <img
      src={incidentPictures[card === 'red' ? 'redCard' : 'yellowCard']}
      alt={text(card === 'red' ? 'red_card' : 'yellow_card')}
      width={16}
      height={16}
    />
  </Happened>
)
