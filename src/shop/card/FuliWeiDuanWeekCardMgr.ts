import { singleState } from '../../platform/single';

/** The week card for players of the micro client. pending: the card itself */
export class FuliWeiDuanWeekCardMgr {
  static ins = singleState(() => new FuliWeiDuanWeekCardMgr());
  hasWeiDuanWeekCard(): boolean {
    return false;
  }
  clear(): void {}
}
