import type { Statistics } from '#/data/records/statistics'
import type { TextKey } from '#/l10n/screenKeys'
import { text } from '#/l10n/text'
import { LabelValue } from '#/ui/LabelValue'
import {
  missing,
  perMatch,
  perMatchWith,
  rounded,
  total,
  type WriteStatistic,
} from '#/ui/statisticTexts'
import styles from './SeasonStatistics.module.css'

/** A minute counts when it was played to its end. */
const wholeMinutes: WriteStatistic = ({ minutesPlayed, appearances }) =>
  minutesPlayed !== undefined && appearances
    ? String(Math.trunc(minutesPlayed / appearances))
    : missing

type Row = [statistic: string, label: TextKey, write: WriteStatistic]

const sections: { title: () => string; rows: Row[] }[] = [
  {
    title: () => text('matches'),
    rows: [
      ['appearances', 'matches_description', total],
      ['minutesPlayed', 'minutes_per_game', wholeMinutes],
      ['offsides', 'offsides_per_game', perMatchWith(2)],
    ],
  },
  {
    title: () => text('attacking'),
    rows: [
      ['goals', 'goals', total],
      ['expectedGoals', 'expected_goals', rounded(2)],
      ['goals', 'goals_per_game', perMatchWith(2)],
      ['totalShots', 'shots_per_game', perMatchWith(2)],
      ['bigChancesMissed', 'big_chances_missed', total],
    ],
  },
  {
    title: () => text('passes'),
    rows: [
      ['assists', 'assists', total],
      ['touches', 'touches_per_game', perMatch],
    ],
  },
  {
    title: () => text('defending'),
    rows: [
      ['interceptions', 'interceptions_per_game', perMatchWith(2)],
      ['tackles', 'tackles_per_game', perMatchWith(2)],
      ['ballRecovery', 'football_balls_recovered_per_game', perMatchWith(2)],
      ['penaltyConceded', 'penalties_conceded', total],
    ],
  },
  {
    title: () => text('Cards'),
    rows: [
      ['yellowCards', 'yellow_card', total],
      ['yellowRedCards', 'yellow_red', total],
      ['redCards', 'red_card', total],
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
          const value = write(statistics, statistic)
          return (
            value !== missing && (
              <LabelValue key={label} label={text(label)}>
                {value}
              </LabelValue>
            )
          )
        })}
      </dl>
    </section>
  ))
