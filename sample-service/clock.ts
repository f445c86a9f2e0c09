/** The time of the sample world, which can start anywhere and run at any speed. */
export class Clock {
  private setAt = Date.now()

  constructor(
    private time = Date.now(),
    private speed = 1,
  ) {}

  /** In milliseconds since 1970, like `Date.now()`. */
  now(): number {
    return Math.round(this.time + (Date.now() - this.setAt) * this.speed)
  }

  set(time: number, speed = this.speed) {
    this.time = time
    this.speed = speed
    this.setAt = Date.now()
  }
}
