/** One measured value, beside the value of the yardstick that it is held against. */
export interface Figure {
  name: string
  value: number
  unit: string
  yardstick?: { name: string; value: number }
}
