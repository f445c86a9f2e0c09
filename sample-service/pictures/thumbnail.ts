/*
 * Draws one of four scenes on a ground of 234 by 132. The id settles scene and colour, while the
 * size changes nothing but the outer width and height, so one id shows the same scene at any size,
 * cropped where the proportions differ.
 */
import { Random } from '../world/random'
import { coloursOf, inkOn } from './colours'
import { ball, cup } from './emblems'
import { disc, shape } from './markup'

const pitch = (colour: string) =>
  shape('M0 0H234V132H0Z', '#2f8f4e') +
  shape('M0 0H39V132H0ZM78 0H117V132H78ZM156 0H195V132H156Z', '#37a05a') +
  '<path d="M117 0V132M0 30H34V102H0M234 30H200V102H234" fill="none" stroke="#fff" stroke-width="2.5"/>' +
  '<circle cx="117" cy="66" r="27" fill="none" stroke="#fff" stroke-width="2.5"/>' +
  [60, 92, 150, 178].map((x, at) => disc(x, at % 2 ? 40 : 92, 5, colour)).join('')

const floodlights = (colour: string) =>
  shape('M0 0H234V132H0Z', '#16233f') +
  shape('M38 24 0 100H150ZM196 24 84 100H234Z', '#ffffff1f') +
  shape('M36 24H40V84H36ZM194 24H198V84H194ZM24 14H52V27H24ZM182 14H210V27H182Z', '#e8edf6') +
  shape('M0 78Q117 58 234 78V104H0Z', colour) +
  shape('M0 100H234V132H0Z', '#2f8f4e')

/**
 * Wraps an emblem into a scene that takes just a colour, like the other two. At 1.1 a 100 by 100
 * emblem measures 110, and (234 - 110) / 2 = 62 and (132 - 110) / 2 = 11 centre it.
 */
const emblem = (draw: (colour: string) => string) => (colour: string) =>
  shape('M0 0H234V132H0Z', colour) +
  shape('M120 0H234V132H60Z', '#ffffff24') +
  `<g transform="translate(62 11) scale(1.1)">${draw(inkOn(colour))}</g>`

const scenes = [pitch, floodlights, emblem(ball), emblem(cup)] as const

/**
 * Missing, unreadable and zero sizes take the fallback; the rest is held between 1 and 2000.
 */
const pixels = (text: string | null, otherwise: number) =>
  Math.min(Math.max(Math.round(Number(text)) || otherwise, 1), 2000)

/** A scene for a piece of news or a video, cut to the size that the query asks for. */
export function drawThumbnail(query: URLSearchParams): string {
  const random = new Random('thumbnail', query.get('id') ?? '')
  const scene = random.pick(scenes)(coloursOf(undefined, random).primary)
  const [width, height] = [pixels(query.get('w'), 234), pixels(query.get('h'), 132)]
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 234 132" preserveAspectRatio="xMidYMid slice">${scene}</svg>`
}
