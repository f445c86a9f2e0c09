import { create } from 'zustand'
import styles from './notice.module.css'

interface NoticeLook {
  /** The colour of its border. */
  colour?: string
  /** How long it stays, in milliseconds. */
  time?: number
}

const useNotice = create<{
  text: string
  colour?: string | undefined
  timer?: ReturnType<typeof setTimeout>
}>(() => ({ text: '' }))

/** Tells the user something in passing. */
export function showNotice(text: string, { colour, time = 3000 }: NoticeLook = {}): void {
  clearTimeout(useNotice.getState().timer)
  const timer = setTimeout(() => useNotice.setState({ text: '' }), time)
  useNotice.setState({ text, colour, timer })
}

/** Where notices show; it stands once in the shell. */
export function Notice() {
  const { text, colour } = useNotice()
  return (
    <div className={styles.place} role="status">
      {text && (
        <span className={styles.notice} style={colour ? { border: `2px solid ${colour}` } : {}}>
          {text}
        </span>
      )}
    </div>
  )
}
