/** What a picture shows of somebody: a team, a competition or a person. */
export interface PictureSubject {
  name: string
  primary?: string
  secondary?: string
  /** Of a team: only a national side has one, and wears its flag on the crest. */
  alpha2?: string
}

export interface PortraitSubject extends PictureSubject {
  teamColours?: { primary: string; secondary: string }
}

/** The sample service's world, as far as pictures need it. */
export interface PictureWorld {
  teamOf(id: number): PictureSubject | null
  uniqueTournamentOf(id: number): PictureSubject | null
  playerOf(id: number): PortraitSubject | null
  managerOf(id: number): PictureSubject | null
}
