/** Everything in the sample world follows from this number and the ids of its things. */
const worldSeed = 20260

/** The shares, from 0 to 1, of any row of whole numbers lie evenly spread: golden section steps. */
export const spread = (number: number) => (number * 0.618034) % 1

type Key = number | string

function mix(hash: number, value: number): number {
  let mixed = Math.imul(hash ^ value, 0x9e3779b1)
  mixed = Math.imul(mixed ^ (mixed >>> 15), 0x85ebca6b)
  return mixed ^ (mixed >>> 13)
}

function mixText(hash: number, text: string): number {
  let mixed = hash
  for (let i = 0; i < text.length; i++) mixed = mix(mixed, text.charCodeAt(i))
  return mixed
}

/** A stream of random numbers: the same keys give the same stream, for ever. */
export class Random {
  private state: number

  constructor(...keys: Key[]) {
    this.state = worldSeed
    for (const key of keys) {
      this.state = typeof key === 'number' ? mix(this.state, key) : mixText(this.state, key)
    }
  }

  /** From 0 up to, but not, 1. */
  next(): number {
    this.state = (this.state + 0x6d2b79f5) | 0
    return (mix(this.state, this.state >>> 16) >>> 0) / 2 ** 32
  }

  /** A whole number, both ends included. */
  between(from: number, to: number): number {
    return from + Math.floor(this.next() * (to - from + 1))
  }

  chance(probability: number): boolean {
    return this.next() < probability
  }

  pick<T>(list: readonly T[]): T {
    const item = list[Math.floor(this.next() * list.length)]
    if (item === undefined) throw new RangeError('Nothing to pick from')
    return item
  }

  shuffled<T>(list: readonly T[]): T[] {
    const left = [...list]
    return list.map(() => {
      const [item] = left.splice(this.between(0, left.length - 1), 1)
      return item as T
    })
  }

  /** How often something happens that happens `mean` times on average. */
  count(mean: number): number {
    const limit = Math.exp(-mean)
    let times = 0
    for (let product = this.next(); product > limit; product *= this.next()) times++
    return times
  }
}
