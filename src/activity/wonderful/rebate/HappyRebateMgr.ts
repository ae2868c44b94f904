/*
 * Holds, for each activity id, the gold counted so far and the rows already taken. The server's
 * message writes both at once through initGiftInfo(), and the two getters read them; a second
 * activity has its own entry and does not disturb the first.
 */
import { TakenList } from '../../../common/claim/TakenList';
import { Shop_HappyRebate } from '../../../ids/shops';
import { singleState } from '../../../platform/single';
import { ShopBaseMgr } from '../../../shop/base/ShopBaseMgr';
import { PerActivity } from '../../base/PerActivity';

/** Gold that counts for the rebate, and the rows that were taken. */
export class HappyRebateMgr {
  static ins = singleState(() => new HappyRebateMgr());
  private readonly giftInfo = new PerActivity(() => ({ taken: new TakenList(), gold: 0 }));

  clear(): void {
    this.giftInfo.clear();
  }
  initGiftInfo(ids: readonly number[], gold: number, activityId: number): void {
    const info = this.giftInfo.get(activityId);
    info.taken.init(ids);
    // Replaces the sum instead of adding to it: the message brings the total.
    info.gold = gold;
  }
  isInHadGotIds = (rowId: number, activityId: number): boolean => this.giftInfo.get(activityId).taken.has(rowId);
  getCurrRecharge = (activityId: number): number => this.giftInfo.get(activityId).gold;
}

export class HappyRebateShopMgr extends ShopBaseMgr {
  static ins = singleState(() => new HappyRebateShopMgr());
  override shop_id = Shop_HappyRebate;
}
