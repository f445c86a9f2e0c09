import { addMissingFavourites } from './favourites'
import type { SavedEntry } from './savedList'

const player = (entity: SavedEntry['entity']): SavedEntry => ({ type: 'player', entity })
const team = (id: number, name: string, country: string): SavedEntry => ({
  type: 'team',
  entity: { id, name, country },
})
const competition = (id: number, name: string): SavedEntry => ({
  type: 'uniqueTournament',
  entity: { id, name },
})

const defaultFavourites = [
  player({
    id: 839956,
    name: 'Sindre Vollan',
    team: 'Manchester City',
    alpha2: 'no',
    teamID: 17,
    number: '9',
  }),
  player({
    id: 826643,
    name: 'Mathis Revel',
    team: 'Paris Saint-Germain',
    alpha2: 'fr',
    teamID: 1644,
    number: '7',
  }),
  player({
    id: 12994,
    name: 'Bruno Ibarra',
    team: 'Inter Miami CF',
    alpha2: 'ar',
    teamID: 337602,
    number: '10',
  }),
  player({
    id: 750,
    name: 'Duarte Salgueiro',
    team: 'Al-Nassr',
    alpha2: 'pt',
    teamID: 23400,
    number: '7',
  }),
  team(2817, 'Barcelona', 'Spain'),
  team(2829, 'Real Madrid', 'Spain'),
  team(4748, 'Brazil', 'Brazil'),
  team(4819, 'Argentina', 'Argentina'),
  competition(17, 'Premier League'),
  competition(1, 'EURO'),
  competition(133, 'Copa América'),
  competition(16, 'World Championship'),
]

/** Gives each kind of which the user follows nothing its four defaults. */
export const seedDefaultFavourites = () => addMissingFavourites(...defaultFavourites)
