import { IconX } from '@tabler/icons-react'
import { useEffect, useRef } from 'react'
import { text } from '#/l10n/text'
import { BackButton } from '#/ui/page/PageHeader'
import styles from './SearchField.module.css'

interface SearchFieldProps {
  value: string
  onChange: (value: string) => void
}

/** The head of the page. */
export function SearchField({ value, onChange }: SearchFieldProps) {
  const field = useRef<HTMLInputElement>(null)
  const focus = () => field.current?.focus({ preventScroll: true })

  // Only when the page opens: who comes back to it wants to read on, without a keyboard over it.
  const isOpened = useRef(false)
  useEffect(() => {
    if (!isOpened.current) focus()
    isOpened.current = true
  }, [])

  return (
    <search className={styles.header}>
      <BackButton />
      <form
        className={styles.form}
        onSubmit={(event) => {
          event.preventDefault()
          field.current?.blur()
        }}
      >
        <input
          ref={field}
          className={styles.field}
          type="search"
          enterKeyHint="search"
          autoComplete="off"
          autoCorrect="off"
          spellCheck={false}
          aria-label={text('search')}
          placeholder={text('Search for leagues, teams, players…')}
          value={value}
          onChange={({ target }) => onChange(target.value)}
        />
        {value && (
          <button
            type="button"
            className={styles.clear}
            aria-label={text('crowdsourcing_clear_all')}
            onClick={() => {
              onChange('')
              focus()
            }}
          >
            <IconX size={20} aria-hidden />
          </button>
        )}
      </form>
    </search>
  )
}
