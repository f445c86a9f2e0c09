/*
 * Offers nine neighbouring days as tabs around a middle day, which is either the day chosen in the
 * calendar or the day of arrival. The live switch replaces the middle list with the running
 * matches, but only while no other day is chosen. Switch, calendar and go-to-top all pass through
 * one function that resets the day and the tab together.
 */
import { addDays } from 'date-fns/addDays'
import { parseISO } from 'date-fns/parseISO'
import { Activity, useState } from 'react'
import { dayOf } from '#/data/day'
import { formatDate } from '#/l10n/format'
import { text } from '#/l10n/text'
import { useGoToTop } from '#/navigation/goToTop'
import { useClock } from '#/ui/clock'
import { Scroller } from '#/ui/page/Scroller'
import { SwipeTabs } from '#/ui/page/SwipeTabs'
import { LiveEventsList } from '../LiveEventsList'
import { arrive, useArrivalDay } from './arrivalDay'
import { CalendarButton } from './CalendarButton'
import { DayCategoriesList } from './DayCategoriesList'
import { LiveOnlyToggle } from './LiveOnlyToggle'
import styles from './MatchesByDateScreen.module.css'

/** Four days before the chosen one, itself, and four after it. */
const offsets = [-4, -3, -2, -1, 0, 1, 2, 3, 4]
/**
 * The index of offset 0 in the list above; the two must change together.
 */
const centre = 4

/** The matches of a day in the middle of nine; of today, all or only those that run now. */
export default function MatchesByDateScreen() {
  // Follows the clock past midnight, whereas the arrival day stays until the user comes back or
  // asks for today.
  const today = useClock(dayOf)
  const arrivalDay = useArrivalDay(({ day }) => day)
  // Null stands for today.
  const [chosenDay, chooseDay] = useState<string | null>(null)
  const [wantsLive, setWantsLive] = useState(false)
  const showsLive = wantsLive && chosenDay === null
  const middleDay = chosenDay ?? arrivalDay
  // A selected tab counts only among the days where it was picked. Once the middle day moves, the
  // stored day no longer matches and the centre is selected again, without an effect to reset it.
  const [selection, select] = useState<{ index: number; among: string }>()
  const selected = selection?.among === middleDay ? selection.index : centre

  // The list of the arrival day is hidden rather than unmounted, so its state, such as unfolded
  // rows, survives a look at live matches or another day.
  const middle = (
    <>
      <Activity mode={chosenDay || showsLive ? 'hidden' : 'visible'}>
        <div className={styles.switched}>
          <DayCategoriesList key={arrivalDay} day={arrivalDay} />
        </div>
      </Activity>
      {showsLive && (
        <div className={styles.switched}>
          <Scroller>
            <LiveEventsList />
          </Scroller>
        </div>
      )}
      {chosenDay && <DayCategoriesList key={chosenDay} day={chosenDay} />}
    </>
  )
  // With 1 March of a leap year in the middle, index 0 is 26 February and index 8 is 5 March.
  const days = offsets.map((offset) => dayOf(addDays(parseISO(middleDay), offset)))
  const tabs = days.map((day, index) => ({
    key: String(index),
    label:
      index === centre && day === today
        ? `  ${text('today')}  `
        : formatDate(parseISO(day), 'EEE, dd MMM'),
    content: index === centre ? middle : <DayCategoriesList key={day} day={day} />,
  }))

  // Today picked in the calendar is stored as null, just like a cleared field. Arriving first
  // moves the middle to the present day if midnight has passed. The selection is cleared
  // explicitly, because with an unchanged middle day it would still match and hold the user on a
  // side tab.
  const goTo = (day: string | null) => {
    const isToday = day === null || day === today
    if (isToday) arrive()
    chooseDay(isToday ? null : day)
    select(undefined)
  }
  useGoToTop(() => goTo(null))

  return (
    <SwipeTabs
      name={text('today')}
      tabs={tabs}
      selected={selected}
      onSelect={(index) => select({ index, among: middleDay })}
      tools={
        <>
          <LiveOnlyToggle
            isOn={showsLive && selected === centre}
            onChange={(isOn) => {
              // Live matches exist only in the middle tab of today, so either change of the switch
              // leads back there.
              setWantsLive(isOn)
              goTo(null)
            }}
          />
          <CalendarButton day={days[selected] ?? middleDay} onChoose={goTo} />
        </>
      }
    />
  )
}
