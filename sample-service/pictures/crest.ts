import { Random } from '../world/random'
import { type Colours, coloursOf, inkOn } from './colours'
import { ball, crown, star, tower, tree } from './emblems'
import { flagArt } from './flag'
import { disc, drawing, letters, shape } from './markup'
import type { PictureSubject } from './subject'

const outlines = [
  'M10 8Q30 12 50 5 70 12 90 8V50C90 74 70 88 50 96 30 88 10 74 10 50Z',
  'M11 7H89V54C89 77 71 88 50 95 29 88 11 77 11 54Z',
  'M50 5A45 45 0 1 1 50 95 45 45 0 1 1 50 5Z',
  'M12 6H88V76Q88 85 79 85H65Q56 85 50 95 44 85 35 85H21Q12 85 12 76Z',
  'M50 5 88 20V60Q88 80 50 95 12 80 12 60V20Z',
] as const

/** What the second colour draws over the first. */
const patterns = [
  'M50 0H100V100H50Z',
  'M21 0H36V100H21ZM64 0H79V100H64ZM43 0H57V100H43Z',
  'M0 20H100V35H0ZM0 50H100V65H0ZM0 80H100V100H0Z',
  'M0 4V34L70 100H100V96Z',
  'M0 30 50 62 100 30V56L50 88 0 56Z',
  'M50 0H100V50H50ZM0 50H50V100H0Z',
  'M40 0H60V38H100V58H60V100H40V58H0V38H40Z',
  'M34 0H66V100H34Z',
] as const

const emblems = [star, ball, crown, tower] as const

/** "Real Madrid" gives "RM", "Barcelona" gives "B". */
const initials = (name: string) => (name.match(/(?<!\p{L})\p{Lu}/gu) ?? []).slice(0, 3).join('')

function mark(name: string, colour: string, random: Random): string {
  const text = initials(name)
  return text && random.chance(0.5)
    ? letters(text, 50, 49, [52, 52, 40, 30][text.length] ?? 30, colour)
    : random.pick(emblems)(colour)
}

function field(name: string, { primary, secondary }: Colours, random: Random): string {
  const ground = shape('M0 0H100V100H0Z', primary)
  if (/grove|forest|wood/i.test(name)) return ground + tree(secondary)
  if (random.chance(0.3)) return ground + mark(name, secondary, random)
  const pattern = ground + shape(random.pick(patterns), secondary)
  if (random.chance(0.45)) return pattern
  const medal = disc(50, 48, 27, secondary) + disc(50, 48, 23.5, primary)
  const sign = mark(name, inkOn(primary), random)
  return `${pattern}${medal}<g transform="translate(21 19.5) scale(.58)">${sign}</g>`
}

/** The outline keeps a light and a dark edge, so that a crest stands out on any ground. */
function shield(outline: string, content: string, edge: string): string {
  return drawing(
    `<clipPath id="c"><path d="${outline}"/></clipPath>` +
      `<path d="${outline}" fill="none" stroke="#fff" stroke-width="9" stroke-linejoin="round" opacity=".85"/>` +
      `<g clip-path="url(#c)">${content}</g>` +
      `<path d="${outline}" fill="none" stroke="${edge}" stroke-width="4.5" stroke-linejoin="round"/>`,
  )
}

export function drawCrest(id: number, team: PictureSubject): string {
  const random = new Random('sign', id)
  const colours = coloursOf(team, random)
  const flag = team.alpha2 && flagArt(team.alpha2)
  if (flag) {
    return shield(outlines[1], `<g transform="scale(.1954)">${flag}</g>`, '#c9a24b')
  }
  const outline = random.pick(outlines)
  const edge = random.pick(['#1b2230', '#1b2230', '#c9a24b'])
  return shield(outline, field(team.name, colours, random), edge)
}

/** For a team that the data do not name. */
export const neutralCrest = shield(
  outlines[1],
  `${shape('M0 0H100V100H0Z', '#8d96a5')}${ball('#e9ecf1')}`,
  '#5d6675',
)
