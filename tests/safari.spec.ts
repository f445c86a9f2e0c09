import { hasWebKit } from './browsers'
import { expect, test } from './fixtures'
import { ask } from './matches'
import { inWebKit } from './webkit'

test("in Safari's engine a sheet shows what it holds, back closes it, and a tab brings its panel", async ({
  server: { address, sample },
}) => {
  test.skip(!hasWebKit(), "Safari's engine isn't here: it needs WebKitWebDriver and Xvfb")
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
    await window.tap(`//dialog//button[normalize-space()="${last?.year}"]`)
    await window.tap(`//button[normalize-space()="${last?.year}"]`)
    await window.goBack()
    const tab = '//*[@role="tab"][.="Top teams"]'
    await window.tap(tab)
    await window.tap(`//*[@aria-labelledby=${tab}/@id]//a[contains(., "${team.name}")]`)
    await expect.poll(window.address).toBe(`${address}/team/${team.id}`)
  })
})
