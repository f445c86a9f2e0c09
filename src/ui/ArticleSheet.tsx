import { IconX } from '@tabler/icons-react'
import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { allowsFrame } from '#/data/frames'
import { text } from '#/l10n/text'
import { type Overlay, useOverlay } from '#/navigation/overlay'
import { openWebPage } from '#/platform/webPage'
import styles from './ArticleSheet.module.css'
import { BallLoadingView } from './BallLoadingView'
import { OverlayDialog } from './OverlayDialog'
import { article, useArticle } from './openArticle'

/** Where a page of another site lies over the app; it stands once in the shell. */
export function ArticleSheet() {
  const overlay = useOverlay(article)
  const { url } = useArticle()
  return overlay.isOpen && url && <Article key={url} url={url} overlay={overlay} />
}

function Article({ url, overlay }: { url: string; overlay: Overlay }) {
  const [isThere, setThere] = useState(false)
  const { data: isAllowed, isError } = useQuery(allowsFrame(url))
  const isRefused = isAllowed === false || isError

  useEffect(() => {
    if (!isRefused) return
    openWebPage(url)
    overlay.close()
  }, [isRefused, url])

  return (
    <OverlayDialog overlay={overlay} label={new URL(url).host} className={styles.sheet}>
      <button
        type="button"
        className={styles.close}
        aria-label={text('close')}
        onClick={overlay.close}
      >
        <IconX size={28} aria-hidden />
      </button>
      <div className={styles.page}>
        {!isThere && <BallLoadingView />}
        {isAllowed && (
          <iframe
            className={styles.frame}
            src={url}
            title={new URL(url).host}
            sandbox={freedomOf(url)}
            referrerPolicy="no-referrer"
            allowFullScreen
            onLoad={() => setThere(true)}
          />
        )}
      </div>
    </OverlayDialog>
  )
}

/** What a page may do. One from our own address would reach into the app if it kept its origin. */
function freedomOf(url: string): string {
  const freedom = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox'
  return new URL(url).origin === location.origin ? freedom : `${freedom} allow-same-origin`
}
