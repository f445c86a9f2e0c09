import type { Page } from '@playwright/test'
import type { Event } from '../src/data/records/event'
import type { TeamDetails } from '../src/data/records/team'
import type { SquadPlayer } from '../src/data/squad'
import type { TournamentSeasons } from '../src/data/teamSeasons'
import type { Transfer } from '../src/data/transfers'
import { expect, test } from './fixtures'
import { ask, fingerOn, liveMatches, nextGoal, openTab, rowOf, scoreOf } from './matches'

test.use({ speed: 0 })

const ownTeam = 4781
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })
const panel = (page: Page, name: string) => page.getByRole('tabpanel', { name, exact: true })

test('from a match to a team, its squad, a transfer, and back through all of them', async ({
  page,
  server: { sample },
}) => {
  const match = (await liveMatches(sample)).find(({ homeTeam }) => homeTeam?.id !== ownTeam)
  const { id = 0, name = '', shortName } = match?.homeTeam ?? {}
  const { players } = await ask<{ players: { player: SquadPlayer }[] }>(
    sample,
    `/team/${id}/players`,
  )
  const { transfersOut } = await ask<{ transfersOut: Transfer[] }>(sample, `/team/${id}/transfers`)
  const [player, leaver] = [players.at(-1)?.player, transfersOut.at(-1)?.player]

  await page.goto(`/match/${match?.id}`)
  await page.getByRole('link', { name: shortName ?? '', exact: true }).click()
  await expect(heading(page, name ?? '')).toBeVisible()

  await openTab(page, 'Players')
  await expect(panel(page, 'Players').getByRole('row')).toHaveCount(players.length + 1)
  await panel(page, 'Players')
    .getByRole('link', { name: player?.name ?? '' })
    .click()
  await expect(heading(page, player?.name ?? '')).toBeVisible()
  await page.goBack()

  const info = await openTab(page, 'Info')
  await expect(info.getByRole('tab', { selected: true })).toHaveText('Arrivals')
  await page.getByRole('link', { name: 'Show more' }).click()
  await openTab(page, 'Departures')
  await panel(page, 'Departures')
    .getByRole('link', { name: leaver?.shortName ?? '' })
    .last()
    .click()
  await expect(heading(page, leaver?.name ?? '')).toBeVisible()

  await page.goBack()
  await expect(page.getByRole('tab', { name: 'Departures', selected: true })).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('link', { name: 'Show more' })).toBeInViewport()
  await page.goBack()
  await expect(page).toHaveURL(`/match/${match?.id}`)
})

test('a competition and a season are chosen once for table, statistics and top players', async ({
  page,
  server: { sample },
}) => {
  const { tournamentSeasons } = await ask<{ tournamentSeasons: TournamentSeasons[] }>(
    sample,
    `/team/${ownTeam}/standings/seasons`,
  )
  const other = tournamentSeasons.find(
    ({ tournament }) =>
      tournament?.uniqueTournament?.id !== tournamentSeasons[0]?.tournament?.uniqueTournament?.id,
  )?.tournament?.uniqueTournament
  const entriesOfOther = tournamentSeasons.filter(
    ({ tournament }) => tournament?.uniqueTournament?.id === other?.id,
  )
  const years = entriesOfOther.flatMap(({ seasons }) => seasons.map(({ year }) => year))
  const standings = panel(page, 'Standings')
  const choose = async (what: string, option: string | null | undefined) => {
    await standings.getByTitle(what, { exact: true }).click()
    await page
      .getByRole('dialog')
      .getByRole('button', { name: option ?? '', exact: true })
      .click()
  }

  await page.goto('/')
  await openTab(page, 'Standings')
  await expect(standings.getByRole('row', { name: 'Verdigrove' })).toHaveAttribute('aria-current')
  await choose('Competition', other?.name)
  await expect(standings.getByTitle('Season')).toHaveText(years[0] ?? '')
  await choose('Season', years.at(-1))
  const summary = standings.getByRole('heading', { name: /^Team Summary/ })
  await expect(summary).toContainText(years.at(-1) ?? '')
  await expect(standings.getByText('Goals conceded per game')).toHaveCount(1)
  await standings.getByRole('button', { name: 'Home', exact: true }).click()
  await expect(summary).toBeHidden()

  await openTab(page, 'Top players')
  const top = panel(page, 'Top players')
  await expect(top.getByTitle('Competition')).toHaveText(other?.name ?? '')
  await expect(top.getByTitle('Season')).toHaveText(years.at(-1) ?? '')
  await expect(top.getByRole('button', { name: 'Goals scored' })).toBeVisible()
})

test('a pull asks anew for all of a tab, also for what others answer', async ({ page }) => {
  await page.goto('/team/17')
  const touch = await fingerOn(page)
  for (const [tab, content, address] of [
    ['Standings', 'Relegation', /\/standings\/total$/],
    ['Players', 'Wins', /\/manager\/\d+$/],
    ['News', 'Manchester City', /\/news\/search/],
  ] as const) {
    await expect((await openTab(page, tab)).getByText(content).first()).toBeVisible()
    const asked = page.waitForRequest(address)
    await touch('touchStart', 300)
    for (const y of [330, 360, 400, 450]) await touch('touchMove', y)
    await touch('touchEnd')
    await asked
  }
})

test('a season in two stages has a table for each', async ({ page, server: { sample } }) => {
  const path = `/team/${ownTeam}/standings/seasons`
  const { tournamentSeasons } = await ask<{ tournamentSeasons: TournamentSeasons[] }>(sample, path)
  const [opening] = tournamentSeasons
  const { id } = opening?.tournament ?? {}
  const closing = { ...opening, tournament: { ...opening?.tournament, id: 99, name: 'Closing' } }
  await page.route(`**${path}`, (route) =>
    route.fulfill({ json: { tournamentSeasons: [opening, closing] } }),
  )
  await page.route('**/tournament/99/**', (route) =>
    route.continue({ url: route.request().url().replace('/99/', `/${id}/`) }),
  )
  const table = page.waitForRequest(/\/tournament\/99\/season\/\d+\/standings/)
  await page.goto('/')
  await openTab(page, 'Standings')
  const standings = panel(page, 'Standings')
  await standings.getByTitle('Season').click()
  await page.getByRole('dialog').getByRole('button', { name: 'Closing' }).first().click()
  await expect(standings.getByRole('link', { name: 'Closing' })).toBeVisible()
  await table
})

test('the half of the matches that has come shows, and stays where it is when the other comes', async ({
  page,
  server: { sample },
}) => {
  const path = '/team/17/events'
  const { events: coming } = await ask<{ events: Event[] }>(sample, `${path}/next/0`)
  const { events: past } = await ask<{ events: Event[] }>(sample, `${path}/last/0`)
  for (const [late, there, missing] of [
    ['last', coming[0], past.at(-1)],
    ['next', past.at(-1), coming[0]],
  ] as [string, Event, Event][]) {
    let answer = () => {}
    const wait = new Promise<void>((resolve) => {
      answer = resolve
    })
    await page.route(`**${path}/${late}/0`, async (route) => {
      await wait
      await route.continue()
    })
    await page.goto('/team/17')
    await openTab(page, 'Matches')
    const rowOfMatch = ({ id }: Event) => panel(page, 'Matches').locator(`[data-match="${id}"]`)
    const row = rowOfMatch(there)
    await expect(row).toBeInViewport()
    const place = (await row.boundingBox())?.y ?? 0
    answer()
    await expect(rowOfMatch(missing)).toBeInViewport()
    expect((await row.boundingBox())?.y).toBeCloseTo(place, 0)
  }
})

test.describe('before a match of the own team', () => {
  test.use({ clock: '2026-12-31T18:50:00Z' })

  test('its page follows that by itself, with results and news in view', async ({
    page,
    server: { sample },
    passTime,
  }) => {
    const { events } = await ask<{ events: Event[] }>(sample, `/team/${ownTeam}/events/next/0`)
    const [match] = events as [Event]
    await page.goto('/')
    const info = panel(page, 'Info')
    const tile = rowOf(info, match).first()
    await expect(tile.getByText('19:00')).toHaveCSS('color', 'rgb(245, 245, 245)')
    await expect(tile).toBeInViewport()
    for (const title of ['Last Games', 'News']) {
      await expect(heading(page, title)).toBeInViewport()
    }

    await passTime(20 * 60)
    await expect(tile).toContainText("'")
    const { after } = await nextGoal(sample, [match])
    await passTime(60)
    await expect(tile).toContainText(scoreOf(after))

    await passTime(2 * 3600)
    const chart = info.locator('section').filter({ has: heading(page, 'Last Games') })
    await expect(chart.getByRole('link').last()).toHaveAccessibleName(/^Verdigrove .* Netherlands$/)
  })
})

test.describe('out of a hostile page', () => {
  // The browser tells what it has kept from running.
  test.use({ allowedErrors: /Content Security Policy|Blocked script/ })

  test('news are only texts, and a tap opens nothing but web pages', async ({
    page,
    context,
    baseURL,
  }) => {
    const card = (title: string, rest: string) =>
      `<div class="news-card-body card-with-cluster">${title}${rest}</div>`
    const source = '<div class="source"><a>The <i>Paper</i></a><span tabindex="0">2h</span></div>'
    const attack = 'window.attacked = true'
    const asked: string[] = []
    await page.route('**/news/search?*', (route) => {
      asked.push(new URL(route.request().url()).searchParams.get('q') ?? '')
      return route.fulfill({
        contentType: 'text/html',
        body: `<script>${attack}</script><img src="/evil.png" onerror="${attack}">
        ${card('<a class="title" href="javascript:window.attacked=true">Bad link</a>', source)}
        ${card(`<a class="title" href="/x">No age</a>`, '<div class="source"><a>Paper</a></div>')}
        ${card(`<a class="title" href="https://paper.example/refused">Refused &lt;b onclick="${attack}"&gt;</a><div class="image right"><a><img data-src-hq="//evil.example/th?id=7&w=234&h=132"></a></div>`, source)}
        ${card(`<a class="title" href="${baseURL}/article/3?about=X">Good one</a><div class="snippet">Read <script>${attack}</script>this`, source)}`,
      })
    })
    const requests: string[] = []
    page.on('request', (request) => requests.push(request.url()))
    await page.goto('/team/17')
    await openTab(page, 'News')
    const news = panel(page, 'News')
    await expect(news.getByRole('button')).toHaveText([
      /^Bad link-The Paper · 2h$/,
      /^Refused <b onclick/,
      /^Good one/,
    ])
    expect(asked).toEqual(['Manchester City Football'])
    await expect(news.getByRole('button', { name: 'Bad link' })).toBeDisabled()
    expect(requests.filter((url) => /evil/.test(url))).toEqual([])
    expect(requests).toContain(`${baseURL}/th?id=7&w=468&h=264`)

    // A page that may be shown lies over the list, locked up, and the way back closes it.
    const article = page.getByRole('dialog')
    const good = news.getByRole('button', { name: 'Good one' })
    await good.click()
    await expect(article.locator('iframe').contentFrame().getByRole('heading')).toBeVisible()
    await expect(article.locator('iframe')).toHaveAttribute(
      'sandbox',
      /^(?!.*(same-origin|top-nav))/,
    )
    await page.goBack()
    await expect(article).toBeHidden()
    await expect(good).toBeInViewport()
    await good.click()
    await article.getByRole('button', { name: 'Close' }).click()
    await expect(good).toBeInViewport()
    await expect(page).toHaveURL('/team/17')

    // One that may not be shown opens beside the app.
    await page.route('**/frames?*', (route) => route.fulfill({ json: false }))
    await context.route('https://paper.example/**', (route) => route.fulfill({ body: 'Hello' }))
    const opened = context.waitForEvent('page')
    await news.getByRole('button', { name: 'Refused' }).click()
    await expect(await opened).toHaveURL('https://paper.example/refused')
    await expect(article).toBeHidden()
    expect(await page.evaluate(() => 'attacked' in window)).toBe(false)
  })
})

test.describe('in German', () => {
  test.use({ locale: 'de-DE' })

  test('news of a national team are searched under the name that the service knows', async ({
    page,
  }) => {
    await page.goto('/')
    const standings = await openTab(page, 'Tabelle')
    const asked = page.waitForRequest(/\/news\/search\?q=(Kanada|Canada)/)
    await standings.getByRole('link', { name: 'Kanada', exact: true }).click()
    await expect(page).toHaveTitle('Kanada · Verdigrove')
    expect((await asked).url()).toContain('q=Canada')
  })
})

test.describe('with requests failing', () => {
  test.use({ allowedErrors: /\/(team|manager|news)\// })

  test('each takes its card along; tabs without any, and the team itself, say so until a retry', async ({
    page,
    server: { sample },
  }) => {
    const path = '/team/17'
    const { team } = await ask<{ team: TeamDetails }>(sample, path)
    const { events } = await ask<{ events: Event[] }>(sample, `${path}/events/last/0`)
    for (const side of ['performance', 'players', 'unique-tournaments', 'media', 'events/next/0']) {
      sample.setFault(`${path}/${side}`, 'error')
    }
    sample.setFault('/news/search', 'error')
    for (const side of [`${path}/transfers`, `/manager/${team.manager?.id}`]) {
      sample.setFault(side, 'nonsense')
    }
    await page.goto(path)
    const info = panel(page, 'Info')
    await expect(info.getByText(team.venue?.stadium?.name ?? '')).toBeVisible()
    // The last matches are there without the next ones.
    await expect(rowOf(info, events.at(-1) as Event)).toBeInViewport()
    await expect(info.getByRole('heading')).toHaveText(['Info', 'Tournaments'])

    const again = page.getByRole('button', { name: 'Try again' })
    await openTab(page, 'Players')
    await expect(page.getByRole('alert')).toContainText('Error Ocurred')
    sample.setFault(`${path}/players`, null)
    await again.click()
    await expect(panel(page, 'Players').getByRole('row').nth(11)).toBeVisible()
    await openTab(page, 'News')
    await expect(page.getByRole('alert')).toContainText('AN ERROR OCCURRED')
    sample.setFault('/news/search', null)
    await again.click()
    await expect(
      panel(page, 'News')
        .getByRole('button', { name: team.name ?? '' })
        .first(),
    ).toBeVisible()

    // Opened by its address, a team has no name before it has come.
    const other = '/team/2817'
    sample.setFault(other, 'error')
    await page.goto(other)
    await expect(info.getByRole('alert')).toBeVisible()
    await openTab(page, 'News')
    await expect(panel(page, 'News').getByRole('alert')).toBeVisible()
    sample.setFault(other, null)
    await again.click()
    await expect(
      panel(page, 'News')
        .getByRole('button', { name: /Barcelona/ })
        .first(),
    ).toBeVisible()
  })
})
