import { IconCalendarEvent } from '@tabler/icons-react'
import styles from './CalendarButton.module.css'

interface CalendarButtonProps {
  day: string
  /** Null when the user takes the chosen day away. */
  onChoose: (day: string | null) => void
}

/** The device's own calendar under an icon. */
export const CalendarButton = ({ day, onChoose }: CalendarButtonProps) => (
  <span className={styles.button}>
    <IconCalendarEvent aria-hidden />
    <input
      type="date"
      className={styles.date}
      aria-label="Calendar"
      min="2000-01-01"
      max="2100-01-01"
      value={day}
      onClick={({ currentTarget }) => currentTarget.showPicker()}
      onChange={({ currentTarget: { value, validity } }) => {
        if (validity.valid) onChoose(value || null)
      }}
    />
  </span>
)
