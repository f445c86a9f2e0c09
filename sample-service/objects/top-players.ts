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

/** The best twenty-five, if there are three at least. */
function list(players: PlayerSeason[], key: Key, score = total(key), category: string = key) {
  const best = players
    .map((each) => ({ each, score: score(each.statistics) }))
    .sort((a, b) => b.score - a.score)
    .slice(0, 25)
    .map(({ each }) => entry(category, key, each))
  return best.length < 3 ? {} : { [category]: best }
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
