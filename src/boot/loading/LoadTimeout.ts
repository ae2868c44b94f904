/** A time-out in seconds that is counted by frames. */
export class LoadTimeout {
  passed = false;
  #tick = 0;
  constructor(public time: number) {}

  /** True once: when the time is over. */
  update(dt: number): boolean {
    if (this.passed) return false;
    this.#tick += dt;
    this.passed = this.#tick > this.time;
    return this.passed;
  }
}
