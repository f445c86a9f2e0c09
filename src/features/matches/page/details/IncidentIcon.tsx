import type { TextKey } from '#/l10n/screenKeys'
import { text } from '#/l10n/text'
import { type IncidentPicture, incidentPictures } from '#/ui/match/incidentPictures'

/** What no text beside the picture says. */
const names: Partial<Record<IncidentPicture, TextKey>> = {
  goal: 'goal',
  yellowCard: 'yellow_card',
  secondYellow: 'yellow_red',
  redCard: 'red_card',
  penaltyScored: 'header_football_goal_penalty',
  ownGoal: 'header_football_goal_own',
  penaltyMissed: 'penalty_miss',
  shootoutScored: 'penalty_shootout_goal',
  shootoutMissed: 'penalty_shootout_miss',
}

export function IncidentIcon({ kind, size }: { kind: IncidentPicture; size: number }) {
  const name = names[kind]
  return (
    <img src={incidentPictures[kind]} alt={name ? text(name) : ''} width={size} height={size} />
  )
}
