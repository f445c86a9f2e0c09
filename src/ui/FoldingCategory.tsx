import { IconChevronRight } from '@tabler/icons-react'
import { type ReactNode, useId, useState } from 'react'
import type { Category } from '#/data/records/competition'
import { CategoryFlag } from './CategoryFlag'
import { categoryName } from './CategoryLine'
import styles from './FoldingCategory.module.css'

interface FoldingCategoryProps {
  category: Pick<Category, 'id' | 'name' | 'alpha2' | 'flag'> | null
  /** Draws what stands at the end of the row; it gets the category's id while that is unfolded. */
  note?: (openId: number | null) => ReactNode
  /** Draws what unfolds below the row. */
  children: (id: number) => ReactNode
}

/** A country or region; a tap unfolds what belongs to it. */
export function FoldingCategory({ category, note, children }: FoldingCategoryProps) {
  const [isOpen, setOpen] = useState(false)
  const body = useId()
  const id = category?.id ?? null
  const openId = isOpen ? id : null
  return (
    <div className={isOpen ? undefined : styles.folded}>
      <button
        type="button"
        className={styles.row}
        aria-expanded={isOpen}
        aria-controls={body}
        disabled={id === null}
        onClick={() => setOpen(!isOpen)}
      >
        <CategoryFlag category={category} size={26} />
        <span className={styles.name}>{categoryName(category)}</span>
        {note?.(openId)}
        <IconChevronRight className={styles.arrow} size={18} aria-hidden />
      </button>
      <div id={body}>{openId !== null && children(openId)}</div>
    </div>
  )
}
