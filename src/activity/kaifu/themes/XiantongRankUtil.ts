import type { AnyPanel } from '../../../app/PanelUILayer';
import type { TabData } from '../../base/activityTabs';
import { dotOfTab, isRunning, pageOf, tabTypeOf } from '../rank/RankFamily';
import { XiantongConfig } from './XiantongConfig';

/** The activities around the xiantong: which tab shows which. */
export class XiantongRankUtil {
  static getKaifuActivitySubLayerIds = (activityId: number): number => tabTypeOf(XiantongConfig, activityId);
  static subLayerId2Clazz = (tabType: number): ((data: TabData) => AnyPanel) | undefined => pageOf(XiantongConfig, tabType);
  static subLayerId2DotType = (tabType: number): number => dotOfTab(XiantongConfig, tabType);
  /** An activity of the family runs. */
  static checkXiantongRankOpen = (): boolean => isRunning(XiantongConfig);
}
