import { userCountry } from './categories'
import { competitions } from './competitions'
import { countries } from './countries'
import { knownClubs, ownTeamId } from './known-clubs'
import { managerFrom } from './managers'
import { giftsOf, identityOf, places } from './players'
import { bestClubs, nationalSides, type Team, teamOf, teams } from './teams'

export interface Find {
  type: 'team' | 'player' | 'uniqueTournament' | 'manager'
  id: number
}

interface Entry extends Find {
  /** Its name in plain letters, with a blank before each word. */
  name: string
  fame: number
}

/** Letters that stay when the accents are gone. */
const plainLetters: Record<string, string> = { ł: 'l', ø: 'o', đ: 'd', ı: 'i', ß: 'ss', æ: 'ae' }

/** An accent stands behind its letter here, and goes; so does every other alphabet. */
const plain = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^a-z ]/g, (letter) => plainLetters[letter] ?? (letter < '\u0300' ? ' ' : ''))

/** Whose people are found; a hundred thousand others stay with their teams. */
function wellKnownClubs(): Team[] {
  const known = knownClubs.flatMap(({ id }) => teamOf(id) ?? [])
  const nearby = countries
    .filter((country) => country.alpha2 === userCountry || country === teamOf(ownTeamId)?.country)
    .flatMap((country) => bestClubs([country], 6))
  return [...new Set([...known, ...nearby, ...bestClubs(countries, 58)])]
}

const entry = (type: Find['type'], id: number, name: string, fame: number): Entry => ({
  type,
  id,
  name: ` ${plain(name)}`,
  fame,
})

function makeIndex(): Entry[] {
  const clubs = wellKnownClubs()
  const managed = [...nationalSides, ...clubs].flatMap((team) => managerFrom(team) ?? [])
  return [
    ...competitions.map(({ id, name, category }) =>
      entry('uniqueTournament', id, name, 1 + category.priority / 100),
    ),
    ...teams.map(({ id, name, shortName, strength, national }) => {
      const names = shortName === name ? name : `${name} ${shortName}`
      return entry('team', id, names, strength + (national ? 1 : 0))
    }),
    ...managed.map(({ id, name, home }) => entry('manager', id, name, home.strength / 2)),
    ...clubs.flatMap((club) =>
      places.map((place) => {
        const gifts = giftsOf(club, place)
        const { id, names } = identityOf(gifts)
        return entry('player', id, names.name, gifts.skill)
      }),
    ),
  ]
}

let index: Entry[] | undefined

/** Whatever has words that begin like those asked for; names that begin so first, then by fame. */
export function search(text: string): Find[] {
  const words = plain(text)
    .match(/[a-z]+/g)
    ?.map((word) => ` ${word}`)
  if (!words) return []
  index ??= makeIndex()
  const start = words.join('')
  const rank = ({ name, fame }: Entry) => (name.startsWith(start) ? 10 : 0) + fame
  return index
    .filter(({ name }) => words.every((word) => name.includes(word)))
    .sort((a, b) => rank(b) - rank(a))
    .slice(0, 20)
}
