import { Clock } from '../platform/Clock';
import { Resources } from '../platform/res/Resources';
import { BitmapData } from '../platform/res/Texture';

/** Frees the pictures that nobody has shown for a while. */
export class RESMgr {
  #interval = 60000;
  #on = true;
  #lastRecycle = 0;
  readonly #residents = new Set<string>();

  constructor() {
    Clock.ins().always(1000, () => this.autoRecycle());
  }

  startAutoRecycle(): void {
    this.#on = true;
  }
  stopAutoRecycle(): void {
    this.#on = false;
  }
  setAutoRecycleInterval(ms: number): void {
    this.#interval = ms;
  }
  getAutoRecycleInterval(): number {
    return this.#interval;
  }

  autoRecycle(): void {
    if (this.#on && Clock.ins().now - this.#lastRecycle > this.#interval) this.releaseUnusedRes();
  }
  /** Counts from when a picture was last put on the stage, not from when it left. */
  releaseUnusedRes(): void {
    const { now } = Clock.ins();
    const isOld = (key: string): boolean => now - BitmapData.getResKeyLastAddTick(key) > this.#interval;
    for (const key of [...BitmapData.getDisposeResKeys()].filter((one) => !this.#residents.has(one) && isOld(one))) {
      Resources.ins().destroyRes(key);
      BitmapData.removeDisposeResKey(key);
    }
    this.#lastRecycle = now;
  }

  /** Never freed. */
  regResident(key: string): void {
    this.#residents.add(key);
  }
  unregResident(key: string): void {
    this.#residents.delete(key);
  }
}
