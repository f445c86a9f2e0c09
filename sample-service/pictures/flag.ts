import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { dirname, join } from 'node:path'
import { disc, drawing } from './markup'

/** Codes of the data service that are no country's own, and the files that hold their flags. */
const otherNames: Record<string, string> = {
  en: 'gb-eng',
  sx: 'gb-sct',
  wa: 'gb-wls',
  nx: 'gb-nir',
}

const world = drawing(
  disc(50, 50, 50, '#2f7fd1') +
    '<path d="M50 0V100M0 50H100M9 22Q50 38 91 22M9 78Q50 62 91 78M50 0Q-2 50 50 100 102 50 50 0" fill="none" stroke="#fff" stroke-width="4"/>',
)

const folder = join(
  dirname(createRequire(import.meta.url).resolve('circle-flags/package.json')),
  'flags',
)
const flags = new Map<string, string>([['wo', world]])

/** The round flag of a country, in lower or upper case, or null when there is none. */
export function readFlag(code: string): string | null {
  const name = code.toLowerCase()
  const known = flags.get(name)
  if (known) return known
  if (!/^[a-z]{2}$/.test(name)) return null
  try {
    const flag = readFileSync(join(folder, `${otherNames[name] ?? name}.svg`), 'utf8')
    flags.set(name, flag)
    return flag
  } catch {
    return null
  }
}

/** The same flag as a full square of 512 by 512, to be put into another shape. */
export const flagArt = (code: string) =>
  readFlag(code)?.match(/<g mask="url\(#a\)">(.*)<\/g><\/svg>/s)?.[1] ?? null
