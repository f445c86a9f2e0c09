import { courseOf, isGoal, type Moment } from './course'
import { managerOf } from './managers'
import type { Match } from './match'
import type { Player, Position } from './players'
import { Random } from './random'
import type { Period } from './result'
import { squadOf } from './squads'
import type { Team } from './teams'

export interface Absence {
  player: Player
  type: 'missing' | 'doubtful'
  reason: 'injured' | 'suspended' | 'unknown'
}

/** Who may play for a side, as written down before the match. */
export interface Lineup {
  formation: string
  /** In the order of the formation: goalkeeper, defence, midfield, attack. */
  starters: Player[]
  bench: Player[]
  absent: Absence[]
}

interface Part {
  player: Player
  /** Who gave the last pass to a goal, won the penalty, or comes on in a substitution. */
  partner?: Player | undefined
  /** A dismissal that is a second yellow card. */
  isSecondYellow?: boolean | undefined
}

/** A moment of a match with those who had a part in it; a coach's card has no player. */
export type Deed = Moment & Part

interface Cast {
  home: Lineup
  away: Lineup
  periods: Period[]
  deeds: Deed[]
}

/** How many of each position "4-2-3-1" asks for: all between defence and attack are midfielders. */
export function placesIn(formation: string): Record<Position, number> {
  const rows = formation.split('-').map(Number)
  const defence = rows[0] ?? 4
  const attack = rows.at(-1) ?? 2
  return { G: 1, D: defence, M: 10 - defence - attack, F: attack }
}

const reasons = ['injured', 'injured', 'suspended', 'unknown'] as const

/** Up to three who cannot play; a goalkeeper is always fit. */
function absencesOf(squad: Player[], random: Random): Absence[] {
  const absent: Absence[] = []
  for (let i = random.between(0, 3); i > 0; i--) {
    const player = random.pick(squad)
    if (player.position === 'G' || absent.some((other) => other.player === player)) continue
    const type = random.chance(0.25) ? 'doubtful' : 'missing'
    absent.push({ player, type, reason: random.pick(reasons) })
  }
  return absent
}

/** Somebody of the first eleven has a rest, if there is another for his position. */
function rest(starters: Player[], bench: Player[], random: Random) {
  const out = random.between(0, starters.length - 1)
  const back = random.between(0, bench.length - 1)
  const [tired, fresh] = [starters[out], bench[back]]
  if (!tired || tired.position !== fresh?.position) return
  starters[out] = fresh
  bench[back] = tired
}

/** The best play, but for a change or two. */
function lineupOf(team: Team, time: number, random: Random): Lineup {
  const formation = managerOf(team, time)?.formation ?? '4-4-2'
  const squad = squadOf(team, time)
  const absent = absencesOf(squad, random)
  const open = placesIn(formation)
  const starters: Player[] = []
  const bench: Player[] = []
  const missing = absent.map(({ player }) => player)
  for (const player of squad) {
    if (player.number === undefined || missing.includes(player)) continue
    if (open[player.position]-- > 0) starters.push(player)
    else bench.push(player)
  }
  for (let i = 0; i < 6; i++) rest(starters, bench, random)
  return { formation, starters, bench, absent }
}

/** How likely those of a position are to take part in something. */
type Shares = Record<Position, number>
const inAttack: Shares = { G: 0, D: 0.15, M: 0.5, F: 1 }
const inFouls: Shares = { G: 0, D: 1, M: 1, F: 0.5 }
const inChanges: Shares = { G: 0, D: 0.5, M: 1, F: 1 }

/** Those of a side who are on the pitch, as the match goes on. */
class Eleven {
  private readonly playing: Player[]
  private readonly waiting: Player[]
  private readonly booked: Player[] = []
  private readonly cameOn: Player[] = []
  private kicks = 0

  constructor(
    { starters, bench }: Lineup,
    private readonly random: Random,
  ) {
    this.playing = [...starters]
    this.waiting = [...bench]
  }

  private pick(shares: Shares, without?: Player[]): Player {
    for (;;) {
      const player = this.random.pick(this.playing)
      if (this.random.chance(shares[player.position]) && !without?.includes(player)) return player
    }
  }

  private leave(player: Player) {
    this.playing.splice(this.playing.indexOf(player), 1)
  }

  attacker(): Player {
    return this.pick(inAttack)
  }

  defender(): Player {
    return this.pick(inFouls)
  }

  /** Penalties are for the best forward on the pitch. */
  penaltyTaker(): Player {
    return this.playing.reduce((best, player) =>
      inAttack[player.position] + player.skill > inAttack[best.position] + best.skill
        ? player
        : best,
    )
  }

  goal(): Part {
    const player = this.attacker()
    if (this.random.chance(0.3)) return { player }
    return { player, partner: this.pick(inAttack, [player]) }
  }

  yellow(): Part {
    const player = this.pick(inFouls, this.booked)
    this.booked.push(player)
    return { player }
  }

  red(): Part {
    const warned = this.playing.find((player) => this.booked.includes(player))
    const player = warned ?? this.defender()
    this.leave(player)
    return { player, isSecondYellow: warned !== undefined }
  }

  substitution(): Part {
    const player = this.pick(inChanges, this.cameOn)
    const partner =
      this.waiting.find(({ position }) => position === player.position) ??
      this.waiting.find(({ position }) => position !== 'G')
    if (!partner) throw new RangeError('Nobody is left on the bench')
    this.waiting.splice(this.waiting.indexOf(partner), 1)
    this.leave(player)
    this.playing.push(partner)
    this.cameOn.push(partner)
    return { player, partner }
  }

  /** In a shoot-out everybody has a turn, forwards first. */
  kick(): Player {
    const takers = [...this.playing].sort((a, b) => inAttack[b.position] - inAttack[a.position])
    return takers[this.kicks++ % takers.length] as Player
  }
}

function deedOf(moment: Moment, own: Eleven, other: Eleven, earlier: Deed[]): Part {
  switch (moment.kind) {
    case 'goal':
      return own.goal()
    case 'penalty':
    case 'missedPenalty':
      return { player: own.penaltyTaker(), partner: own.attacker() }
    case 'ownGoal':
      return { player: other.defender() }
    case 'confirmed':
      return { player: earlier.findLast(isGoal)?.player ?? own.attacker() }
    case 'disallowed':
      return { player: own.attacker() }
    case 'yellow':
      return own.yellow()
    case 'red':
      return own.red()
    case 'substitution':
      return own.substitution()
    default:
      return { player: own.kick() }
  }
}

/** Who plays in a match, and who does what happens in it. */
export function castOf(match: Match): Cast {
  const random = new Random('cast', match.id)
  const home = lineupOf(match.home, match.start, random)
  const away = lineupOf(match.away, match.start, random)
  const homeEleven = new Eleven(home, random)
  const awayEleven = new Eleven(away, random)
  const { periods, moments } = courseOf(match)
  const deeds: Deed[] = []
  for (const moment of moments) {
    if (moment.kind === 'coachBooked') continue
    const [own, other] = moment.isHome ? [homeEleven, awayEleven] : [awayEleven, homeEleven]
    const { kind, isHome, minute, added, at } = moment
    const { player, partner, isSecondYellow } = deedOf(moment, own, other, deeds)
    // Written out, as a season has ten thousand of them.
    deeds.push({ kind, isHome, minute, added, at, player, partner, isSecondYellow })
  }
  return { home, away, periods, deeds }
}

/** Not every match has somebody there to write the line-ups down. */
export const hasLineups = ({ id, fate, home, away }: Match): boolean =>
  fate === 'played' && (home.national || away.national || !new Random('reporter', id).chance(0.03))
