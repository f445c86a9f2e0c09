interface KnownClub {
  id: number
  name: string
  shortName?: string
  /** Code of its country. */
  alpha2: string
  primary: string
  secondary: string
}

/** Clubs that the app knows by id, and one whose name is as long as names get. */
export const knownClubs: readonly KnownClub[] = [
  { id: 17, name: 'Manchester City', alpha2: 'EN', primary: '#66b2e8', secondary: '#ffffff' },
  {
    id: 1644,
    name: 'Paris Saint-Germain',
    shortName: 'PSG',
    alpha2: 'FR',
    primary: '#12315f',
    secondary: '#d2233c',
  },
  {
    id: 337602,
    name: 'Inter Miami CF',
    shortName: 'Inter Miami',
    alpha2: 'US',
    primary: '#f2a9c4',
    secondary: '#1d1d1d',
  },
  { id: 23400, name: 'Al-Nassr', alpha2: 'SA', primary: '#f5d21f', secondary: '#1b3f94' },
  { id: 2817, name: 'Barcelona', alpha2: 'ES', primary: '#8f1d46', secondary: '#1c4a9c' },
  { id: 2829, name: 'Real Madrid', alpha2: 'ES', primary: '#ffffff', secondary: '#c9a227' },
  {
    id: 49999,
    name: 'Club Social, Cultural y Deportivo Unión Ferroviaria del Noroeste',
    shortName: 'Unión Ferroviaria del Noroeste',
    alpha2: 'AR',
    primary: '#1f7a4d',
    secondary: '#ffffff',
  },
]

/** The app's own team, whose page is its home screen. */
export const ownTeamId = 4781

/** National sides that the app knows by id. */
export const knownSides: Record<
  string,
  { id: number; name: string; primary: string; secondary: string }
> = {
  MX: { id: ownTeamId, name: 'Verdigrove', primary: '#0b7a4b', secondary: '#ffffff' },
  BR: { id: 4748, name: 'Brazil', primary: '#f7d417', secondary: '#1d7a3e' },
  AR: { id: 4819, name: 'Argentina', primary: '#74acdf', secondary: '#ffffff' },
}
