/*
 * Decides whether the lucky purchase can be entered, and which of its activities are listed.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { sortBy } from '../../../common/lists/sortBy';
import { Func_LuckyPurchaseNew } from '../../../ids/functions';
import { ActivityListCfg } from '../../base/ActivityListCfg';
import { LuckyPurchaseNewMgr } from './LuckyPurchaseNewMgr';
import { purchaseFamily } from './purchaseFamily';

export class LuckyPurchaseNewUtil {
  /** The running activities in the order of the activity list. */
  static getOpenedActivityIds(): number[] {
    // The purchase activity alone decides for the whole family: when it is closed the list is
    // empty, and the two reward activities are not asked.
    if (!LuckyPurchaseNewMgr.ins().isOpen()) return [];
    return sortBy(purchaseFamily.actIds, (id) => ActivityListCfg.ins().getActivityOrder(id));
  }
  static checkLuckyPurchaseNewOpen = (): boolean =>
    FuncMgr.ins().isFuncOpen(Func_LuckyPurchaseNew) && LuckyPurchaseNewUtil.getOpenedActivityIds().length > 0;
}
