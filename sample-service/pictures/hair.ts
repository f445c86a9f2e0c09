/** Hair and beards as paths around a head whose middle is at 50, 41. Some hair also falls behind it. */
export interface Hair {
  front?: string
  behind?: string
}

const cropped = 'M31 42C28 22 38 14 50 14S72 22 69 42L66 36C66 30 62 27 57 27H43C38 27 34 30 34 36Z'
const parted =
  'M31 42C26 22 34 10 52 10 66 9 75 22 69 42L66 34C60 33 54 30 50 25 46 30 39 33 34 34Z'
const swept =
  'M31 40C28 26 30 18 37 15 43 5 66 4 70 14 73 20 71 32 69 40L66 30C56 30 46 28 40 24 36 28 34 32 34 38Z'
const curly =
  'M31 40C26 34 26 28 30 25 28 18 34 13 39 14 42 8 50 7 54 11 60 7 67 11 67 17 73 19 75 26 71 30 73 34 71 38 69 40L66 32C62 33 60 28 56 29 52 32 49 28 46 29 42 32 38 28 34 32Z'

export const neatHairs: readonly Hair[] = [
  { front: cropped },
  { front: parted },
  { front: swept },
  { front: curly },
  {},
]

const round = {
  behind: 'M50 3C72 3 81 18 79 32 78 44 72 50 66 50H34C28 50 22 44 21 32 19 18 28 3 50 3Z',
  front: 'M30 40C28 20 36 12 50 12S72 20 70 40L65 31C58 26 42 26 35 31Z',
}
const long = {
  behind: 'M50 11C70 11 75 26 74 42 74 56 77 64 72 72H28C23 64 26 56 26 42 25 26 30 11 50 11Z',
  front: 'M31 44C27 24 37 12 50 12S73 24 69 44C67 34 60 28 50 20 40 28 33 34 31 44Z',
}
const knot = { behind: 'M50 1A9.5 9.5 0 1 1 50 20 9.5 9.5 0 1 1 50 1Z', front: cropped }
const crest = { front: 'M40 27C38 14 42 6 50 6S62 14 60 27C54 24 46 24 40 27Z' }

export const allHairs: readonly Hair[] = [...neatHairs, ...neatHairs, round, long, knot, crest]

const full =
  'M31 42C32 58 39 67 50 67S68 58 69 42C68 50 64 55 59 53.5 56 49.5 52 50 50 51 48 50 44 49.5 41 53.5 36 55 32 50 31 42Z'
const goatee =
  'M42 57C42 66 46 67 50 67S58 66 58 57C56 61 44 61 42 57ZM42 52.5Q50 48.5 58 52.5L57 54Q50 51.5 43 54Z'
const moustache =
  'M41 53.5C43 49.5 48 49.5 50 50.5 52 49.5 57 49.5 59 53.5 55 53.5 45 53.5 41 53.5Z'

/** Most chins are bare. */
export const beards = ['', '', '', '', '', full, full, goatee, moustache] as const
