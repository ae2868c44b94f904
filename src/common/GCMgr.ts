import { outside } from '../platform/outside';
import { single } from '../platform/single';

/** From this interval on the host is never asked. */
const NEVER = 7200;

/** Asks the host to collect garbage from time to time while the world runs; all times in seconds. */
export class GCMgr {
  static ins = single(() => new GCMgr());
  private _run = false;
  private _tick = 0;
  private _gc_interval = 600;

  start(): void {
    this._run = true;
  }
  pause(): void {
    this._run = false;
  }
  update_1min(dt: number): void {
    if (!this._run) return;
    this._tick += dt;
    if (this._tick >= this._gc_interval) this.triggerGC();
  }
  setGCInterval(interval: number): void {
    this._gc_interval = interval;
  }
  getGCInterval(): number {
    return this._gc_interval;
  }
  triggerGC(): void {
    if (this._gc_interval >= NEVER) return;
    this._tick = 0;
    outside.page.platform?.triggerGC?.();
  }
}
