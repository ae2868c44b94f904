import { singleState } from '../../platform/single';

/** pending: the card itself */
export class FuliMoonCardMgr {
  static ins = singleState(() => new FuliMoonCardMgr());
  hasMoonCard(): boolean {
    return false;
  }
  /** Offers to renew a card that ends or has just ended. */
  checkOpenMoonCardTip(): void {}
  /** Server seconds. */
  getExpirationTime(): number {
    return 0;
  }
  /** Gifts of the activation that are still to take. */
  setLaveDrawCount(_count: number): void {}
  clear(): void {}
}
