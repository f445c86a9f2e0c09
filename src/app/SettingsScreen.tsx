import { Switch } from '@base-ui/react/switch'
import { IconBrightness, IconContrast, IconShare, type TablerIcon } from '@tabler/icons-react'
import { teamImageUrl } from '#/data/images'
import { text } from '#/l10n/text'
import { share } from '#/platform/share'
import { openStorePage, storePageAddress } from '#/platform/storePage'
import { showNotice } from '#/ui/notice'
import { Picture } from '#/ui/Picture'
import { Scroller } from '#/ui/page/Scroller'
import { ownTeam } from './OwnTeamTab'
import styles from './SettingsScreen.module.css'
import { changeHighContrast, changeThemeMode, useSettings } from './settings'

export default function SettingsScreen() {
  const { themeMode, highContrast } = useSettings()
  return (
    <Scroller>
      <h1 className={styles.heading}>{text('settings')}</h1>
      <SettingsRow
        title={text('app_theme_title')}
        detail={text('ligth_and_dark')}
        Icon={IconBrightness}
        onTap={() => changeThemeMode(themeMode === 'light' ? 'dark' : 'light')}
      />
      <label className={styles.row} htmlFor="high-contrast">
        <IconContrast className={styles.icon} aria-hidden />
        <Texts title={text('High Contrast')} detail={text('Enable a darker dark theme')} />
        <Switch.Root
          id="high-contrast"
          className={styles.switch}
          checked={highContrast}
          onCheckedChange={changeHighContrast}
        >
          <Switch.Thumb className={styles.thumb} />
        </Switch.Root>
      </label>
      <SettingsRow
        title={text('share_app')}
        detail={text('share_app_subtitle')}
        Icon={IconShare}
        onTap={shareAppStoreLink}
      />
      <button type="button" className={`${styles.row} ${styles.rate}`} onClick={openStorePage}>
        <Picture
          className={styles.crest}
          src={teamImageUrl(ownTeam.id)}
          size={40}
          placeholder="team"
          round
        />
        <Texts title={text('review_title01')} detail={text('review_subtitle01')} />
      </button>
    </Scroller>
  )
}

async function shareAppStoreLink() {
  const outcome = await share(storePageAddress(), 'Verdigrove')
  if (outcome === 'copied') showNotice(text('Link copied'))
  if (outcome === 'failed') showNotice(text('The link could not be shared'))
}

interface TextsProps {
  title: string
  detail: string
}

const Texts = ({ title, detail }: TextsProps) => (
  <span className={styles.texts}>
    <span className={styles.title}>{title}</span>
    <span className={styles.detail}>{detail}</span>
  </span>
)

interface SettingsRowProps extends TextsProps {
  Icon: TablerIcon
  onTap: () => void
}

const SettingsRow = ({ Icon, onTap, ...texts }: SettingsRowProps) => (
  <button type="button" className={styles.row} onClick={onTap}>
    <Icon className={styles.icon} aria-hidden />
    <Texts {...texts} />
  </button>
)
