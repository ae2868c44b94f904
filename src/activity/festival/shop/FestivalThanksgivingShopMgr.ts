/*
 * Ties the star shop's state to the Thanksgiving activity by saying when that shop is open.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { Activity_FestivalThanksgivingShop } from '../../../ids/activities';
import { Func_FestivalThanksgivingShop } from '../../../ids/functions';
import { singleState } from '../../../platform/single';
import { ActivityMgr } from '../../base/ActivityMgr';
import { StarShopMgr } from './StarShopMgr';

export class FestivalThanksgivingShopMgr extends StarShopMgr {
  static ins = singleState(() => new FestivalThanksgivingShopMgr());

  /**
   * The function must be open to the player and the activity running; either one alone isn't
   * enough.
   */
  isOpen(): boolean {
    return FuncMgr.ins().isFuncOpen(Func_FestivalThanksgivingShop) && ActivityMgr.ins().isActivityOpen(Activity_FestivalThanksgivingShop);
  }
}
