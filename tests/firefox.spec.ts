/*
 * Leads Firefox from the start page to the live matches and on to a competition, to see that a
 * panel built out of sight still reacts to taps.
 */
import { firefoxHere } from './browsers'
import { inFirefox } from './firefox'
import { expect, test } from './fixtures'

test('in Firefox a tab that was built out of sight unfolds its matches', async ({
  server: { address },
}) => {
  test.skip(!firefoxHere(), "Firefox isn't here")
  // Finds the panel through the id of the tab that labels it.
  const today = '//*[@aria-labelledby=//*[@role="tab"][normalize-space()="Today"]/@id]'

  await inFirefox(async (window) => {
    await window.open(address)
    // Makes sure the panel is built before the tap on "Live" brings it into sight.
    await window.find(`${today}//button[@aria-expanded]`)
    await window.tap('//nav/button[contains(., "Live")]')
    await window.tap(`${today}//button[@aria-expanded]`)
    await window.tap(`${today}//button[@aria-expanded="true"]/following-sibling::*//a`)
    await expect.poll(window.address).toContain('/competition/')
  })
})
