/*
 * Draws a competition's logo in layers: a badge filled with the primary colour, a faint accent
 * clipped to it, a white outline and an emblem on top. Colours, badge, accent and emblem are drawn
 * in that order from one generator built from the id, so moving a pick changes the logos of
 * existing ids.
 */
import { Random } from '../world/random'
import { coloursOf, inkOn } from './colours'
import { ball, crown, cup, flame, peaks, star, tower } from './emblems'
import { drawing, shape } from './markup'
import type { PictureSubject } from './subject'

/** Badges, never shields: a competition is told from a club at a glance. */
const badges = [
  'M50 3A47 47 0 1 1 50 97 47 47 0 1 1 50 3Z',
  'M26 5H74Q95 5 95 26V74Q95 95 74 95H26Q5 95 5 74V26Q5 5 26 5Z',
  'M50 2 92 26V74L50 98 8 74V26Z',
  'M30 4H96V70Q96 96 70 96H4V30Q4 4 30 4Z',
  'M31 4H69L96 31V69L69 96H31L4 69V31Z',
] as const

const accents = [
  'M0 78Q50 60 100 84V100H0Z',
  'M0 100 100 0V100Z',
  'M0 84H100V100H0Z',
  'M0 0H100V16H0Z',
] as const

const emblems = [cup, ball, star, crown, peaks, flame, tower] as const

export function drawLogo(id: number, competition: PictureSubject): string {
  const random = new Random('logo', id)
  const { primary, secondary } = coloursOf(competition, random)
  // Picked once and kept, because clip and outline have to be the same path.
  const badge = random.pick(badges)
  return drawing(
    `<clipPath id="c"><path d="${badge}"/></clipPath><g clip-path="url(#c)">` +
      shape('M0 0H100V100H0Z', primary) +
      `<g opacity=".3">${shape(random.pick(accents), secondary)}</g></g>` +
      `<path d="${badge}" fill="none" stroke="#fff" stroke-width="2" opacity=".6"/>` +
      `<g transform="translate(-5 -6) scale(1.1)">${random.pick(emblems)(inkOn(primary))}</g>`,
  )
}
