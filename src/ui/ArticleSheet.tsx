import { IconX } from '@tabler/icons-react'
import { useQuery } from '@tanstack/react-query'
import { useEffect, useRef, useState } from 'react'
import { allowsFrame } from '../data/frames'
import { text } from '../l10n/text'
import { openWebPage } from '../platform/webPage'
import styles from './ArticleSheet.module.css'
import { BallLoadingView } from './BallLoadingView'
import { closeArticle, useArticle } from './openArticle'

/** Where a page of another site lies over the app; it stands once in the shell. */
export function ArticleSheet() {
  const url = useArticle((article) => article.url)
  return url && <Article key={url} url={url} />
}

function Article({ url }: { url: string }) {
  const sheet = useRef<HTMLDialogElement>(null)
  const [isThere, setThere] = useState(false)
  const { data: isAllowed, isError } = useQuery(allowsFrame(url))
  const isRefused = isAllowed === false || isError

  useEffect(() => sheet.current?.showModal(), [])
  useEffect(stepOver, [])
  useEffect(() => {
    if (!isRefused) return
    openWebPage(url)
    closeArticle()
  }, [isRefused, url])

  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the escape key closes a dialog by itself
    <dialog
      ref={sheet}
      className={styles.sheet}
      aria-label={new URL(url).host}
      onClose={closeArticle}
      onClick={() => sheet.current?.close()}
    >
      <button type="button" className={styles.close} aria-label={text('close')}>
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
    </dialog>
  )
}

/**
 * The way back leads out of the page to what lies below it. Links that are followed inside leave
 * steps of their own in the browser's history, and closing goes back over all of them.
 */
function stepOver() {
  const below = window.navigation?.currentEntry?.key
  history.pushState(history.state, '')
  addEventListener('popstate', closeArticle)
  return () => {
    removeEventListener('popstate', closeArticle)
    if (!below || navigation.currentEntry?.key === below) return
    navigation.traverseTo(below).committed?.catch(() => {})
  }
}

/** What a page may do. One from our own address would reach into the app if it kept its origin. */
function freedomOf(url: string): string {
  const freedom = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox'
  return new URL(url).origin === location.origin ? freedom : `${freedom} allow-same-origin`
}
