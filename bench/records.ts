import { eventsOf } from '../src/data/records/event'
import type { Figure } from './figure'
import { median } from './median'

const rounds = 100
const warmUpRounds = 20

/** Reading 1,000 matches into records, beside `JSON.parse` of the same answer. */
export async function benchRecords(): Promise<Figure[]> {
  const answer = JSON.stringify({ events: Array.from({ length: 1000 }, (_, id) => match(id)) })
  const parseTimes: number[] = []
  const readTimes: number[] = []
  for (let round = 0; round < warmUpRounds + rounds; round++) {
    const start = performance.now()
    const body = JSON.parse(answer)
    const parsed = performance.now()
    eventsOf(body)
    const read = performance.now()
    parseTimes.push(parsed - start)
    readTimes.push(read - parsed)
  }
  return [
    {
      name: 'Read 1,000 events into records',
      value: median(readTimes.slice(warmUpRounds)),
      unit: 'ms',
      yardstick: {
        name: 'JSON.parse of the same text',
        value: median(parseTimes.slice(warmUpRounds)),
      },
    },
  ]
}

const sport = { name: 'Football', slug: 'football', id: 1 }
const country = { alpha2: 'EN', name: 'England' }

/** A match as lists of matches carry it: one in four to come, one in four live, the others over. */
function match(id: number) {
  const category = { name: 'England', slug: 'england', sport, id: 1, flag: 'england', alpha2: 'EN' }
  const isLive = id % 4 === 1
  const played = {
    winnerCode: id % 3,
    homeScore: { current: 2, display: 2, period1: 1, period2: 1, normaltime: 2 },
    awayScore: { current: 1, display: 1, period1: 0, period2: 1, normaltime: 1 },
    time: { injuryTime1: 2, injuryTime2: 5, currentPeriodStartTimestamp: 1_700_003_600 + id },
  }
  return {
    tournament: {
      name: 'First League',
      slug: 'first-league',
      category,
      uniqueTournament: {
        name: 'First League',
        slug: 'first-league',
        primaryColorHex: '#3c1c5a',
        secondaryColorHex: '#f80158',
        category,
        userCount: 1_123_000,
        crowdsourcingEnabled: false,
        hasPerformanceGraphFeature: true,
        id: 17,
        hasEventPlayerStatistics: true,
        displayInverseHomeAwayTeams: false,
      },
      priority: 701,
      id: 1,
    },
    season: { name: 'First League 23/24', year: '23/24', editor: false, id: 52_186 },
    roundInfo: { round: 1 + (id % 38) },
    customId: `aBc${id}`,
    status: { code: 100, description: 'Ended', type: 'finished' },
    homeTeam: team(2 * id),
    awayTeam: team(2 * id + 1),
    ...(id % 4 === 0 ? { homeScore: {}, awayScore: {}, time: {} } : played),
    ...(isLive && {
      statusTime: { prefix: '', initial: 0, max: 2700, timestamp: 1_700_000_000, extra: 540 },
    }),
    changes: { changes: ['status.code'], changeTimestamp: 1_700_007_200 + id },
    hasGlobalHighlights: false,
    detailId: 1,
    crowdsourcingDataDisplayEnabled: false,
    id: 11_000_000 + id,
    defaultPeriodCount: 2,
    defaultPeriodLength: 45,
    startTimestamp: 1_700_000_000 + id,
    slug: `team-${2 * id}-team-${2 * id + 1}`,
    finalResultOnly: false,
    fanRatingEvent: true,
    showTotoPromo: false,
    ...(id % 9 === 0 && { homeRedCards: 1 }),
  }
}

const team = (id: number) => ({
  name: `Team ${id} United`,
  slug: `team-${id}-united`,
  shortName: `Team ${id}`,
  gender: 'M',
  sport,
  userCount: 1000 + id,
  nameCode: 'TEA',
  disabled: false,
  national: false,
  type: 0,
  id,
  country,
  subTeams: [],
  fullName: `Team ${id} United`,
  teamColors: { primary: '#374df5', secondary: '#ffffff', text: '#ffffff' },
})
