import { Activity_BgIntegralHappy, Activity_KaifuIntegralHappy } from '../../../ids/activities';
import { Shop_HappyConsume } from '../../../ids/shops';
import { singleState } from '../../../platform/single';
import { ShopBaseMgr } from '../../../shop/base/ShopBaseMgr';
import { act } from '../../base/act';

/** Points for spent gold, and the shop that takes them. */
export class IntegralHappyMgr extends ShopBaseMgr {
  static ins = singleState(() => new IntegralHappyMgr());
  override shop_id = Shop_HappyConsume;
  private happyConsumption = 0;

  override clear(): void {
    super.clear();
    this.happyConsumption = 0;
  }
  getActivityId = (): number => act(Activity_BgIntegralHappy, Activity_KaifuIntegralHappy).id;
  /** Gold that was spent since the activity began. */
  getHappyConsumption = (): number => this.happyConsumption;
  setHappyConsumption(gold: number): void {
    this.happyConsumption = gold;
  }
  /** The goods that the server sells. */
  getIds = (): number[] => this.getAllItemIds().sort((a, b) => a - b);
}
