import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

/** All that the player ever earned of a currency, whatever is left of it: some shops unlock their goods by that. */
export class ShopOfAddScoreMgr {
  static ins = singleState(() => new ShopOfAddScoreMgr());
  private attrTypeToVal = new Map<number, number>();

  clear(): void {
    this.attrTypeToVal = new Map();
  }
  initData({ attr }: { attr: readonly Messages['CommonKV1'][] }): void {
    this.attrTypeToVal = new Map(attr.map(({ ck, cv }) => [ck, cv]));
  }
  getCondPassVal(attrType: number): number {
    return this.attrTypeToVal.get(attrType) ?? 0;
  }
  /** The totals come without being asked for. */
  tryToGetShopBuyInfo(_shopId: number): void {}
}
