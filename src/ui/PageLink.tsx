import type { ComponentProps, MouseEvent } from 'react'
import { openPage } from '#/navigation/navigation'
import { addressOf, type Page, tabs } from '#/navigation/pages'

interface PageLinkProps extends Omit<ComponentProps<'a'>, 'id'> {
  page: Extract<Page, { id: number }>['page']
  id: number | null | undefined
  /** The title of the page while it is on its way. */
  name: string | null | undefined
  /** The number of a player, which his page shows at once. */
  shirt?: string | null | undefined
  /** Happens with the tap that opens the page. */
  onOpen?: (() => void) | undefined
}

/** Leads to the page of a team, a player or the like. What has no id has no page either. */
export function PageLink({ page, id, name, shirt, onOpen, ...rest }: PageLinkProps) {
  if (id == null) return <a {...rest} />
  const place = { page, id, name: name ?? '', shirt: shirt ?? undefined }
  const open = (event: MouseEvent) => {
    // The browser opens a new tab or window, or saves what is there.
    if (event.ctrlKey || event.metaKey || event.shiftKey || event.altKey) return
    event.preventDefault()
    onOpen?.()
    openPage(place)
  }
  return (
    <a
      {...rest}
      href={addressOf({ tab: tabs[0], page: place })}
      draggable={false}
      onClick={open}
      onContextMenu={callNoMenu}
    />
  )
}

/** A long touch does nothing, as on a button. With a mouse or a key, the browser's menu copies the address. */
function callNoMenu(event: MouseEvent) {
  if ((event.nativeEvent as PointerEvent).pointerType === 'touch') event.preventDefault()
}
