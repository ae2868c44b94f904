/*
 * Works out which of the two lucky box activities can be shown now. The hub takes its tabs from
 * this list, and the open check asks whether it is empty.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { sortBy } from '../../../common/lists/sortBy';
import { Activity_KaifuLBNTerRecharge, Activity_KaifuLuckyBoxNew } from '../../../ids/activities';
import { Func_LuckyBoxNew } from '../../../ids/functions';
import { ActivityListCfg } from '../../base/ActivityListCfg';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { LBNTerRechargeMgr } from './LBNTerRechargeMgr';

export class LuckyBoxNewUtil {
  /** The running activities in the order of the activity list. */
  static getOpenedActivityIds(): number[] {
    // A locked function hides both activities, even while they run.
    if (!FuncMgr.ins().isFuncOpen(Func_LuckyBoxNew)) return [];
    const open = [
      ...(KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuLuckyBoxNew) ? [Activity_KaifuLuckyBoxNew] : []),
      ...(LBNTerRechargeMgr.ins().isOpen() ? [Activity_KaifuLBNTerRecharge] : []),
    ];
    // The order comes from the activity list, not from the order of the lines above.
    return sortBy(open, (id) => ActivityListCfg.ins().getActivityOrder(id));
  }
  static checkLuckyBoxNewOpen = (): boolean => LuckyBoxNewUtil.getOpenedActivityIds().length > 0;
}
