import { singleState } from '../../platform/single';

/** The card for life. pending: the card itself */
export class FuliLifeLongCardMgr {
  static ins = singleState(() => new FuliLifeLongCardMgr());
  hasLifeLongCard(): boolean {
    return false;
  }
  clear(): void {}
}
