/*
 * Narrows the rare goods of a star to those listed for the current day of the Thanksgiving
 * activity.
 */
import { SN } from '../../../boot/SN';
import { getCnfIdsByPlanAndServerDay } from '../../../common/planRows';
import { Activity_FestivalThanksgivingShop } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { dayOf } from '../../base/ActivityTimes';
import { StarShopCfg } from './StarShopCfg';

export class FestivalThanksgivingShopCfg extends StarShopCfg {
  static ins = single(() => new FestivalThanksgivingShopCfg());

  /** The rare goods of today. */
  getRareItem(star: number, plan: number): number[] {
    // A rare item has to pass both tests, star with plan and day; the order is that of rareOf.
    const today = getCnfIdsByPlanAndServerDay(SN.CNF(this.shop_base_name), plan, dayOf(Activity_FestivalThanksgivingShop));
    return this.rareOf(star, plan).filter((id) => today.includes(id));
  }
}
