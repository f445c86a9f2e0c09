/** The same key always throws the same row of numbers, so a picture needs no memory. */
export class Dice {
  #state = 2166136261

  constructor(key: string) {
    for (let i = 0; i < key.length; i++) {
      this.#state = Math.imul(this.#state ^ key.charCodeAt(i), 16777619)
    }
  }

  /** At least 0, below 1. */
  throw(): number {
    this.#state = (this.#state + 0x6d2b79f5) | 0
    let mixed = Math.imul(this.#state ^ (this.#state >>> 15), 1 | this.#state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296
  }

  pick<T>(choices: readonly T[]): T {
    return choices[Math.floor(this.throw() * choices.length)] as T
  }

  chance(share: number): boolean {
    return this.throw() < share
  }
}
