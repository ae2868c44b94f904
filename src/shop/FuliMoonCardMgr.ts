import { singleState } from '../platform/single';

/** pending: the card itself */
export class FuliMoonCardMgr {
  static ins = singleState(() => new FuliMoonCardMgr());
  hasMoonCard(): boolean {
    return false;
  }
  clear(): void {}
}
