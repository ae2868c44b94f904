/*
 * Tells whether a rebate row is reached and can still be taken, by comparing the amount that
 * HappyRebateMgr holds for an activity with the row's threshold in HappyRebateGiftCfg. The row ids
 * come from the plan of the running activity, while the checks take the activity id from the
 * caller, so both have to mean the same activity.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { Activity_BgHappyRebate, Activity_KaifuHappyRebate } from '../../../ids/activities';
import { Func_HappyRebate } from '../../../ids/functions';
import { act, type ActivityHandle } from '../../base/act';
import { HappyRebateGiftCfg } from './HappyRebateCfg';
import { HappyRebateMgr } from './HappyRebateMgr';

/** Part of the gold that is spent comes back. */
export class HappyRebateUtil {
  /** The activity that runs; that of the server's opening comes first. */
  static running = (): ActivityHandle => act(Activity_KaifuHappyRebate, Activity_BgHappyRebate);
  static checkOpen = (): boolean => FuncMgr.ins().isFuncOpen(Func_HappyRebate) && HappyRebateUtil.running().isOpen();

  /**
   * Meeting the threshold exactly is enough: 100 against a threshold of 100 is reached, 99 is not.
   */
  static isReached = (rowId: number, activityId: number): boolean =>
    HappyRebateMgr.ins().getCurrRecharge(activityId) >= HappyRebateGiftCfg.ins().getGodCountById(rowId);
  static canDraw = (rowId: number, activityId: number): boolean =>
    HappyRebateUtil.isReached(rowId, activityId) && !HappyRebateMgr.ins().isInHadGotIds(rowId, activityId);
  static getAllGiftIds = (): number[] => HappyRebateGiftCfg.ins().getAllGiftIdsByPlan(HappyRebateUtil.running().plan());
}
