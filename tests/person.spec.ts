import type { SampleService } from '../sample-service/index'
import type { BestPlayer } from '../src/data/bestPlayers'
import type { Lineups } from '../src/data/lineups'
import type { UniqueTournamentSeasons } from '../src/data/records/season'
import type { Statistics } from '../src/data/records/statistics'
import { expect, test } from './fixtures'
import { ask, headerOf, liveMatches, openTab } from './matches'

test.use({ speed: 0 })

/** A player who begins in a live match. */
async function starterOf(sample: SampleService) {
  for (const { id } of await liveMatches(sample)) {
    const { home } = await ask<Partial<Lineups>>(sample, `/event/${id}/lineups`)
    const starter = home?.players[9]
    if (starter) return { matchId: id, ...starter }
  }
  throw new Error('Nobody plays')
}

test('from a line-up to a player, his club, his manager, and back through all of them', async ({
  page,
  server: { sample },
}) => {
  const { matchId, player: starter, jerseyNumber } = await starterOf(sample)
  const { player } = await ask<{ player: { team: { id: number; name: string } } }>(
    sample,
    `/player/${starter?.id}`,
  )
  const { team } = await ask<{ team: { manager: { name: string } } }>(
    sample,
    `/team/${player.team.id}`,
  )
  const heading = (name: string) => page.getByRole('heading', { name, exact: true })
  const inLineup = page.getByRole('link', { name: starter?.shortName ?? '' }).first()

  await page.goto(`/match/${matchId}`)
  await page.getByRole('tab', { name: 'Lineups' }).click()
  // What the line-up knows stands there before the service has said a word.
  let answer = () => {}
  const isAsked = new Promise<void>((resolve) => {
    answer = resolve
  })
  await page.route(/\/api\/v1\/player\/\d+(?!.*image)/, async (route) => {
    await isAsked
    await route.continue()
  })
  await inLineup.click()
  await expect(heading(starter?.name ?? '')).toBeVisible()
  const facts = page.getByRole('tabpanel', { name: 'Info' }).locator('dl > div')
  await expect(facts.filter({ hasText: 'Shirt number' })).toContainText(jerseyNumber ?? '-')
  answer()

  await page.getByRole('link', { name: player.team.name }).first().click()
  await expect(heading(player.team.name)).toBeVisible()
  await page.getByRole('link', { name: team.manager.name }).first().click()
  await expect(heading(team.manager.name)).toBeVisible()
  await expect(page.getByRole('row', { name: player.team.name })).toBeVisible()

  await page.goBack()
  await expect(heading(player.team.name)).toBeVisible()
  await page.goBack()
  await expect(heading(starter?.name ?? '')).toBeVisible()
  await page.goBack()
  await expect(inLineup).toBeFocused()
})

test('a short name gives way to the full one, for which news are asked once', async ({
  page,
  server: { sample },
}) => {
  const [match] = await liveMatches(sample)
  const { bestHomeTeamPlayer } = await ask<{ bestHomeTeamPlayer: BestPlayer }>(
    sample,
    `/event/${match?.id}/best-players`,
  )
  const { id, shortName } = bestHomeTeamPlayer.player ?? {}
  const { player } = await ask<{ player: { name: string } }>(sample, `/player/${id}`)
  const asked: (string | null)[] = []
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url())
    if (pathname === '/news/search') asked.push(searchParams.get('q'))
  })
  let answer = () => {}
  const isAwaited = new Promise<void>((resolve) => {
    answer = resolve
  })
  await page.route(`**/api/v1/player/${id}`, async (route) => {
    await isAwaited
    await route.continue()
  })

  await page.goto(`/match/${match?.id}`)
  await page
    .getByRole('link', { name: shortName ?? '' })
    .first()
    .click()
  await expect(page).toHaveTitle(`${shortName} · Verdigrove`)
  const news = await openTab(page, 'News')
  asked.length = 0
  answer()
  await expect(headerOf(page).getByRole('heading')).toHaveText(player.name)
  await expect(page).toHaveTitle(`${player.name} · Verdigrove`)
  await expect(news.getByRole('button')).not.toHaveCount(0)
  expect(asked).toEqual([`${player.name} Football`])
})

test('another competition and season show their own statistics, each asked for once', async ({
  page,
  server: { sample },
}) => {
  const id = 750
  const { uniqueTournamentSeasons } = await ask<{
    uniqueTournamentSeasons: UniqueTournamentSeasons[]
  }>(sample, `/player/${id}/statistics/seasons`)
  const [first, other] = uniqueTournamentSeasons.filter(({ seasons }) => seasons.length > 1)
  if (!first || !other) throw new Error('He plays too little')
  const asked: string[] = []
  page.on('request', (request) => {
    if (request.url().endsWith('/statistics/overall')) asked.push(request.url())
  })
  const panel = page.getByRole('tabpanel', { name: 'Statistics' })
  const dialog = page.getByRole('dialog')

  async function expectStatistics({ uniqueTournament, seasons }: UniqueTournamentSeasons, at = 0) {
    const { statistics } = await ask<{ statistics: Statistics }>(
      sample,
      `/player/${id}/unique-tournament/${uniqueTournament?.id}/season/${seasons[at]?.id}/statistics/overall`,
    )
    const { appearances, minutesPlayed, goals } = statistics
    const games = appearances ?? 0
    for (const [label, value] of [
      ['Total matches played', games],
      ['Minutes per game', Math.trunc((minutesPlayed ?? 0) / games)],
      ['Goals per game', ((goals ?? 0) / games).toFixed(2)],
    ]) {
      await expect(panel.locator('dl > div').filter({ hasText: `${label}` })).toHaveText(
        `${label}${value}`,
      )
    }
  }

  await page.goto(`/player/${id}`)
  await page.getByRole('tab', { name: 'Statistics' }).click()
  await expectStatistics(uniqueTournamentSeasons[0] ?? first)

  await panel.getByTitle('Competition').click()
  await dialog.getByRole('button', { name: other.uniqueTournament?.name ?? '' }).click()
  await expectStatistics(other)
  await panel.getByTitle('Season').click()
  await dialog.getByRole('button', { name: other.seasons[1]?.year ?? '' }).click()
  await expectStatistics(other, 1)
  expect(asked).toHaveLength(3)
  expect(new Set(asked).size).toBe(3)
})

test.describe('without an answer', () => {
  test.use({ allowedErrors: /ERR_FAILED/ })

  for (const address of ['/player/750', '/manager/800017']) {
    test(`${address} says so at once, and can be tried again`, async ({ page }) => {
      await page.route(`**/api/v1${address}`, (route) => route.abort())
      await page.goto(address)
      await expect(page.getByRole('alert')).toBeVisible()
      await page.unroute(`**/api/v1${address}`)
      await page.getByRole('button', { name: 'Try again' }).click()
      await expect(page.getByText('Nationality')).toBeVisible()
    })
  }
})

test.describe('with little to say', () => {
  test.use({ allowedErrors: /404/ })

  test('a player without team, number, value and dates has a page like any other', async ({
    page,
  }) => {
    const answers: Record<string, object> = {
      '/player/7': { player: { id: 7, name: 'Nemo Nobody' } },
      '/player/7/attribute-overviews': { playerAttributeOverviews: [{ attacking: 29 }] },
      '/player/7/transfer-history': { transferHistory: [{ toTeamName: 'Elsewhere' }] },
      '/player/7/national-team-statistics': { statistics: [{}] },
      '/player/7/statistics/seasons': {
        uniqueTournamentSeasons: [
          {
            uniqueTournament: { id: 17, name: 'Premier League' },
            seasons: [{ id: 1, year: '26' }],
          },
        ],
      },
      '/player/7/unique-tournament/17/season/1/statistics/overall': {
        statistics: { appearances: 0, minutesPlayed: 0, goals: 0, assists: 'some' },
      },
      '/player/7/unique-tournament/17/season/1/last-ratings': {
        lastRatings: [{ event: { id: 1 }, rating: '7.42' }],
      },
    }
    await page.route(/\/api\/v1\/player\/7\b(?!\/image)/, (route) => {
      const json = answers[new URL(route.request().url()).pathname.replace('/api/v1', '')]
      return json ? route.fulfill({ json }) : route.fulfill({ status: 404 })
    })
    await page.goto('/player/7')
    await expect(page.getByRole('heading', { name: 'Nemo Nobody' })).toBeVisible()
    const info = page.getByRole('tabpanel', { name: 'Info' })
    for (const fact of [
      /^- - -\s*-$/,
      /^Height\s*-$/,
      /^Shirt number\s*-$/,
      /^PLAYER VALUE\s*€ - -$/,
    ]) {
      await expect(info.locator('dl > div').filter({ hasText: fact })).toBeVisible()
    }
    await expect(info.getByRole('listitem').filter({ hasText: 'Attacking' })).toContainText('29')
    await expect(info.getByRole('listitem').filter({ hasText: 'Creativity' })).toContainText('-')
    await expect(info.getByText('Elsewhere')).toBeVisible()
    await expect(info.getByRole('link', { name: 'Elsewhere' })).toBeHidden()
    await expect(info.getByText('Last Games')).toBeHidden()
    await expect(info).not.toContainText(/1970|NaN|undefined|null|Invalid/)

    const star = page.getByRole('main').getByRole('button', { name: 'Following' })
    await star.click()
    await expect(star).toHaveAttribute('aria-pressed', 'true')

    await page.getByRole('tab', { name: 'Statistics' }).click()
    const statistics = page.getByRole('tabpanel', { name: 'Statistics' })
    await expect(statistics.getByText('Total matches played')).toBeVisible()
    await expect(statistics.getByText('per game')).toHaveCount(0)
    await expect(statistics.getByLabel('Rating 7.4')).toBeVisible()
  })
})
