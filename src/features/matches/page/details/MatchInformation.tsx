import { IconDeviceTv } from '@tabler/icons-react'
import { useQuery } from '@tanstack/react-query'
import type { Event } from '#/data/records/event'
import { tvChannels } from '#/data/tvChannels'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { Card } from '#/ui/Card'
import { LabelValue } from '#/ui/LabelValue'
import { startText } from '#/ui/match/matchTexts'
import { OptionalPart } from '#/ui/OptionalPart'
import { CountryFlag } from '#/ui/Picture'

/** Where and when the match is, who leads it, and who shows it. */
export function MatchInformation({ event }: { event: Event }) {
  const { venue, referee } = event
  const tvLabel = (
    <>
      <IconDeviceTv size={18} aria-hidden /> {text('tv_channels')}
    </>
  )
  return (
    <Card title={text('info')}>
      <dl>
        <OptionalPart
          query={useQuery(tvChannels(event))}
          placeholder={<LabelValue label={tvLabel} />}
        >
          {(channels) =>
            channels.length > 0 && <LabelValue label={tvLabel}>{channels.join(' / ')}</LabelValue>
          }
        </OptionalPart>
        <LabelValue label={text('date_and_time')}>
          {startText(event, 'EEEE,  dd/MM/yyyy  HH:mm')}
        </LabelValue>
        <LabelValue label={text('venue')}>{venue?.stadium?.name ?? '-'}</LabelValue>
        <LabelValue label={text('location')}>
          <CountryFlag alpha2={venue?.country?.alpha2} size={20} />
          {venue?.city?.name ?? '-'}, {translated(venue?.country?.name)}
        </LabelValue>
        <LabelValue label={text('referee')}>
          <CountryFlag alpha2={referee?.country?.alpha2} size={20} />
          {referee?.name ?? '-'}
        </LabelValue>
      </dl>
    </Card>
  )
}
