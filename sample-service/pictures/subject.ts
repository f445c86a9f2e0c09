/** What a picture shows of somebody: a team, a competition or a person. */
export interface PictureSubject {
  name: string
  /** A player wears those of his team. */
  primary?: string
  secondary?: string
  /** Of a team: only a national side has one, and wears its flag on the crest. */
  alpha2?: string
}

/** The sample service's world, as far as pictures need it. */
export interface PictureWorld {
  teamOf(id: number): PictureSubject | null
  uniqueTournamentOf(id: number): PictureSubject | null
  playerOf(id: number): PictureSubject | null
  managerOf(id: number): PictureSubject | null
}
