import type { AnyPanel } from '../../../app/PanelUILayer';
import type { TabData } from '../../base/activityTabs';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { dotOfTab, isRunning, pageOf, tabTypeOf } from '../rank/RankFamily';
import { MinggeConfig, MinggeRankActivityList } from './MinggeConfig';

/** The activities around mingge: which tab shows which. */
export class MinggeRankUtil {
  static getKaifuActivitySubLayerIds = (activityId: number): number => tabTypeOf(MinggeConfig, activityId);
  static subLayerId2Clazz = (tabType: number): ((data: TabData) => AnyPanel) | undefined => pageOf(MinggeConfig, tabType);
  static subLayerId2DotType = (tabType: number): number => dotOfTab(MinggeConfig, tabType);
  /** An activity of the family runs. */
  static checkMinggeRankOpen = (): boolean => isRunning(MinggeConfig);
  /** When the last of them ends, in server seconds; 0 while none runs. */
  static getMinggeRankEndTime = (): number => Math.max(0, ...MinggeRankActivityList.map(KaifuActivityMgr.ins().getActivityEndTime));
}
