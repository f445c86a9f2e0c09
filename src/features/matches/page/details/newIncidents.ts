import { useEffect, useState } from 'react'
import type { Incident } from '#/data/incidents'

/** How long something new stays lit while it is in sight. */
const litTime = 6000

export interface ToldIncident extends Incident {
  /** Its own, and the same after a refresh. */
  key: string
  /** It came while the user was looking. */
  isNew: boolean
}

/** Incidents have no ids. What tells them apart leaves out all that changes while a match runs. */
function keysOf(incidents: readonly Incident[]): string[] {
  const counts = new Map<string, number>()
  return incidents.map(({ incidentType, text, time, player, playerIn }) => {
    const own = incidentType === 'period' ? [text] : [time, player?.id, playerIn?.id]
    const key = [incidentType, ...own].join(' ')
    const count = (counts.get(key) ?? 0) + 1
    counts.set(key, count)
    return `${key} ${count}`
  })
}

/** Marks what has come since the first look. Out of sight nothing counts as seen. */
export function useNewIncidents(
  incidents: readonly Incident[] | undefined,
): ToldIncident[] | undefined {
  const keys = keysOf(incidents ?? [])
  const [seen, setSeen] = useState<readonly string[]>()
  if (incidents && !seen) setSeen(keys)
  const news = seen ? keys.filter((key) => !seen.includes(key)).join('\n') : ''

  useEffect(() => {
    if (!news) return
    const timer = setTimeout(
      () => setSeen((before = []) => [...before, ...news.split('\n')]),
      litTime,
    )
    return () => clearTimeout(timer)
  }, [news])

  return incidents?.map((incident, index) => {
    const key = keys[index] ?? ''
    return { ...incident, key, isNew: !!seen && !seen.includes(key) }
  })
}
