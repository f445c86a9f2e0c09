import type { ReactNode } from 'react'
import type { Overlay } from '#/navigation/overlay'
import { OverlayDialog } from './OverlayDialog'
import styles from './Sheet.module.css'

interface SheetProps {
  overlay: Overlay
  title: string
  /** How much of the screen's height it takes at the most, in per cent. */
  height?: number
  children: ReactNode
}

/** Rises from the foot of the screen over everything else. A tap beside it or on its head closes it. */
export const Sheet = ({ overlay, title, height = 74, children }: SheetProps) => (
  <OverlayDialog overlay={overlay} label={title} className={styles.sheet} maxHeight={height}>
    <button type="button" className={styles.head} onClick={overlay.close}>
      <span className={styles.handle} />
      {title}
    </button>
    <div className={styles.content}>{children}</div>
  </OverlayDialog>
)
