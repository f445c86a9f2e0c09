import type { Figures, FiguresOfBoth } from '../world/figures'

/** Gets the figures of a side and those of its opponent. */
export type Value = (own: Figures, other: Figures) => number

const onTarget: Value = ({ goals, ownGoalsOfOthers, savedShots }) =>
  goals - ownGoalsOfOthers + savedShots
export const shots: Value = (own, other) =>
  onTarget(own, other) + own.missedShots + own.blockedShots

export const shotsInsideBox: Value = (own, other) => Math.ceil(shots(own, other) * 0.6)
export const shotsOutsideBox: Value = (own, other) => Math.floor(shots(own, other) * 0.4)

/** By group, then by name; the app looks for these names. */
const items: Record<string, Record<string, Value>> = {
  Match: {
    'Ball possession': ({ possession }) => possession,
    'Big chances': ({ bigChances }) => bigChances,
    'Big chances missed': ({ missedChances }) => missedChances,
    'Corner kicks': ({ corners }) => corners,
    Fouls: ({ fouls }) => fouls,
    Offsides: ({ offsides }) => offsides,
    'Free kick': (_, { fouls, offsides }) => fouls + offsides,
    'Yellow cards': ({ yellowCards }) => yellowCards,
    'Red cards': ({ redCards }) => redCards,
  },
  Shots: {
    'Total shots': shots,
    'Shots on target': onTarget,
    'Shots off target': ({ missedShots }) => missedShots,
    'Blocked shots': ({ blockedShots }) => blockedShots,
  },
  TVData: {
    'Throw-ins': ({ throwIns }) => throwIns,
    'Goal kicks': ({ goalKicks }) => goalKicks,
    'Goalkeeper saves': (_, { savedShots }) => savedShots,
  },
  'Shots extra': {
    'Hit woodwork': ({ woodwork }) => woodwork,
    'Shots inside box': shotsInsideBox,
    'Shots outside box': shotsOutsideBox,
  },
  Passes: {
    Passes: ({ passes }) => passes,
    'Accurate passes': ({ accuratePasses }) => accuratePasses,
    'Long balls': ({ longBalls }) => longBalls,
    Crosses: ({ crosses }) => crosses,
  },
  Duels: {
    'Duels won': ({ duelsWon }) => duelsWon,
    'Aerials won': ({ aerialsWon }) => aerialsWon,
    Dribbles: ({ dribbles }) => dribbles,
  },
  Defending: {
    Tackles: ({ tackles }) => tackles,
    Interceptions: ({ interceptions }) => interceptions,
    Clearances: ({ clearances }) => clearances,
  },
}

const textOf = (name: string, value: number) =>
  name === 'Ball possession' ? `${value}%` : `${value}`

const expectedGoals = (own: Figures, other: Figures) =>
  (own.goals * 0.35 + shots(own, other) * 0.07).toFixed(2)

/** The figures of a match, or of one half of it. */
export const statisticsOf = (period: string, { home, away }: FiguresOfBoth) => ({
  period,
  groups: [
    {
      groupName: 'Expected',
      statisticsItems: [
        {
          name: 'Expected goals',
          home: expectedGoals(home, away),
          away: expectedGoals(away, home),
        },
      ],
    },
    ...Object.entries(items).map(([groupName, values]) => ({
      groupName,
      statisticsItems: Object.entries(values).map(([name, value]) => {
        const [homeValue, awayValue] = [value(home, away), value(away, home)]
        return {
          name,
          home: textOf(name, homeValue),
          away: textOf(name, awayValue),
          homeValue,
          awayValue,
        }
      }),
    })),
  ],
})
