import { type ReactNode, useLayoutEffect, useRef } from 'react'
import styles from './Sheet.module.css'

interface SheetProps {
  title: string
  onClose: () => void
  /** How much of the screen's height it takes at the most, in per cent. */
  height?: number
  children: ReactNode
}

/** Rises from the foot of the screen over everything else. A tap beside it or on its head closes it. */
export function Sheet({ title, onClose, height = 74, children }: SheetProps) {
  const sheet = useRef<HTMLDialogElement>(null)
  const close = () => sheet.current?.close()
  // Out of sight, an open one would still keep the rest of the app from being used.
  useLayoutEffect(() => {
    const dialog = sheet.current
    dialog?.showModal()
    return () => dialog?.close()
  }, [])
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the escape key closes a dialog by itself
    <dialog
      ref={sheet}
      className={styles.sheet}
      style={{ maxHeight: `${height}dvh` }}
      aria-label={title}
      onClose={onClose}
      onClick={({ target }) => target === sheet.current && close()}
    >
      <button type="button" className={styles.head} onClick={close}>
        <span className={styles.handle} />
        {title}
      </button>
      <div className={styles.content}>{children}</div>
    </dialog>
  )
}
