/*
 * Answers tab, page and badge questions for this family by passing TianxianConfig to the shared
 * RankFamily helpers; it holds no state.
 */
import type { AnyPanel } from '../../../../app/PanelUILayer';
import type { TabData } from '../../../base/activityTabs';
import { dotOf, isDotOf, isRunning, pageOf, tabTypeOf } from '../RankFamily';
import { TianxianConfig } from './TianxianConfig';

/** The activities around the tianxian: which tab shows which. */
export class TianxianRankUtil {
  static getTabTypeByActivityId = (activityId: number): number => tabTypeOf(TianxianConfig, activityId);
  static subLayerId2Clazz = (tabType: number): ((data: TabData) => AnyPanel) | undefined => pageOf(TianxianConfig, tabType);
  /**
   * Expects an activity id, although subLayerId2Clazz beside it takes a tab type.
   */
  static subId2DotType = (activityId: number): number => dotOf(TianxianConfig, activityId);
  static isActDot = (dotType: number): boolean => isDotOf(TianxianConfig, dotType);
  /** An activity of the family runs. */
  static checkRankOpen = (): boolean => isRunning(TianxianConfig);
  /**
   * Returns the config's own array, not a copy, so changing it would change the family itself.
   */
  static getAllIds = (): readonly number[] => TianxianConfig.actIds;
}
