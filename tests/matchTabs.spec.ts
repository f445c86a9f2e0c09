import type { Locator } from '@playwright/test'
import type { SampleService } from '../sample-service/index'
import type { Duel } from '../src/data/headToHead'
import type { Incident } from '../src/data/incidents'
import type { Lineups } from '../src/data/lineups'
import type { StatisticsPeriod } from '../src/data/matchStatistics'
import type { Event, TeamEvents } from '../src/data/records/event'
import type { StandingsRow } from '../src/data/records/standings'
import type { StandingsKind } from '../src/data/standings'
import type { Streak } from '../src/data/teamStreaks'

import { expect, test } from './fixtures'
import { ask, fingerOn, headerOf, liveMatches, nextGoal, openTab, scorePattern } from './matches'

test.use({ speed: 0 })

const incidentsOf = async (sample: SampleService, { id }: Event) =>
  (await ask<{ incidents: Incident[] }>(sample, `/event/${id}/incidents`)).incidents

/** A match of which there is something of everything to tell, on both sides. */
async function eventfulMatch(sample: SampleService): Promise<Event> {
  for (const match of await liveMatches(sample)) {
    if (match.status?.description !== '2nd half') continue
    const incidents = await incidentsOf(sample, match)
    const has = (type: string, isHome: boolean) =>
      incidents.some((each) => each.incidentType === type && each.isHome === isHome)
    const { home } = await ask<Partial<Lineups>>(sample, `/event/${match.id}/lineups`)
    if (home && has('card', true) && has('card', false) && has('goal', false)) return match
  }
  throw new Error('Nothing much happens')
}

async function comingMatch(sample: SampleService): Promise<Event> {
  const { events } = await ask<{ events: Event[] }>(
    sample,
    '/category/1468/scheduled-events/2026-12-31',
  )
  const coming = events.find(({ status }) => status?.type === 'notstarted')
  if (!coming) throw new Error('No match is to come')
  return coming
}

/** The texts of some elements without what lies between their words. */
const textsOf = async (elements: Locator) =>
  (await elements.allInnerTexts()).map((text) => text.replace(/\s+/g, ' ').trim())

test('the details tell who did what for whom, on the side of his team', async ({
  page,
  server: { sample },
}) => {
  const match = await eventfulMatch(sample)
  await page.goto(`/match/${match.id}`)
  const details = page.getByRole('tabpanel', { name: 'Details' })
  for (const incident of await incidentsOf(sample, match)) {
    const { incidentType, player, playerIn, playerOut, time, isHome } = incident
    if (!time || !['goal', 'card', 'substitution'].includes(incidentType ?? '')) continue
    const team = isHome ? match.homeTeam : match.awayTeam
    const names = player ? [player.name] : [playerIn?.name, playerOut?.name]
    const minute = details
      .locator('div')
      .filter({ has: page.getByText(team?.name ?? '', { exact: true }) })
      .filter({ hasText: names[0] ?? '' })
      .filter({ hasText: names.at(-1) ?? '' })
      .getByText(new RegExp(`^${time}'( \\+\\d+)?$`))
      .last()
    const { x = 0 } = (await minute.boundingBox()) ?? {}
    expect(x < 195, `${names} at ${time} for ${team?.name}`).toBe(isHome)
  }

  const { teamDuel } = await ask<{ teamDuel: Duel }>(sample, `/event/${match.id}/h2h`)
  const duel = details.locator('section').filter({ hasText: 'Previous Matches' })
  expect(await textsOf(duel.getByRole('listitem'))).toEqual([
    expect.stringMatching(`^${teamDuel.homeWins} ${match.homeTeam?.name} ?Win`),
    expect.stringMatching(`^${teamDuel.draws} Draw`),
    expect.stringMatching(`^${teamDuel.awayWins} ${match.awayTeam?.name} ?Win`),
  ])

  // Green is won, red is lost, seen from the team in whose column the match stands.
  const colours = { win: 'rgb(76, 175, 80)', loss: 'rgb(244, 67, 54)', draw: 'rgb(132, 141, 150)' }
  const results = details.locator('section').filter({ hasText: 'LAST MEETINGS BY TEAM' })
  for (const [column, team] of [match.homeTeam, match.awayTeam].entries()) {
    const { events } = await ask<{ events: Event[] }>(sample, `/team/${team?.id}/events/last/0`)
    const played = events.filter(({ status }) => status?.type === 'finished').at(-1) as Event
    const [winner] = [null, played.homeTeam, played.awayTeam].slice(played.winnerCode ?? 0)
    const outcome = played.winnerCode === 3 ? 'draw' : winner?.id === team?.id ? 'win' : 'loss'
    const row = results
      .locator('div > div')
      .nth(column)
      .getByRole('link', { name: played.homeTeam?.name ?? '' })
      .filter({ hasText: `${played.homeScore?.display} - ${played.awayScore?.display}` })
    await expect(row.locator('span').first()).toHaveCSS('background-color', colours[outcome])
  }
})

test('the line-ups name each starter with his numbers, in the list of his team', async ({
  page,
  server: { sample },
}) => {
  const match = await eventfulMatch(sample)
  const lineups = await ask<Lineups>(sample, `/event/${match.id}/lineups`)
  await page.goto(`/match/${match.id}`)
  const panel = await openTab(page, 'Lineups')
  for (const [team, lineup] of [
    [match.homeTeam, lineups.home],
    [match.awayTeam, lineups.away],
  ] as const) {
    const list = panel.getByRole('list', { name: team?.name ?? '', exact: true })
    const starters = lineup?.players.filter(({ substitute }) => !substitute) ?? []
    await expect(list.getByRole('link')).toHaveCount(11)
    for (const { player, jerseyNumber, statistics } of starters) {
      const label = `${player?.shortName} Rating ${statistics?.rating?.toFixed(1)} Shirt number ${jerseyNumber}`
      await expect(list.getByRole('link', { name: label })).toHaveCount(1)
    }
  }
})

test('the table counts what its switch says', async ({ page, server: { sample } }) => {
  const match = await eventfulMatch(sample)
  const path = `/tournament/${match.tournament?.id}/season/${match.season?.id}`
  const rowsOf = async (kind: StandingsKind) => {
    const { standings } = await ask<{ standings: { rows: StandingsRow[] }[] }>(
      sample,
      `${path}/standings/${kind}`,
    )
    return standings[0]?.rows.map(({ team, ...row }) =>
      [team?.shortName, row.matches, row.wins, row.draws, row.losses]
        .concat(`${row.scoresFor}:${row.scoresAgainst}`, row.points ?? 0)
        .join(' '),
    )
  }
  const { teamEvents } = await ask<{ teamEvents: TeamEvents }>(sample, `${path}/team-events/total`)

  await page.goto(`/match/${match.id}`)
  const panel = await openTab(page, 'Standings')
  const rows = panel.locator('tbody tr')
  const shown = async () => (await textsOf(rows)).map((text) => text.replace(/^\d+ /, ''))
  await expect.poll(shown).toEqual(await rowsOf('total'))
  for (const kind of ['home', 'away'] as const) {
    await panel.getByRole('button', { name: kind }).click()
    await expect.poll(shown).toEqual(await rowsOf(kind))
  }

  const home = match.homeTeam
  const form = teamEvents[`${home?.id}`]?.slice(0, 5).map(({ winnerCode, homeTeam }) => {
    if (winnerCode === 3) return 'draw'
    return (winnerCode === 1) === (homeTeam?.id === home?.id) ? 'win' : 'loss'
  })
  const row = rows.filter({ has: page.getByRole('link', { name: home?.shortName ?? '' }) })
  await expect(row.getByRole('img', { name: form?.join(', ') ?? '' })).toBeVisible()
})

test('the statistics of a half are those of that half', async ({ page, server: { sample } }) => {
  const match = await eventfulMatch(sample)
  const { statistics } = await ask<{ statistics: StatisticsPeriod[] }>(
    sample,
    `/event/${match.id}/statistics`,
  )
  expect(statistics).toHaveLength(3)
  await page.goto(`/match/${match.id}`)
  const panel = await openTab(page, 'Statistics')
  for (const { period, groups } of statistics) {
    await panel.getByRole('tab', { name: period ?? '' }).click()
    const half = panel.getByRole('tabpanel', { name: period ?? '' })
    const passes = groups.find(({ groupName }) => groupName === 'Passes')?.statisticsItems ?? []
    const card = half.locator('section').filter({ hasText: 'Passes Stats' })
    await expect
      .poll(() => textsOf(card.locator('div')))
      .toEqual(passes.map(({ name, home, away }) => `${home} ${name} ${away}`))
  }
})

test('a long figure and the name of what it counts stand side by side', async ({
  page,
  server: { sample },
}) => {
  const [match] = await liveMatches(sample)
  const item = { name: 'Passes in the final third', home: '84/143 (59%)', away: '102/161 (63%)' }
  const groups = [{ groupName: 'Passes', statisticsItems: [item] }]
  await page.route('**/statistics', (route) =>
    route.fulfill({ json: { statistics: [{ period: 'All', groups }] } }),
  )
  await page.goto(`/match/${match?.id}`)
  const panel = await openTab(page, 'Statistics')
  let end = 0
  for (const shown of [item.home, item.name, item.away]) {
    const box = await panel.getByText(shown, { exact: true }).boundingBox()
    expect(box?.x, shown).toBeGreaterThan(end)
    end = (box?.x ?? 0) + (box?.width ?? 0)
  }
})

test('before a match its teams are compared', async ({ page, server: { sample } }) => {
  const match = await comingMatch(sample)
  const { managerDuel } = await ask<{ managerDuel: Duel }>(sample, `/event/${match.id}/h2h`)
  const { general } = await ask<{ general: Streak[] }>(sample, `/event/${match.id}/team-streaks`)
  await page.goto(`/match/${match.id}`)
  const panel = await openTab(page, 'Head to head')
  const cardOf = (title: string) => panel.locator('section').filter({ hasText: title })
  expect(await textsOf(cardOf('Manager H2H').getByRole('listitem'))).toEqual([
    expect.stringMatching(`^${managerDuel.homeWins} `),
    expect.stringMatching(`^${managerDuel.draws} `),
    expect.stringMatching(`^${managerDuel.awayWins} `),
  ])
  expect(await textsOf(cardOf('Team streaks').getByRole('listitem'))).toEqual(
    general.map(({ team, name, value }) => {
      const owners = [
        team !== 'away' && match.homeTeam?.name,
        team !== 'home' && match.awayTeam?.name,
      ]
      return [...owners.filter(Boolean), name, value].join(' ')
    }),
  )
})

test('a pull asks for everything anew, also when a goal arrives under the finger', async ({
  page,
  server: { sample },
}) => {
  const start = sample.now()
  const { after } = await nextGoal(sample, await liveMatches(sample))
  const goal = sample.now()
  sample.setClock(start)
  await page.goto(`/match/${after.id}`)
  await expect(page.getByRole('heading', { name: 'Info' })).toBeVisible()
  const touch = await fingerOn(page)

  await touch('touchStart', 300)
  await touch('touchMove', 330)
  await touch('touchMove', 350)
  sample.setClock(goal)
  await page.clock.runFor(15_000)
  await expect(headerOf(page).getByRole('status')).toContainText(scorePattern(after))
  await touch('touchMove', 400)
  await touch('touchMove', 450)
  // This is asked for at no other time.
  const asked = page.waitForRequest(`**/api/v1/event/${after.customId}/h2h/events`)
  await touch('touchEnd')
  await asked
})
