import { Activity_FestivalThanksgivingShop } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { StarShopCfg } from './StarShopCfg';

export class FestivalThanksgivingShopCfg extends StarShopCfg {
  static ins = single(() => new FestivalThanksgivingShopCfg());

  /** Of this day. */
  getRareItem(star: number, plan: number): number[] {
    const today = new Set(this.getAllItemIds(Activity_FestivalThanksgivingShop));
    return this.rareOf(star, plan).filter((id) => today.has(id));
  }
}
