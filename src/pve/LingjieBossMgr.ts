import { single } from '../platform/single';

/** The lingjie boss. pending: all but its tick */
export class LingjieBossMgr {
  static ins = single(() => new LingjieBossMgr());
  update_1s(_dt: number): void {}
  isOpen(): boolean {
    return false;
  }
}
