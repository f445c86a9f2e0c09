import { IconArrowRight } from '@tabler/icons-react'
import type { TeamDetails } from '#/data/records/team'
import { teamDetails } from '#/data/team'
import { formatDay, formatWhole } from '#/l10n/format'
import { text } from '#/l10n/text'
import { categoryName } from '#/ui/CategoryLine'
import { LabelValue } from '#/ui/LabelValue'
import { OptionalCard } from '#/ui/OptionalCard'
import { PageLink } from '#/ui/PageLink'
import { CountryFlag, TeamCrest } from '#/ui/Picture'
import styles from './InfoCard.module.css'

/** Where a team is at home, since when, and who coaches it. */
export const InfoCard = ({ id }: { id: number }) => (
  <OptionalCard query={teamDetails(id)} title={text('info')} height="235px" className={styles.card}>
    {({ foundationDateTimestamp, country, venue, manager }) => (
      <>
        <TeamCrest id={id} size={80} className={styles.crest} />
        <dl>
          <LabelValue label={text('foundation_date')}>
            {formatDay(foundationDateTimestamp, 'yyyy-MM-dd')}
          </LabelValue>
          <LabelValue label={text('country')}>
            <CountryFlag alpha2={country?.alpha2} size={20} />
            {countryName(country)}
          </LabelValue>
          <LabelValue label={text('stadium')}>{venue?.stadium?.name ?? '-'}</LabelValue>
          <LabelValue label={text('capacity')}>
            {venue?.stadium?.capacity == null ? '-' : formatWhole(venue.stadium.capacity)}
          </LabelValue>
          <LabelValue label={text('location')}>
            {venue?.city?.name ?? '-'}, {countryName(venue?.country)}
          </LabelValue>
          {manager?.name && <Coach manager={manager} />}
        </dl>
      </>
    )}
  </OptionalCard>
)

const countryName = (country: TeamDetails['country'] | undefined) =>
  categoryName(country && { ...country, flag: null })

const Coach = ({ manager }: { manager: NonNullable<TeamDetails['manager']> }) => (
  <LabelValue label={text('coach')}>
    <PageLink page="manager" id={manager.id} name={manager.name} className={styles.coach}>
      <CountryFlag alpha2={manager.country?.alpha2} size={20} />
      {manager.name}
      <IconArrowRight size={15} aria-hidden />
    </PageLink>
  </LabelValue>
)
