import { create } from 'zustand'
import { dayOf } from '#/data/day'

/**
 * The day on which the user last came to the app. Lists of today go by it, so that midnight takes
 * none away from its reader.
 */
export const useArrivalDay = create(() => ({ day: dayOf(Date.now()) }))

export const arrive = () => useArrivalDay.setState({ day: dayOf(Date.now()) })

document.addEventListener('visibilitychange', () => {
  if (!document.hidden) arrive()
})
