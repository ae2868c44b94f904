import { DotUtil } from '../../../app/dot/DotUtil';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { Panel_HappyActivityUI } from '../../../ids/panels';
import { type TabData, tabByNumber } from '../../base/activityTabs';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { happyTabOf, ups } from './happyTabs';

/** The happy activities: which tab shows each, and what it rewards. */
export class HappyActivityUtil {
  static getHappyActivitySubLayerIds = happyTabOf;
  static subLayerId2Clazz = (tab: number): ((data: TabData) => AnyPanel) | undefined => tabByNumber(Panel_HappyActivityUI, tab)?.page;
  static activityId2DotType = (activityId: number): number | undefined =>
    happyTabOf(activityId) ? DotUtil.genActivityDotType(activityId) : undefined;
  /** The table of an activity that rewards growth. */
  static getActivityNameStr = (activityId: number): string | undefined => ups[activityId]?.[0];
  static activityId2AuxType = (activityId: number): number | undefined => ups[activityId]?.[1];

  /** The running activities in the server's order. */
  static getActivityIds = (): number[] => KaifuActivityMgr.ins().getAllActivityIds().filter(happyTabOf);
  static checkHappyActivityOpen = (): boolean => HappyActivityUtil.getActivityIds().length > 0;
}
