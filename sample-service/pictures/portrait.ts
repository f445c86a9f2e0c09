/*
 * Draws head and shoulders of a player or a manager. The caller makes the clothes, then person
 * picks skin, hair, ground and beard and stacks the layers from back to front. One generator,
 * built from the id, goes through all these steps, so adding, dropping or moving a draw changes
 * the later picks of existing portraits.
 */
import { Random } from '../world/random'
import { type Colours, coloursOf } from './colours'
import { allHairs, beards, type Hair, neatHairs } from './hair'
import { disc, drawing, shape } from './markup'
import type { PictureSubject } from './subject'

const grounds = ['#c9d5e2', '#d9d0c1', '#c3dbd0', '#dacbdc', '#cbd1ea', '#e6d3b8'] as const
const skins = [
  { face: '#f6d3b8', shade: '#e3b394' },
  { face: '#eabf9b', shade: '#d3a07a' },
  { face: '#d39d72', shade: '#b98158' },
  { face: '#a8714a', shade: '#8c5b39' },
  { face: '#7d4f34', shade: '#643d27' },
  { face: '#5f3b28', shade: '#4a2c1d' },
] as const
const fairHair = ['#2a1d17', '#4a3122', '#6e4726', '#a8662e', '#d8ac5c', '#8f4020'] as const
/**
 * The repeated entry gives this colour two of the three places in the pick.
 */
const darkHair = ['#1c1614', '#1c1614', '#2f211b'] as const
const greyHair = ['#c9c8c6', '#8e8c8a', '#5a5553', '#4a3122'] as const

const shoulders = 'M3 100C5 82 20 77 39 71H61C80 77 95 82 97 100Z'

const shirt = ({ primary, secondary }: Colours) =>
  shape(shoulders, primary) +
  `<path d="M38 71.5Q50 88 62 71.5" fill="none" stroke="${secondary}" stroke-width="4"/>`

/**
 * Takes its draws for cloth and tie before person starts with its own; about three in ten go
 * without a tie.
 */
function jacket(tie: string, random: Random): string {
  const cloth = random.pick(['#27303f', '#3a3f47', '#1f2a44', '#4a4139'])
  return (
    shape(shoulders, cloth) +
    shape('M38 71 50 100 62 71Z', '#f7f8fa') +
    (random.chance(0.7) ? shape('M47 79H53L55 100H45Z', tie) : '') +
    `<path d="M37 71 48 100M63 71 52 100" stroke="#0003" stroke-width="3"/>`
  )
}

const eyes = disc(42, 41.5, 2.1, '#231a17') + disc(58, 41.5, 2.1, '#231a17')
const mouth =
  '<path d="M45 55.5Q50 59 55 55.5" fill="none" stroke="#8c3f3a" stroke-width="2" stroke-linecap="round"/>'
const glasses =
  '<g fill="none" stroke="#2b2f36" stroke-width="1.6"><circle cx="42" cy="41" r="5.5"/><circle cx="58" cy="41" r="5.5"/><path d="M47.5 41H52.5M36.5 40 32 39M63.5 40 68 39"/></g>'

/**
 * A null hairColours means a player: his hair follows his skin and he gets no glasses, without a
 * draw being spent on them. With a list given, hair comes from it and about four in ten wear
 * glasses.
 */
function person(
  clothes: string,
  hairs: readonly Hair[],
  hairColours: readonly string[] | null,
  random: Random,
): string {
  const skin = random.pick(skins)
  // The first two skins count as fair, so their order matters. indexOf compares by identity: a
  // copy of an entry would give -1 and count as fair as well.
  const fair = skins.indexOf(skin) < 2
  const hairColour = random.pick(hairColours ?? (fair ? fairHair : darkHair))
  const hair = random.pick(hairs)
  const browsAndNose =
    `<g fill="none" stroke-linecap="round"><path d="M38 36.5Q42 34.5 45.5 36.5M54.5 36.5Q58 34.5 62 36.5" stroke="${fair ? hairColour : '#1c1614'}" stroke-width="2"/>` +
    `<path d="M50 42V47.5H52" stroke="${skin.shade}" stroke-width="2"/></g>`
  return drawing(
    shape('M0 0H100V100H0Z', random.pick(grounds)) +
      (hair.behind ? shape(hair.behind, hairColour) : '') +
      clothes +
      shape('M41 56H59V71Q50 84 41 71Z', skin.shade) +
      disc(31, 43, 4.5, skin.shade) +
      disc(69, 43, 4.5, skin.shade) +
      shape(
        'M50 15C63 15 69 25 69 39 69 55 60 66 50 66S31 55 31 39C31 25 37 15 50 15Z',
        skin.face,
      ) +
      shape(random.pick(beards), hairColour) +
      eyes +
      browsAndNose +
      mouth +
      (hair.front ? shape(hair.front, hairColour) : '') +
      (hairColours && random.chance(0.4) ? glasses : ''),
  )
}

export function drawPlayer(id: number, player: PictureSubject): string {
  const random = new Random('portrait', id)
  return person(shirt(coloursOf(player, random)), allHairs, null, random)
}

export function drawManager(id: number, manager: PictureSubject): string {
  const random = new Random('portrait', id)
  // Arguments are worked out from left to right, so colours, cloth and tie are drawn before person
  // begins.
  return person(jacket(coloursOf(manager, random).primary, random), neatHairs, greyHair, random)
}
