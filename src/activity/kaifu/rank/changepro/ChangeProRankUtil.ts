import type { AnyPanel } from '../../../../app/PanelUILayer';
import type { TabData } from '../../../base/activityTabs';
import { dotOf, isDotOf, isRunning, pageOf, tabTypeOf } from '../RankFamily';
import { ChangeProConfig } from './ChangeProConfig';

/** The activities around the change of profession: which tab shows which. */
export class ChangeProRankUtil {
  static getTabTypeByActivityId = (activityId: number): number => tabTypeOf(ChangeProConfig, activityId);
  static subLayerId2Clazz = (tabType: number): ((data: TabData) => AnyPanel) | undefined => pageOf(ChangeProConfig, tabType);
  static subId2DotType = (activityId: number): number => dotOf(ChangeProConfig, activityId);
  static isChangeProDot = (dotType: number): boolean => isDotOf(ChangeProConfig, dotType);
  /** An activity of the family runs. */
  static checkChangeProRankOpen = (): boolean => isRunning(ChangeProConfig);
}
