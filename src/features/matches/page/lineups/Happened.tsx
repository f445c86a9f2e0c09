import { type ReactNode, useState } from 'react'
import styles from './Happened.module.css'

interface HappenedProps {
  /** Tells one state from the next, such as the number of goals; nothing shows without it. */
  sign: string | number | null | undefined
  className?: string | undefined
  children: ReactNode
}

/** A sign of what a player did. One that comes while he is looked at catches the eye. */
export function Happened({ sign, className = '', children }: HappenedProps) {
  const [first] = useState(sign)
  if (!sign) return null
  return (
    <span key={sign} className={`${className} ${sign === first ? '' : styles.new}`}>
      {children}
    </span>
  )
}
