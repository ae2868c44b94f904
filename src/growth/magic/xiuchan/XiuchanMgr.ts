import { singleState } from '../../../platform/single';

/** Xiuchan. pending: all but its tick */
export class XiuchanMgr {
  static ins = singleState(() => new XiuchanMgr());
  clear(): void {}
  update_1s(_dt: number): void {}
}
