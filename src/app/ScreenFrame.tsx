import type { ReactNode } from 'react'
import { startAgain } from '#/platform/startAgain'
import { ErrorRetryView } from '#/ui/ErrorRetryView'
import { Guard } from '#/ui/Guard'

interface ScreenFrameProps {
  /** Stands over what shows in place of the screen. */
  header?: ReactNode
  children: ReactNode
}

/** Stands around each tab's root and each page: a fault in it leaves the rest of the app alone. */
export const ScreenFrame = ({ header, children }: ScreenFrameProps) => (
  <Guard
    fallback={
      <>
        {header}
        <ErrorRetryView onRetry={startAgain} />
      </>
    }
  >
    {children}
  </Guard>
)
