import { describe, expect, it } from 'vitest'
import { listOf, type Reader } from '../src/data/record'
import { uniqueTournamentFromJson } from '../src/data/records/competition'
import { type Event, eventFromJson } from '../src/data/records/event'
import { mediaItemFromJson } from '../src/data/records/media'
import { playerFromJson } from '../src/data/records/player'
import { uniqueTournamentSeasonsFromJson } from '../src/data/records/season'
import { standingsRowFromJson } from '../src/data/records/standings'
import { teamDetailsFromJson, teamFromJson } from '../src/data/records/team'
import { squadPlayerFromJson } from '../src/data/squad'
import { tournamentSeasonsFromJson } from '../src/data/teamSeasons'
import { asking } from './asking'
import { createSampleService } from './index'
import { managerOf } from './world/managers'
import { teams } from './world/teams'
import { transfersOfTeam } from './world/transfers'

/** The last day of a year: some leagues are over, others are in the middle. */
const now = Date.UTC(2026, 11, 31, 12)
const service = createSampleService({ start: now, speed: 0 })

const { ask, loose, readList } = asking(service)

const ownTeam = 4781
/** The own team, a club whose seasons run over two years, and one with a very long name. */
const someTeams = [ownTeam, 17, 49999]
/** Those whom every new user follows. */
const somePlayers = [839956, 826643, 12994, 750]

interface Transfer {
  player: { id: number }
  transferFrom: { id: number }
  transferTo: { id: number }
  transferDateTimestamp: number
}

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0)

/** The finished matches that a team began in a span of time, by its pages of matches. */
async function matchesBetween(team: number, from: number, to: number): Promise<Event[]> {
  const found: Event[] = []
  for (let page = 0; ; page++) {
    const events = await readList(`/team/${team}/events/last/${page}`, 'events', eventFromJson)
    found.push(...events.filter(({ status }) => status?.type === 'finished'))
    const first = events[0]?.startTimestamp ?? 0
    if (first < from) {
      return found.filter(({ startTimestamp: start }) => start && start >= from && start < to)
    }
  }
}

describe('a team', () => {
  it.each(someTeams)('%i has the same results in its tables and statistics', async (id) => {
    const tables = await readList(
      `/team/${id}/standings/seasons`,
      'tournamentSeasons',
      tournamentSeasonsFromJson,
    )
    const statistics = await readList(
      `/team/${id}/team-statistics/seasons`,
      'uniqueTournamentSeasons',
      uniqueTournamentSeasonsFromJson,
    )
    let compared = 0
    for (const { tournament, seasons } of tables) {
      const competition = tournament?.uniqueTournament?.id
      const same = statistics.find(({ uniqueTournament }) => uniqueTournament?.id === competition)
      for (const season of seasons) {
        expect(same?.seasons.map(({ year }) => year)).toContain(season.year)
        const table = `/tournament/${tournament?.id}/season/${season.id}/standings/total`
        const rows = listOf(standingsRowFromJson)((await loose(table)).standings[0].rows)
        const row = rows.find(({ team }) => team?.id === id)
        const path = `/team/${id}/unique-tournament/${competition}/season/${season.id}`
        const total = (await loose(`${path}/statistics/overall`)).statistics
        // A cup goes on after its groups.
        if (/Group/.test(tournament?.name ?? '')) {
          expect(total.matches).toBeGreaterThanOrEqual(row?.matches ?? 99)
          continue
        }
        expect([total.matches, total.goalsScored, total.goalsConceded], path).toEqual([
          row?.matches,
          row?.scoresFor,
          row?.scoresAgainst,
        ])
        const scored = total.goalsFromInsideTheBox + total.goalsFromOutsideTheBox
        expect(total.rightFootGoals + total.leftFootGoals + total.headedGoals).toBe(scored)
        const { topPlayers } = await loose(`${path}/top-players/overall`)
        const goals = topPlayers.goals.map((each: typeof total) => each.statistics.goals)
        expect(sum(goals)).toBe(scored)
        compared++
      }
    }
    expect(compared).toBeGreaterThan(4)
  })

  it('shows how it played, its squad, its competitions and its best moments', async () => {
    const { points, events } = await loose(`/team/${ownTeam}/performance`)
    const last = await readList(`/team/${ownTeam}/events/last/0`, 'events', eventFromJson)
    const played = last.filter(({ status }) => status?.type === 'finished').slice(-10)
    expect(listOf(eventFromJson)(events)).toEqual(played)
    expect(Object.keys(points)).toHaveLength(10)
    expect(Math.min(...(Object.values(points) as number[]))).toBeGreaterThan(0)

    const { players } = await loose(`/team/${ownTeam}/players`)
    const squad = players.map(({ player }: { player: unknown }) => squadPlayerFromJson(player))
    expect(squad).toHaveLength(25)
    const competitions = `/team/${ownTeam}/unique-tournaments`
    expect(
      await readList(competitions, 'uniqueTournaments', uniqueTournamentFromJson),
    ).not.toHaveLength(0)

    const [video] = await readList(`/team/${ownTeam}/media`, 'media', mediaItemFromJson)
    for (const address of [video?.url, video?.thumbnailUrl]) {
      expect(address).toMatch(/^https:\/\/host\.example\//)
      expect((await service.answer(address ?? '')).status).toBe(200)
    }
  })

  it('may lack a manager, buy nobody and have a name as long as names get', async () => {
    const unmanaged = teams.find((team) => !managerOf(team, now / 1000))
    const { team } = await loose(`/team/${unmanaged?.id}`)
    expect(teamDetailsFromJson(team).manager).toBeNull()
    const still = teams.findLast((each) => transfersOfTeam(each, now / 1000).arrivals.length === 0)
    expect(await ask(`/team/${still?.id}/transfers`)).toEqual({ transfersIn: [], transfersOut: [] })
    expect((await loose('/team/49999')).team.name.length).toBeGreaterThan(60)
  })
})

describe('a player', () => {
  /** What the line-ups of a match tell of him; null when nobody has written them down. */
  async function inLineups(match: number, id: number) {
    const { status, body } = await service.answer(`/api/v1/event/${match}/lineups`)
    if (status === 404) return null
    const { home, away } = JSON.parse(String(body))
    const entry = [...home.players, ...away.players].find(({ player }) => player.id === id)
    return { rating: entry?.statistics?.rating, goals: entry?.statistics?.goals }
  }

  it.each(somePlayers)('%i does in his own list what the matches tell of him', async (id) => {
    const { events, statisticsMap, incidentsMap, playedForTeamMap } = await loose(
      `/player/${id}/events/last/0`,
    )
    const teamsOfHis = new Set<number>()
    for (const event of listOf(eventFromJson)(events)) {
      const team = playedForTeamMap[event.id]
      expect([event.homeTeam?.id, event.awayTeam?.id]).toContain(team)
      teamsOfHis.add(team)
      const told = await inLineups(event.id, id)
      if (!told) continue
      expect(statisticsMap[event.id]?.rating).toBe(told.rating)
      expect(incidentsMap[event.id]?.goals).toBe(told.goals)
    }
    expect(teamsOfHis.size).toBe(2)
    expect(Object.keys(statisticsMap).length).toBeGreaterThan(7)
  })

  it.each(somePlayers)('%i has seasons that add up, also with the clubs he left', async (id) => {
    const seasons = await readList(
      `/player/${id}/statistics/seasons`,
      'uniqueTournamentSeasons',
      uniqueTournamentSeasonsFromJson,
    )
    expect(seasons.length).toBeGreaterThan(3)
    for (const { uniqueTournament, seasons: played } of seasons) {
      const season = played.at(-1)?.id
      const path = `/player/${id}/unique-tournament/${uniqueTournament?.id}/season/${season}`
      const { statistics } = await loose(`${path}/statistics/overall`)
      const { lastRatings } = await loose(`${path}/last-ratings`)
      const ratings = lastRatings.map(({ rating }: { rating: number }) => rating)
      expect(ratings).toHaveLength(statistics.appearances)
      expect(sum(ratings) / ratings.length).toBeCloseTo(statistics.rating, 1)
      const told = await inLineups(lastRatings[0].event.id, id)
      if (told) expect(told.rating).toBe(ratings[0])
      const starts = lastRatings.map(({ event }: { event: Event }) => event.startTimestamp)
      expect(starts).toEqual([...starts].sort((a, b) => b - a))
    }
  })

  it('moves from club to club, and every club knows it', async () => {
    for (const id of somePlayers) {
      const player = playerFromJson((await loose(`/player/${id}`)).player)
      const career: Transfer[] = (await loose(`/player/${id}/transfer-history`)).transferHistory
      expect(career.length).toBeGreaterThan(1)
      expect(career[0]?.transferTo.id).toBe(player.team?.id)
      for (const [at, { transferFrom }] of career.entries()) {
        await ask(`/team/${transferFrom.id}`)
        if (career[at + 1]) expect(career[at + 1]?.transferTo.id).toBe(transferFrom.id)
      }
    }
    const { transfersIn, transfersOut } = await loose('/team/17/transfers')
    const { players } = await loose('/team/17/players')
    const squad = players.map(({ player }: { player: { id: number } }) => player.id)
    const lastSummer = ({ transferDateTimestamp }: Transfer) =>
      transferDateTimestamp > Date.UTC(2026, 5) / 1000
    for (const transfer of transfersIn.filter(lastSummer)) {
      expect(squad).toContain(transfer.player.id)
      const { transferHistory } = await loose(`/player/${transfer.player.id}/transfer-history`)
      expect(transferHistory[0]).toEqual(transfer)
    }
    // In the season before, those played who went; who came could play in its last round or two.
    const [league] = (await loose('/team/17/player-statistics/seasons')).uniqueTournamentSeasons
    const season = `unique-tournament/${league.uniqueTournament.id}/season/${league.seasons[1].id}`
    const { topPlayers } = await loose(`/team/17/${season}/top-players/overall`)
    const regulars = topPlayers.rating
      .filter(({ statistics }: typeof topPlayers) => statistics.appearances > 2)
      .map(({ player }: Transfer) => player.id)
    const among = (transfers: Transfer[]) =>
      transfers.filter(lastSummer).filter(({ player }) => regulars.includes(player.id))
    expect(among(transfersIn)).toEqual([])
    expect(among(transfersOut).length).toBeGreaterThan(1)
  })

  it('may be too young to have a number, and has done nothing yet', async () => {
    const { players } = await loose('/team/17/players')
    const { player } = players.find((each: typeof players) => !each.player.jerseyNumber)
    expect(squadPlayerFromJson(player).shirtNumber).toBeNull()
    expect(await ask(`/player/${player.id}/attribute-overviews`)).toEqual({
      playerAttributeOverviews: [],
    })
    expect(await ask(`/player/${player.id}/last-year-summary`)).toEqual({
      uniqueTournamentsMap: {},
    })
    expect((await loose(`/player/${player.id}/events/last/0`)).statisticsMap).toEqual({})
    const seasons = `/api/v1/player/${player.id}/statistics/seasons`
    expect((await service.answer(seasons)).status).toBe(404)
  })
})

describe('a manager', () => {
  it.each(someTeams)('of team %i has won what his teams have won', async (id) => {
    const { manager } = teamDetailsFromJson((await loose(`/team/${id}`)).team)
    const { performance, teams: had } = (await loose(`/manager/${manager?.id}`)).manager
    const { careerHistory } = await loose(`/manager/${manager?.id}/career-history`)
    expect(had[0].id).toBe(id)
    expect(had.map((team: { id: number }) => team.id)).toEqual(
      careerHistory.map(({ team }: { team: { id: number } }) => team.id),
    )
    for (const key of ['total', 'wins', 'draws', 'losses']) {
      const spells = careerHistory.map((spell: typeof careerHistory) => spell.performance[key])
      expect(sum(spells), key).toBe(performance[key])
    }
    const twoYearsAgo = Date.UTC(2025, 0, 14) / 1000
    for (const spell of careerHistory) {
      const { team, startTimestamp, endTimestamp = now / 1000 } = spell
      if (startTimestamp < twoYearsAgo) continue
      const matches = await matchesBetween(team.id, startTimestamp, endTimestamp)
      expect(matches, team.name).toHaveLength(spell.performance.total)
      const draws = matches.filter(({ winnerCode }) => winnerCode === 3)
      expect(draws).toHaveLength(spell.performance.draws)
      const { homeTeam, awayTeam } = (await loose(`/event/${matches[0]?.id}`)).event
      const own = homeTeam.id === team.id ? homeTeam : awayTeam
      expect(own.manager.id).toBe(manager?.id)
    }
  })
})

describe('the search', () => {
  const find = async (text: string) => {
    const { results } = await loose(`/search/all?q=${encodeURIComponent(text)}&page=0`)
    return results.map(({ type, entity }: typeof results) => `${type} ${entity.name}`)
  }

  it.each([
    ['vollan', 'player Sindre Vollan'],
    ['MANCHESTER C', 'team Manchester City'],
    ['premier l', 'uniqueTournament Premier League'],
    ['unión FERRO', 'team Club Social, Cultural y Deportivo Unión Ferroviaria del Noroeste'],
    ['al nas', 'team Al-Nassr'],
    ['psg', 'team Paris Saint-Germain'],
    ['malmo', 'team Malmö FF'],
    ['łódź', 'team Łódź Wisła'],
  ])('finds for %s %s first', async (text, first) => {
    expect((await find(text))[0]).toBe(first)
  })

  it('finds the people of the own team, and nothing where there is nothing', async () => {
    const { players } = await loose(`/team/${ownTeam}/players`)
    const { manager } = (await loose(`/team/${ownTeam}`)).team
    for (const { player } of players)
      expect(await find(player.name)).toContain(`player ${player.name}`)
    expect(await find(manager.name)).toContain(`manager ${manager.name}`)
    for (const text of ['xyzzy', '%', '', 'Москва']) expect(await find(text)).toEqual([])
  })

  it('suggests something of every kind', async () => {
    const { results } = await loose('/search/suggestions/default')
    const readers: Record<string, Reader<unknown>> = {
      team: teamFromJson,
      player: playerFromJson,
      uniqueTournament: uniqueTournamentFromJson,
      manager: ({ id, name }: typeof results) => expect([id, name]).not.toContain(undefined),
    }
    for (const { type, entity } of results) readers[type]?.(entity)
    const types = results.map(({ type }: { type: string }) => type)
    expect([...new Set(types)].sort()).toEqual(Object.keys(readers).sort())
  })
})

describe('the service', () => {
  it.each([
    '/player/5',
    '/player/1000000',
    '/manager/5',
    '/team/17/unique-tournament/16/season/1/statistics/overall',
    '/player/839956/unique-tournament/133/season/500/statistics/overall',
  ])('answers 404 to %s', async (path) => {
    expect((await service.answer(`/api/v1${path}`)).status).toBe(404)
  })

  it('answers within 20 ms for those whom nobody has asked for yet', async () => {
    const times: Record<string, number[]> = {}
    async function time(path: string) {
      const before = process.cpuUsage()
      const answer = await loose(path)
      const { user } = process.cpuUsage(before)
      const kind = path.replace(/\d+/, '')
      times[kind] = [...(times[kind] ?? []), user / 1000]
      return answer
    }
    for (const { id } of teams.filter(({ tier }, n) => tier < 2 && n % 100 === 7)) {
      for (const part of ['performance', 'transfers', 'standings/seasons']) {
        await time(`/team/${id}/${part}`)
      }
      const { players } = await time(`/team/${id}/players`)
      const parts = ['national-team-statistics', 'last-year-summary', 'statistics/seasons']
      for (const part of parts) await time(`/player/${players[5].player.id}/${part}`)
    }
    for (const [kind, each] of Object.entries(times)) {
      // The median, as other programs take their time too.
      expect(each.sort((a, b) => a - b)[Math.floor(each.length / 2)], kind).toBeLessThan(20)
    }
  })
})
