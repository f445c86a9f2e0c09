import { describe, expect, expectTypeOf, it } from 'vitest'
import { newcomerTeamFromJson, seasonInfoFromJson } from '../competitionSeason'
import { integer, keyOf, listOf, mapOf, type Reader, real } from '../record'
import { squadPlayerFromJson, squadPlayerTeamFromJson } from '../squad'
import { nestedUniqueTournamentFromJson, uniqueTournamentFromJson } from './competition'
import { type Event, eventFromJson } from './event'
import { playerFromJson, playerStatisticsFromJson } from './player'
import { uniqueTournamentSeasonsFromJson } from './season'
import { standingsRowFromJson } from './standings'
import { eventTeamFromJson, teamDetailsFromJson, teamFromJson } from './team'
import { playerToJson, seasonToJson, teamDetailsToJson, uniqueTournamentToJson } from './writers'

const sport = { name: 'Football', slug: 'football', id: 1 }
const country = { alpha2: 'ES', name: 'Spain' }
const category = { name: 'Spain', slug: 'spain', sport, id: 32, flag: 'spain', alpha2: 'ES' }

describe('an event', () => {
  it('keeps what screens show and drops what is only tested', () => {
    const event = eventFromJson({
      id: 7,
      slug: 'dropped',
      changes: { changeTimestamp: 1 },
      status: { code: 120, description: 'AP', type: 'finished' },
      statusTime: { prefix: '', initial: 0 },
      homeTeam: { id: 17, name: 'Home', sport, country, subTeams: [1, 'a', null] },
      homeScore: { current: 2, display: 2, period1: 1, normaltime: 2, penalties: 4 },
      unknownKey: 'ignored',
    })
    expect(event).toEqual({
      ...eventFromJson({ id: 7 }),
      status: { description: 'AP', type: 'finished' },
      statusTime: {},
      homeTeam: {
        name: 'Home',
        shortName: null,
        manager: null,
        id: 17,
        country,
        teamColors: null,
      },
      homeScore: { current: 2, display: 2, penalties: 4 },
    })
    expect(event.awayTeam).toBeNull()
  })

  it('takes what a list adds to it', () => {
    const playerStatistics = playerStatisticsFromJson({ goals: 2 })
    const event: Event = { ...eventFromJson({ id: 7 }), points: 7.2, playerStatistics }
    expect(event).toMatchObject({ id: 7, points: 7.2, playerStatistics: { goals: 2 } })
  })
})

it.each<[string, Reader<unknown>, unknown]>([
  ['expected an object', eventFromJson, null],
  ['expected an object', eventFromJson, []],
  ['id: is missing', eventFromJson, { id: null }],
  ['id: expected a whole number', eventFromJson, { id: '7' }],
  ['winnerCode: expected a whole number', eventFromJson, { id: 7, winnerCode: 1.5 }],
  ['points: expected a number', eventFromJson, { id: 7, points: '7' }],
  ['homeTeam.id: is missing', eventFromJson, { id: 7, homeTeam: {} }],
  // Nothing of these is kept, and still they fail the read.
  ['slug: expected a text', eventFromJson, { id: 7, slug: 7 }],
  ['changes.changeTimestamp: ', eventFromJson, { id: 7, changes: { changeTimestamp: '' } }],
  ['referee.sport: expected an object', eventFromJson, { id: 7, referee: { sport: 'Football' } }],
  ['category.sport.id: ', uniqueTournamentFromJson, { category: { sport: { id: '1' } } }],
  ['subTeams: expected a list', eventTeamFromJson, { id: 7, subTeams: {} }],
  ['country.alpha2: expected a text', squadPlayerTeamFromJson, { country: { alpha2: 1 } }],
  ['teamColors.primary: ', newcomerTeamFromJson, { teamColors: { primary: 1 } }],
  ['position: expected a whole number', standingsRowFromJson, { position: '1' }],
  ['retired: expected true or false', squadPlayerFromJson, { id: 7, retired: 'no' }],
  ['foundationDate: expected an object', teamDetailsFromJson, { foundationDate: '1899' }],
  ['id: is missing', nestedUniqueTournamentFromJson, {}],
  ['id: is missing', squadPlayerFromJson, {}],
  ['seasons[0]: expected an object', uniqueTournamentSeasonsFromJson, { seasons: [null, 7] }],
])('fails with "%s"', (message, read, json) => {
  expect(() => read(json)).toThrow(message)
})

it('ignores, in each family, the keys of the others', () => {
  const odd = { fullName: 1, deceased: 1, hasPerformanceGraphFeature: 1, venue: 1, id: 7 }
  expect(teamFromJson(odd).id).toBe(7)
  expect(playerFromJson(odd).id).toBe(7)
  expect(nestedUniqueTournamentFromJson(odd).id).toBe(7)
  expect(() => teamDetailsFromJson(odd)).toThrow()
})

it('takes a date that can not be for an unknown one', () => {
  const dates = [0, 1, -1e9, 1e14, -1e14]
  const kickOffs = dates.map((startTimestamp) => eventFromJson({ id: 7, startTimestamp }))
  expect(kickOffs.map((event) => event.startTimestamp)).toEqual([null, 1, -1e9, null, null])
  const players = dates.map((dateOfBirthTimestamp) => playerFromJson({ dateOfBirthTimestamp }))
  expect(players.map((player) => player.dateOfBirthTimestamp)).toEqual([0, 1, -1e9, null, null])
})

it('reads missing lists as empty and everything else that is missing as null', () => {
  expect(seasonInfoFromJson({ goals: null })).toEqual({
    goals: null,
    homeTeamWins: null,
    awayTeamWins: null,
    draws: null,
    yellowCards: null,
    redCards: null,
    newcomersUpperDivision: [],
    newcomersLowerDivision: [],
    id: null,
  })
})

describe('the parts of a reader', () => {
  it('take numbers as JSON has them', () => {
    expect(keyOf(JSON.parse('{"id": 7.0}'), 'id', integer)).toBe(7)
    expect(keyOf(JSON.parse('{"rating": 7}'), 'rating', real)).toBe(7)
    expect(() => real(JSON.parse('1e999'))).toThrow('expected a number')
  })

  it('say where in an answer the bad value is', () => {
    const body = { events: [{ id: 2, awayTeam: { id: 1.5 } }, {}], byTeam: { 17: [{}] } }
    expect(() => keyOf(body, 'events', listOf(eventFromJson))).toThrow(
      'events[0].awayTeam.id: expected a whole number',
    )
    expect(() => keyOf(body, 'byTeam', mapOf(listOf(eventFromJson)))).toThrow(
      'byTeam.17[0].id: is missing',
    )
    expect(() => keyOf(body, 'rows', listOf(eventFromJson))).toThrow('rows: is missing')
  })

  it('leave out what can not be read, and keep the rest', () => {
    const body = { ids: [1, 'two', null, 4], byTeam: { 17: [7], 18: 'none' } }
    expect(keyOf(body, 'ids', listOf(integer))).toEqual([1, 4])
    expect(keyOf(body, 'byTeam', mapOf(listOf(integer)))).toEqual({ 17: [7] })
    expect(keyOf({ ids: [] }, 'ids', listOf(integer))).toEqual([])
  })

  it('read maps of any keys', () => {
    const map = mapOf(integer)(JSON.parse('{"17": 1, "__proto__": 2}'))
    expect(Object.entries(map)).toEqual([
      ['17', 1],
      ['__proto__', 2],
    ])
  })

  it('give exact types', () => {
    expectTypeOf<Event['id']>().toEqualTypeOf<number>()
    expectTypeOf<Event['points']>().toEqualTypeOf<number | null>()
  })
})

describe('writers', () => {
  it('write every key in order, and nothing that was added', () => {
    const player = { ...playerFromJson({ team: { id: 17 } }), note: 'added' }
    const written = playerToJson(player)
    expect(Object.keys(written).join()).toBe(
      'name,firstName,lastName,slug,shortName,team,position,jerseyNumber,height,preferredFoot,' +
        'retired,userCount,id,country,shirtNumber,dateOfBirthTimestamp,contractUntilTimestamp,' +
        'proposedMarketValue,proposedMarketValueRaw',
    )
    expect(written.team).toHaveProperty('teamColors', null)
    expect(written.name).toBeNull()
  })

  it('write what reads back as the same record', () => {
    const tournament = { name: 'Cup', category, uniqueTournament: { id: 8, country: { a: 1 } } }
    const team = teamDetailsFromJson({ id: 17, tournament, foundationDate: { year: 1899 } })
    expect(teamDetailsToJson(team)).toEqual(team)
    expect(teamDetailsToJson(team).foundationDate).toEqual({})
    expect(teamDetailsFromJson(JSON.parse(JSON.stringify(team)))).toEqual(team)
    expect(uniqueTournamentToJson(nestedUniqueTournamentFromJson({ id: 8 })).country).toBeNull()
    expect(seasonToJson({ name: null, year: '23/24', editor: true, id: 1 }).editor).toBe(true)
  })
})
