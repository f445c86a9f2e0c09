/** All times of the sample world are whole seconds since 1970 (UTC). */
export const minute = 60
export const hour = 60 * minute
export const day = 24 * hour
export const week = 7 * day

/** Match weeks start on a Tuesday: the midweek matches come first, then those of the weekend. */
const firstTuesday = 5 * day

export const weekAt = (time: number) => Math.floor((time - firstTuesday) / week)
export const startOfWeek = (number: number) => firstTuesday + number * week

export const timeOf = (year: number, month: number, dayOfMonth = 1) =>
  Date.UTC(year, month - 1, dayOfMonth) / 1000
