import { singleState } from '../../platform/single';

/** The card for life. pending: the card itself */
export class FuliLifeLongCardMgr {
  static ins = singleState(() => new FuliLifeLongCardMgr());
  hasLifeLongCard(): boolean {
    return false;
  }
  /** The gift of the activation is taken. */
  setHasDrawGift(_taken: boolean): void {}
  clear(): void {}
}
