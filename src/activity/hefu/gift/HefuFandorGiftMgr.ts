import { TakenList } from '../../../common/claim/TakenList';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** The packs of the channels after a merge of servers. */
export class HefuFandorGiftMgr {
  static ins = singleState(() => new HefuFandorGiftMgr());
  /** Those that are bought. */
  readonly giftInfos = new TakenList();

  clear(): void {
    this.giftInfos.clear();
  }
  initGiftInfo({ giftIds }: Messages['HefuFandorGiftNty']): void {
    this.giftInfos.init(giftIds);
  }
}
