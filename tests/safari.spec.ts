import { hasWebKit } from './browsers'
import { expect, test } from './fixtures'
import { ask } from './matches'
import { inWebKit } from './webkit'

const panelOf = (tab: string) => `//*[@aria-labelledby=${tab}/@id]`

test.beforeEach(() => {
  test.skip(!hasWebKit(), "Safari's engine isn't here: it needs WebKitWebDriver and Xvfb")
})

test("in Safari's engine the way of every day has a picture at each step", async ({
  server: { address },
}) => {
  const bottomTab = (name: string) => `//nav/button[contains(., "${name}")]`
  const tab = (name: string) => `//*[@role="tab"][normalize-space()="${name}"]`
  const panel = (name: string) => panelOf(tab(name))
  const inFront = (name: string) => `${panel(name)}[not(@inert)]`

  await inWebKit(async (window) => {
    await window.open(address)
    await window.find(inFront('Info'))
    for (const name of ['Home', 'Live', 'Home', 'Live']) {
      await window.tap(bottomTab(name))
      await window.expectPicture()
    }
    await window.tap(`${panel('Today')}//button[@aria-expanded]`)
    await window.tap(`${panel('Today')}//a[contains(@href, "/match/")]`)
    await window.tap(tab('Lineups'))
    await window.expectPicture()
    await window.goBack()
    await window.expectPicture()
    await window.tap(bottomTab('Home'))
    await window.expectPicture()
    await expect.poll(window.address).toBe(`${address}/`)
    await window.reload()
    await window.find(inFront('Info'))
    await window.tap(tab('Standings'))
    await window.expectPicture()
    await window.reload()
    await window.find(inFront('Standings'))
    await window.expectPicture()
  })
})

test("in Safari's engine a page keeps its tab when the phone is turned, and in Arabic", async ({
  server: { address },
}) => {
  const tab = (place: number) => `(//*[@role="tablist"])[1]/*[${place}]`
  const selected = (place: number) => `${tab(place)}[@aria-selected="true"]`

  await inWebKit(async (window) => {
    await window.open(address)
    // Only the last tab can be lost from sight; only the panel of another one can stand beside its place.
    for (const place of [5, 6]) {
      await window.tap(tab(place))
      await window.expectPicture()
      for (const width of [600, 460]) {
        await window.resize(width)
        await window.expectPicture()
      }
      await window.find(selected(place))
      await window.expectInSight(tab(place))
      await window.expectInSight(panelOf(tab(place)))
    }
    await window.tap(tab(1))
    await window.expectPicture()
    await window.run(`
      Object.defineProperty(navigator, 'languages', { value: ['ar'] })
      dispatchEvent(new Event('languagechange'))`)
    await window.find('//html[@dir="rtl"]')
    for (const place of [2, 1]) {
      await window.tap(`//nav/button[${place}]`)
      await window.expectPicture()
    }
    await window.find(selected(1))
  })
})

test("in Safari's engine the way back to a tab holds, though the engine ignores it at times", async ({
  server: { address },
}) => {
  const tab = '(//*[@role="tab"])[1]'

  await inWebKit(async (window) => {
    await window.open(address)
    await window.find(tab)
    await window.expectPicture()
    await window.run(`
      const [first, second] = document.querySelectorAll('[role="tab"]')
      const row = document.getElementById(first.getAttribute('aria-controls')).parentElement
      second.click()
      setTimeout(() => {
        row.scrollTo = () => delete row.scrollTo
        first.click()
      }, 30)`)
    await window.expectPicture()
    await window.find(`${tab}[@aria-selected="true"]`)
    await window.expectInSight(panelOf(tab))
  })
})

test("in Safari's engine a sheet shows what it holds, back closes it, and a tab brings its panel", async ({
  server: { address, sample },
}) => {
  const league = '/unique-tournament/17'
  const { seasons } = await ask<{ seasons: { id: number; year: string }[] }>(
    sample,
    `${league}/seasons`,
  )
  const [present, last] = seasons
  const { topTeams } = await ask<{
    topTeams: { avgRating: [{ team: { id: number; name: string } }] }
  }>(sample, `${league}/season/${last?.id}/top-teams/overall`)
  const [{ team }] = topTeams.avgRating

  await inWebKit(async (window) => {
    await window.open(`${address}/competition/17`)
    await window.tap(`//button[normalize-space()="${present?.year}"]`)
    await window.expectPicture()
    await window.tap(`//dialog//button[normalize-space()="${last?.year}"]`)
    await window.tap(`//button[normalize-space()="${last?.year}"]`)
    await window.expectPicture()
    await window.goBack()
    const tab = '//*[@role="tab"][.="Top teams"]'
    await window.tap(tab)
    await window.tap(`${panelOf(tab)}//a[contains(., "${team.name}")]`)
    await expect.poll(window.address).toBe(`${address}/team/${team.id}`)
  })
})
