import { FuncMgr } from '../../../app/FuncMgr';
import { Activity_TreasureQiShouTreasure } from '../../../ids/activities';
import { Func_QiShouTreasure } from '../../../ids/functions';
import { single } from '../../../platform/single';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';

const FULL_PRICE = 10;

/** Whether the wheel of the beasts turns. It is never sold at a discount. */
export class QiShouTreasureMgr {
  static ins = single(() => new QiShouTreasureMgr());

  isOpen = (): boolean => FuncMgr.ins().isFuncOpen(Func_QiShouTreasure) && KaifuActivityMgr.ins().isActivityOpen(Activity_TreasureQiShouTreasure);
  isActivityDiscount = (): boolean => false;
  /** In tenths of the price. */
  getDiscount = (): number => FULL_PRICE;
}
