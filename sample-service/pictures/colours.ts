import type { Random } from '../world/random'

export interface Colours {
  primary: string
  secondary: string
}

const kits: readonly Colours[] = [
  { primary: '#c8102e', secondary: '#ffffff' },
  { primary: '#1d4fa3', secondary: '#ffffff' },
  { primary: '#0b7a4b', secondary: '#ffffff' },
  { primary: '#f2b705', secondary: '#1b1b1b' },
  { primary: '#6cb4ee', secondary: '#14264b' },
  { primary: '#7a1f3d', secondary: '#8ec5f0' },
  { primary: '#14264b', secondary: '#f2b705' },
  { primary: '#f26b1d', secondary: '#1b1b1b' },
  { primary: '#5b2a86', secondary: '#ffffff' },
  { primary: '#1b1b1b', secondary: '#ffffff' },
]

const isColour = (text: string | undefined): text is string => /^#[0-9a-f]{6}$/i.test(text ?? '')

/** Red, green and blue, each from 0 to 255. */
const lightsOf = (colour: string) =>
  [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16))

/** White or near-black, whichever is read better on the colour. */
export function inkOn(colour: string): string {
  const [red = 0, green = 0, blue = 0] = lightsOf(colour)
  return red * 0.299 + green * 0.587 + blue * 0.114 > 158 ? '#1b2230' : '#ffffff'
}

function areApart(one: string, other: string): boolean {
  const others = lightsOf(other)
  const gaps = lightsOf(one).map((light, at) => Math.abs(light - (others[at] ?? 0)))
  return gaps.reduce((sum, gap) => sum + gap) > 120
}

/** The given colours where they are good ones, told apart from each other, else thrown ones. */
export function coloursOf(given: Partial<Colours> | undefined, random: Random): Colours {
  const kit = random.pick(kits)
  if (!isColour(given?.primary)) return kit
  const { primary, secondary } = given
  return {
    primary,
    secondary: isColour(secondary) && areApart(primary, secondary) ? secondary : inkOn(primary),
  }
}
