import { useEffect, useState } from 'react'
import { useIsOnline } from './useIsOnline'

interface OutsidePictureProps {
  src: string
  className?: string | undefined
}

/** A picture that some other site has; where it can't be had, what lies under it shows. */
export function OutsidePicture({ src, className }: OutsidePictureProps) {
  const [isBroken, setBroken] = useState(false)
  const isOnline = useIsOnline()
  // What was lost with the line is asked for again when that is back.
  useEffect(() => {
    if (isOnline) setBroken(false)
  }, [isOnline])
  if (isBroken) return null
  return (
    <img
      className={className}
      src={src}
      alt=""
      loading="lazy"
      decoding="async"
      draggable={false}
      onError={() => setBroken(true)}
    />
  )
}
