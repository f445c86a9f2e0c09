import { IconChevronDown } from '@tabler/icons-react'
import type { KeyboardEvent, ReactNode } from 'react'
import { text } from '#/l10n/text'
import { useOverlay } from '#/navigation/overlay'
import styles from './Picker.module.css'
import { Sheet } from './Sheet'

interface PickerProps<T> {
  /** What is chosen, for the sheet's head and for those who listen. */
  label: string
  options: readonly T[]
  chosen: T | undefined
  onChoose: (option: T) => void
  /** Draws an option in the sheet. */
  draw: (option: T) => ReactNode
  className?: string | undefined
  /** The closed picker; without it, the chosen option as in the sheet. */
  children?: ReactNode
}

/** One out of many: a button that shows the choice and opens a sheet with all options. */
export function Picker<T>(props: PickerProps<T>) {
  const { label, options, chosen, onChoose, draw, className = '', children } = props
  const sheet = useOverlay()
  return (
    <>
      <button
        type="button"
        className={`${styles.picker} ${className}`}
        aria-haspopup="dialog"
        title={label}
        disabled={!options.length}
        onClick={sheet.open}
      >
        <span className={styles.chosen}>
          {children ?? (chosen === undefined ? '- -' : draw(chosen))}
        </span>
        <IconChevronDown className={styles.arrow} aria-hidden />
      </button>
      {sheet.isOpen && (
        <Sheet overlay={sheet} title={label} height={65}>
          {/* biome-ignore lint/a11y/noStaticElementInteractions: the arrows only move the focus */}
          <div onKeyDown={moveFocus}>
            {options.map((option, index) => (
              <button
                key={index}
                type="button"
                className={styles.option}
                aria-current={option === chosen || undefined}
                ref={option === chosen ? openHere : undefined}
                onClick={() => {
                  sheet.close()
                  if (option !== chosen) onChoose(option)
                }}
              >
                {draw(option)}
              </button>
            ))}
          </div>
          <button type="button" className={styles.cancel} onClick={sheet.close}>
            {text('cancel')}
          </button>
        </Sheet>
      )}
    </>
  )
}

/** A dialog heeds the attribute, which React doesn't write: the sheet opens at the present choice. */
const openHere = (option: HTMLButtonElement | null) => option?.setAttribute('autofocus', '')

function moveFocus(event: KeyboardEvent<HTMLElement>) {
  const step = { ArrowDown: 1, ArrowUp: -1 }[event.key]
  if (!step) return
  event.preventDefault()
  const options = [...event.currentTarget.querySelectorAll('button')]
  const index = options.indexOf(document.activeElement as HTMLButtonElement)
  options[Math.min(options.length - 1, Math.max(0, index + step))]?.focus()
}
