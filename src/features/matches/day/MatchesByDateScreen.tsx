import { addDays } from 'date-fns/addDays'
import { parseISO } from 'date-fns/parseISO'
import { Activity, useState } from 'react'
import { dayOf } from '../../../data/dayCategories'
import { formatDate } from '../../../l10n/format'
import { text } from '../../../l10n/text'
import { useClock } from '../../../ui/clock'
import { Scroller } from '../../../ui/Scroller'
import { SwipeTabs } from '../../../ui/SwipeTabs'
import { LiveEventsList } from '../LiveEventsList'
import { CalendarButton } from './CalendarButton'
import { DayCategoriesList } from './DayCategoriesList'
import { LiveOnlyToggle } from './LiveOnlyToggle'
import styles from './MatchesByDateScreen.module.css'

/** Four days before the chosen one, itself, and four after it. */
const offsets = [-4, -3, -2, -1, 0, 1, 2, 3, 4]
const centre = 4

/** The matches of a day in the middle of nine; of today, all or only those that run now. */
export function MatchesByDateScreen() {
  const today = useClock(dayOf)
  // Nothing chosen means today, also after midnight.
  const [chosenDay, chooseDay] = useState<string | null>(null)
  const [wantsLive, setWantsLive] = useState(false)
  const [selected, select] = useState(centre)
  const middleDay = chosenDay ?? today
  const showsLive = wantsLive && middleDay === today

  const dayList = (day: string) => <DayCategoriesList key={day} day={day} />
  const tabs = offsets.map((offset) => {
    const date = addDays(parseISO(middleDay), offset)
    const day = dayOf(date)
    const isMiddle = offset === 0
    return {
      key: String(offset),
      label: isMiddle && day === today ? `  ${text('today')}  ` : formatDate(date, 'EEE, dd MMM'),
      content: isMiddle ? (
        <>
          <Activity mode={day === today && !showsLive ? 'visible' : 'hidden'}>
            <div className={styles.switched}>{dayList(today)}</div>
          </Activity>
          {showsLive && (
            <div className={styles.switched}>
              <Scroller>
                <LiveEventsList />
              </Scroller>
            </div>
          )}
          {day !== today && dayList(day)}
        </>
      ) : (
        dayList(day)
      ),
    }
  })

  const goTo = (day: string | null) => {
    chooseDay(day === today ? null : day)
    select(centre)
  }
  const isLiveOnly = showsLive && selected === centre
  return (
    <SwipeTabs
      name={text('today')}
      tabs={tabs}
      selected={selected}
      onSelect={select}
      tools={
        <>
          <LiveOnlyToggle
            isOn={isLiveOnly}
            onChange={(isOn) => {
              setWantsLive(isOn)
              goTo(null)
            }}
          />
          <CalendarButton day={middleDay} onChoose={goTo} />
        </>
      }
    />
  )
}
