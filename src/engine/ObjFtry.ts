import { Clock } from '../platform/Clock';
import { ObjPool } from './ObjPool';

/** Hands out pooled objects by resource key; takes back and frees on a timer what is no longer in use. */
export class ObjFtry<T extends object = object> {
  readonly #pools = new Map<string, ObjPool<T>>();
  readonly #residents = new Set<string>();
  #on = true;
  #lastRelease = 0;
  #recycleInterval = 15000;
  #releaseInterval = 30000;

  constructor() {
    Clock.ins().always(1000, () => {
      this.autoRecycle();
      this.autoReleaseInactPool();
    });
  }

  protected createPool(key: string): ObjPool<T> {
    return new ObjPool<T>(this, key);
  }
  getPool(key: string): ObjPool<T> | undefined {
    return this.#pools.get(key);
  }
  create(key: string, arg: unknown = null): T {
    let pool = this.#pools.get(key);
    if (!pool) this.#pools.set(key, (pool = this.createPool(key)));
    return pool.create(key, arg);
  }

  recycle(): void {
    for (const pool of this.#pools.values()) pool.recycle();
  }
  autoRecycle(): void {
    if (this.#on) for (const pool of this.#pools.values()) pool.autoRecycle();
  }

  releaseInactPool(): void {
    this.#release((pool) => pool.canRelease());
  }
  /** Also those in use. */
  releaseAllPool(): void {
    this.#release(() => true);
  }
  autoReleaseInactPool(): void {
    if (this.#on && Clock.ins().now - this.#lastRelease > this.#releaseInterval) this.releaseInactPool();
  }
  #release(which: (pool: ObjPool<T>) => boolean): void {
    for (const [key, pool] of this.#pools) {
      if (this.#residents.has(key) || !which(pool)) continue;
      pool.release();
      this.#pools.delete(key);
    }
    this.#lastRelease = Clock.ins().now;
  }

  startAutoRecycle(): void {
    this.#on = true;
  }
  stopAutoRecycle(): void {
    this.#on = false;
  }
  setAutoRecycleInterval(ms: number): void {
    this.#recycleInterval = ms;
  }
  getAutoRecycleInterval(): number {
    return this.#recycleInterval;
  }
  setAutoReleaseInterval(ms: number): void {
    this.#releaseInterval = ms;
  }
  getAutoReleaseInterval(): number {
    return this.#releaseInterval;
  }

  /** Pools of these keys are never freed. */
  regResident(key: string): void {
    this.#residents.add(key);
  }
  unregResident(key: string): void {
    this.#residents.delete(key);
  }

  profile(): void {
    for (const pool of this.#pools.values()) pool.profile();
    console.log('ObjFtry total:', this.#pools.size);
  }
}
