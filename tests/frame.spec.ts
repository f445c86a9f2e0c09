import { expect, test } from './fixtures'
import { liveMatches, rowOf } from './matches'

test.use({ speed: 0 })

const path = (url: string) => new URL(url).pathname

test('pages open over their tab, and back undoes one step at a time', async ({ page, server }) => {
  const [match] = await liveMatches(server.sample)
  if (!match) throw new Error('No match is live')
  const tab = (name: string) => page.getByRole('navigation').getByRole('button', { name })
  await page.goto('/')
  await tab('Live').click()
  const list = page.locator('[data-scroller]:visible')
  await expect(rowOf(list, match)).toBeVisible()
  await list.evaluate((element) => element.scrollTo(0, 120))

  await rowOf(list, match).dblclick()
  await expect(page).toHaveURL(new RegExp(`/match/${match.id}$`))
  const team = page.getByRole('button', { name: match.homeTeam?.shortName ?? '', exact: true })
  await expect(team).toBeVisible()
  await team.click()
  await expect(page).toHaveURL(new RegExp(`/team/${match.homeTeam?.id}$`))

  // Another tab has pages of its own, and this one keeps its.
  await tab('Settings').click()
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible()
  await tab('Live').click()
  await expect(page.getByRole('heading', { name: match.homeTeam?.name ?? '' })).toBeVisible()

  // A reload comes back to the same place with the same way back.
  await page.reload()
  await expect(page.getByRole('heading', { name: match.homeTeam?.name ?? '' })).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).click()
  await expect(team).toBeVisible()
  await page.goBack()
  await expect(team).toBeHidden()
  await expect(rowOf(page, match)).toBeVisible()
  expect(path(page.url())).toBe('/live')
  await page.goBack()
  await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
  expect(path(page.url())).toBe('/')
})

test('a tab that is left and taken up again stands where it stood, without a request', async ({
  page,
}) => {
  const list = page.locator('[data-scroller]:visible')
  const tab = (name: string) => page.getByRole('navigation').getByRole('button', { name })
  await page.goto('/')
  await page.getByRole('button', { name: /^Sweden / }).scrollIntoViewIfNeeded()
  const offset = await list.evaluate((element) => element.scrollTop)
  expect(offset).toBeGreaterThan(300)
  await tab('Settings').click()
  const asked: string[] = []
  page.on('request', (request) => asked.push(path(request.url())))
  await page.clock.runFor(60_000)
  // The settings show a crest, which may be new.
  expect(asked.filter((each) => /^\/api\/(?!.*\/image$)/.test(each))).toEqual([])
  await tab('Home').click()
  await expect(page.getByRole('button', { name: /^Sweden / })).toBeInViewport()
  expect(await list.evaluate((element) => element.scrollTop)).toBe(offset)
})

test('an address leads to its place, an unknown one to the first tab', async ({ page, server }) => {
  const [match] = await liveMatches(server.sample)
  await page.goto(`/match/${match?.id}`)
  await expect(
    page.getByRole('button', { name: match?.awayTeam?.shortName ?? '', exact: true }),
  ).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).click()
  await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
  for (const address of ['/match/no-number', '/nowhere', '/team/1/2']) {
    await page.goto(address)
    await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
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

  test('a screen whose code is missing can be had later, and the others still work', async ({
    page,
    context,
  }) => {
    await page.goto('/')
    const tab = (name: string) => page.getByRole('navigation').getByRole('button', { name })
    await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
    await context.setOffline(true)
    await tab('Settings').click()
    const again = page.getByRole('button', { name: 'Try again' })
    await again.click()
    await tab('Home').click()
    await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
    await tab('Settings').click()
    await context.setOffline(false)
    await again.click()
    await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible()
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

test.describe('in Arabic', () => {
  test.use({ locale: 'ar-EG' })

  test('the app speaks Arabic and reads from right to left', async ({ page }) => {
    await page.goto('/')
    await expect(page.getByRole('tab', { name: 'اليوم' })).toBeVisible()
    await expect(page.locator('html')).toHaveAttribute('dir', 'rtl')
    await expect(page.locator('html')).toHaveAttribute('lang', 'ar')
  })
})
