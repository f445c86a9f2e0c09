import type { CSSProperties } from 'react'
import type { EventTeam } from '#/data/records/team'

const neutral = '#9F9F9F'

/** The colour that stands for a team: its first one, or the second where the first is white. */
export function colourOf(team: EventTeam | null): string {
  const { primary, secondary } = team?.teamColors ?? {}
  const colour = primary?.toLowerCase() === '#ffffff' ? secondary : primary
  return colour && /^#[0-9a-f]{6}$/i.test(colour) ? colour : neutral
}

/**
 * Gives an element the properties `--side`, a team's colour toned down (or grey for neither team),
 * and `--on-side`, the colour of text on it: white, or black where white could not be read.
 */
export function sideColour(team: EventTeam | null): CSSProperties {
  const side = `color-mix(in srgb, ${colourOf(team)} 62.7%, #141414)`
  return {
    '--side': side,
    '--on-side': `oklch(from ${side} clamp(0, (0.58 - l) * 1000, 1) 0 0)`,
  } as CSSProperties
}
