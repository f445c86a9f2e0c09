import { shape } from './markup'

type Emblem = (colour: string) => string

/** Simple signs that fill a field of about 60 by 60 around the middle of a drawing. */
export const star: Emblem = (colour) =>
  shape(
    'M50 20l8.8 18.9 20.7 2.7-15.2 14.3 3.9 20.5L50 66.3 31.8 76.4l3.9-20.5-15.2-14.3 20.7-2.7z',
    colour,
  )

const onBall = (radius: number, degrees: number) => {
  const angle = (degrees * Math.PI) / 180
  return `${(50 + radius * Math.sin(angle)).toFixed(1)} ${(50 - radius * Math.cos(angle)).toFixed(1)}`
}
const fifths = [0, 72, 144, 216, 288]
const patches = [
  fifths.map((at) => onBall(11, at)),
  ...fifths.map((at) => [
    onBall(19, at),
    onBall(23.5, at + 21),
    onBall(27.5, at + 17),
    onBall(27.5, at - 17),
    onBall(23.5, at - 21),
  ]),
]
const ballPath = `M50 20A30 30 0 1 0 50 80 30 30 0 1 0 50 20Z${patches.map((corners) => `M${corners.join(' ')}Z`).join('')}`

export const ball: Emblem = (colour) =>
  `<path d="${ballPath}" fill="${colour}" fill-rule="evenodd"/>`

export const crown: Emblem = (colour) =>
  shape('M22 34l14 12 14-20 14 20 14-12-6 30H28zM28 68h44v7H28z', colour)

export const tower: Emblem = (colour) =>
  shape('M28 26h10v7h7v-7h10v7h7v-7h10v18h-6v32H56V62a6 6 0 0 0-12 0v14H34V44h-6z', colour)

export const tree: Emblem = (colour) =>
  shape(
    'M50 20c9 0 15 6 15 13 8 1 13 7 13 14 0 9-7 14-15 14h-8v17H45V61h-8c-8 0-15-5-15-14 0-7 5-13 13-14 0-7 6-13 15-13z',
    colour,
  )

export const cup: Emblem = (colour) =>
  shape(
    'M32 24h36v5h10c0 14-5 21-14 22-3 5-6 7-10 8v8h10v9H36v-9h10v-8c-4-1-7-3-10-8-9-1-14-8-14-22h10zm0 11h-4c1 5 2 8 5 9zm36 0-1 9c3-1 4-4 5-9z',
    colour,
  )

export const peaks: Emblem = (colour) =>
  shape('M18 70l22-36 10 15 8-11 24 32zM62 22a7 7 0 1 1 0 14 7 7 0 0 1 0-14z', colour)

export const flame: Emblem = (colour) =>
  shape(
    'M52 18c4 14 20 20 20 38 0 13-10 22-22 22s-22-9-22-22c0-9 5-14 9-20 1 6 3 9 7 10 0-11 2-20 8-28z',
    colour,
  )
