import type { ReactNode } from 'react'
import { openPage } from '#/navigation/navigation'
import type { Page } from '#/navigation/pages'

interface PageButtonProps {
  page: Extract<Page, { id: number }>['page']
  id: number | null | undefined
  /** The title of the page while it is on its way. */
  name: string | null | undefined
  /** The number of a player, which his page shows at once. */
  shirt?: string | null | undefined
  /** Happens with the tap that opens the page. */
  onOpen?: (() => void) | undefined
  className?: string | undefined
  children: ReactNode
}

/** Leads to the page of a team, a player or the like. What has no id has no page either. */
export const PageButton = (props: PageButtonProps) => {
  const { page, id, name, shirt, onOpen, className, children } = props
  const open = () => {
    if (id == null) return
    onOpen?.()
    openPage({ page, id, name: name ?? '', shirt: shirt ?? undefined })
  }
  return (
    <button type="button" className={className} disabled={id == null} onClick={open}>
      {children}
    </button>
  )
}
