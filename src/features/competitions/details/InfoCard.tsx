import cup from '#/assets/cup.svg'
import { type Competition, competitionDetails } from '#/data/competition'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { CategoryLine } from '#/ui/CategoryLine'
import { CountryLine } from '#/ui/CountryLine'
import { OptionalCard } from '#/ui/OptionalCard'
import { PageLink } from '#/ui/PageLink'
import { CompetitionLogo, TeamCrest } from '#/ui/Picture'
import { RoundLogo } from '#/ui/RoundLogo'
import styles from './InfoCard.module.css'
import { SeasonBar } from './SeasonBar'

interface InfoCardProps {
  id: number
  /** The competition only tells the dates of its newest season. */
  isNewestSeason: boolean
}

/** What a competition is, how far its season has come, and who has won it. */
export const InfoCard = ({ id, isNewestSeason }: InfoCardProps) => (
  <OptionalCard query={competitionDetails(id)} title={text('info')} height="154px">
    {(competition) => (
      <>
        <div className={styles.competition}>
          <RoundLogo size={42}>
            <CompetitionLogo id={id} size={30} />
          </RoundLogo>
          <div>
            <p className={styles.name}>{competition.name ?? '-'}</p>
            <CategoryLine category={competition.category} className={styles.country} />
          </div>
        </div>
        {isNewestSeason && (
          <SeasonBar start={competition.startDateTimestamp} end={competition.endDateTimestamp} />
        )}
        <Winners competition={competition} />
      </>
    )}
  </OptionalCard>
)

function Winners({ competition }: { competition: Competition }) {
  const { titleHolder, titleHolderTitles, mostTitlesTeams, mostTitles } = competition
  const [record] = mostTitlesTeams
  if (!titleHolder?.name || !record?.name) return null
  return (
    <div className={styles.winners}>
      <Winner team={titleHolder} label={text('Last winner:')} titles={titleHolderTitles} />
      <Winner team={record} label={text('Top winner:')} titles={mostTitles} />
    </div>
  )
}

interface WinnerProps {
  team: NonNullable<Competition['titleHolder']>
  label: string
  titles: number | null
}

const Winner = ({ team, label, titles }: WinnerProps) => (
  <PageLink page="team" id={team.id} name={team.name} className={styles.winner}>
    <RoundLogo size={42}>
      <TeamCrest id={team.id} size={30} />
    </RoundLogo>
    <span className={styles.who}>
      <span className={styles.team} dir="auto">
        {translated(team.name)}
      </span>
      <CountryLine country={team.country} />
      <span className={styles.titles}>
        <bdi>{label}</bdi>
        <span className={styles.cups}>
          <img src={cup} width={16} height={16} alt="" />
          <b>{titles ?? '-'}</b>
        </span>
      </span>
    </span>
  </PageLink>
)
