import { FuncMgr } from '../../../app/FuncMgr';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { sortBy } from '../../../common/lists/sortBy';
import { Func_GodEquipRank } from '../../../ids/functions';
import { ActivityListCfg } from '../../base/ActivityListCfg';
import type { TabData } from '../../base/activityTabs';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { pageOf, tabTypeOf } from '../rank/RankFamily';
import { GodEquipRankConfig } from './GodEquipRankConfig';
import { GodEquipRankMgr } from './GodEquipRankMgr';

/** The activities around god equipment: which of them run, and which tab shows which. */
export class GodEquipRankUtil {
  static getSubLayerId = (activityId: number): number | undefined => tabTypeOf(GodEquipRankConfig, activityId) || undefined;
  static subLayerId2Clazz = (tabType: number): ((data: TabData) => AnyPanel) | undefined => pageOf(GodEquipRankConfig, tabType);
  static checkGodEquipRankOpen = (): boolean => FuncMgr.ins().isFuncOpen(Func_GodEquipRank) && GodEquipRankUtil.getOpenedActivityIds().length > 0;
  /** The running activities in the order of the activity list. */
  static getOpenedActivityIds(): number[] {
    const open = GodEquipRankConfig.actIds.filter(GodEquipRankMgr.ins().isOpen);
    return sortBy(open, (id) => ActivityListCfg.ins().getActivityOrder(id));
  }
  /** When the last of them ends, in server seconds; 0 while none runs. */
  static getGodEquipRankEndTime = (): number =>
    Math.max(0, ...GodEquipRankUtil.getOpenedActivityIds().map(KaifuActivityMgr.ins().getActivityEndTime));
}
