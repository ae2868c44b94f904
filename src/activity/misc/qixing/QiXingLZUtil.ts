/*
 * Decides which of the two star activities run and in what order they stand. checkOpen builds on
 * that list but also needs Func_QiXingLZ, so a race that runs alone can be listed while checkOpen
 * is false.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { Activity_KaifuQiXingLZ_1177, Activity_KaifuQiXingRank } from '../../../ids/activities';
import { Func_QiXingLZ, Func_QiXingLZ395 } from '../../../ids/functions';
import { ActivityListCfg } from '../../base/ActivityListCfg';
import { CommonActivityUtil } from '../../base/CommonActivityUtil';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { SubQiXingLZMgr } from './SubQiXingLZMgr';

const isRanked = (): boolean => FuncMgr.ins().isFuncOpen(Func_QiXingLZ395) && KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuQiXingRank);

export class QiXingLZUtil {
  /** The running activities, those with the higher order first. */
  static getOpenActivityIds(): number[] {
    const ids = [...(SubQiXingLZMgr.ins().isOpen() ? [Activity_KaifuQiXingLZ_1177] : []), ...(isRanked() ? [Activity_KaifuQiXingRank] : [])];
    const order = (id: number): number => ActivityListCfg.ins().getActivityOrder(id);
    // The sort changes ids in place, but that array is built anew on each call. Orders 3 and 7 put
    // the 7 first.
    return ids.sort((a, b) => order(b) - order(a));
  }
  /**
   * Both arrays have the same length and order, so tabs[i] belongs to activityIds[i].
   */
  static getOpenActivitys(): [activityIds: number[], tabs: number[]] {
    const ids = QiXingLZUtil.getOpenActivityIds();
    return [ids, ids.map(CommonActivityUtil.getSubLayerId)];
  }
  static checkOpen = (): boolean => FuncMgr.ins().isFuncOpen(Func_QiXingLZ) && QiXingLZUtil.getOpenActivityIds().length > 0;
}
