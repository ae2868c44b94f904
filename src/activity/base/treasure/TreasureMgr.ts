import { GlobalUtil } from '../../../common/GlobalUtil';
import { singleState } from '../../../platform/single';

const price = (key: string) => (): number => GlobalUtil.ins().getValue(key);

/** The draws that never end: the treasure wheel and the dials of the gods. pending: all but the prices and the pet group */
export class TreasureMgr {
  static ins = singleState(() => new TreasureMgr());
  petGroupId = 0;

  clear(): void {
    this.petGroupId = 0;
  }
  /** In gold, of the wheel and of both dials. */
  getTreasureOneTimeCost = price('treasure_one_times_cost');
  getTreasureTenTimesCost = price('treasure_ten_times_cost');
  getTreasureFiftyTimesCost = price('treasure_fifty_times_cost');
  /** Whose prizes the dial of the god pet shows. */
  setPetGroupId(group: number): void {
    this.petGroupId = group;
  }
}
