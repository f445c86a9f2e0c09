const region = (id: number, name: string, flag: string) => ({ id, name, flag, alpha2: null })
const country = (id: number, name: string, alpha2: string) => ({ id, name, flag: null, alpha2 })

const regions = [
  region(1468, 'World', 'international'),
  region(1465, 'Europe', 'europe'),
  region(1470, 'South America', 'south-america'),
  region(1469, 'North & Central America', 'north-and-central-america'),
  region(1466, 'Africa', 'africa'),
  region(1467, 'Asia', 'asia'),
]

/** The regions, which the service lists among the countries. */
export const internationalCategories = [...regions, region(1471, 'Oceania', 'oceania')]

/** Where the football is played that is watched everywhere. */
export const trendCategories = [
  ...regions,
  country(1, 'England', 'EN'),
  country(32, 'Spain', 'ES'),
  country(30, 'Germany', 'DE'),
  country(31, 'Italy', 'IT'),
  country(7, 'France', 'FR'),
  country(13, 'Brazil', 'BR'),
  country(48, 'Argentina', 'AR'),
  country(26, 'USA', 'US'),
  country(12, 'Mexico', 'MX'),
  country(310, 'Saudi Arabia', 'SA'),
]
