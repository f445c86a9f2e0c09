interface KnownPlayer {
  id: number
  firstName: string
  lastName: string
  /** Id of his club. */
  club: number
  /** Code of his country. */
  alpha2: string
  number: number
}

/** Players whom a new user follows from the start; the app knows them by id and name. */
export const knownPlayers: readonly KnownPlayer[] = [
  { id: 839956, firstName: 'Sindre', lastName: 'Vollan', club: 17, alpha2: 'NO', number: 9 },
  { id: 826643, firstName: 'Mathis', lastName: 'Revel', club: 1644, alpha2: 'FR', number: 7 },
  { id: 12994, firstName: 'Bruno', lastName: 'Ibarra', club: 337602, alpha2: 'AR', number: 10 },
  { id: 750, firstName: 'Duarte', lastName: 'Salgueiro', club: 23400, alpha2: 'PT', number: 7 },
]
