import { cpSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import { startServer } from '../server/server'
import { expect, test } from './fixtures'
import { headerOf, liveMatches, nextGoal, scorePattern } from './matches'

test.use({ serviceWorkers: 'allow', allowedErrors: /ERR_CONNECTION_REFUSED|ERR_FAILED|404/ })

// The browser fetches the whole app, one file after the other.
test.describe.configure({ timeout: 90_000 })

const appFolder = `${process.env.JOURNEYS_FOLDER}/app`

const nextMark = 'meta[name=next-version]'

const isKept = (page: Page) => page.evaluate(async () => !!(await navigator.serviceWorker.ready))
const openTab = (page: Page, name: string) =>
  page.getByRole('navigation').getByRole('button', { name }).click()

test('the browser offers to install the app', async ({ page, context }) => {
  await page.goto('/')
  await isKept(page)
  const browser = await context.newCDPSession(page)
  const { installabilityErrors } = await browser.send('Page.getInstallabilityErrors')
  // A test's browser keeps nothing, and so installs nothing.
  const reasons = installabilityErrors.map(({ errorId }) => errorId)
  expect(reasons.filter((reason) => reason !== 'in-incognito')).toEqual([])
})

test('without a connection the app starts, says so, and gets its data later by itself', async ({
  page,
  server,
}) => {
  await page.goto('/')
  await isKept(page)
  await server.close()

  await page.goto('/live')
  await expect(page.getByRole('alert')).toContainText('No internet connection')
  await openTab(page, 'Following')
  await expect(page.getByRole('link', { name: 'Real Madrid' }).first()).toBeVisible()
  await openTab(page, 'Live')

  const port = Number(new URL(server.address).port)
  const back = await startServer({ host: '127.0.0.1', port, app: appFolder })
  await expect(page.getByRole('button', { name: /^Portugal/ }).first()).toBeVisible({
    timeout: 15_000,
  })
  await expect(page.getByText('No internet connection')).toBeHidden()
  await back.close()
})

test('a score is never kept: after a goal and a reload the new one stands there at once', async ({
  page,
  server: { sample },
}) => {
  sample.setClock(sample.now(), 0)
  const start = sample.now()
  const { before, after } = await nextGoal(sample, await liveMatches(sample))
  const goal = sample.now()
  sample.setClock(start)
  const score = headerOf(page).getByRole('status')
  await page.goto('/')
  await isKept(page)
  await page.goto(`/match/${before.id}`)
  await expect(score).toContainText(scorePattern(before))
  sample.setClock(goal)
  await page.reload()
  await expect(score).toContainText(/\d\s+-\s+\d/)
  expect(await score.innerText()).toMatch(scorePattern(after))
})

test('a new version waits until the app is closed, and the old one stays whole', async ({
  context,
}, { outputDir }) => {
  const folder = `${outputDir}/app`
  cpSync(appFolder, folder, { recursive: true })
  const server = await startServer({ host: '127.0.0.1', app: folder })
  const page = await context.newPage()
  await page.goto(`${server.address}/live`)
  await isKept(page)

  publishNextVersion(folder)
  await page.evaluate(async () => {
    const registration = await navigator.serviceWorker.ready
    await registration.update()
    while (!registration.waiting) await new Promise((resolve) => setTimeout(resolve, 50))
  })
  for (const look of ['still open', 'loaded again']) {
    await expect(page.locator(nextMark), look).toHaveCount(0)
    await expect(page.locator('#splash')).toHaveCount(0)
    await page.getByRole('link', { name: 'Premier League' }).first().click()
    await expect(page.getByRole('tab', { name: 'Standings' })).toBeVisible()
    await page.goBack()
    await page.reload()
  }
  await page.close()

  await expect(async () => {
    const started = await context.newPage()
    await started.goto(server.address)
    const marks = await started.locator(nextMark).count()
    await started.close()
    expect(marks).toBe(1)
  }).toPass()
  await server.close()
})

test('a stored copy that lacks a file gives way to the version that the server has', async ({
  page,
}, { outputDir }) => {
  const folder = `${outputDir}/app`
  cpSync(appFolder, folder, { recursive: true })
  const server = await startServer({ host: '127.0.0.1', app: folder })
  await page.goto(`${server.address}/live`)
  await isKept(page)

  const bringPage = await loseFile(/^CompetitionPage.*\.js/, folder, page)
  const startsAgain = page.waitForRequest((request) => request.isNavigationRequest())
  await page.getByRole('link', { name: 'Premier League' }).first().click()
  await startsAgain
  bringPage()
  await expect(page.getByRole('tab', { name: 'Standings' })).toBeVisible()
  await expect(page.locator(nextMark)).toHaveCount(1)
  await server.close()
})

test('so does one that lacks its first script, with the next try', async ({ page }, {
  outputDir,
}) => {
  const folder = `${outputDir}/app`
  cpSync(appFolder, folder, { recursive: true })
  const server = await startServer({ host: '127.0.0.1', app: folder })
  await page.goto(server.address)
  await isKept(page)

  const bringScript = await loseFile(/^index-.*\.js/, folder, page)
  const again = page.getByRole('button', { name: 'Try again' })
  await expect(again).toBeVisible()
  bringScript()
  await again.click()
  await expect(page.getByRole('heading', { name: 'Verdigrove' })).toBeVisible()
  await expect(page.locator(nextMark)).toHaveCount(1)
  await server.close()
})

/**
 * Takes a file from the device's copy and, until it is brought back, from the server, which has a
 * next version of the page. The one that is loaded then is the device's.
 */
async function loseFile(file: RegExp, folder: string, page: Page): Promise<() => void> {
  const assets = `${folder}/assets`
  const lost = readdirSync(assets).filter((name) => file.test(name))
  for (const name of lost) renameSync(`${assets}/${name}`, `${folder}/${name}`)
  change(`${folder}/index.html`, '<head>', '<head><meta name="next-version" />')
  await page.evaluate(async (names) => {
    for (const key of await caches.keys()) {
      const kept = await caches.open(key)
      for (const name of names) await kept.delete(`/assets/${name}`)
    }
  }, lost)
  await (await page.context().newCDPSession(page)).send('Network.clearBrowserCache')
  await page.reload()
  await expect(page.locator(nextMark)).toHaveCount(0)
  return () => {
    for (const name of lost) renameSync(`${folder}/${name}`, `${assets}/${name}`)
  }
}

/** Changes the page and takes away a file that only the old version has. */
function publishNextVersion(folder: string): void {
  for (const name of readdirSync(`${folder}/assets`)) {
    if (/^CompetitionPage.*\.js/.test(name)) rmSync(`${folder}/assets/${name}`)
  }
  change(`${folder}/index.html`, '<head>', '<head><meta name="next-version" />')
  const worker = `${folder}/service-worker.js`
  change(worker, /"revision":"\w+"/, '"revision":"next"')
  change(worker, /\{"url":"\/assets\/CompetitionPage[^}]*js"[^}]*\},/, '')
}

function change(path: string, from: string | RegExp, to: string): void {
  const old = readFileSync(path, 'utf8')
  const next = old.replace(from, to)
  expect(next !== old, `${from} is in ${path}`).toBe(true)
  writeFileSync(path, next)
  for (const packed of ['br', 'gz']) rmSync(`${path}.${packed}`, { force: true })
}

test('the Android app shares, opens articles and goes back as the phone does', async ({ page }) => {
  const asked: unknown[] = []
  await page.exposeFunction('ask', (...what: unknown[]) => void asked.push(what))
  await page.addInitScript(() => {
    const ask = (name: string) => (options?: object) => Reflect.get(window, 'ask')(name, options)
    const onBack = (_event: string, listener: unknown) => Object.assign(window, { back: listener })
    const Plugins = {
      App: { addListener: onBack, minimizeApp: ask('leave') },
      Browser: { open: ask('open') },
      Share: { share: ask('share') },
      SplashScreen: { hide: ask('hide the start picture') },
      SystemBars: { setStyle: ask('match the buttons') },
    }
    Object.assign(window, { Capacitor: { Plugins } })
  })
  const pressBack = (canGoBack = true) =>
    page.evaluate((event) => Reflect.get(window, 'back')(event), { canGoBack })

  await page.goto('/')
  await page.getByRole('button', { name: /Verdigrove in pictures/ }).click()
  await openTab(page, 'Settings')
  await page.getByRole('button', { name: 'Share app' }).click()
  const address = expect.stringContaining('http')
  await expect.poll(() => asked).toContainEqual(['open', { url: address }])
  await expect.poll(() => asked).toContainEqual(['share', { title: 'Verdigrove', text: address }])
  expect(asked).toContainEqual(['hide the start picture', undefined])

  await page.goto('/competition/17')
  await page.getByRole('button', { name: /^\d\d\/\d\d$/ }).click()
  const seasons = page.getByRole('dialog')
  await expect(seasons).toBeVisible()
  await pressBack()
  await expect(seasons).toBeHidden()
  await expect(page).toHaveURL(/competition/)
  await pressBack()
  await expect(page).toHaveURL('/')
  await pressBack(false)
  await expect.poll(() => asked).toContainEqual(['leave', undefined])
})
