import { singleState } from '../../platform/single';

/** pending: the card itself */
export class FuliWeekCardMgr {
  static ins = singleState(() => new FuliWeekCardMgr());
  hasWeekCard(): boolean {
    return false;
  }
  clear(): void {}
}
