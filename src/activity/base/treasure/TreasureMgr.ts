import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { singleState } from '../../../platform/single';

const constant = (key: string) => (): number => GlobalUtil.ins().getValue(key);

/** The draws that never end: the treasure wheel and the dials of the gods. pending: what the server tells of them */
export class TreasureMgr {
  static ins = singleState(() => new TreasureMgr());
  private petGroupId = 0;

  clear(): void {
    this.petGroupId = 0;
  }
  /** In gold, of the wheel and of both dials. */
  getTreasureOneTimeCost = constant('treasure_one_times_cost');
  getTreasureTenTimesCost = constant('treasure_ten_times_cost');
  getTreasureFiftyTimesCost = constant('treasure_fifty_times_cost');
  /** Items that pay for a draw: of the wheel, the lucky dial and the dial of the god equipment. */
  getTreasureVoucherId = constant('treasure_lottery_voucher');
  getShenyinVoucherId = constant('shenyin_lottery_voucher');
  getGodEquipVoucherId = constant('godequip_lottery_voucher');
  /** What one draw of the god pet's dial takes. */
  getRefineMonsterId = (): number => this.petDraw('item_id');
  getRefineMonsterCost = (): number => this.petDraw('item_count');
  private petDraw(column: string): number {
    return SN.CNFVAL('resident_godpetplan', this.petGroupId, column) ?? 0;
  }
  /** The dial of the god pet has nothing left. */
  isGetAllReward = (): boolean => false;
  /** Server seconds from which the wonderful treasure may be drawn for free; never, before the server has spoken of it. */
  getTreasureNextTime = (): number => Infinity;
  /** Whose prizes the dial of the god pet shows. */
  getPetGroupId(): number {
    return this.petGroupId;
  }
  setPetGroupId(group: number): void {
    this.petGroupId = group;
  }
}
