import type { AnyPanel } from '../../app/PanelUILayer';
import { goal } from '../../common/claim/GoalLine';
import { auxType2Str } from '../../growth/aux1/auxTypes';
import { Activity_BgBreakGoldEgg, Activity_BgXiyouTreasure } from '../../ids/activities';
import { Panel_WonderfulActivityUI } from '../../ids/panels';
import { ActivityMgr } from '../base/ActivityMgr';
import { openTabs, type TabData, tabByNumber, tabOf } from '../base/activityTabs';
import { ConsumeTreasureCfg } from './draw/ConsumeTreasureCfg';
import { dailyRechargeActivity } from './recharge/rechargeLines';
import { WonderfulActivityMgr } from './WonderfulActivityMgr';

/** Activities of another family by their numbers that stand in this hub too. */
const guests = [Activity_BgBreakGoldEgg, Activity_BgXiyouTreasure];

/** Rays, by combination of the lucky dice; the poor ones have none. */
const diceEffects: Readonly<Record<number, string>> = { 1: 'UI_149', 2: 'UI_147', 3: 'UI_147' };

/** The hub of the wonderful activities. */
export class WonderfulActivityUtil {
  /** The activity's tab in the hub; 0 for one without a page there. */
  static getWonderfulActivitySubLayerIds = (activityId: number): number => tabOf(Panel_WonderfulActivityUI, activityId)?.tab ?? 0;
  static subLayerId2Clazz = (tab: number): ((data: TabData) => AnyPanel) | undefined => tabByNumber(Panel_WonderfulActivityUI, tab)?.page;
  /** The badge of its icon; 0 or less for none. */
  static subLayerId2DotType = (tab: number): number =>
    openTabs(Panel_WonderfulActivityUI, tabByNumber(Panel_WonderfulActivityUI, tab)?.acts ?? [])[0]?.dot ?? 0;

  static getActivityIds(): number[] {
    const ids = [...ActivityMgr.ins().getWonderfulActivityIds(), ...guests.filter(ActivityMgr.ins().isActivityOpen)];
    const daily = dailyRechargeActivity(); // perhaps that of the server's opening
    return daily && !ids.includes(daily) ? [...ids, daily] : ids;
  }
  /** An activity runs that has a page. */
  static checkWonderfulActivityOpen = (): boolean =>
    WonderfulActivityUtil.getActivityIds().some(WonderfulActivityUtil.getWonderfulActivitySubLayerIds);

  /** A reward of the dice hunt can be taken. */
  static isCsmTreasureDotActive(id: number): boolean {
    const mgr = WonderfulActivityMgr.ins();
    return goal(mgr.getHuntedTimes(), ConsumeTreasureCfg.ins().getTimes(id), mgr.isinCsmTreasureGift(id)) === 'ready';
  }
  /** The lettering of the growth line whose advancement strikes more often. */
  static getTypeImgByFirstType = (auxType: number): string => `jinjiebaoji_${auxType2Str(auxType)}`;
  /** The clip with which a combination is celebrated. */
  static getLuckyDiceTypeMc = (type: number): string | undefined => diceEffects[type];
}
