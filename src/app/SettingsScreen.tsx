import { Switch } from '@base-ui/react/switch'
import { IconBrightness, IconContrast, IconShare } from '@tabler/icons-react'
import type { ReactNode } from 'react'
import { text } from '../l10n/text'
import { share } from '../platform/share'
import { openStorePage, storePageAddress } from '../platform/storePage'
import { showNotice } from '../ui/notice'
import { TeamCrest } from '../ui/Picture'
import { ScreenTitle } from '../ui/ScreenTitle'
import { Scroller } from '../ui/Scroller'
import styles from './SettingsScreen.module.css'
import { changeHighContrast, changeThemeMode, useSettings } from './settings'

const ownTeam = 4781

export default function SettingsScreen() {
  const { themeMode, highContrast } = useSettings()
  return (
    <>
      <ScreenTitle>{text('settings')}</ScreenTitle>
      <Scroller className={styles.screen}>
        <SettingsRow
          title={text('app_theme_title')}
          detail={text('ligth_and_dark')}
          leading={<IconBrightness aria-hidden />}
          onTap={() => changeThemeMode(themeMode === 'light' ? 'dark' : 'light')}
        />
        <div className={styles.row}>
          <IconContrast aria-hidden />
          <label className={styles.texts} htmlFor="high-contrast">
            <span className={styles.title}>High Contrast</span>
            <span className={styles.detail}>Enable a darker dark theme</span>
          </label>
          <Switch.Root
            id="high-contrast"
            className={styles.switch}
            checked={highContrast}
            onCheckedChange={changeHighContrast}
          >
            <Switch.Thumb className={styles.thumb} />
          </Switch.Root>
        </div>
        <SettingsRow
          title={text('share_app')}
          detail={text('share_app_subtitle')}
          leading={<IconShare aria-hidden />}
          onTap={shareAppStoreLink}
        />
        <button type="button" className={`${styles.row} ${styles.rate}`} onClick={openStorePage}>
          <TeamCrest id={ownTeam} size={40} />
          <span className={styles.texts}>
            <span className={styles.title}>{text('review_title01')}</span>
            <span className={styles.detail}>{text('review_subtitle01')}</span>
          </span>
        </button>
      </Scroller>
    </>
  )
}

async function shareAppStoreLink() {
  const outcome = await share(storePageAddress(), 'Verdigrove')
  if (outcome === 'copied') showNotice('Link copied')
  if (outcome === 'failed') showNotice('The link could not be shared')
}

interface SettingsRowProps {
  title: string
  detail: string
  leading: ReactNode
  onTap: () => void
}

const SettingsRow = ({ title, detail, leading, onTap }: SettingsRowProps) => (
  <button type="button" className={styles.row} onClick={onTap}>
    {leading}
    <span className={styles.texts}>
      <span className={styles.title}>{title}</span>
      <span className={styles.detail}>{detail}</span>
    </span>
  </button>
)
