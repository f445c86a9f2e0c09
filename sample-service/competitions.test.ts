/*
 * Asks the sample service for seasons and competitions and checks that its answers agree with each
 * other: totals against single matches, tables against results, ratings against line-ups. Few
 * expected values are written down; most are worked out from another answer of the same service.
 * All tests share one service whose clock is set again before each of them, as some move it. The
 * helpers at the top turn a competition into paths of its seasons, and such a path into its
 * matches.
 */
import { beforeEach, describe, expect, it } from 'vitest'
import { seasonInfoFromJson } from '../src/data/competitionSeason'
import { listOf } from '../src/data/record'
import { uniqueTournamentFromJson } from '../src/data/records/competition'
import { type Event, eventFromJson } from '../src/data/records/event'
import { mediaItemFromJson } from '../src/data/records/media'
import { seasonFromJson } from '../src/data/records/season'
import { type StandingsRow, standingsRowFromJson } from '../src/data/records/standings'
import { teamFromJson } from '../src/data/records/team'
import { asking } from './asking'
import { createSampleService } from './index'
import { competitions } from './world/competitions'

/** The last day of a year: some seasons are over, others are in the middle. */
const now = Date.UTC(2026, 11, 31, 12)
const service = createSampleService()
// The speed of 0 keeps the time still, so that answers asked one after the other belong to the
// same moment.
beforeEach(() => service.setClock(now, 0))
const { loose, readList } = asking(service)

/**
 * Gives 0 when no competition fits. The country is needed too, as a name alone may not tell two
 * competitions apart.
 */
const idOf = (name: string, country: string) =>
  competitions.find((each) => each.name === name && each.category.name === country)?.id ?? 0
const league = 17
const leagueInGroups = idOf('Premier Division', 'USA')
const cupWithGroups = 1
const cupWithoutGroups = idOf('League Cup', 'England')

const seasonsOf = (id: number) =>
  readList(`/unique-tournament/${id}/seasons`, 'seasons', seasonFromJson)

/**
 * Keeps the order of the service, newest first, so the tests take index 0 for the present season
 * and index 1 for the one before it.
 */
async function pathsOfSeasons(id: number): Promise<string[]> {
  const seasons = await seasonsOf(id)
  return seasons.map((season) => `/unique-tournament/${id}/season/${season.id}`)
}

/** All matches in a direction, as scrolling brings them: each page holds older or newer ones. */
async function matchesOf(season: string, direction: 'last' | 'next'): Promise<Event[]> {
  const found: Event[] = []
  for (let page = 0, isMore = true; isMore; page++) {
    const path = `${season}/events/${direction}/${page}`
    const events = await readList(path, 'events', eventFromJson)
    // Page 0 of the past holds the latest matches and page 1 older ones, so each further page goes
    // in front. With pages [c, d] and [a, b] the result is a, b, c, d. Coming matches are already
    // in order and go to the end.
    if (direction === 'last') found.unshift(...events)
    else found.push(...events)
    // `readList` gives back the list alone, so the same page is asked for again to learn whether
    // another follows.
    isMore = (await loose(path)).hasNextPage
  }
  return found
}

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0)
/**
 * A match without a score counts as no goals.
 */
const goalsIn = ({ homeScore, awayScore }: Event) =>
  (homeScore?.current ?? 0) + (awayScore?.current ?? 0)

/**
 * The part that entries of players and teams have in common, as far as these tests read it.
 * Entries of teams are only asked for their `statistics`.
 */
interface Entry {
  player: { id: number }
  team: { id: number }
  statistics: Record<string, number>
}
/**
 * A missing key becomes NaN, which spreads through every sum and fails the comparison, where a 0
 * could go unnoticed.
 */
const valuesOf = (entries: Entry[], key: string) =>
  entries.map(({ statistics }) => statistics[key] ?? Number.NaN)

/** What the line-ups of some matches tell, by player id. */
async function ratingsIn(matches: Event[]): Promise<Map<number, string>> {
  const ratings = new Map<number, string>()
  for (const { id } of matches) {
    const { status, body } = await service.answer(`/api/v1/event/${id}/lineups`)
    // A match without line-ups answers 404 and adds nothing; any other status is read as an
    // answer.
    if (status === 404) continue
    const { home, away } = JSON.parse(String(body))
    for (const { player, statistics } of [...home.players, ...away.players]) {
      // Players without statistics are left out. One decimal as text is the form in which the best
      // eleven gives its ratings, so both can be compared directly. When a player is in several
      // matches, the last one counts.
      if (statistics) ratings.set(player.id, statistics.rating.toFixed(1))
    }
  }
  return ratings
}

describe('a season', () => {
  it.each([
    ['league', league],
    ['league in groups', leagueInGroups],
    ['cup with groups', cupWithGroups],
    ['cup without groups', cupWithoutGroups],
  ])('of a %s adds up to the same in every list', async (_, id) => {
    // The present one and one that is over.
    for (const season of (await pathsOfSeasons(id)).slice(0, 2)) {
      const played = await matchesOf(season, 'last')
      // The list of past matches can also hold some that did not end normally, and those must not
      // count in any total.
      const finished = played.filter(({ status }) => status?.type === 'finished')
      // The codes are 1 for the home team, 2 for the away team and 3 for a draw.
      const won = (code: number) => finished.filter(({ winnerCode }) => winnerCode === code).length
      const info = seasonInfoFromJson((await loose(`${season}/info`)).info)
      expect(info).toMatchObject({
        goals: sum(finished.map(goalsIn)),
        homeTeamWins: won(1),
        awayTeamWins: won(2),
        draws: won(3),
        redCards: sum(finished.map((each) => (each.homeRedCards ?? 0) + (each.awayRedCards ?? 0))),
      })

      const { topTeams } = await loose(`${season}/top-teams/overall`)
      expect(Object.keys(topTeams)).toHaveLength(18)
      for (const key of ['yellowCards', 'redCards'] as const) {
        // The cards of all teams together must be those of the season, which also shows that no
        // team is missing from the list.
        expect(sum(valuesOf(topTeams[key], key))).toBe(info[key])
      }
      expect(sum(valuesOf(topTeams.goalsScored, 'goalsScored'))).toBe(info.goals)
      // Each match counts once for both of its teams, so 10 finished matches make 20 here.
      expect(sum(valuesOf(topTeams.goalsConceded, 'matches'))).toBe(2 * finished.length)

      const { standings } = await loose(`${season}/standings/total`)
      const rows: StandingsRow[] = standings.flatMap(({ rows: each }: { rows: unknown }) =>
        listOf(standingsRowFromJson)(each),
      )
      // In a cup with groups, knock-out matches belong to a tournament that has no table. Their
      // goals are in the totals of the season but in no row, so only matches of the listed
      // tournaments are compared.
      const ofTables = new Set(standings.map(({ tournament }: Event) => tournament?.id))
      const inTables = finished.filter(({ tournament }) => ofTables.has(tournament?.id))
      expect(sum(rows.map(({ scoresFor }) => scoresFor ?? 0))).toBe(sum(inTables.map(goalsIn)))
      const { tournamentTeamEvents } = await loose(`${season}/team-events/total`)
      for (const { tournament, rows: each } of standings) {
        const last = tournamentTeamEvents[tournament.id]
        // Keys of an object are text, hence the `Number`. Both sides are sorted by the same rule,
        // so only the set of teams matters here and not its order.
        expect(Object.keys(last).map(Number).sort()).toEqual(
          each.map(({ team }: Entry) => team.id).sort(),
        )
      }
    }
  })

  it('ranks its players in twenty-one lists, as their teams do', async () => {
    const [season] = await pathsOfSeasons(league)
    const { topPlayers } = await loose(`${season}/top-players/overall`)
    expect(Object.keys(topPlayers)).toHaveLength(21)
    for (const [key, entries] of Object.entries<Entry[]>(topPlayers)) {
      expect(entries.length, key).toBeGreaterThan(2)
      expect(Math.min(...valuesOf(entries, 'appearances'))).toBeGreaterThan(0)
      // The name of each list is also the key of the value it ranks by, so every entry must have a
      // number under it.
      expect(valuesOf(entries, key).every(Number.isFinite), key).toBe(true)
    }
    const goals = valuesOf(topPlayers.goals, 'goals')
    // Sorting changes an array in place, so a copy is sorted; otherwise the list would be compared
    // with itself.
    expect(goals).toEqual([...goals].sort((a, b) => b - a))
    // These lists rank by goals conceded per appearance: 30 in 20 matches are 1.5, and so come
    // before 32 in 32.
    const conceded = (key: string): number[] =>
      topPlayers[key].map(
        ({ statistics }: Entry) =>
          Number(statistics.goalsConceded) / Number(statistics.appearances),
      )
    // One list falls and the other rises, so the smallest average is the last of the first and the
    // first of the second.
    expect(Math.min(...conceded('mostConceded'))).toBe(conceded('mostConceded').at(-1))
    expect(Math.min(...conceded('leastConceded'))).toBe(conceded('leastConceded')[0])

    const [best] = topPlayers.goals as [Entry]
    // The path of a season begins with a slash and fits behind the team's. The best scorer of the
    // league must also lead the list of his own team, with as many goals.
    const ofTeam = await loose(`/team/${best.team.id}${season}/top-players/overall`)
    expect(ofTeam.topPlayers.goals[0].statistics.goals).toBe(best.statistics.goals)
  })

  it('has the best eleven of each round, with the ratings of their matches', async () => {
    for (const id of [league, cupWithGroups]) {
      // Skips the present season and takes the one before it.
      const [, season = ''] = await pathsOfSeasons(id)
      const { rounds } = await loose(`${season}/team-of-the-week/rounds`)
      const times = rounds.map((round: Record<string, number>) => round.createdAtTimestamp)
      expect(times).toEqual([...times].sort((a, b) => b - a))
      const { formation, players } = await loose(`${season}/team-of-the-week/${rounds[0].id}`)
      // For 4-2-3-1 the defence is 4 and the others are 2, 3 and 1.
      const [defence, ...others] = formation.split('-').map(Number)
      const positions = players.map(
        ({ player }: { player: { position: string } }) => player.position,
      )
      // Taking the attack away leaves only midfield lines in `others`, so this has to come before
      // their sum. 4-2-3-1 then gives one G, four D, five M and one F.
      const attack = others.pop()
      expect(positions.join('')).toBe(
        `G${'D'.repeat(defence)}${'M'.repeat(sum(others))}${'F'.repeat(attack)}`,
      )
      const matches = await matchesOf(season, 'last')
      const round = matches.filter(({ roundInfo }) => roundInfo?.round === rounds[0].id)
      // Rounds come newest first, so the first of them must hold the very last match of the
      // season.
      expect(round.at(-1)).toEqual(matches.at(-1))
      const ratings = await ratingsIn(round)
      // More than the two elevens of a single match, so that the comparison below has something to
      // compare.
      expect(ratings.size).toBeGreaterThan(22)
      for (const { player, rating } of players) {
        // Of some matches nobody has written down the line-ups.
        if (ratings.has(player.id)) expect(rating).toBe(ratings.get(player.id))
      }
    }
  })

  it('shows nothing but its teams and coming matches before it begins', async () => {
    const { uniqueTournament } = await loose(`/unique-tournament/${league}`)
    // The service tells dates in seconds and its clock takes milliseconds.
    service.setClock(uniqueTournament.startDateTimestamp * 1000)
    // Asked only after the clock has moved, since the list of seasons depends on the time.
    const [season = ''] = await pathsOfSeasons(league)
    const missing = ['info', 'top-players/overall', 'top-teams/overall', 'team-of-the-week/rounds']
    for (const part of missing) {
      // Parts that would be empty are missing altogether, while teams and tables are there from
      // the start.
      expect((await service.answer(`/api/v1${season}/${part}`)).status, part).toBe(404)
    }
    expect(await readList(`${season}/teams`, 'teams', teamFromJson)).toHaveLength(20)
    const [table] = (await loose(`${season}/standings/total`)).standings
    expect(table.rows.map(({ points }: StandingsRow) => points)).toEqual(Array(20).fill(0))
    expect(await matchesOf(season, 'last')).toEqual([])
    const coming = await matchesOf(season, 'next')
    // Each of 20 teams receives the 19 others once: 20 × 19 = 380.
    expect(coming).toHaveLength(380)
    const rounds = coming.map(({ roundInfo }) => roundInfo?.round ?? 0)
    expect(rounds).toEqual([...rounds].sort((a, b) => a - b))
  })
})

describe('a competition', () => {
  it('has its groups in the order of the alphabet, and newest seasons first', async () => {
    for (const [id, amount] of [
      [leagueInGroups, 2],
      [cupWithGroups, 4],
    ] as const) {
      const seasons = await seasonsOf(id)
      const ids = seasons.map((season) => season.id ?? 0)
      // Newer seasons have higher ids, so falling ids mean that the newest comes first.
      expect(ids).toEqual([...ids].sort((a, b) => b - a))
      const [season] = await pathsOfSeasons(id)
      const { standings } = await loose(`${season}/standings/away`)
      const names = ['Group A', 'Group B', 'Group C', 'Group D'].slice(0, amount)
      expect(standings.map(({ name }: { name: string }) => name)).toEqual(names)
    }
  })

  it('honours who won the last season that is over', async () => {
    const holderOf = async (id: number) => {
      const { uniqueTournament } = await loose(`/unique-tournament/${id}`)
      expect(uniqueTournament.titleHolderTitles).toBeGreaterThan(0)
      expect(uniqueTournament.mostTitles).toBeGreaterThanOrEqual(uniqueTournament.titleHolderTitles)
      return uniqueTournament.titleHolder.id
    }
    // The league is in the middle of its season at this time, so its holder is the leader of the
    // final table one season back.
    const [, lastSeason] = await pathsOfSeasons(league)
    const [table] = (await loose(`${lastSeason}/standings/total`)).standings
    expect(await holderOf(league)).toBe(table.rows[0].team.id)
    // The cup of this year is over.
    const [cup = ''] = await pathsOfSeasons(cupWithGroups)
    const final = (await matchesOf(cup, 'last')).at(-1)
    expect(final?.roundInfo?.name).toBe('Final')
    // A final has a winner, so any code but 1 means the away team.
    const winner = final?.winnerCode === 1 ? final.homeTeam : final?.awayTeam
    expect(await holderOf(cupWithGroups)).toBe(winner?.id)
  })

  it('knows its neighbours, its matches around now and its best moments', async () => {
    const second = idOf('Championship', 'England')
    const { uniqueTournament } = await loose(`/unique-tournament/${second}`)
    const idsIn = (key: string) =>
      listOf(uniqueTournamentFromJson)(uniqueTournament[key]).map(({ id }) => id)
    expect(idsIn('upperDivisions')).toEqual([league])
    expect(idsIn('lowerDivisions')).toHaveLength(2)
    // A league is linked to the cups of its country, and England has this one alone.
    expect(idsIn('linkedUniqueTournaments')).toEqual([cupWithoutGroups])

    // While the league plays, the carousel has matches before, in and after the present.
    const path = `/unique-tournament/${league}`
    const featuredNow = () => readList(`${path}/featured-events`, 'featuredEvents', eventFromJson)
    const next = (await featuredNow()).find(({ status }) => status?.type === 'notstarted')
    // One minute after the next kick-off that match is under way, which puts all three phases into
    // the list at once.
    service.setClock((next?.startTimestamp ?? 0) * 1000 + 60_000)
    const featured = await featuredNow()
    const starts = featured.map(({ startTimestamp }) => startTimestamp ?? 0)
    expect(starts).toEqual([...starts].sort((a, b) => a - b))
    const phases = new Set(featured.map(({ status }) => status?.type))
    expect(phases).toEqual(new Set(['finished', 'inprogress', 'notstarted']))
    const [video] = await readList(`${path}/media`, 'media', mediaItemFromJson)
    // The address in the answer must lead to something that the same service can deliver.
    expect((await service.answer(video?.url ?? '')).status).toBe(200)
  })
})
