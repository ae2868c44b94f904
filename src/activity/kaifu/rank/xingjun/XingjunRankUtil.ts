/*
 * Answers which tab, page and badge belong to a xingjun activity by handing XingjunConfig to the
 * shared functions of RankFamily, so the mapping itself is kept in the config. The members are
 * arrow functions in static fields and can be passed on as plain callbacks.
 */
import type { AnyPanel } from '../../../../app/PanelUILayer';
import type { TabData } from '../../../base/activityTabs';
import { dotOf, isDotOf, isRunning, pageOf, tabTypeOf } from '../RankFamily';
import { XingjunConfig } from './XingjunConfig';

/** The activities around the xingjun: which tab shows which. */
export class XingjunRankUtil {
  static getTabTypeByActivityId = (activityId: number): number => tabTypeOf(XingjunConfig, activityId);
  static subLayerId2Clazz = (tabType: number): ((data: TabData) => AnyPanel) | undefined => pageOf(XingjunConfig, tabType);
  static subId2DotType = (activityId: number): number => dotOf(XingjunConfig, activityId);
  static isXingjunDot = (dotType: number): boolean => isDotOf(XingjunConfig, dotType);
  /** An activity of the family runs. */
  static checkRankOpen = (): boolean => isRunning(XingjunConfig);
}
