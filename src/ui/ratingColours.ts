const white = '#ffffff'
const black = '#111111'

const colours: Record<string, [ground: string, text: string]> = {
  10: ['#0b5fa3', white],
  9: ['#0b5fa3', white],
  8: ['#3cb000', black],
  7: ['#96b500', black],
  6: ['#d2ad00', black],
  5: ['#eb0900', white],
}

/** The look of a rating's badge, the same all over the app: it goes by the whole number. */
export function ratingColours(rating: string | number | null | undefined) {
  const whole = typeof rating === 'number' ? Math.floor(rating) : (rating?.split(/[.,]/)[0] ?? '-')
  const [backgroundColor, color] = colours[whole] ?? ['#9e9e9e', black]
  return { backgroundColor, color }
}
