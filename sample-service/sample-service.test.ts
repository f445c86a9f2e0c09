/*
 * Asks the sample service for its answers at chosen moments and checks that they agree with one
 * another: lists with matches, matches with their incidents and line-ups, tables with their own
 * sums. One service is shared by most tests, and its clock returns to the same Saturday before
 * each of them. Many tests walk over all matches of a day and then check how many they saw, so
 * that an empty list cannot pass for a good one.
 */
import { beforeEach, describe, expect, it } from 'vitest'
import type { JsonObject } from '../src/data/record'
import { categoryFromJson, uniqueTournamentFromJson } from '../src/data/records/competition'
import { type Event, eventFromJson } from '../src/data/records/event'
import { playerFromJson } from '../src/data/records/player'
import { standingsRowFromJson } from '../src/data/records/standings'
import { teamDetailsFromJson, teamFromJson } from '../src/data/records/team'
import { liveMinuteText } from '../src/ui/match/liveClock'
import { asking } from './asking'
import { paths } from './endpoints'
import { createSampleService } from './index'

const minute = 60_000
const hour = 60 * minute
/** A Saturday evening in Europe. */
const saturday = Date.UTC(2026, 9, 10, 18, 20)

const service = createSampleService()
// The 0 is the speed: the clock stands still, so several requests can be compared as of one
// moment.
beforeEach(() => service.setClock(saturday, 0))

const { ask, loose, readList } = asking(service)

const liveEvents = () => readList('/sport/football/events/live', 'events', eventFromJson)
const eventNow = async (id: number) => eventFromJson((await ask(`/event/${id}`)).event)
/**
 * The date in UTC by the service's clock, not by that of the machine.
 */
const today = () => new Date(service.now()).toISOString().slice(0, 10)

/**
 * The offset, in seconds, goes into the list of categories only; the matches themselves are asked
 * for by the UTC date. The result can therefore hold matches outside the local day, and a caller
 * who minds has to filter by start. The default is five hours behind UTC.
 */
async function matchesOfToday(offset = -18_000): Promise<Event[]> {
  const { categories } = await loose(`/sport/football/${today()}/${offset}/categories`)
  const lists = categories.map(({ category }: { category: { id: number } }) =>
    readList(`/category/${category.id}/scheduled-events/${today()}`, 'events', eventFromJson),
  )
  return (await Promise.all(lists)).flat()
}

describe('the lists', () => {
  it('have matches live at every hour, and agree on how many', async () => {
    // Five shares no factor with 24, so the 34 steps from 0 to 165 hours touch every hour of the
    // day as well as the whole week.
    for (let passed = 0; passed < 7 * 24; passed += 5) {
      service.setClock(saturday + passed * hour)
      const { football } = await loose('/sport/-18000/event-count')
      const { liveCategories } = await loose('/sport/football/live-categories')
      const live = await liveEvents()
      expect(football.live).toBe(live.length)
      expect(live.length).toBeGreaterThan(5)
      expect(live.length).toBeLessThan(50)
      const inCategory = Object.entries(liveCategories)
      expect(inCategory.length).toBeGreaterThan(3)
      for (const [id, amount] of inCategory) {
        // Keys of an object are strings, so the numeric id is turned into one before comparing.
        const same = live.filter(({ tournament }) => `${tournament?.category?.id}` === id)
        expect(same).toHaveLength(amount as number)
      }
    }
  })

  it.each([
    ['Lima', -18_000],
    ['Greenwich', 0],
    ['Delhi', 19_800],
    ['Tokyo', 32_400],
  ])('count the matches of a day as it is in %s', async (_place, offset) => {
    const { categories } = await loose(`/sport/football/${today()}/${offset}/categories`)
    // Local midnight in seconds: for Tokyo 32,400 are taken off, which is 15:00 UTC on the day
    // before, and for Lima 18,000 are added, which is 05:00 UTC.
    const start = Date.parse(today()) / 1000 - offset
    const matches = await matchesOfToday(offset)
    expect(categories.length).toBeGreaterThan(45)
    for (const { category, totalEvents } of categories) {
      categoryFromJson(category)
      // The day includes its first second and excludes the first of the next; a match without a
      // start counts as 0 and falls outside.
      const ofDay = matches.filter(
        ({ tournament, startTimestamp }) =>
          tournament?.category?.id === category.id &&
          (startTimestamp ?? 0) >= start &&
          (startTimestamp ?? 0) < start + 86_400,
      )
      expect(ofDay, category.name).toHaveLength(totalEvents)
    }
  })

  it('know what a new user may follow', async () => {
    const suggestions = '/config/follow-suggestions'
    const ofTeams = `${suggestions}/teams/pt/sport/football`
    const players = await readList(
      `${suggestions}/players/PT/sport/football/0`,
      'players',
      playerFromJson,
    )
    // The first four players must come in this order, while the teams below may stand anywhere in
    // their list.
    expect(players.slice(0, 4).map(({ id }) => id)).toEqual([839956, 826643, 12994, 750])
    const teams = await readList(`${ofTeams}/0`, 'teams', teamFromJson)
    expect(teams.map(({ id }) => id)).toEqual(expect.arrayContaining([17, 2817, 4781, 4748]))
    // A page past the end is an empty list, not an error.
    expect(await readList(`${ofTeams}/9`, 'teams', teamFromJson)).toEqual([])
    const top = '/config/top-unique-tournaments/PT/football'
    expect(await readList(top, 'uniqueTournaments', uniqueTournamentFromJson)).toHaveLength(10)
  })

  it('hold postponed and cancelled matches, and go on for a hundred years', async () => {
    const types = new Set((await matchesOfToday()).map(({ status }) => status?.type))
    // A Set keeps the order in which things were met, so both sides are sorted before comparing.
    expect([...types].sort()).toEqual(
      ['canceled', 'finished', 'inprogress', 'notstarted', 'postponed'].sort(),
    )
    for (const date of ['2000-01-01', '2100-12-31']) {
      const { categories } = await loose(`/sport/football/${date}/-18000/categories`)
      expect(categories.length, date).toBeGreaterThan(40)
    }
  })
})

describe('a match', () => {
  it('says the same about itself everywhere', async () => {
    // Only these two kinds have a score that incidents can be held against.
    const matches = (await matchesOfToday()).filter(({ status }) =>
      ['inprogress', 'finished'].includes(status?.type ?? ''),
    )
    // Counted so that the end of the test can tell that the 404 below really occurred.
    let withoutLineups = 0
    for (const { id, homeScore, awayScore, homeRedCards, awayRedCards, winnerCode } of matches) {
      const { incidents } = await loose(`/event/${id}/incidents`)
      const of = (type: string) =>
        incidents.filter((each: { incidentType: string }) => each.incidentType === type)
      const goals = of('goal')
      // Own goals are in here too, so isHome has to name the side that a goal counts for, or the
      // sums would miss the score.
      const scored = (home: boolean) =>
        goals.filter(({ isHome }: { isHome: boolean }) => isHome === home).length
      const score = [scored(true), scored(false)]
      expect(score, `score of ${id}`).toEqual([homeScore?.display, awayScore?.display])
      // The last goal in the list carries the final score; without goals there is no such entry to
      // read.
      if (goals.length > 0) {
        expect([goals.at(-1).homeScore, goals.at(-1).awayScore]).toEqual(score)
      }
      // Checked in this direction only: a cup match settled on penalties has equal scores as well,
      // yet a winner of 1 or 2.
      if (winnerCode === 3) expect(score[0]).toBe(score[1])
      // Any class with "red" in it counts as a dismissal, in whatever case it is written.
      const dismissed = of('card').filter((card: { incidentClass: string }) =>
        card.incidentClass.toLowerCase().includes('red'),
      )
      expect(dismissed).toHaveLength((homeRedCards ?? 0) + (awayRedCards ?? 0))

      // Asked through answer to see the status, as a match may lack its line-ups.
      const answer = await service.answer(`/api/v1/event/${id}/lineups`)
      if (answer.status === 404) {
        withoutLineups++
        continue
      }
      const { home, away } = JSON.parse(String(answer.body))
      for (const { formation, players } of [home, away]) {
        // "4-3-3" gives 4 + 3 + 3 = 10, since a formation leaves out the goalkeeper, who must come
        // first among the eleven starters.
        const places = formation.split('-').map(Number)
        expect(places.reduce((sum: number, place: number) => sum + place)).toBe(10)
        const starters = players.filter((each: { substitute: boolean }) => !each.substitute)
        expect(starters).toHaveLength(11)
        expect(starters[0].position).toBe('G')
      }
      const players = [...home.players, ...away.players]
      const ids = new Set(players.map(({ player }) => player.id))
      // Whoever an incident names has to be in one of the two line-ups; many incidents lack some
      // of these fields.
      for (const { player, playerIn, playerOut } of incidents) {
        for (const person of [player, playerIn, playerOut]) {
          if (person) expect(ids).toContain(person.id)
        }
      }
      // An own goal is credited to no scorer: with three goals, one of them an own goal, the
      // players' statistics add up to two.
      const inLineups = players.reduce((sum, { statistics }) => sum + (statistics?.goals ?? 0), 0)
      const ownGoals = goals.filter((goal: { incidentClass: string }) => {
        return goal.incidentClass === 'ownGoal'
      })
      expect(inLineups).toBe(goals.length - ownGoals.length)
      // Statistics mark those who played: 22 starters and one more for each substitution, so three
      // substitutions make 25.
      const onPitch = players.filter(({ statistics }) => statistics).length
      expect(onPitch).toBe(22 + of('substitution').length)
    }
    expect(matches.length).toBeGreaterThan(100)
    expect(withoutLineups).toBeGreaterThan(0)
  })

  it('runs from the first minute to the last, without a step back', async () => {
    // Gathered before the clock moves, because the list depends on the service's present day.
    const coming = (await matchesOfToday()).filter(({ status }) => status?.type === 'notstarted')
    for (const { id, startTimestamp } of coming.slice(0, 20)) {
      const start = (startTimestamp ?? 0) * 1000
      const seen: string[] = []
      let goals = 0
      // Goes minute by minute from one before the kick-off to 129 after it, enough for both halves
      // and the break.
      for (let passed = -1; passed < 130; passed++) {
        service.setClock(start + passed * minute)
        const { status, homeScore, awayScore, time, statusTime } = await eventNow(id)
        const text = status?.description ?? ''
        // Notes a description only when it changes, so a phase that came back would appear twice
        // and fail the comparison at the end.
        if (seen.at(-1) !== text) seen.push(text)
        const now = (homeScore?.current ?? 0) + (awayScore?.current ?? 0)
        expect(now).toBeGreaterThanOrEqual(goals)
        goals = now
        // Fits "1st half" and "2nd half" but not "Halftime", which does not end in "half".
        if (/half$/.test(text)) {
          expect(time?.currentPeriodStartTimestamp).toBeLessThanOrEqual(service.now() / 1000)
          expect(statusTime).toEqual({})
        }
      }
      expect(seen).toEqual(['Not started', '1st half', 'Halftime', '2nd half', 'Ended'])
    }
  })

  it('of a cup has a winner, after extra time and penalties if need be', async () => {
    const endings = new Set<string>()
    // Goes back a week at a time and stops once all three endings were seen, after 30 weeks at the
    // latest.
    for (let week = 0; week < 30 && endings.size < 3; week++) {
      // Cups are played on Wednesdays.
      service.setClock(saturday - (3 + week * 7) * 24 * hour + 20 * hour)
      for (const match of await matchesOfToday()) {
        const { roundInfo, status, winnerCode, homeScore, awayScore, id } = match
        // Matches without a round name are passed over, as they need no winner.
        if (!roundInfo?.name || status?.type !== 'finished') continue
        expect([1, 2]).toContain(winnerCode)
        const { incidents } = await loose(`/event/${id}/incidents`)
        const texts = incidents.map(({ text }: { text?: string }) => text)
        // The score stays level after a shoot-out, and the kicks have a count of their own, which
        // the last kick must carry in full.
        if (status.description === 'AP') {
          const kicks = incidents.filter(
            (each: { incidentType: string }) => each.incidentType === 'penaltyShootout',
          )
          expect(homeScore?.display).toBe(awayScore?.display)
          expect(homeScore?.penalties).not.toBe(awayScore?.penalties)
          expect([kicks.at(-1).homeScore, kicks.at(-1).awayScore]).toEqual([
            homeScore?.penalties,
            awayScore?.penalties,
          ])
          endings.add('penalties')
        } else endings.add(texts.includes('AET') ? 'extra time' : 'ninety minutes')
      }
    }
    expect(endings.size).toBe(3)
  })

  it('of a knock-out stage is unknown until its teams are drawn', async () => {
    service.setClock(saturday - 3 * 24 * hour)
    // Any round with "final" in its name will do, a semi-final too.
    const final = (await matchesOfToday()).find(({ roundInfo }) =>
      /final/i.test(roundInfo?.name ?? ''),
    )
    const path = `/api/v1/event/${final?.id}`
    expect((await service.answer(path)).status).toBe(200)
    // The same id is asked for 200 days before the Saturday, when the pairing is not yet known.
    service.setClock(saturday - 200 * 24 * hour)
    expect((await service.answer(path)).status).toBe(404)
  })

  it('is announced by what its teams did before', async () => {
    const match = (await matchesOfToday()).find(({ status }) => status?.type === 'notstarted')
    const { id, customId, homeTeam, tournament, season } = match as Event
    // This list goes by customId, while the duel below goes by the plain id.
    const meetings = await readList(`/event/${customId}/h2h/events`, 'events', eventFromJson)
    const { teamDuel } = await loose(`/event/${id}/h2h`)
    // Every meeting must be counted once, as a win of either side or a draw.
    expect(teamDuel.homeWins + teamDuel.draws + teamDuel.awayWins).toBe(meetings.length)

    const form = (await loose(`/event/${id}/pregame-form`)).homeTeam
    const table = `/tournament/${tournament?.id}/season/${season?.id}/standings/total`
    // Positions start at 1 and rows at 0.
    const row = (await loose(table)).standings[0].rows[form.position - 1]
    // The form gives its points as text, so the number from the table is turned into text too.
    expect([row.team.id, `${row.points}`]).toEqual([homeTeam?.id, form.value])
    const last = await readList(`/team/${homeTeam?.id}/events/last/0`, 'events', eventFromJson)
    // The team has won when "the host won" and "the team was host" are both true or both false.
    // Away with a winnerCode of 2, both are false, which gives "W".
    const outcomes = last
      .filter(({ status }) => status?.type === 'finished')
      .map(({ winnerCode, homeTeam: host }) =>
        winnerCode === 3 ? 'D' : (winnerCode === 1) === (host?.id === homeTeam?.id) ? 'W' : 'L',
      )
    // The list of past matches runs from old to new, while the form starts with the latest, hence
    // the reversal before five are taken.
    expect(form.form).toEqual(outcomes.reverse().slice(0, 5))

    const { countryChannels } = await loose(`/tv/event/${id}/country-channels`)
    // Channels are grouped by country code, and the first one of the service's own country is
    // used.
    const [channel] = countryChannels[(await loose('/country/alpha2')).alpha2]
    const { tvChannelVotes } = await loose(`/tv/channel/${channel}/event/${id}/votes`)
    expect(tvChannelVotes.tvChannel.name).toEqual(expect.any(String))
  })
})

describe('a table', () => {
  const total = (rows: JsonObject[], key: string) =>
    rows.reduce((sum, row) => sum + (row[key] as number), 0)

  it('adds up, for every competition that plays today', async () => {
    // Several matches share a competition and season; the Set asks for each table once.
    const paths = new Set(
      (await matchesOfToday()).map(
        ({ tournament, season }) => `/tournament/${tournament?.id}/season/${season?.id}`,
      ),
    )
    for (const path of paths) {
      const [all = [], home = [], away = []] = await Promise.all(
        ['total', 'home', 'away'].map(async (kind) => {
          const { standings } = await loose(`${path}/standings/${kind}`)
          return standings[0].rows as JsonObject[]
        }),
      )
      all.forEach(standingsRowFromJson)
      expect(all.length, path).toBeGreaterThan(1)
      // One team's win is another's loss, and a goal scored is a goal conceded, so these columns
      // balance over a whole table.
      expect(total(all, 'wins')).toBe(total(all, 'losses'))
      expect(total(all, 'scoresFor')).toBe(total(all, 'scoresAgainst'))
      expect(total(home, 'points') + total(away, 'points')).toBe(total(all, 'points'))
      const points = all.map((row) => row.points as number)
      // Sorts a copy, because sort works in place and would otherwise compare the list with
      // itself.
      expect(points).toEqual([...points].sort((a, b) => b - a))
    }
    expect(paths.size).toBeGreaterThan(80)
  })
})

describe('the own team', () => {
  it('plays every few days and has all that its page shows', async () => {
    const { team } = await loose('/team/4781')
    const { name, manager, tournament } = teamDetailsFromJson(team)
    expect(name).toBe('Verdigrove')
    expect(manager?.name).toEqual(expect.any(String))
    expect(tournament?.uniqueTournament?.id).toEqual(expect.any(Number))
    // Listed from the far past to the far future: last/1 lies before last/0, and next/0 before
    // next/1.
    const pages = ['last/1', 'last/0', 'next/0', 'next/1'].map((page) =>
      readList(`/team/4781/events/${page}`, 'events', eventFromJson),
    )
    const starts = (await Promise.all(pages))
      .flat()
      .map(({ startTimestamp }) => startTimestamp as number)
    // The Set drops repeats, so a match that stood on two pages would make the lengths differ,
    // just as a wrong order would fail.
    expect(starts).toEqual([...new Set(starts)].sort((a, b) => a - b))
    // slice(1) shifts the list by one, so starts[at] is the match before; seconds divided by
    // 86,400 give days.
    const pauses = starts.slice(1).map((start, at) => (start - (starts[at] ?? 0)) / 86_400)
    expect(Math.max(...pauses)).toBeLessThan(16)
    expect(await loose('/team/4781/events/last/99')).toEqual({ events: [], hasNextPage: false })
  })
})

/** A thing of each kind that has to do with a match, under the words that stand before its id. */
async function thingsAround({ id, customId, homeTeam, tournament, season }: Event) {
  const { event } = await loose(`/event/${id}`)
  // The sixteenth player is taken below, so the squad needs at least 16.
  const { players } = await loose(`/team/${homeTeam?.id}/players`)
  // Keys are either the name inside the braces or the word before them. There is no "id" here, so
  // team/{id} is filled by "team". One of the two teams must have a manager, or reading his id
  // throws.
  return {
    event: id,
    customId,
    team: homeTeam?.id,
    player: players[15].player.id,
    manager: (event.homeTeam.manager ?? event.awayTeam.manager).id,
    tournament: tournament?.id,
    'unique-tournament': tournament?.uniqueTournament?.id,
    category: tournament?.category?.id,
    seasonId: season?.id,
    roundId: 1,
    channelId: 1,
    date: today(),
    offset: 19_800,
    code: 'PT',
    kind: 'home',
    direction: 'last',
    page: 0,
  }
}

/** Puts things into the braces of a path, by their names or by the words before them. */
const filledIn = (path: string, things: Record<string, unknown>) =>
  path.replace(
    /([\w-]*)\/\{(\w+)\}/g,
    (_, before, name) => `${before}/${things[name] ?? things[before]}`,
  )

describe('the service', () => {
  it('runs at the speed that is asked for', async () => {
    const quick = createSampleService({ start: saturday, speed: 60_000 })
    const before = quick.now()
    // At this speed 50 milliseconds are 50 minutes in the sample world; asking for more than 40
    // leaves room for an imprecise timer.
    await new Promise((resolve) => setTimeout(resolve, 50))
    expect(quick.now() - before).toBeGreaterThan(40 * minute)
    quick.setClock(saturday, 0)
    expect(quick.now()).toBe(saturday)
  })

  it('tells real clocks the minute of a match, whatever time it is in the sample world', async () => {
    // Half a minute in, so that the moment between the answer and Date.now() does not tip a match
    // into its next minute.
    const start = saturday + minute / 2
    service.setClock(start)
    // Starts at the same moment and stands still, but its matches are read against the real time,
    // those of the shared service against its own.
    const elsewhen = asking(createSampleService({ start, speed: 0, forRealClocks: true }))
    const events = await elsewhen.readList('/sport/football/events/live', 'events', eventFromJson)
    expect(events.map((event) => liveMinuteText(event, Date.now()))).toEqual(
      (await liveEvents()).map((event) => liveMinuteText(event, start)),
    )
  })

  it('fails where it is told to, and nowhere else', async () => {
    const path = '/sport/football/events/live'
    // The query is there on purpose: a fault set for the bare path has to take effect with it too.
    const answer = () => service.answer(`/api/v1${path}?again=1`)
    service.setFault(path, 'error')
    expect((await answer()).status).toBe(500)
    expect(await loose('/sport/-18000/event-count')).toHaveProperty('football')
    service.setFault(path, 'nonsense')
    // This fault still gives readable JSON, just without the list that was asked for.
    expect(JSON.parse(String((await answer()).body))).not.toHaveProperty('events')
    // The hook before each test resets the clock only, so the fault is taken away here or it would
    // reach later tests.
    service.setFault(path, null)
    expect(JSON.parse(String((await answer()).body))).toHaveProperty('events')
  })

  // Besides unknown ids there are an id that is no number, a date that does not exist, an offset
  // of 25 hours and a percent sequence that breaks off and cannot be decoded.
  it.each([
    '/event/7',
    '/event/x/lineups',
    '/team/3',
    '/category/1/scheduled-events/2026-13-45',
    '/sport/football/2026-12-31/90000/categories',
    '/category/1/scheduled-events/%E0%A4%A',
    '/tournament/576/season/1/standings/total',
    '/team/4781/events/sideways/0',
    '/nothing',
  ])('answers 404 to %s', async (path) => {
    expect((await service.answer(`/api/v1${path}`)).status).toBe(404)
  })

  it('has a picture of everybody it names', async () => {
    for (const path of ['team/4781', 'player/839956', 'manager/804781', 'unique-tournament/17']) {
      const { status, type } = await service.answer(`/api/v1/${path}/image`)
      expect([status, type]).toEqual([200, 'image/svg+xml'])
    }
  })

  it('answers every path it knows, and soon', async () => {
    const times = new Map(paths.map((path) => [path, [] as number[]]))
    // Half of the live matches is enough, as each one is tried on every path.
    const sample = (await liveEvents()).filter((_, n) => n % 2 === 0)
    for (const event of sample) {
      const things = await thingsAround(event)
      for (const [path, each] of times) {
        const start = performance.now()
        const { status } = await service.answer(`/api/v1${filledIn(path, things)}`)
        // Only answers with 200 are timed; a path that mostly gives 404 then has too few times and
        // fails below.
        if (status === 200) each.push(performance.now() - start)
      }
    }
    // Judges the median, with nine times the one at index 4, so a single slow answer does no harm.
    // The comparison function is needed because sort would otherwise order numbers as text.
    for (const [path, each] of times) {
      // Some teams lack a manager, some matches their line-ups.
      expect(each.length, path).toBeGreaterThan(sample.length / 2)
      // Far above what it takes, as other programs and slower machines take their time.
      expect(each.sort((a, b) => a - b)[Math.floor(each.length / 2)], path).toBeLessThan(100)
    }
  })
})
