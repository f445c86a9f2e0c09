import { useLayoutEffect, useRef } from 'react'
import {
  flagImageUrl,
  managerImageUrl,
  playerImageUrl,
  teamImageUrl,
  uniqueTournamentImageUrl,
} from '#/data/images'
import styles from './Picture.module.css'
import { loadPicture, noteShown } from './pictureLoader'
import { type PlaceholderKind, placeholders } from './placeholders'

interface PictureProps {
  src: string | null
  /** Width and height in CSS pixels: the picture has its place before it has arrived. */
  size: number
  placeholder: PlaceholderKind
  alt?: string
  round?: boolean
  className?: string | undefined
}

/** A picture from the service. What stands in for it shows until it is there, and when it fails. */
export function Picture({ src, size, placeholder, alt = '', round, className = '' }: PictureProps) {
  const image = useRef<HTMLImageElement>(null)
  const standIn = placeholders[placeholder]

  useLayoutEffect(() => {
    if (src && image.current) return loadPicture(image.current, src)
  }, [src])

  return (
    <img
      key={src}
      ref={image}
      className={`${styles.picture} ${round ? styles.round : ''} ${className}`}
      src={standIn}
      width={size}
      height={size}
      style={{ width: size, height: size }}
      alt={alt}
      decoding="async"
      draggable={false}
      onLoad={({ currentTarget }) => {
        if (src && currentTarget.src.endsWith(src)) noteShown(src)
      }}
      onError={({ currentTarget }) => {
        if (!currentTarget.src.endsWith(standIn)) currentTarget.src = standIn
      }}
    />
  )
}

interface OfId {
  id: number | null | undefined
  size: number
  alt?: string
  className?: string | undefined
}

const ofId = (id: number | null | undefined, url: (id: number) => string) =>
  id === null || id === undefined ? null : url(id)

export const TeamCrest = ({ id, ...rest }: OfId) => (
  <Picture src={ofId(id, teamImageUrl)} placeholder="team" {...rest} />
)

export const PlayerPhoto = ({ id, ...rest }: OfId) => (
  <Picture src={ofId(id, playerImageUrl)} placeholder="player" round {...rest} />
)

export const ManagerPhoto = ({ id, ...rest }: OfId) => (
  <Picture src={ofId(id, managerImageUrl)} placeholder="player" round {...rest} />
)

export const CompetitionLogo = ({ id, ...rest }: OfId) => (
  <Picture src={ofId(id, uniqueTournamentImageUrl)} placeholder="competition" {...rest} />
)

/** The pixel sizes in which the flag service has its flags. */
const flagSizes = [18, 20, 21, 26, 36, 40, 50]

interface CountryFlagProps {
  /** Two letters; without them the world's flag shows. */
  alpha2: string | null | undefined
  size: number
  className?: string | undefined
}

export function CountryFlag({ alpha2, size, className = '' }: CountryFlagProps) {
  const pixels = flagSizes.find((offered) => offered >= size * 1.4) ?? 50
  return (
    <Picture
      src={flagImageUrl(pixels, alpha2 || 'com')}
      size={size}
      placeholder="flag"
      round
      className={`${styles.flag} ${className}`}
    />
  )
}
