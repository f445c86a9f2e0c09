/*
 * Draws a labelled switch whose state belongs to the parent: a tap only reports the wanted value
 * through the callback, and the knob moves when the parent passes a new one back.
 */
import { Switch } from '@base-ui/react/switch'
import { IconBroadcast } from '@tabler/icons-react'
import { text } from '#/l10n/text'
import styles from './LiveOnlyToggle.module.css'

interface LiveOnlyToggleProps {
  isOn: boolean
  onChange: (isOn: boolean) => void
}

/** On exactly when only live matches show. */
export const LiveOnlyToggle = ({ isOn, onChange }: LiveOnlyToggleProps) => (
  <Switch.Root className={styles.toggle} checked={isOn} onCheckedChange={onChange}>
    <span className={styles.track}>
      <span className={styles.label}>{text('LIVE')}</span>
      <Switch.Thumb className={styles.knob}>
        <IconBroadcast aria-hidden />
      </Switch.Thumb>
    </span>
  </Switch.Root>
)
