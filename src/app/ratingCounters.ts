/** When the user is asked for a rating: first, and again after he has put it off. */
const first = { days: 4, launches: 10 }
const again = { days: 40, launches: 20 }

interface Counters {
  /** What is counted began here, in milliseconds. */
  since: number
  launches: number
  isPutOff?: boolean
  isRated?: boolean
}

const name = 'verdigrove-rating'
const day = 86_400_000

/** A device that keeps nothing for the app never gets to the question. */
function read(): Counters {
  try {
    const stored = JSON.parse(localStorage.getItem(name) ?? '')
    if (Number.isFinite(stored.since) && Number.isFinite(stored.launches)) return stored
  } catch {}
  return { since: Date.now(), launches: 0 }
}

function write(counters: Counters): void {
  try {
    localStorage.setItem(name, JSON.stringify(counters))
  } catch {}
}

export function countLaunch(): void {
  const counters = read()
  write({ ...counters, launches: counters.launches + 1 })
}

export function isTimeToAsk(): boolean {
  const { since, launches, isPutOff, isRated } = read()
  const { days, launches: enough } = isPutOff ? again : first
  return !isRated && launches >= enough && Date.now() - since >= days * day
}

/** Counts anew from here on. */
export const putOff = () => write({ since: Date.now(), launches: 0, isPutOff: true })

export const noteRated = () => write({ ...read(), isRated: true })
