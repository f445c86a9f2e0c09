/*
 * Turns the countries, the regions and the world into the categories that competitions hang on.
 * Each country gets one object, built once and kept in a map; three get a second one for lower
 * leagues. Other code compares categories with ===, so hand out these objects and not copies.
 */
import { type Country, countries, type Region } from './countries'

/** A country or region as the lists of matches show it. */
export interface Category {
  id: number
  name: string
  slug: string
  /** Missing for a region. */
  alpha2?: string
  flag: string
  /** Orders the featured categories, highest first; 0 for all others. */
  priority: number
}

/** The country that the service says the user is in. */
export const userCountry = 'PT'

const countryPriorities: Record<string, number> = {
  England: 10,
  Spain: 9,
  Germany: 8,
  Italy: 7,
  France: 6,
  Brazil: 5,
  Argentina: 4,
  USA: 3,
  Mexico: 2,
  'Saudi Arabia': 1,
}

/**
 * "North & Central America" becomes "north-and-central-america"; accents stay as they are.
 */
const slugOf = (name: string) =>
  name.toLowerCase().replaceAll('&', 'and').replaceAll('.', '').replaceAll(' ', '-')

/**
 * Leaves alpha2 unset, by which the warm-up finds the cups that belong to no country.
 */
function region(id: number, name: string, priority: number, flag = slugOf(name)): Category {
  return { id, name, slug: flag, flag, priority }
}

export const world = region(1468, 'World', 20, 'international')

export const regions: Record<Region, Category> = {
  Europe: region(1465, 'Europe', 19),
  'South America': region(1470, 'South America', 18),
  Asia: region(1467, 'Asia', 17),
  Africa: region(1466, 'Africa', 16),
  'North & Central America': region(1469, 'North & Central America', 15),
  Oceania: region(1471, 'Oceania', 14),
}

function ofCountry({ id, name, alpha2 }: Country): Category {
  const slug = slugOf(name)
  return {
    id,
    name,
    slug,
    alpha2,
    flag: slug,
    priority: countryPriorities[name] ?? 0,
  }
}

/**
 * Keyed by the Country object itself, so a copy with equal fields finds nothing and categoryOf
 * throws.
 */
const national = new Map(countries.map((country) => [country, ofCountry(country)]))

export function categoryOf(country: Country): Category {
  const category = national.get(country)
  if (!category) throw new RangeError(`${country.name} has no category`)
  return category
}

/** Some countries list their lower leagues apart. */
const amateur = new Map(
  countries
    .filter(({ name }) => ['England', 'Germany', 'Spain'].includes(name))
    .map((country) => {
      // England gets id 2001 and slug "england-amateur", but keeps its flag and alpha2, as the
      // spread comes first.
      const name = `${country.name} Amateur`
      return [
        country,
        { ...ofCountry(country), id: 2000 + country.id, name, slug: slugOf(name), priority: 0 },
      ]
    }),
)

export const lowerCategoryOf = (country: Country): Category =>
  amateur.get(country) ?? categoryOf(country)

export const categories: readonly Category[] = [
  world,
  ...Object.values(regions),
  ...national.values(),
  ...amateur.values(),
]
