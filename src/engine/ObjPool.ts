import { Clock } from '../platform/Clock';
import type { ObjFtry } from './ObjFtry';

/** The objects of one resource key. Users never hand them back: the pool sees by itself which are no longer in use. */
export class ObjPool<T extends object = object> {
  static readonly WARNING_POOL_CAPACITY = 100;
  protected _active: T[] = [];
  protected _inactive: T[] = [];
  #lastRecycle = 0;
  #lastCreate = 0;

  constructor(
    protected readonly factory: ObjFtry<T>,
    readonly name: string,
  ) {}

  protected createObj(_key: string, _arg: unknown): T {
    return {} as T;
  }
  /** Gives an object that was taken back its first state. */
  protected recycleObj(_obj: T): void {}
  /** Frees an object for good. */
  protected releaseObj(_obj: T): void {}
  /** No longer in use. */
  protected canRecycleObj(_obj: T): boolean {
    return false;
  }

  create(key: string, arg?: unknown): T {
    this.#lastCreate = Clock.ins().now;
    const obj = this._inactive.pop() ?? this.#build(key, arg);
    this._active.push(obj);
    return obj;
  }
  #build(key: string, arg: unknown): T {
    const count = this._active.length + 1;
    if (count > ObjPool.WARNING_POOL_CAPACITY) console.warn('ObjPool.create pool too large', key, count);
    return this.createObj(key, arg);
  }

  recycle(): void {
    for (let i = this._active.length - 1; i >= 0; i--) {
      const obj = this._active[i]!;
      if (!this.canRecycleObj(obj)) continue;
      this._active.splice(i, 1);
      this._inactive.push(obj);
      this.recycleObj(obj);
    }
    this.#lastRecycle = Clock.ins().now;
  }
  autoRecycle(): void {
    if (Clock.ins().now - this.#lastRecycle > this.factory.getAutoRecycleInterval()) this.recycle();
  }

  /** The pool is of no use afterwards. */
  release(): void {
    for (const obj of [...this._active, ...this._inactive]) this.releaseObj(obj);
    this._active = [];
    this._inactive = [];
  }
  canRelease(): boolean {
    return Clock.ins().now - this.#lastCreate >= this.factory.getAutoReleaseInterval() && !this._active.length;
  }

  profile(): void {
    console.log(`ObjPool:${this.name} act:${this._active.length} inact:${this._inactive.length}`);
  }
}
