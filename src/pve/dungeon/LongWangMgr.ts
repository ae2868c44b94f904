import { singleState } from '../../platform/single';

/** The dragon king's treasure maps. pending: all */
export class LongWangMgr {
  static ins = singleState(() => new LongWangMgr());
  clear(): void {}
  /** The last stage that was won when its panel was open. */
  getLastGuanqiaId(): number {
    return 0;
  }
}
