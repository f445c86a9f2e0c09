import { type Incident, type IncidentPerson, isRedCard } from '#/data/incidents'

export interface PlayerChanges {
  /** A second yellow card is a red one. */
  card: 'yellow' | 'red' | null
  wentOff: Incident | null
  cameOn: Incident | null
}

/** What the cards and substitutions of a match changed for one player, once they are known. */
export function changesOf(
  id: number | null | undefined,
  incidents: readonly Incident[] | undefined,
): Partial<PlayerChanges> {
  if (!incidents) return {}
  const isHim = (person: IncidentPerson | null) => id != null && person?.id === id
  const cards = incidents.filter((it) => it.incidentType === 'card' && isHim(it.player))
  const changes = incidents.filter((it) => it.incidentType === 'substitution')
  return {
    card: !cards.length ? null : cards.some(isRedCard) ? 'red' : 'yellow',
    wentOff: changes.find(({ playerOut }) => isHim(playerOut)) ?? null,
    cameOn: changes.find(({ playerIn }) => isHim(playerIn)) ?? null,
  }
}
