import africa from '#/assets/regions/africa.svg'
import asia from '#/assets/regions/asia.svg'
import europe from '#/assets/regions/europe.svg'
import international from '#/assets/regions/international.svg'
import northAndCentralAmerica from '#/assets/regions/north-and-central-america.svg'
import oceania from '#/assets/regions/oceania.svg'
import southAmerica from '#/assets/regions/south-america.svg'

const pictures = new Map([
  ['international', international],
  ['europe', europe],
  ['south-america', southAmerica],
  ['north-and-central-america', northAndCentralAmerica],
  ['africa', africa],
  ['asia', asia],
  ['oceania', oceania],
])

/** The picture of a region, which has no country's flag; null for a flag name we don't know. */
export function regionPicture(flag: string | null | undefined): string | null {
  return pictures.get(flag ?? '') ?? null
}
