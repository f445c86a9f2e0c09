import type { ReactNode } from 'react'
import type { Tournament, UniqueTournament } from '#/data/records/competition'
import type { StatisticsSeason } from '#/data/records/season'
import { text } from '#/l10n/text'
import { Card } from './Card'
import { NoDataView } from './NoDataView'
import { Picker } from './Picker'
import { CompetitionLogo } from './Picture'
import styles from './SeasonSelector.module.css'

/** A season in several stages is there once for each of them. */
type Season = StatisticsSeason & { tournament?: Tournament | null }

/** A competition with those of its seasons about which there is something to show. */
interface CompetitionSeasons<Each extends Season> {
  uniqueTournament: UniqueTournament | null
  seasons: readonly Each[]
}

/** What was chosen; it may hold for several lists, also where one lacks it. */
export interface SeasonChoice {
  competitionId: number | null
  season: Season | undefined
}

const idOf = ({ uniqueTournament }: CompetitionSeasons<Season>) => uniqueTournament?.id ?? null

/**
 * The season in a list that is most like the chosen one, else the first. Lists may know one season
 * by two ids, and only some know its stages.
 */
function likeChosen<Each extends Season>(seasons: readonly Each[], chosen: Season | undefined) {
  const ofYear = seasons.filter(({ year }) => year === chosen?.year)
  const same = ofYear.filter(({ id }) => id === chosen?.id)
  const ofStage = same.find(({ tournament }) => tournament?.id === chosen?.tournament?.id)
  return ofStage ?? same[0] ?? ofYear[0] ?? seasons[0]
}

interface SeasonSelectorProps<Each extends Season> {
  competitions: readonly CompetitionSeasons<Each>[]
  choice: SeasonChoice | undefined
  onChoose: (choice: SeasonChoice) => void
  /** Draws what there is to show of the chosen season. */
  children: (competitionId: number | null, season: Each | undefined) => ReactNode
}

/** Chooses a competition and one of its seasons, over what is shown of that. */
export function SeasonSelector<Each extends Season>(props: SeasonSelectorProps<Each>) {
  const { competitions, choice, onChoose, children } = props
  const competition =
    competitions.find((each) => idOf(each) === choice?.competitionId) ?? competitions[0]
  if (!competition) return <NoDataView />
  const { seasons } = competition
  const competitionId = idOf(competition)
  const season = likeChosen(seasons, choice?.season)
  return (
    <>
      <Card className={styles.selector}>
        <Picker
          label={text('competition')}
          options={competitions}
          chosen={competition}
          onChoose={(chosen) =>
            onChoose({ competitionId: idOf(chosen), season: chosen.seasons[0] })
          }
          draw={({ uniqueTournament }) => <Competition of={uniqueTournament} />}
          className={styles.competition}
        />
        <Picker
          label={text('season')}
          options={seasons}
          chosen={season}
          onChoose={(chosen) => onChoose({ competitionId, season: chosen })}
          draw={({ year, tournament }) => (
            <>
              {year ?? '-'}
              {seasons.filter((each) => each.year === year).length > 1 && (
                <small>{tournament?.name}</small>
              )}
            </>
          )}
          className={styles.season}
        >
          {season?.year ?? '-'}
        </Picker>
      </Card>
      {children(competitionId, season)}
    </>
  )
}

const Competition = ({ of }: { of: UniqueTournament | null }) => (
  <span className={styles.option}>
    <CompetitionLogo id={of?.id} size={26} />
    <span className={styles.name} dir="auto">
      {of?.name ?? '-'}
    </span>
  </span>
)
