import type { AnyPanel } from '../../../app/PanelUILayer';
import { Panel_WeekActivityUI } from '../../../ids/panels';
import { ActivityMgr } from '../../base/ActivityMgr';
import { openTabs, type TabData, tabByNumber, tabOf } from '../../base/activityTabs';

/** The hub of the activities that last a week or a weekend. */
export class WeekActivityUtil {
  /** The activity's tab in the hub; 0 for one without a page there. */
  static getWeekActivitySubLayerIds = (activityId: number): number => tabOf(Panel_WeekActivityUI, activityId)?.tab ?? 0;
  static checkWeekActivityOpen = (): boolean => ActivityMgr.ins().getWeekActivityIds().length > 0;
  static subLayerId2Clazz = (tab: number): ((data: TabData) => AnyPanel) | undefined => tabByNumber(Panel_WeekActivityUI, tab)?.page;
  /** The badge of its icon; 0 for none. */
  static subLayerId2DotType = (tab: number): number =>
    openTabs(Panel_WeekActivityUI, tabByNumber(Panel_WeekActivityUI, tab)?.acts ?? [])[0]?.dot ?? 0;
}
