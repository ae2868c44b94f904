import { clamp } from '../math';

/** What is left of the speed after a millisecond. */
const FRICTION = 0.997;
/** Pixels a millisecond; slower than this it stands. */
const STANDS = 0.02;
/** A throw carries the content no farther than this past its edge, or nothing of it would be seen. */
const PAST_EDGE = 60;
/** How much of its way back an overdrawn content goes in a millisecond. */
const PULL = 0.012;

/** How one direction of a scroller goes on after the finger has lifted. */
export class Glide {
  speed = 0;

  /** The next position, or the same when it has come to rest. */
  step(at: number, max: number, ms: number): number {
    const goal = clamp(at, 0, max);
    if (goal !== at) {
      this.speed = 0;
      const next = at + (goal - at) * Math.min(PULL * ms, 1);
      return Math.abs(next - goal) < 0.5 ? goal : next;
    }
    if (Math.abs(this.speed) < STANDS) this.speed = 0;
    const next = at + this.speed * ms;
    this.speed *= FRICTION ** ms;
    return clamp(next, -PAST_EDGE, max + PAST_EDGE);
  }
  /** Pixels a millisecond, on its way back as well. */
  pace(at: number, max: number): number {
    return Math.abs(at - clamp(at, 0, max)) * PULL || Math.abs(this.speed);
  }
  rests(at: number, max: number): boolean {
    return !this.speed && at >= 0 && at <= max;
  }
}
