/*
 * Answers questions about the fly family by passing FlyConfig to the shared functions of
 * RankFamily. It holds no state, so a change of tabs or dots belongs in the config.
 */
import type { AnyPanel } from '../../../../app/PanelUILayer';
import type { TabData } from '../../../base/activityTabs';
import { dotOf, isDotOf, isRunning, pageOf, tabTypeOf } from '../RankFamily';
import { FlyConfig } from './FlyConfig';

/** The activities around the ascension: which tab shows which. */
export class FlyRankUtil {
  static getTabTypeByActivityId = (activityId: number): number => tabTypeOf(FlyConfig, activityId);
  /**
   * Gives undefined for a tab without a page, which callers have to handle.
   */
  static subLayerId2Clazz = (tabType: number): ((data: TabData) => AnyPanel) | undefined => pageOf(FlyConfig, tabType);
  static subId2DotType = (activityId: number): number => dotOf(FlyConfig, activityId);
  static isActDot = (dotType: number): boolean => isDotOf(FlyConfig, dotType);
  /** An activity of the family runs. */
  static checkRankOpen = (): boolean => isRunning(FlyConfig);
  /**
   * The config's own array, not a copy.
   */
  static getAllIds = (): readonly number[] => FlyConfig.actIds;
}
