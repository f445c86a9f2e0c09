import type { Page, Route } from '@playwright/test'
import type { Event } from '../src/data/records/event'
import { expect, test } from './fixtures'
import { liveMatches, openLiveMatches, openTab, rowOf } from './matches'

test.use({ speed: 0 })

/** The page at which the app begins. */
const ownTeam = (page: Page) => page.getByRole('heading', { name: 'Verdigrove' })

const path = (url: string) => new URL(url).pathname

test('pages open over their tab, and back undoes one step at a time', async ({ page, server }) => {
  const [match] = await liveMatches(server.sample)
  if (!match) throw new Error('No match is live')
  const tab = (name: string) => page.getByRole('navigation').getByRole('button', { name })
  await page.goto('/')
  await tab('Live').click()
  await page.getByRole('switch', { name: 'LIVE' }).click()
  const list = page.locator('[data-scroller]:visible')
  await expect(rowOf(list, match)).toBeVisible()
  await list.evaluate((element) => element.scrollTo(0, 120))

  await rowOf(list, match).dblclick()
  await expect(page).toHaveURL(new RegExp(`/match/${match.id}$`))
  const team = page.getByRole('link', { name: match.homeTeam?.shortName ?? '', exact: true })
  await expect(team).toBeVisible()
  await team.click()
  await expect(page).toHaveURL(new RegExp(`/team/${match.homeTeam?.id}$`))

  // Another tab has pages of its own, and this one keeps its.
  await tab('Settings').click()
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible()
  await tab('Live').click()
  await expect(page.getByRole('heading', { name: match.homeTeam?.name ?? '' })).toBeVisible()

  // A reload comes back to the same place and its open tab, with the same way back.
  await openTab(page, 'Players')
  await page.waitForFunction(() => Object.keys(history.state.pageTabs).length)
  await page.reload()
  await expect(page.getByRole('heading', { name: match.homeTeam?.name ?? '' })).toBeVisible()
  await expect(page.getByRole('tab', { name: 'Players', selected: true })).toBeVisible()
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  await expect(team).toBeVisible()
  await page.goBack()
  await expect(team).toBeHidden()
  await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
  expect(path(page.url())).toBe('/live')
  await page.goBack()
  await expect(ownTeam(page)).toBeVisible()
  expect(path(page.url())).toBe('/')
  // Keyboard and screen reader come along from one tab to the other.
  await expect(page.locator(':focus').filter({ has: ownTeam(page) })).toBeVisible()
})

test('a link opens its page in the app, and in a new tab where the browser is asked to', async ({
  page,
  context,
  server,
}) => {
  const [match] = (await liveMatches(server.sample)) as [Event]
  await openLiveMatches(page)
  const document = await page.evaluateHandle(() => window.document)
  const row = rowOf(page, match)

  const opened = context.waitForEvent('page')
  await row.click({ modifiers: ['ControlOrMeta'] })
  const other = await opened
  await expect(other.getByRole('tab', { name: 'Lineups' })).toBeVisible()
  expect([page, other].map((each) => path(each.url()))).toEqual(['/live', `/match/${match.id}`])

  await row.press('Enter')
  await expect(page).toHaveURL(`/match/${match.id}`)
  expect(await document.evaluate((before) => before === window.document)).toBe(true)
})

test('a tab that is left and taken up again stands where it stood, without a request', async ({
  page,
}) => {
  const list = page.locator('[data-scroller]:visible')
  const tab = (name: string) => page.getByRole('navigation').getByRole('button', { name })
  await page.goto('/live')
  await page.getByRole('button', { name: /^Sweden / }).scrollIntoViewIfNeeded()
  const offset = await list.evaluate((element) => element.scrollTop)
  expect(offset).toBeGreaterThan(300)
  await tab('Settings').click()
  const asked: string[] = []
  page.on('request', (request) => asked.push(path(request.url())))
  await page.clock.runFor(60_000)
  // The settings show a crest, which may be new; the number on the Live tab goes on.
  expect(asked.filter((each) => /^\/api\/(?!.*\/(image|event-count)$)/.test(each))).toEqual([])
  await tab('Live').click()
  await expect(page.getByRole('button', { name: /^Sweden / })).toBeInViewport()
  expect(await list.evaluate((element) => element.scrollTop)).toBe(offset)
})

test('a tap on the open tab leads to its root, there to its top, and to the present day', async ({
  page,
  server,
}) => {
  const [match] = (await liveMatches(server.sample)) as [Event]
  const tab = (name: string) => page.getByRole('navigation').getByRole('button', { name })
  const list = page.locator('[data-scroller]:visible')
  const offset = () => list.evaluate((element) => element.scrollTop)
  const search = page.getByRole('button', { name: 'Search' })
  await openLiveMatches(page)
  await rowOf(list, match).click()
  await expect(page).toHaveTitle(`${match.homeTeam?.name} - ${match.awayTeam?.name} · Verdigrove`)
  await tab('Live').click()
  await expect(page).toHaveTitle('Live · Verdigrove')
  await expect(search).toBeVisible()
  // The match has slid out.
  await expect(list).toHaveCount(1)

  // What is read has the screen for itself.
  await list.evaluate((element) => element.scrollTo(0, 400))
  await expect(search).toBeHidden()
  await list.evaluate((element) => element.scrollTo(0, 350))
  await expect(search).toBeVisible()
  await tab('Live').click()
  await expect.poll(offset).toBe(0)

  const today = page.getByRole('tab', { name: 'Today' })
  await list.evaluate((element) => element.scrollTo(0, 400))
  await page.getByRole('tab').last().click()
  await expect(today).toHaveAttribute('aria-selected', 'false')
  await tab('Live').click()
  await expect(today).toHaveAttribute('aria-selected', 'true')
  await expect.poll(offset).toBe(0)
})

test('far back in a list of matches, a tap on the open tab leads to the next one', async ({
  page,
}) => {
  await page.goto('/')
  const matches = (await openTab(page, 'Matches')).locator('[data-match]')
  const next = matches.filter({ hasText: 'Netherlands' }).filter({ hasText: '19:00' })
  await expect(next).toBeInViewport()
  const count = await matches.count()
  await matches.first().scrollIntoViewIfNeeded()
  await page.getByRole('navigation').getByRole('button', { name: 'Home' }).click()
  // Older ones arrive at the top.
  await expect.poll(() => matches.count()).toBeGreaterThan(count)
  await expect(next).toBeInViewport()
})

test('a page takes no tap while it slides in', async ({ page, server }) => {
  const [match] = (await liveMatches(server.sample)) as [Event]
  await openLiveMatches(page)
  await page.addStyleTag({ content: '* { transition-duration: 60s !important }' })
  const { x = 0, y = 0 } = (await rowOf(page, match).boundingBox()) ?? {}
  await page.touchscreen.tap(x + 150, y + 25)
  await expect(page).toHaveURL(/match/)
  // The head of the page with the teams is on its way to where the tap goes.
  for (const top of [y, 30, 60]) await page.touchscreen.tap(x + 150, top + 25)
  await page.evaluate(() => {
    for (const each of document.getAnimations()) if (each instanceof CSSTransition) each.finish()
  })
  await expect(page).toHaveURL(/match/)
  await page.getByRole('link', { name: match.awayTeam?.shortName ?? '', exact: true }).click()
  await expect(page).toHaveURL(/team/)
})

test('an address leads to its place, an unknown one to the first tab', async ({ page, server }) => {
  const [match] = await liveMatches(server.sample)
  await page.goto(`/match/${match?.id}`)
  await expect(
    page.getByRole('link', { name: match?.awayTeam?.shortName ?? '', exact: true }),
  ).toBeVisible()
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  await expect(ownTeam(page)).toBeVisible()
  await page.goto('/transfers/17')
  await expect(page).toHaveTitle('Manchester City · Verdigrove')
  for (const address of ['/match/no-number', '/nowhere', '/team/1/2']) {
    await page.goto(address)
    await expect(ownTeam(page)).toBeVisible()
    expect(path(page.url())).toBe('/')
  }
})

test('the chosen theme stands before the first paint after a reload', async ({ page }) => {
  const themeAt = () =>
    page.evaluate(() => [document.documentElement.dataset.theme, document.body.dataset.first])
  await page.addInitScript(() => {
    // The theme at the moment at which the page's body begins.
    new MutationObserver((_, observer) => {
      if (!document.body) return
      document.body.dataset.first = document.documentElement.dataset.theme
      observer.disconnect()
    }).observe(document, { childList: true, subtree: true })
  })
  await page.goto('/settings')
  await page.getByRole('button', { name: /theme/i }).first().click()
  await expect.poll(themeAt).toEqual(['light', 'dark'])
  await page.reload()
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible()
  expect(await themeAt()).toEqual(['light', 'light'])
})

test.describe('without a connection', () => {
  test.use({ allowedErrors: /Failed to (load|fetch)|Unable to preload/ })

  test('a page whose code is missing says so, and comes with the connection', async ({
    page,
    context,
    server,
  }) => {
    const [match] = (await liveMatches(server.sample)) as [Event]
    const code = /assets\/MatchPage-.*js$/
    await page.route(code, (route) => route.abort())
    await openLiveMatches(page)
    await expect(rowOf(page, match)).toBeVisible()
    await context.setOffline(true)
    await page.unroute(code)
    await rowOf(page, match).click()
    await page.getByRole('button', { name: 'Try again' }).click()
    await expect(page.getByRole('alert')).toBeVisible()
    await context.setOffline(false)
    await expect(page.getByRole('tab', { name: 'Lineups' })).toBeVisible()
  })

  test('a page whose code is gone has the app start again, though not for ever', async ({
    page,
    server,
  }) => {
    const [match] = (await liveMatches(server.sample)) as [Event]
    const code = /assets\/MatchPage-.*js$/
    await page.route(code, (route) => route.fulfill({ status: 404 }))
    await openLiveMatches(page)
    let starts = 0
    page.on('domcontentloaded', () => {
      starts += 1
    })
    await rowOf(page, match).click()
    await expect.poll(() => starts).toBe(1)
    await expect(page.getByRole('alert')).toBeVisible()
    // In a free moment the app fetches all of its code and builds the other tabs; then it is at rest.
    await expect(page.getByText('High Contrast')).toBeAttached()
    // What comes back with the connection is asked for again, too.
    const answer = page.waitForResponse(code)
    await page.evaluate(() => dispatchEvent(new Event('offline')))
    await page.evaluate(() => dispatchEvent(new Event('online')))
    await answer
    await expect(page.getByRole('alert')).toBeVisible()
    expect(starts).toBe(1)
    await page.unroute(code)
    await page.getByRole('button', { name: 'Try again' }).click()
    await expect(page.getByRole('tab', { name: 'Lineups' })).toBeVisible()
  })

  for (const [part, file] of [
    ['script', /assets\/index-.*js$/],
    ['styles', /assets\/.*css$/],
  ] as const) {
    test(`an app that lost its ${part} on the way says so and starts again`, async ({ page }) => {
      await page.route(file, (route) => route.abort())
      await page.goto('/')
      const again = page.getByRole('button', { name: 'Try again' })
      await expect(again).toBeVisible()
      await page.unroute(file)
      await again.click()
      await expect(ownTeam(page)).toBeVisible()
    })
  }

  test('a server that never answers leaves the start picture with a way out; a slow one gets more time', async ({
    context,
  }) => {
    const page = await context.newPage()
    const again = page.getByRole('button', { name: 'Try again' })
    const wait = (seconds: number) =>
      page.evaluate((time) => {
        for (const each of document.getAnimations()) each.currentTime = time
      }, seconds * 1000)
    let styles: Route | undefined
    await page.route(/assets\/.*css$/, (route) => {
      styles = route
    })
    await page.route(/assets\/.*js$/, () => {})
    await page.goto('/', { waitUntil: 'commit' })
    await expect(page.getByText('Verdigrove')).toBeVisible()
    await expect(again).toBeHidden()
    await wait(20)
    await expect(again).toBeVisible()
    await styles?.continue()
    await expect(again).toBeHidden()
    await wait(60)
    await page.unrouteAll()
    await again.click()
    await expect(ownTeam(page)).toBeVisible()
  })
})

test.describe('while its texts are late', () => {
  test.use({ locale: 'fr-FR', allowedErrors: /language fr|Failed to load/ })

  test('the app starts in English and takes its language up when it can be had', async ({
    page,
  }) => {
    let giveUp = () => {}
    const texts = new Promise<void>((resolve) => {
      giveUp = resolve
    })
    await page.route(/assets\/fr-.*json$/, async (route) => {
      await texts
      await route.abort()
    })
    await page.goto('/live')
    await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
    const failure = page.waitForEvent('console', (message) => /language fr/.test(message.text()))
    giveUp()
    await failure
    await page.unroute(/assets\/fr-.*json$/)
    await page.clock.runFor(10_000)
    await expect(page.getByRole('tab', { name: "Aujourd'hui" })).toBeVisible()
  })
})

test.describe('where the browser keeps nothing for the app', () => {
  test.use({ allowedErrors: /^Box "/ })

  test('it starts all the same, and the theme can be changed', async ({ page }) => {
    await page.addInitScript(() => {
      for (const name of ['indexedDB', 'localStorage', 'BroadcastChannel']) {
        Object.defineProperty(window, name, {
          get: () => {
            throw new DOMException('Not allowed', 'SecurityError')
          },
        })
      }
    })
    await page.goto('/settings')
    await page.getByRole('button', { name: /theme/i }).first().click()
    await expect(page.locator('html')).toHaveAttribute('data-theme', 'light')
    await page.getByRole('switch', { name: 'High Contrast' }).click()
    await expect(page.getByRole('switch')).toBeChecked()
  })
})

test('the app works without what the oldest browsers lack', async ({ page, server }) => {
  await page.addInitScript(() => {
    const later: [object, string[]][] = [
      [AbortSignal, ['any']],
      [URL, ['canParse', 'parse']],
      [Promise, ['withResolvers', 'try']],
      [Object, ['groupBy']],
      [Map, ['groupBy']],
      [Array, ['fromAsync']],
      [Set.prototype, ['union', 'intersection', 'difference', 'isSubsetOf', 'isDisjointFrom']],
      [Document.prototype, ['startViewTransition']],
      [window, ['navigation', 'requestIdleCallback', 'onscrollend']],
    ]
    for (const [owner, names] of later) {
      for (const name of names) if (!Reflect.deleteProperty(owner, name)) throw new Error(name)
    }
  })
  const [match] = (await liveMatches(server.sample)) as [Event]
  await openLiveMatches(page)
  await rowOf(page, match).click()
  await page.getByRole('link', { name: match.homeTeam?.shortName ?? '', exact: true }).click()
  await expect(
    page.getByRole('heading', { name: match.homeTeam?.name ?? '', exact: true }),
  ).toBeVisible()
})

test.describe('in Arabic', () => {
  test.use({ locale: 'ar-EG' })

  test('the app speaks Arabic and reads from right to left', async ({ page }) => {
    await page.goto('/live')
    await expect(page.getByRole('tab', { name: 'اليوم' })).toBeVisible()
    await expect(page.locator('html')).toHaveAttribute('dir', 'rtl')
    await expect(page.locator('html')).toHaveAttribute('lang', 'ar')
  })
})
