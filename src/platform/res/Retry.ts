import { Clock, type Timer } from '../Clock';

/** In ms, try by try. */
const WAITS = [2000, 10_000, 30_000];

/** For what is seen for hours: a short gap in the network must not leave a hole in it. */
export class Retry {
  #failures = 0;
  #timer: Timer | undefined;

  /** After a failure. Nothing more happens once all tries have failed; then it answers no. */
  later(run: () => void): boolean {
    if (this.#timer?.running) return true;
    const wait = WAITS[this.#failures++];
    if (wait) this.#timer = Clock.ins().after(wait, run);
    return !!wait;
  }
  /** Something has come: the next failure is a first one again. */
  renew(): void {
    this.#failures = 0;
  }
  /** Nobody waits any more. */
  stop(): void {
    this.#timer?.stop();
    this.renew();
  }
}
