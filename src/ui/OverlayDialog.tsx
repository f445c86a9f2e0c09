import { type ReactNode, useLayoutEffect, useRef } from 'react'
import type { Overlay } from '#/navigation/overlay'

interface OverlayDialogProps {
  overlay: Overlay
  /** Its name for those who hear it. */
  label: string
  className: string | undefined
  /** How much of the screen's height it takes at the most, in per cent. */
  maxHeight?: number
  children: ReactNode
}

/**
 * Lies over everything else; a tap beside it closes it. A page that is opened from it would lie
 * under it: until the way back leads here again, it is out of sight, and then it is as it was left.
 */
export function OverlayDialog(props: OverlayDialogProps) {
  const { overlay, label, className, maxHeight, children } = props
  const { isOnTop, close } = overlay
  const dialog = useRef<HTMLDialogElement>(null)
  const comeBack = useRef(() => dialog.current?.showModal())

  useLayoutEffect(() => {
    const element = dialog.current
    if (!element || !isOnTop) return
    comeBack.current()
    return () => {
      const focused = document.activeElement
      const scrolled = [...element.children].map((part) => [part, part.scrollTop] as const)
      element.close()
      const opener = document.activeElement
      comeBack.current = () => {
        // The dialog gives the focus back to where it was when it opened.
        focus(opener)
        element.showModal()
        focus(focused)
        for (const [part, top] of scrolled) part.scrollTop = top
      }
      // It may have gone with the card that it belongs to.
      close()
    }
  }, [isOnTop])

  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the escape key closes a dialog by itself
    <dialog
      ref={dialog}
      className={className}
      style={maxHeight ? { maxHeight: `${maxHeight}dvh` } : undefined}
      aria-label={label}
      onClose={({ currentTarget }) => !currentTarget.open && close()}
      onClick={({ target, currentTarget }) => {
        // While it rises, the second of two quick taps was meant for what lies below.
        const isRising = !!currentTarget.getAnimations().length
        if (target === currentTarget && !isRising) close()
      }}
    >
      {children}
    </dialog>
  )
}

const focus = (element: Element | null) =>
  element instanceof HTMLElement && element.focus({ preventScroll: true })
