import { Switch } from '@base-ui/react/switch'
import { IconBroadcast } from '@tabler/icons-react'
import { fixed } from '../../../l10n/fixedTexts'
import styles from './LiveOnlyToggle.module.css'

interface LiveOnlyToggleProps {
  isOn: boolean
  onChange: (isOn: boolean) => void
}

/** On exactly when only live matches show. */
export const LiveOnlyToggle = ({ isOn, onChange }: LiveOnlyToggleProps) => (
  <Switch.Root className={styles.toggle} checked={isOn} onCheckedChange={onChange}>
    <span className={styles.track}>
      <span className={styles.label}>{fixed.live}</span>
      <Switch.Thumb className={styles.knob}>
        <IconBroadcast aria-hidden />
      </Switch.Thumb>
    </span>
  </Switch.Root>
)
