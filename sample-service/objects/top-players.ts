import type { PlayerSeason, PlayerStatistics } from '../world/player-statistics'
import { shortPlayer } from './player'

type Key = keyof PlayerStatistics
/** Ranks the players of a list, highest first. */
type Score = (statistics: PlayerStatistics) => number

const total =
  (key: Key): Score =>
  (statistics) =>
    statistics[key]
const perMatch =
  (key: Key): Score =>
  (statistics) =>
    statistics[key] / statistics.appearances

const entry = (category: string, key: Key, { player, team, statistics }: PlayerSeason) => ({
  player: shortPlayer(player),
  team: { id: team.id },
  statistics: {
    appearances: statistics.appearances,
    rating: statistics.rating,
    penaltiesTaken: statistics.penaltiesTaken,
    accuratePassesPercentage: statistics.accuratePassesPercentage,
    successfulDribblesPercentage: statistics.successfulDribblesPercentage,
    goalsConceded: statistics.goalsConceded,
    [category]: statistics[key],
  },
})

/** Long enough for all players of a team. */
const longest = 30

/** Takes the best out one by one, which is quicker than to sort the hundreds of a season. */
function best(players: PlayerSeason[], score: Score): PlayerSeason[] {
  const ranked: { player: PlayerSeason; score: number }[] = []
  for (const player of players) {
    const own = score(player.statistics)
    if (ranked.length === longest && own <= (ranked.at(-1)?.score ?? 0)) continue
    ranked.splice(ranked.findLastIndex((other) => other.score >= own) + 1, 0, {
      player,
      score: own,
    })
    if (ranked.length > longest) ranked.pop()
  }
  return ranked.map(({ player }) => player)
}

/** The best in a category, if there are three at least. */
function list(players: PlayerSeason[], key: Key, score = total(key), category: string = key) {
  const entries = best(players, score).map((each) => entry(category, key, each))
  return entries.length < 3 ? {} : { [category]: entries }
}

/** Only those who have something to show for it. */
const listOfSome = (players: PlayerSeason[], key: Key, score?: Score) =>
  list(
    players.filter(({ statistics }) => statistics[key] > 0),
    key,
    score,
  )

const ofTeam = [
  'rating',
  'goals',
  'assists',
  'penaltyGoals',
  'totalShots',
  'bigChancesMissed',
  'bigChancesCreated',
  'penaltyWon',
  'possessionLost',
  'yellowCards',
  'redCards',
] satisfies Key[]

export const topPlayersOfTeam = (players: PlayerSeason[]): object =>
  Object.assign({}, ...ofTeam.map((key) => listOfSome(players, key)))

const shownAsTotals = [
  'goals',
  'assists',
  'goalsAssistsSum',
  'penaltyGoals',
  'bigChancesMissed',
  'bigChancesCreated',
  'yellowCards',
  'redCards',
] satisfies Key[]

const shownPerMatch = [
  'totalShots',
  'shotsOnTarget',
  'accuratePasses',
  'keyPasses',
  'accurateLongBalls',
  'successfulDribbles',
  'interceptions',
  'possessionLost',
  'saves',
] satisfies Key[]

/** Averages are for those who have played a third of the matches, goals against for goalkeepers. */
export function topPlayersOfCompetition(players: PlayerSeason[]): object {
  const most = Math.max(...players.map(({ statistics }) => statistics.appearances))
  const regulars = players.filter(({ statistics }) => statistics.appearances >= most / 3)
  const keepers = regulars.filter(({ player }) => player.position === 'G')
  const conceded = perMatch('goalsConceded')
  return Object.assign(
    list(regulars, 'rating'),
    ...shownAsTotals.map((key) => listOfSome(players, key)),
    ...shownPerMatch.map((key) => listOfSome(regulars, key, perMatch(key))),
    list(keepers, 'cleanSheet', perMatch('cleanSheet')),
    list(keepers, 'goalsConceded', conceded, 'mostConceded'),
    list(keepers, 'goalsConceded', (statistics) => -conceded(statistics), 'leastConceded'),
  )
}
