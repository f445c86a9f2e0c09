import { clubOf, clubsOfPlayer, type Player, playerMoves } from './players'
import { Random } from './random'
import { squadOf } from './squads'
import type { Team } from './teams'
import { day } from './time'

export interface Transfer {
  id: number
  player: Player
  from: Team
  to: Team
  at: number
  /** In euros; 0 when he came for nothing. */
  fee: number
}

const firstContract = 17 * 365.25 * day

function feeOf({ id, value }: Player, at: number): number {
  const random = new Random('fee', id, at)
  return random.chance(0.2) ? 0 : Math.round(value * (0.6 + random.next()))
}

/** The transfers of a player, newest first. */
export const transfersOfPlayer = (player: Player, now: number): Transfer[] =>
  clubsOfPlayer(player)
    .filter(({ from }) => from <= now && from > player.born + firstContract)
    .map(({ team, from: at }, n) => ({
      id: player.id * 100 + n,
      player,
      from: clubOf(player, at - 1),
      to: team,
      at,
      fee: feeOf(player, at),
    }))
    .reverse()

interface TransfersOfTeam {
  arrivals: Transfer[]
  departures: Transfer[]
}

function transfersOfClub(club: Team, now: number): TransfersOfTeam {
  const moves = playerMoves.of(club).filter(({ at }) => at <= now)
  const latest = moves.slice(-12).reverse()
  /** The transfers of those who held the places that were to change, or had changed. */
  const among = (squadAt: (at: number) => Player[]) =>
    latest.flatMap(({ at, place }) => {
      const player = squadAt(at).find((each) => each.place === place)
      return (player && transfersOfPlayer(player, now).find((each) => each.at === at)) ?? []
    })
  return {
    arrivals: among((at) => squadOf(club, at)),
    departures: among((at) => squadOf(club, at - 1)),
  }
}

/** A national side trades with nobody: its players come home from abroad, or go there. */
function transfersOfSide(side: Team, now: number): TransfersOfTeam {
  const all = squadOf(side, now)
    .flatMap((player) => transfersOfPlayer(player, now))
    .sort((a, b) => b.at - a.at)
  const isHome = (team: Team) => team.country === side.country
  return {
    arrivals: all.filter(({ from, to }) => isHome(to) && !isHome(from)),
    departures: all.filter(({ from, to }) => isHome(from) && !isHome(to)),
  }
}

/** Who came and who went, newest first. */
export const transfersOfTeam = (team: Team, now: number): TransfersOfTeam =>
  team.national ? transfersOfSide(team, now) : transfersOfClub(team, now)
