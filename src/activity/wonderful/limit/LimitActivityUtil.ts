import { FuncMgr } from '../../../app/FuncMgr';
import { sortBy } from '../../../common/lists/sortBy';
import { Func_LimitActivity } from '../../../ids/functions';
import { Panel_LimitActivityUI } from '../../../ids/panels';
import { ActivityListCfg } from '../../base/ActivityListCfg';
import { tabOf } from '../../base/activityTabs';
import { LimitActivityMgr } from '../../base/LimitActivityMgr';

const tabNumber = (activityId: number): number => tabOf(Panel_LimitActivityUI, activityId)?.tab ?? 0;

/** The hub of limited activities. One of the family has a panel of its own, and no tab. */
export class LimitActivityUtil {
  static checkOpen = (): boolean => FuncMgr.ins().isFuncOpen(Func_LimitActivity) && LimitActivityUtil.getOpenActivityIds().length > 0;
  /** The running activities that have a tab; the largest order comes first. */
  static getOpenActivityIds(): number[] {
    const ids = LimitActivityMgr.ins().getLimitActivityIds().filter(tabNumber);
    return sortBy(ids, (id) => -ActivityListCfg.ins().getActivityOrder(id));
  }
  /** Activities, and their tabs in the same order. */
  static getOpenActivitys(): [ids: number[], tabs: number[]] {
    const ids = LimitActivityUtil.getOpenActivityIds();
    return [ids, ids.map(tabNumber)];
  }
}
