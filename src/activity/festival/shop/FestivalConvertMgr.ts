import { FuncMgr } from '../../../app/FuncMgr';
import { Activity_FestivalConvert, Activity_WonderfulFestivalConvert } from '../../../ids/activities';
import { Func_FestivalActivity, Func_WonderfulActivity } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { KaifuActivityMgr } from '../../kaifu/KaifuActivityMgr';

/** Function and activity of the two festivals that have an exchange. */
const EXCHANGES = [
  [Func_FestivalActivity, Activity_FestivalConvert],
  [Func_WonderfulActivity, Activity_WonderfulFestivalConvert],
];

/** Exchanging items in festivals. pending: what can be exchanged */
export class FestivalConvertMgr {
  static ins = singleState(() => new FestivalConvertMgr());

  private exchangeCountArr: readonly Messages['CommonKV1'][] = [];

  clear(): void {
    this.exchangeCountArr = [];
  }
  initData(counts: readonly Messages['CommonKV1'][]): void {
    this.exchangeCountArr = counts;
  }
  /** How often the player has made this exchange. */
  getConvertNum = (id: number): number => this.exchangeCountArr.find(({ ck }) => ck === id)?.cv ?? 0;
  isOpen(): boolean {
    return EXCHANGES.some(([func, activity]) => FuncMgr.ins().isFuncOpen(func) && KaifuActivityMgr.ins().isActivityOpen(activity));
  }
}
