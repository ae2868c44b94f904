import type { AnyPanel } from '../../../../app/PanelUILayer';
import type { TabData } from '../../../base/activityTabs';
import { dotOfTab, isRunning, pageOf, tabTypeOf } from '../RankFamily';
import { ShenqiConfig } from './ShenqiConfig';

/** The activities around the divine artifacts: which tab shows which. The hub of the server's opening has the same tabs. */
export class ShenqiRankUtil {
  static getKaifuActivitySubLayerIds = (activityId: number): number => tabTypeOf(ShenqiConfig, activityId);
  static subLayerId2Clazz = (tabType: number): ((data: TabData) => AnyPanel) | undefined => pageOf(ShenqiConfig, tabType);
  static subLayerId2DotType = (tabType: number): number => dotOfTab(ShenqiConfig, tabType);
  /** An activity of the family runs. */
  static checkShenqiRankOpen2 = (): boolean => isRunning(ShenqiConfig);
}
