/*
 * Opens competition pages in a browser and compares them with what the sample service answers on
 * the matching paths. The helpers turn those answers into season paths and one ordered list of
 * matches; the tests then look for the same names, points and scores on the page. They steer the
 * service with setFault and nextGoal, and let time go by with the page clock or passTime. Order
 * counts: a fault is set before the page asks, and an old score is seen before the new one is
 * waited for.
 */
import type { SampleService } from '../sample-service/index'
import type { Event } from '../src/data/records/event'
import { expect, test } from './fixtures'
import { ask, liveMatches, nextGoal, openTab, rowOf, scoreOf } from './matches'

test.use({ speed: 0 })

interface Named {
  name: string
}

const league = '/unique-tournament/17'

/**
 * Keeps the order of the service, which the tests rely on: index 0 is the season that a page opens
 * with. The path is the stem of further requests, such as /unique-tournament/17/season/2212 with
 * /info behind it.
 */
async function seasonsOf(sample: SampleService, competition: string) {
  const { seasons } = await ask<{ seasons: { id: number; year: string }[] }>(
    sample,
    `${competition}/seasons`,
  )
  return seasons.map(({ id, year }) => ({ year, path: `${competition}/season/${id}` }))
}

/** The matches of a season from its first to its last. */
async function allMatches(sample: SampleService, path: string): Promise<Event[]> {
  // Follows hasNextPage from page to page and gives a list of pages, nearest to the present first.
  const read = async (direction: string, page = 0): Promise<Event[][]> => {
    const { events, hasNextPage } = await ask<{ events: Event[]; hasNextPage: boolean }>(
      sample,
      `${path}/${direction}/${page}`,
    )
    return [events, ...(hasNextPage ? await read(direction, page + 1) : [])]
  }
  // Pages of 'last' lead backwards in time, while the matches within a page run forwards. So the
  // pages are reversed and their contents left alone: last 0 and 1, next 0 and 1 become last 1,
  // last 0, next 0, next 1.
  return [...(await read('last')).reverse(), ...(await read('next'))].flat()
}

test('from a match to an older season: all figures belong to it, also after a reload', async ({
  page,
  server: { sample },
}) => {
  const seasons = await seasonsOf(sample, league)
  // Index 2 goes with the two presses of ArrowDown below, which start from index 0. Change one and
  // the other has to follow.
  const { year, path } = seasons[2] as (typeof seasons)[number]
  const { events } = await ask<{ events: Event[] }>(sample, `${league}/season/2212/events/next/0`)
  await page.goto(`/match/${events[0]?.id}`)
  await page.getByRole('link', { name: /^Premier League - Round/ }).click()
  await expect(page.getByRole('heading', { name: 'Premier League', level: 1 })).toBeVisible()

  // By keys alone: the sheet opens at the present choice, and gives the focus back.
  await page.getByRole('button', { name: seasons[0]?.year, exact: true }).press('Enter')
  const option = page.getByRole('dialog', { name: 'Season' }).getByRole('button')
  await expect(option.filter({ hasText: seasons[0]?.year })).toBeFocused()
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Enter')
  // The button bears the year of the chosen season, so finding it under the older year shows that
  // the choice was taken.
  const picker = page.getByRole('button', { name: year, exact: true })
  await expect(picker).toBeFocused()
  await expect(picker).toBeVisible()

  const { info } = await ask<{ info: { goals: number } }>(sample, `${path}/info`)
  const goals = page.getByRole('definition').filter({ hasText: `(${info.goals})` })
  await expect(goals).toBeVisible()

  const matches = await openTab(page, 'Matches')
  const last = await ask<{ events: Event[] }>(sample, `${path}/events/last/0`)
  // The last match of page 0 is the latest one played, and the list has to open there without
  // scrolling.
  await expect(rowOf(matches, last.events.at(-1) as Event)).toBeInViewport()

  const standings = await openTab(page, 'Standings')
  const table = await ask<{ standings: [{ rows: { team: Named; points: number }[] }] }>(
    sample,
    `${path}/standings/total`,
  )
  const [first] = table.standings[0].rows
  // Row 0 holds the column headings, so the leader is row 1.
  await expect(standings.getByRole('row').nth(1)).toContainText(first?.team.name ?? '')
  await expect(standings.getByRole('row').nth(1)).toContainText(`${first?.points}`)

  const players = await openTab(page, 'Top players')
  const { topPlayers } = await ask<{ topPlayers: { rating: [{ player: Named }] } }>(
    sample,
    `${path}/top-players/overall`,
  )
  await expect(players.getByRole('listitem').first()).toContainText(
    topPlayers.rating[0].player.name,
  )

  const teams = await openTab(page, 'Top teams')
  const { topTeams } = await ask<{ topTeams: { avgRating: [{ team: Named }] } }>(
    sample,
    `${path}/top-teams/overall`,
  )
  await expect(teams.getByRole('listitem').first()).toContainText(topTeams.avgRating[0].team.name)

  await page.reload()
  // The same locators serve before and after the reload: the older year must still be chosen, and
  // its goals must show once Details is open again.
  await expect(picker).toBeVisible()
  await openTab(page, 'Details')
  await expect(goals).toBeVisible()
})

test.describe('with one page of matches failing', () => {
  test.use({ allowedErrors: /events\/last\/1/ })

  test('a season can be read to both ends, and what is read stays where it is', async ({
    page,
    server: { sample },
  }) => {
    const [season] = await seasonsOf(sample, '/unique-tournament/1006')
    const failing = `${season?.path}/events/last/1`
    // Set before the page is opened, so that the first request for the older matches already
    // fails.
    sample.setFault(failing, 'error')
    await page.goto('/competition/1006')
    const matches = await openTab(page, 'Matches')
    const list = matches.locator('[data-scroller]')
    const again = matches.getByRole('button', { name: 'Try again' })
    // Attached is enough here, because the button may be scrolled out of sight.
    await expect(again).toBeAttached({ timeout: 10_000 })
    await list.evaluate((element) => element.scrollTo(0, 0))
    const rows = matches.locator('[data-match]')
    // Remembers the oldest match read so far by its id. The locator made from it keeps pointing to
    // that match when others come in above, whereas rows.first() moves on to a new one.
    const id = await rows.first().getAttribute('data-match')
    const read = matches.locator(`[data-match="${id}"]`)
    const place = await read.boundingBox()
    sample.setFault(failing, null)
    await again.click()
    // Waits until older matches stand above. Measured earlier, the place would be unchanged merely
    // because nothing had been added.
    await expect(rows.first()).not.toHaveAttribute('data-match', `${id}`)
    // With 0 digits toBeCloseTo allows a difference of less than half a pixel.
    expect((await read.boundingBox())?.y).toBeCloseTo(place?.y ?? 0, 0)

    const all = await allMatches(sample, `${season?.path}/events`)
    // Going to both ends makes the list read on in both directions. One round may not be enough,
    // so toPass repeats it until the count is right; the short timeout of 100 ms keeps a round
    // that came too early from holding up the next.
    await expect(async () => {
      await list.evaluate((element) => element.scrollTo(0, 0))
      await list.evaluate((element) => element.scrollTo(0, element.scrollHeight))
      await expect(rows).toHaveCount(all.length, { timeout: 100 })
    }).toPass()
    // The right count could still hide a duplicate or a wrong order, so the ids are compared one
    // by one.
    expect(
      await rows.evaluateAll((elements) => elements.map((row) => row.getAttribute('data-match'))),
    ).toEqual(all.map(({ id }) => `${id}`))
    await expect(matches.getByText('- E N D -')).toBeVisible()
  })
})

test('a cup has a table for each of its groups, all in all, at home and away', async ({
  page,
  server: { sample },
}) => {
  const [season] = await seasonsOf(sample, '/unique-tournament/1')
  await page.goto('/competition/1')
  const panel = await openTab(page, 'Standings')
  // Given a list, toHaveText also checks the number of headings and their order.
  await expect(panel.getByRole('heading')).toHaveText(['Group A', 'Group B', 'Group C', 'Group D'])
  for (const kind of ['Total', 'Away']) {
    const { standings } = await ask<{
      standings: { rows: { team: { shortName: string }; points: number }[] }[]
    }>(sample, `${season?.path}/standings/${kind.toLowerCase()}`)
    await panel.getByRole('button', { name: kind }).click()
    for (const [index, { rows }] of standings.entries()) {
      const table = panel.getByRole('table').nth(index)
      for (const [place, { team, points }] of rows.entries()) {
        // Skips the row of headings: place 0 is row 1. The team is the header of its row, so it
        // isn't among the cells, the last of which has the points.
        const row = table.getByRole('row').nth(place + 1)
        await expect(row.getByRole('rowheader')).toContainText(team.shortName)
        await expect(row.getByRole('cell').last()).toHaveText(`${points}`)
      }
    }
  }
})

test('the page opens at the match that runs; a goal in it shows within 30 seconds, there and in the list', async ({
  page,
  server: { sample },
  passTime,
}) => {
  const [match] = (await liveMatches(sample)) as [Event]
  const competition = match.tournament?.uniqueTournament?.id
  const { featuredEvents } = await ask<{ featuredEvents: Event[] }>(
    sample,
    `/unique-tournament/${competition}/featured-events`,
  )
  // Featured matches needn't be running, and a goal can be waited for in a running one alone.
  const live = featuredEvents.filter(({ status }) => status?.type === 'inprogress')
  await page.goto(`/competition/${competition}`)
  await expect(rowOf(page, live[0] as Event)).toBeInViewport({ ratio: 0.95 })
  const { before, after } = await nextGoal(sample, live)
  // The old score has to be seen first, so that the new one counts as brought by the 30 seconds
  // that follow.
  await expect(rowOf(page, before)).toContainText(scoreOf(before))
  await page.clock.runFor(30_000)
  await expect(rowOf(page, after)).toContainText(scoreOf(after))

  const list = await openTab(page, 'Matches')
  await expect(rowOf(list, after)).toContainText(scoreOf(after))
  // Narrowed to the same match, whose row is already known to be in the list.
  const next = await nextGoal(sample, [after])
  await page.clock.runFor(30_000)
  await expect(rowOf(list, next.after)).toContainText(scoreOf(next.after))
  // passTime takes seconds: three hours, ample for a running match to end.
  await passTime(3 * 3600)
  await expect(rowOf(list, next.after)).toContainText('FIN')
})

test.describe('with requests failing', () => {
  test.use({ allowedErrors: /unique-tournament/ })

  test('a card goes with its own request, the details only with the competition itself', async ({
    page,
    server: { sample },
  }) => {
    const [season] = await seasonsOf(sample, league)
    const details = page.getByRole('tabpanel', { name: 'Details' })
    const card = (name: string) => details.getByRole('heading', { name, exact: true })
    sample.setFault(`${season?.path}/info`, 'nonsense')
    sample.setFault(`${season?.path}/team-of-the-week/rounds`, 'error')
    await page.goto('/competition/17')
    // Waits for a card that does load. Without it the checks for hidden cards would pass on a page
    // that has shown nothing yet.
    await expect(card('Highest Rated Players')).toBeVisible()
    await expect(card('League Statistics')).toBeHidden()
    await expect(card('Team of the week')).toBeHidden()
    await expect(page.getByRole('alert')).toBeHidden()

    sample.setFault(league, 'error')
    sample.setFault(`${league}/seasons`, 'error')
    await page.reload()
    await expect(details.getByRole('alert')).toBeVisible()
    const matches = await openTab(page, 'Matches')
    await expect(matches.getByRole('alert')).toBeVisible()
    // The request for the competition itself goes on failing. The matches have to come back with
    // the seasons alone.
    sample.setFault(`${league}/seasons`, null)
    await matches.getByRole('button', { name: 'Try again' }).click()
    await expect(matches.getByRole('heading', { name: 'Round 16' })).toBeVisible()
  })
})
