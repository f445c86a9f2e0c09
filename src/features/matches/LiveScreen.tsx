import { ScreenTitle } from '../../ui/ScreenTitle'
import { Scroller } from '../../ui/Scroller'
import { LiveEventsList } from './LiveEventsList'

export default function LiveScreen() {
  return (
    <>
      <ScreenTitle>Live</ScreenTitle>
      <Scroller>
        <LiveEventsList />
      </Scroller>
    </>
  )
}
