/*
 * Takes its shop state from StarShopMgr and adds when the shop is open: the function must be
 * unlocked and the activity must be running, so either one alone leaves it closed.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { Activity_WonderfulCruiseShop } from '../../../ids/activities';
import { Func_CruiseShop } from '../../../ids/functions';
import { singleState } from '../../../platform/single';
import { ActivityMgr } from '../../base/ActivityMgr';
import { StarShopMgr } from '../../festival/shop/StarShopMgr';

export class CruiseShopMgr extends StarShopMgr {
  static ins = singleState(() => new CruiseShopMgr());

  isOpen(): boolean {
    return FuncMgr.ins().isFuncOpen(Func_CruiseShop) && ActivityMgr.ins().isActivityOpen(Activity_WonderfulCruiseShop);
  }
}
