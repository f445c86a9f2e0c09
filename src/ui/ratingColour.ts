const colours: Record<string, string> = {
  10: '#0b5fa3',
  9: '#0b5fa3',
  8: '#3cb000',
  7: '#96b500',
  6: '#d2ad00',
  5: '#eb0900',
}

/** The ground of a rating's badge, the same all over the app: it goes by the whole number. */
export function ratingColour(rating: string | number | null | undefined): string {
  const whole = typeof rating === 'number' ? Math.floor(rating) : (rating?.split('.')[0] ?? '-')
  return colours[whole] ?? '#9e9e9e'
}
