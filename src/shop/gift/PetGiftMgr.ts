import { singleState } from '../../platform/single';

/** The column `type` of the table "exclusive_aux_gift_open_cond". */
export const ExclusiveGiftType = { PetGift: 1, LimitTimePushGift: 2 } as const;

/** Gifts that are offered while another activity runs. pending: all */
export class PetGiftMgr {
  static ins = singleState(() => new PetGiftMgr());
  clear(): void {}
  /** A gift of this `ExclusiveGiftType` is offered and not bought yet. */
  isPetGiftOpen(_type: number): boolean {
    return false;
  }
  /** Server time in seconds, 0 when none is offered. */
  getEndTime(_type: number): number {
    return 0;
  }
}
