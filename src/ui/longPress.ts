import { useRef } from 'react'

const longEnough = 500

/**
 * Handlers for an element that answers a long press, and what stands for it where there is a mouse
 * or a keyboard: the secondary button, the menu key. The tap that would follow is dropped.
 */
export function useLongPress(onLongPress: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isDone = useRef(false)
  const release = () => clearTimeout(timer.current)
  const begin = () => {
    release()
    isDone.current = false
  }
  const act = () => {
    release()
    if (!isDone.current) onLongPress()
    isDone.current = true
  }
  return {
    onPointerDown: () => {
      begin()
      timer.current = setTimeout(act, longEnough)
    },
    onPointerUp: release,
    onPointerLeave: release,
    onPointerCancel: release,
    onKeyDown: begin,
    onContextMenu: (event: React.MouseEvent) => {
      event.preventDefault()
      act()
    },
    onClickCapture: (event: React.MouseEvent) => {
      if (!isDone.current) return
      event.stopPropagation()
      event.preventDefault()
    },
  }
}
