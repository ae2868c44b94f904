import { FuncMgr } from '../../../app/FuncMgr';
import { Activity_FestivalConvert, Activity_WonderfulFestivalConvert } from '../../../ids/activities';
import { Func_FestivalActivity, Func_WonderfulActivity } from '../../../ids/functions';
import { singleState } from '../../../platform/single';
import { KaifuActivityMgr } from '../../kaifu/KaifuActivityMgr';

/** Function and activity of the two festivals that have an exchange. */
const EXCHANGES = [
  [Func_FestivalActivity, Activity_FestivalConvert],
  [Func_WonderfulActivity, Activity_WonderfulFestivalConvert],
];

/** Exchanging items in festivals. pending: all but whether one runs */
export class FestivalConvertMgr {
  static ins = singleState(() => new FestivalConvertMgr());

  clear(): void {}
  isOpen(): boolean {
    return EXCHANGES.some(([func, activity]) => FuncMgr.ins().isFuncOpen(func) && KaifuActivityMgr.ins().isActivityOpen(activity));
  }
}
