import { IconCalendarEvent } from '@tabler/icons-react'
import { useLayoutEffect, useRef } from 'react'
import { text } from '#/l10n/text'
import styles from './CalendarButton.module.css'

interface CalendarButtonProps {
  day: string
  /** Null when the user takes the chosen day away. */
  onChoose: (day: string | null) => void
}

/** The device's own calendar under an icon. */
export function CalendarButton({ day, onChoose }: CalendarButtonProps) {
  const input = useRef<HTMLInputElement>(null)
  const showDay = () => {
    if (input.current) input.current.value = day
  }

  // As the element's own value it leaves a year alone that is half typed.
  useLayoutEffect(showDay, [day])

  return (
    <span className={styles.button}>
      <IconCalendarEvent aria-hidden />
      <input
        ref={input}
        type="date"
        className={styles.date}
        aria-label={text('menu_calendar')}
        min="2000-01-01"
        max="2100-01-01"
        onClick={({ currentTarget }) => currentTarget.showPicker()}
        onChange={({ currentTarget: { value, validity } }) => {
          if (validity.valid) onChoose(value || null)
        }}
        onBlur={showDay}
      />
    </span>
  )
}
