import { DotUtil } from '../../../app/dot/DotUtil';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { Panel_HuiguiActivityUI } from '../../../ids/panels';
import { type TabData, tabByNumber, tabOf } from '../../base/activityTabs';
import { dayOf } from '../../base/ActivityTimes';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';

const mgr = (): KaifuActivityMgr => KaifuActivityMgr.ins();

/** Whether a player who has come back has activities for that, and until when. */
export class HuiguiActivityUtil {
  /** The activity's tab in the hub for players who have come back; 0 for one without a page there. */
  static getHuiguiActivitySubLayerIds = (activityId: number): number => tabOf(Panel_HuiguiActivityUI, activityId)?.tab ?? 0;
  static subLayerId2Clazz = (tab: number): ((data: TabData) => AnyPanel) | undefined => tabByNumber(Panel_HuiguiActivityUI, tab)?.page;
  static subLayerId2DotType = (tab: number): number => DotUtil.genActivityDotType(tabByNumber(Panel_HuiguiActivityUI, tab)?.acts[0] ?? 0);
  static isOutDate = (activityId: number): boolean => !mgr().getHuiguiActivityIds().includes(activityId);
  static checkHuiguiActivityOpen = (): boolean => mgr().getHuiguiActivityIds().length > 0;
  /** Server seconds; 0 when none runs. */
  static getEndTime = (): number => Math.max(0, ...mgr().getHuiguiActivityIds().map(mgr().getActivityEndTime));
  /** The day of the activity: 1 on its first. */
  static getCurActivityOpenDay = dayOf;
}
