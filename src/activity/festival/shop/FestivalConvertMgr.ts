import { BagMgr } from '../../../common/item/BagMgr';
import { Activity_FestivalConvert, Activity_WonderfulFestivalConvert } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { planOf } from '../../base/ActivityTimes';
import { FWActivityUtil } from '../../base/FWActivityUtil';
import { festivalFirst } from '../draw/festivalFirst';
import { FestivalConvertCfg } from './FestivalConvertCfg';

/** Four materials and what they bring. */
const FULL = 5;
const isFull = (id: number): boolean => FestivalConvertCfg.ins().getReward(id).length === FULL;

/** Exchanging items in festivals. */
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
  getLeft = (id: number): number => Math.max(FestivalConvertCfg.ins().getConvertNum(id) - this.getConvertNum(id), 0);
  /** The bag has all that the exchange takes. */
  isCanConvert(id: number): boolean {
    const cost = FestivalConvertCfg.ins().getConvertReward(id);
    return cost.length > 0 && cost.every(([itemId, need]) => BagMgr.ins().getItemCountByItemId(itemId) >= need);
  }
  /** Small exchanges call for no attention while one of four materials can still be made. */
  isShowDot(id: number): boolean {
    const rows = FestivalConvertCfg.ins().getIdsByPlanId(planOf(this.getActivityId()));
    return isFull(id) || !rows.some((row) => isFull(row) && this.getLeft(row) > 0);
  }

  getActivityId = (): number => festivalFirst(Activity_FestivalConvert, Activity_WonderfulFestivalConvert).id;
  isOpen = (showTip = false): boolean => FWActivityUtil.isOpen(Activity_FestivalConvert, Activity_WonderfulFestivalConvert, showTip);
}
