import { expect, test, vi } from 'vitest'
import { incidentFromJson } from '#/data/incidents'
import {
  addedMinutesText,
  linesOf,
  minuteText,
  pictureOf,
  summaryOf,
  timeText,
} from './incidentTexts'

const player = { id: 9, name: 'Robin Hood', shortName: 'R. Hood' }
const manager = { id: 3, name: 'John Little' }

test.each([
  [{ time: 45, addedTime: 2 }, "45' +2"],
  [{ time: 0 }, "0'"],
  [{ time: -5 }, '-'],
  [{}, '-'],
])('the minute of %j is %s', (json, expected) => {
  expect(timeText(incidentFromJson(json))).toBe(expected)
})

test.each([
  [1, '+1 minute added'],
  [0, '+0 minutes added'],
  [4, '+4 minutes added'],
])('%i: %s', (length, expected) => {
  expect(addedMinutesText(incidentFromJson({ length }))).toBe(expected)
})

test.each<[Record<string, unknown>, unknown[]]>([
  [{ incidentType: 'goal', player, assist1: {} }, ['goal', 'Robin Hood', 'Assist: -']],
  [
    { incidentType: 'goal', incidentClass: 'penalty', player: { id: 9 } },
    ['penaltyScored', '-', null],
  ],
  [{ incidentType: 'card', incidentClass: 'yellow', manager }, ['yellowCard', 'John Little', null]],
  [{ incidentType: 'card', playerName: 'Much', reason: 'Foul' }, ['yellowCard', 'Much', 'Foul']],
  [
    { incidentType: 'substitution', playerIn: player },
    ['substitution', 'In: Robin Hood', 'Out: -'],
  ],
  [{ incidentType: 'varDecision' }, ['goalRuledOut', '-', 'Goal ruled out']],
  [{ incidentType: 'varDecision', confirmed: true }, ['goalRuledIn', '-', 'Goal ruled in']],
  [
    { incidentType: 'varDecision', incidentClass: 'goalNotAwarded' },
    ['goalRuledOut', '-', 'Goal ruled out'],
  ],
  [
    { incidentType: 'varDecision', incidentClass: 'penaltyAwarded', confirmed: true },
    ['videoReview', '-', 'VAR'],
  ],
  [
    { incidentType: 'inGamePenalty', incidentClass: 'missed', player, reason: 'Post' },
    ['penaltyMissed', 'Robin Hood', 'Post'],
  ],
  [{ incidentType: 'somethingNew', player }, [undefined, 'Robin Hood', undefined]],
])('%j', (json, expected) => {
  const incident = incidentFromJson(json)
  const [name, note] = linesOf(incident)
  expect([pictureOf(incident), name, note]).toEqual(expected)
})

test('the summary has a line for each scorer and each player sent off', () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {})
  const goal = { incidentType: 'goal', player, time: 10 }
  const card = { incidentType: 'card', time: 50 }
  const incidents = [
    goal,
    { ...goal, player: undefined, time: 20 },
    { ...goal, player: undefined, time: 21, isHome: true },
    { ...goal, isHome: false, time: 22 },
    { ...goal, time: 'soon' },
    { ...goal, time: 30 },
    { ...card, incidentClass: 'yellow', playerName: 'A' },
    { ...card, playerName: 'nobody knows which card' },
    { ...card, incidentClass: 'yellowRed', playerName: 'B', player },
    { ...card, incidentClass: 'red', player, manager },
    { ...card, incidentClass: 'red', manager, time: -5 },
    { ...card, incidentClass: 'red' },
  ].map(incidentFromJson)

  const linesFor = (side: 'home' | 'away') => {
    const { scorers, sentOff } = summaryOf(incidents, side)
    return [...scorers, ...sentOff].map(
      (line) => `${line.name} ${line.incidents.map(minuteText).join(', ')}`,
    )
  }
  expect(linesFor('home')).toEqual([
    "R. Hood 10', 30'",
    "- 20'",
    "- 21'",
    "B 50'",
    "R. Hood 50'",
    'John Little -',
    "- 50'",
  ])
  expect(linesFor('away')).toEqual(["R. Hood 22'"])
})
