import { type ReactNode, useState } from 'react'
import styles from './Happened.module.css'

interface HappenedProps {
  /**
   * Tells one state from the next, such as the number of goals. Null: it has not happened;
   * undefined: nobody knows yet.
   */
  sign: string | number | null | undefined
  className?: string | undefined
  children: ReactNode
}

/** A sign of what a player did. One that comes while he is looked at catches the eye. */
export function Happened({ sign, className = '', children }: HappenedProps) {
  const [first, setFirst] = useState(sign)
  if (first === undefined && sign !== undefined) setFirst(sign)
  if (!sign) return null
  return (
    <span key={sign} className={`${className} ${sign === first ? '' : styles.new}`}>
      {children}
    </span>
  )
}
