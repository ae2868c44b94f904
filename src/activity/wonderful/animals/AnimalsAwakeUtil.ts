/*
 * Works out which of the kun activities are open and in what order the hub lists them. The table
 * pairs each activity id with its manager; the open ones are filtered out of it and sorted by
 * their order in ActivityListCfg. Both the question whether the hub opens at all and the list of
 * tabs build on that one result, so they cannot disagree.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { sortBy } from '../../../common/lists/sortBy';
import * as Activity from '../../../ids/activities';
import { Func_AnimalsAwake } from '../../../ids/functions';
import { ActivityListCfg } from '../../base/ActivityListCfg';
import { CommonActivityUtil } from '../../base/CommonActivityUtil';
import { AnimalsAwakeMgr } from './AnimalsAwakeMgr';
import { AnimalsShopMgr } from './AnimalsShopMgr';
import { HuaKunRechargeMgr } from './HuaKunRechargeMgr';
import { HuaKunTargetMgr } from './HuaKunTargetMgr';

/**
 * Holds the `ins` functions and not their results, so loading this module creates no manager; each
 * is asked when the list is built.
 */
const family: readonly [activityId: number, mgr: () => { isOpen(): boolean }][] = [
  [Activity.Activity_KaifuAnimalsAwake, AnimalsAwakeMgr.ins],
  [Activity.Activity_KaifuHuaKunRecharge, HuaKunRechargeMgr.ins],
  [Activity.Activity_KaifuHuaKunTarget, HuaKunTargetMgr.ins],
  [Activity.Activity_KaifuAnimalsShop, AnimalsShopMgr.ins],
];

/** The hub of the awakening, with what else is about kun. */
export class AnimalsAwakeUtil {
  static checkOpen(): boolean {
    return FuncMgr.ins().isFuncOpen(Func_AnimalsAwake) && AnimalsAwakeUtil.getOpenActivityIds().length > 0;
  }
  static getOpenActivityIds(): number[] {
    const open = family.filter(([, mgr]) => mgr().isOpen()).map(([activityId]) => activityId);
    return sortBy(open, (activityId) => ActivityListCfg.ins().getActivityOrder(activityId));
  }
  /** Activities, and their tabs in the same order. */
  static getOpenActivitys(): [ids: number[], tabs: number[]] {
    const ids = AnimalsAwakeUtil.getOpenActivityIds();
    return [ids, ids.map(CommonActivityUtil.getSubLayerId)];
  }
}
