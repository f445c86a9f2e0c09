import type { Statistics } from '../../data/records/topPlayers'
import { formatDecimals } from '../../l10n/format'
import type { TextKey } from '../../l10n/screenKeys'
import { text } from '../../l10n/text'
import { LabelValue } from '../../ui/LabelValue'
import styles from './SeasonStatistics.module.css'

/** Writes a season's total; null where that takes matches and there were none. */
type Write = (total: number, games: number | undefined) => string | null

const asItIs: Write = String
const perGame =
  (digits: number): Write =>
  (total, games) =>
    games ? formatDecimals(total / games, digits) : null

type Row = [statistic: string, label: TextKey, write: Write]

const sections: { title: () => string; rows: Row[] }[] = [
  {
    title: () => text('matches'),
    rows: [
      ['appearances', 'matches_description', asItIs],
      [
        'minutesPlayed',
        'minutes_per_game',
        (total, games) => (games ? String(Math.trunc(total / games)) : null),
      ],
      ['offsides', 'offsides_per_game', perGame(2)],
    ],
  },
  {
    title: () => text('attacking'),
    rows: [
      ['goals', 'goals', asItIs],
      ['expectedGoals', 'expected_goals', (total) => formatDecimals(total, 2)],
      ['goals', 'goals_per_game', perGame(2)],
      ['totalShots', 'shots_per_game', perGame(2)],
      ['bigChancesMissed', 'big_chances_missed', asItIs],
    ],
  },
  {
    title: () => text('passes'),
    rows: [
      ['assists', 'assists', asItIs],
      ['touches', 'touches_per_game', perGame(1)],
    ],
  },
  {
    title: () => text('defending'),
    rows: [
      ['interceptions', 'interceptions_per_game', perGame(2)],
      ['tackles', 'tackles_per_game', perGame(2)],
      ['ballRecovery', 'football_balls_recovered_per_game', perGame(2)],
      ['penaltyConceded', 'penalties_conceded', asItIs],
    ],
  },
  {
    title: () => text('Cards'),
    rows: [
      ['yellowCards', 'yellow_card', asItIs],
      ['yellowRedCards', 'yellow_red', asItIs],
      ['redCards', 'red_card', asItIs],
    ],
  },
]

/** What a player did in a season. */
export const SeasonStatistics = ({ statistics }: { statistics: Statistics }) =>
  sections.map(({ title, rows }) => (
    <section key={title()} className={styles.section}>
      <h3>{title()}</h3>
      <dl>
        {rows.map(([statistic, label, write]) => {
          const total = statistics[statistic]
          const value = total === undefined ? null : write(total, statistics.appearances)
          return (
            value !== null && (
              <LabelValue key={label} label={text(label)}>
                {value}
              </LabelValue>
            )
          )
        })}
      </dl>
    </section>
  ))
