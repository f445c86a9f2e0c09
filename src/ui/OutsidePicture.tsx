import { useState } from 'react'

interface OutsidePictureProps {
  src: string
  className?: string | undefined
}

/** A picture that some other site has; where it can't be had, what lies under it shows. */
export function OutsidePicture({ src, className }: OutsidePictureProps) {
  const [isBroken, setBroken] = useState(false)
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
