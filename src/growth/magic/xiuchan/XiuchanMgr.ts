import { single } from '../../../platform/single';

/** Xiuchan. pending: all but its tick */
export class XiuchanMgr {
  static ins = single(() => new XiuchanMgr());
  update_1s(_dt: number): void {}
}
