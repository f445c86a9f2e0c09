import { text } from './text'

const keys = { G: 'goalkeeper', D: 'defender', M: 'midfielder', F: 'forward' } as const

/** Where a player plays, by the letter that the service has for it. */
export function positionName(letter: string | null | undefined): string {
  if (!letter) return '-'
  return text(letter in keys ? keys[letter as keyof typeof keys] : 'none')
}
