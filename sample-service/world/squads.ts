import { knownPlayers } from './known-players'
import {
  firstForward,
  type Gifts,
  giftsOf,
  originOf,
  type Player,
  places,
  playerMoves,
  playerWith,
  shirts,
} from './players'
import { remember, rememberLast } from './remember'
import { bestClubs, type Team, teamOf } from './teams'
import { timeOf } from './time'

const bySkill = (a: Gifts, b: Gifts) => b.skill - a.skill

/** The best of each position wear the best-known shirts. */
function squadOfClub(club: Team, time: number): Player[] {
  const gifts = places
    .map((place) => giftsOf(playerMoves.homeOf(club, place, time), place))
    .sort((a, b) => 'GDMF'.indexOf(a.position) - 'GDMF'.indexOf(b.position) || bySkill(a, b))
  const star = gifts[firstForward]?.known
  return gifts.map((each, rank) => {
    const shirt = shirts[rank]
    const isTaken = star !== undefined && shirt === star.number
    return playerWith(each, each.known?.number ?? (isTaken ? shirts[firstForward] : shirt))
  })
}

const erasKept = 256

/** The squad of a club after a number of moves. */
const squadWithKey = rememberLast(1200, (key): Player[] => {
  const club = teamOf(Math.floor(key / erasKept))
  return club ? squadOfClub(club, playerMoves.of(club)[(key % erasKept) - 1]?.at ?? 0) : []
})

const starsOfTheWorld = () =>
  knownPlayers.flatMap(({ id }) => {
    const origin = originOf(id)
    return origin ? giftsOf(origin.home, origin.place) : []
  })

const shirtsOfSide = shirts.filter((shirt) => shirt !== undefined)

/** The best players of the country's best clubs and those known abroad, or the next best. */
function squadOfCountry({ country }: Team, isFirstChoice: boolean): Player[] {
  const atHome = bestClubs([country], 6).flatMap((club) =>
    places.map((place) => giftsOf(club, place)).filter(({ known }) => !known),
  )
  const candidates = [...starsOfTheWorld(), ...atHome]
    .filter((gifts) => gifts.country === country)
    .sort(bySkill)
  const amounts = { G: 3, D: 8, M: 8, F: 6 }
  return Object.entries(amounts)
    .flatMap(([position, amount]) => {
      const able = candidates.filter((gifts) => gifts.position === position)
      return isFirstChoice ? able.slice(0, amount) : able.slice(amount, 2 * amount)
    })
    .map((gifts, rank) => playerWith(gifts, shirtsOfSide[rank]))
}

const presentSide = remember((side: Team) => squadOfCountry(side, true))
const formerSide = remember((side: Team) => squadOfCountry(side, false))

/** On this day all national sides were made anew. */
export const sidesRenewed = timeOf(2025, 8)

/** Goalkeepers first, forwards last, and the best of each position first. */
export function squadOf(team: Team, time: number): Player[] {
  if (team.national) return time < sidesRenewed ? formerSide(team) : presentSide(team)
  return squadWithKey(team.id * erasKept + playerMoves.countAt(team, time))
}

export function playerOf(id: number, time: number): Player | null {
  const origin = originOf(id)
  if (!origin) return null
  const club = playerMoves.teamAt(origin.home, origin.place, time)
  return squadOf(club, time).find((player) => player.id === id) ?? null
}
