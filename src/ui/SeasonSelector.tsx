import type { UniqueTournament } from '../data/records/competition'
import type { StatisticsSeason } from '../data/records/season'
import { text } from '../l10n/text'
import { Card } from './Card'
import { Picker } from './Picker'
import { CompetitionLogo } from './Picture'
import styles from './SeasonSelector.module.css'

/** A competition with those of its seasons about which there is something to show. */
export interface CompetitionSeasons<Season extends StatisticsSeason = StatisticsSeason> {
  uniqueTournament: UniqueTournament | null
  seasons: readonly Season[]
}

/** What was chosen; it may hold for several lists, also where one lacks it. */
export interface SeasonChoice {
  competitionId: number | null
  seasonId: number | null
  year: string | null
}

const idOf = ({ uniqueTournament }: CompetitionSeasons) => uniqueTournament?.id ?? null

/**
 * The chosen competition and season in a list. Lists may know one season by two ids: then its year
 * tells. Where nothing fits, the first stands.
 */
export function chosenIn<Season extends StatisticsSeason>(
  competitions: readonly CompetitionSeasons<Season>[],
  choice: SeasonChoice | undefined,
) {
  const competition =
    competitions.find((each) => idOf(each) === choice?.competitionId) ?? competitions[0]
  const ofYear = competition?.seasons.filter(({ year }) => year === choice?.year) ?? []
  const season =
    ofYear.find(({ id }) => id === choice?.seasonId) ?? ofYear[0] ?? competition?.seasons[0]
  return { competition, season }
}

interface SeasonSelectorProps {
  competitions: readonly CompetitionSeasons[]
  choice: SeasonChoice | undefined
  onChoose: (choice: SeasonChoice) => void
}

/** Chooses a competition and one of its seasons. */
export function SeasonSelector({ competitions, choice, onChoose }: SeasonSelectorProps) {
  const { competition, season } = chosenIn(competitions, choice)
  const choose = (
    of: CompetitionSeasons,
    { id, year } = of.seasons[0] ?? { id: null, year: null },
  ) => onChoose({ competitionId: idOf(of), seasonId: id, year })
  return (
    <Card className={styles.selector}>
      <Picker
        label={text('competition')}
        options={competitions}
        chosen={competition}
        onChoose={(chosen) => choose(chosen)}
        draw={({ uniqueTournament }) => <Competition of={uniqueTournament} />}
        className={styles.competition}
      />
      <Picker
        label={text('season')}
        options={competition?.seasons ?? []}
        chosen={season}
        onChoose={(chosen) => competition && choose(competition, chosen)}
        draw={({ year }) => year ?? '-'}
        className={styles.season}
      />
    </Card>
  )
}

const Competition = ({ of }: { of: UniqueTournament | null }) => (
  <span className={styles.name}>
    <CompetitionLogo id={of?.id} size={26} />
    <span>{of?.name ?? '-'}</span>
  </span>
)
