import type { ReactNode } from 'react'
import { openPage } from '../navigation/navigation'
import type { Page } from '../navigation/pages'

interface PageButtonProps {
  page: Extract<Page, { id: number }>['page']
  id: number | null | undefined
  /** The title of the page while it is on its way. */
  name: string | null | undefined
  /** The number of a player, which his page shows at once. */
  shirt?: string | null | undefined
  className?: string | undefined
  children: ReactNode
}

/** Leads to the page of a team, a player or the like. What has no id has no page either. */
export const PageButton = ({ page, id, name, shirt, className, children }: PageButtonProps) => (
  <button
    type="button"
    className={className}
    disabled={id == null}
    onClick={() =>
      id != null && openPage({ page, id, name: name ?? '', shirt: shirt ?? undefined })
    }
  >
    {children}
  </button>
)
