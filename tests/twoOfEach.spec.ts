import type { Locator } from '@playwright/test'
import { expect, test } from './fixtures'
import { ask, headerOf, openTab, scoreOf } from './matches'

test.use({ speed: 0, contextOptions: { reducedMotion: 'reduce' } })

// biome-ignore lint/suspicious/noExplicitAny: the records of all pages would be longer than the test
type Answer = any
type Get = (path: string) => Promise<Answer>

/** The lists of each tab, from top to bottom: what a row tells in this order, among other things. */
type Tabs = Record<string, string[][]>

const results = (events: Answer[]) =>
  events
    .filter(({ winnerCode }) => winnerCode)
    .map((match) => `${match.homeTeam.name} ${scoreOf(match)} ${match.awayTeam.name}`)

const table = (rows: Answer[]) =>
  rows.map(
    ({ team, matches, scoresFor, scoresAgainst, points, ...row }) =>
      `${team.shortName} ${matches} ${counts(row)} ${scoresFor}:${scoresAgainst} ${points}`,
  )

const counts = ({ wins, draws, losses }: Answer) => `${wins} ${draws} ${losses}`

const bar = ({ wins, draws, losses }: Answer) => [
  `Wins ${wins}`,
  `Draws ${draws}`,
  `Losses ${losses}`,
]

const best = (label: string, leaders: Answer[], key: string) => [
  label,
  ...leaders
    .slice(0, 3)
    .map(({ player, team, statistics }) => `${(player ?? team).name} ${statistics[key]}`),
]

const moves = (transfers: Answer[]) =>
  transfers.map(({ player, transferFeeDescription: fee }) => `${player.shortName} ${fee}`)

const news = (name: string) => [name, name, name]

const pages = {
  async competition(get: Get, id: number): Promise<Tabs> {
    const path = `/unique-tournament/${id}`
    const { uniqueTournament } = await get(path)
    const { seasons } = await get(`${path}/seasons`)
    const season = `${path}/season/${seasons[0].id}`
    const { info } = await get(`${season}/info`)
    const played = info.homeTeamWins + info.awayTeamWins + info.draws
    const { teams } = await get(`${season}/teams`)
    const { rounds } = await get(`${season}/team-of-the-week/rounds`)
    const { players } = await get(`${season}/team-of-the-week/${rounds[0].id}`)
    const { standings } = await get(`${season}/standings/total`)
    const { topPlayers } = await get(`${season}/top-players/overall`)
    const { topTeams } = await get(`${season}/top-teams/overall`)
    return {
      Details: [
        [`${uniqueTournament.titleHolder.name} Last winner ${uniqueTournament.titleHolderTitles}`],
        results((await get(`${path}/featured-events`)).featuredEvents),
        teams.map(({ name }: Answer) => name),
        ...players.map(({ player, rating }: Answer) => [`${player.shortName} ${rating}`]),
        [`Home team wins ${Math.round((100 * info.homeTeamWins) / played)}`, `Goals ${info.goals}`],
        news(uniqueTournament.name),
      ],
      Matches: [results((await get(`${season}/events/last/0`)).events)],
      Standings: [table(standings[0].rows)],
      'Top players': [
        best('Players Goals', topPlayers.goals, 'goals'),
        best('Yellow cards', topPlayers.yellowCards, 'yellowCards'),
      ],
      'Top teams': [
        best('Team goals scored', topTeams.goalsScored, 'goalsScored'),
        best('Team goals conceded', topTeams.goalsConceded, 'goalsConceded'),
      ],
    }
  },

  async team(get: Get, id: number): Promise<Tabs> {
    const path = `/team/${id}`
    const { name, venue, manager } = (await get(path)).team
    const { players } = await get(`${path}/players`)
    const lastGames = (await get(`${path}/performance`)).events.map((match: Answer) => {
      const opponent = match.homeTeam.id === id ? match.awayTeam : match.homeTeam
      return `team/${opponent.id} ${scoreOf(match)}`
    })
    const [{ tournament, seasons }] = (await get(`${path}/standings/seasons`)).tournamentSeasons
    const season = `season/${seasons[0].id}`
    const ofTeam = `${path}/unique-tournament/${tournament.uniqueTournament.id}/${season}`
    const { standings } = await get(`/tournament/${tournament.id}/${season}/standings/total`)
    const { statistics } = await get(`${ofTeam}/statistics/overall`)
    const { topPlayers } = await get(`${ofTeam}/top-players/overall`)
    return {
      Info: [
        [`Stadium ${venue.stadium.name}`, `Coach ${manager.name}`],
        lastGames,
        players.map(({ player }: Answer) => player.shortName),
        moves((await get(`${path}/transfers`)).transfersIn.slice(0, 3)),
        news(name),
      ],
      Matches: [results((await get(`${path}/events/last/0`)).events)],
      Standings: [
        table(standings[0].rows),
        [`Matches ${statistics.matches}`, `Goals scored ${statistics.goalsScored}`],
      ],
      Players: [
        bar((await get(`/manager/${manager.id}`)).manager.performance),
        players.map(({ player }: Answer) => `${player.jerseyNumber ?? ''} ${player.name}`),
      ],
      News: [news(name)],
      'Top players': [best('Goals scored', topPlayers.goals, 'goals')],
    }
  },

  async player(get: Get, id: number): Promise<Tabs> {
    const path = `/player/${id}`
    const { name, team, height, shirtNumber } = (await get(path)).player
    const { statistics: caps } = await get(`${path}/national-team-statistics`)
    const { playerAttributeOverviews } = await get(`${path}/attribute-overviews`)
    const [{ attacking, defending }] = playerAttributeOverviews
    const { transferHistory } = await get(`${path}/transfer-history`)
    const { events, ...his } = await get(`${path}/events/last/0`)
    const { uniqueTournamentSeasons } = await get(`${path}/statistics/seasons`)
    const [{ uniqueTournament, seasons }] = uniqueTournamentSeasons
    const season = `unique-tournament/${uniqueTournament.id}/season/${seasons[0].id}`
    const { statistics } = await get(`${path}/${season}/statistics/overall`)
    return {
      Info: [
        [team.name, `Height ${height}`, `Shirt number ${shirtNumber}`],
        [`Attacking ${attacking}`, `Defending ${defending}`],
        caps.map(({ team, ...all }: Answer) => `${team.name} ${all.appearances} ${all.goals}`),
        transferHistory.map(
          ({ toTeamName, transferFeeDescription, fromTeamName }: Answer) =>
            `${toTeamName} ${transferFeeDescription} ${fromTeamName}`,
        ),
        news(name),
      ],
      Matches: [
        events.toReversed().map(({ id, homeTeam, awayTeam, homeScore, awayScore }: Answer) => {
          const { goals } = his.incidentsMap[id] ?? {}
          const goalsFor = (team: Answer) =>
            goals && team.id === his.playedForTeamMap[id] ? `Goals x${goals}` : ''
          return [
            `${homeTeam.name} ${goalsFor(homeTeam)} ${homeScore.display}`,
            `${awayTeam.name} ${goalsFor(awayTeam)} ${awayScore.display}`,
            his.statisticsMap[id]?.rating,
          ].join(' ')
        }),
      ],
      Statistics: [
        [
          `Total matches played ${statistics.appearances}`,
          `Goals ${statistics.goals}`,
          `Assists ${statistics.assists}`,
        ],
      ],
      News: [news(name)],
    }
  },

  async manager(get: Get, id: number): Promise<Tabs> {
    const { teams, performance } = (await get(`/manager/${id}`)).manager
    const { careerHistory } = await get(`/manager/${id}/career-history`)
    return {
      Info: [
        [teams[0].name, `Matches ${performance.total}`, ...bar(performance)],
        careerHistory.map(
          ({ team, performance }: Answer) =>
            `${team.shortName} ${counts(performance)} ${performance.total}`,
        ),
      ],
    }
  },
}

/** What each row tells. A picture tells whom it shows, such as "team/17". */
const readRows = (within: Locator) =>
  within.locator('tr, li, dl > div, button, a').evaluateAll((rows) => {
    const read = (node: Node): string => {
      if (node instanceof Text) return node.data
      if (!(node instanceof HTMLImageElement)) return ` ${[...node.childNodes].map(read).join('')} `
      return ` ${node.alt} ${/[\w-]+\/\d+(?=\/image)/.exec(node.src) ?? ''} `
    }
    return rows.map(read)
  })

/** Finds whole words in their order; "7" stands for "7.0" too. */
function wordsOf(row: string): RegExp {
  const words = row.split(/\s+/).map((word) => word.replace(/[^\p{L}\d]/gu, '.'))
  return new RegExp(
    words.map((word) => `(?<![\\p{L}\\d.])${word}(?![\\p{L}\\d])`).join('.*'),
    'isu',
  )
}

/** Expects the rows of each list one below the other. */
const expectRows = (within: Locator, lists: string[][]) =>
  expect
    .poll(async () => {
      const told = await readRows(within)
      return lists.flatMap((rows) => {
        let next = 0
        return rows.filter((row) => {
          const words = wordsOf(row)
          const at = told.findIndex((text, index) => index >= next && words.test(text))
          next = Math.max(next, at + 1)
          return at < 0
        })
      })
    }, 'what is missing')
    .toEqual([])

test('two of each kind tell their own, one after the other', async ({
  page,
  server: { sample },
}) => {
  test.slow()
  const get: Get = (path) => ask(sample, path)
  const bottomTab = (name: string) => page.getByRole('navigation').getByRole('button', { name })
  /** The last words of the names, the newest first. */
  const followed: Record<string, string[]> = { player: [], team: [], competition: [] }

  /** Opens a page, follows whom it is about, and reads all tabs. The last one stays open. */
  async function visit(kind: keyof typeof pages, way: Locator) {
    await way.click()
    await page.waitForURL(`**/${kind}/*`)
    const id = Number(page.url().split('/').at(-1))
    if (followed[kind]) {
      await headerOf(page).getByRole('button', { name: 'Following' }).click()
      const name = await headerOf(page).getByRole('heading').innerText()
      followed[kind].unshift(name.split(' ').at(-1) ?? '')
    }
    let panel = way
    for (const [tab, lists] of Object.entries(await pages[kind](get, id))) {
      panel = await openTab(page, tab)
      await test.step(`${kind} ${id}: ${tab}`, () => expectRows(panel, lists))
    }
    return panel
  }

  await page.goto('/')
  for (const [country, id] of Object.entries({ Italy: 31, France: 7 })) {
    await bottomTab('Explore').click()
    const row = page.getByRole('button', { name: country, exact: true }).first()
    await row.click()
    const [{ uniqueTournaments }] = (await get(`/category/${id}/unique-tournaments`)).groups
    const names = uniqueTournaments.map(({ name }: Answer) => name)
    const competitions = row.locator('..')
    await expectRows(competitions, [names])

    const topTeams = await visit('competition', competitions.getByRole('link', { name: names[0] }))
    const topPlayers = await visit('team', topTeams.getByRole('listitem').first())
    await visit('player', topPlayers.getByRole('listitem').first())
    await page.goBack()
    const squad = await openTab(page, 'Players')
    await visit('manager', squad.getByRole('link').first())
  }

  await bottomTab('Following').click()
  const cards = page.getByRole('tabpanel', { name: 'Favourites' }).locator('section')
  for (const [kind, title] of [
    ['player', 'Players'],
    ['team', 'Teams'],
    ['competition', 'Tournaments'],
  ] as const) {
    const card = cards.filter({ has: page.getByRole('heading', { name: title }) })
    const removes = card.getByRole('button', { name: /^Remove/ })
    await expect
      .poll(() => removes.evaluateAll((all) => all.map(({ ariaLabel }) => ariaLabel)), title)
      .toEqual(followed[kind]?.map((name) => expect.stringContaining(name)))
  }
})
