/*
 * Sets the list of running matches under a screen title, inside the scroller that the list itself
 * lacks.
 */
import { text } from '../../l10n/text'
import { Scroller } from '../../ui/page/Scroller'
import { ScreenTitle } from '../../ui/ScreenTitle'
import { LiveEventsList } from './LiveEventsList'

export default function LiveScreen() {
  return (
    <>
      <ScreenTitle>{text('live')}</ScreenTitle>
      <Scroller>
        <LiveEventsList />
      </Scroller>
    </>
  )
}
