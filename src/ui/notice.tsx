import { create } from 'zustand'
import styles from './notice.module.css'

const useNotice = create<{ text: string; timer?: ReturnType<typeof setTimeout> }>(() => ({
  text: '',
}))

/** Tells the user something in passing. */
export function showNotice(text: string): void {
  clearTimeout(useNotice.getState().timer)
  const timer = setTimeout(() => useNotice.setState({ text: '' }), 3000)
  useNotice.setState({ text, timer })
}

/** Where notices show; it stands once in the shell. */
export function Notice() {
  const text = useNotice((state) => state.text)
  return (
    <div className={styles.place} role="status">
      {text && <span className={styles.notice}>{text}</span>}
    </div>
  )
}
