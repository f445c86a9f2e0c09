import { expect, test } from './fixtures'

test.use({ speed: 0 })

test('a rating is asked for in a quiet moment, and leaves the app alone afterwards', async ({
  page,
}) => {
  const counters = () => page.evaluate(() => JSON.parse(localStorage['verdigrove-rating']))
  const makeDue = () =>
    page.evaluate(() => {
      localStorage['verdigrove-rating'] = JSON.stringify({ since: 0, launches: 50 })
    })
  const tab = (name: string) => page.getByRole('navigation').getByRole('button', { name })
  const question = page.getByRole('dialog', { name: 'Rate us' })
  await page.goto('/')
  await tab('Following').click()

  // Not over another page; when that is left, the time has come.
  await page.getByRole('link', { name: 'Real Madrid', exact: true }).click()
  await expect(page).toHaveURL(/\/team\/2829$/)
  await makeDue()
  await page.clock.runFor(5000)
  await expect(question).toBeHidden()
  await page.goBack()
  await page.clock.runFor(5000)
  await expect(question).toBeVisible()

  // The way back leads out of it, and counts as "Maybe later".
  await page.goBack()
  await expect(question).toBeHidden()
  await tab('Explore').click()
  await expect(page).toHaveURL(/\/explore$/)
  expect(await counters()).toMatchObject({ launches: 0, isPutOff: true })

  await makeDue()
  await page.goto('/following')
  await expect(question).toBeVisible()
  const write = page.getByRole('button', { name: 'Write a review' })
  await expect(write).toBeDisabled()
  await page.getByRole('button', { name: '5 / 5' }).click()
  const store = page.waitForEvent('popup')
  await write.click()
  await store
  await expect(question).toBeHidden()
  await tab('Explore').click()
  expect(await counters()).toMatchObject({ isRated: true })
})
