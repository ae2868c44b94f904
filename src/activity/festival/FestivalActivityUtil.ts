/*
 * Answers what runs at a festival, until when, and which tab, page and pictures belong to an
 * activity. It stores no answers: open states, plans and what the player has used up are looked up
 * at each call, so a result holds only for the moment. Tabs and looks come from neighbouring
 * modules and are passed on here. Bosses and explorations also exist among the wonderful
 * activities, so opening them first finds out which of the two is running.
 */
import { FuncMgr } from '../../app/FuncMgr';
import type { AnyPanel } from '../../app/PanelUILayer';
import { openPanel } from '../../common/openPanel';
import * as Activity from '../../ids/activities';
import { Func_FestivalActivity } from '../../ids/functions';
import { Panel_FestivalActivityUI, Panel_WonderfulActivityUI } from '../../ids/panels';
import { ActivityListUtil } from '../base/ActivityListUtil';
import { ActivityMgr } from '../base/ActivityMgr';
import { type TabData, tabByNumber } from '../base/activityTabs';
import { planOf } from '../base/ActivityTimes';
import { KaifuActivityMgr } from '../base/KaifuActivityMgr';
import { Tab_Boss as Tab_WonderfulBoss, Tab_Explor as Tab_WonderfulExplor } from '../wonderful/wonderfulTabs';
import { FestivalActivityList } from './FestivalActivityCfg';
import { bossPictureOf, giftPictureOf, pictureOf, skinOf } from './festivalLooks';
import { festivalTabOf, subLayerId2DotType, Tab_Boss, Tab_Explor } from './festivalTabs';
import { FestivalThreeTimesMgr } from './recharge/FestivalThreeTimesMgr';

/** The ranks of festivals, the one that the HUD prefers first. */
const RANKS = [Activity.Activity_FestivalCelebrationRank, Activity.Activity_FestivalWishRank];
/**
 * The order decides when several run: the first open one is returned.
 */
const GIFTS = [Activity.Activity_FestivalGift, Activity.Activity_WonderfulFestivalGift_4060, Activity.Activity_WonderfulFestivalGift_4042];

const runs = (activityId: number): boolean => ActivityMgr.ins().isActivityOpen(activityId);
const running = (): number[] => ActivityMgr.ins().getFestivalActivityIds();

/** The hub of festivals: which of its tabs shows an activity, and what the tabs look like. */
export class FestivalActivityUtil {
  /** The activity's tab in the hub; 0 when the hub has none for it, or when the player has used up what it offers. */
  static getFestivalActivitySubLayerIds(activityId: number): number {
    // Comes before the lookup, because the activity may go on running after the player has
    // finished with it. The 0 makes the hub leave out the tab.
    if (activityId === Activity.Activity_FestivalThreeTimesRecharge && FestivalThreeTimesMgr.ins().isThreeRech()) return 0;
    return festivalTabOf(activityId);
  }
  /**
   * Gives the function that makes the tab's page, or undefined for a number the hub does not know.
   */
  static subLayerId2Clazz = (tab: number): ((data: TabData) => AnyPanel) | undefined => tabByNumber(Panel_FestivalActivityUI, tab)?.page;
  static subLayerId2DotType = subLayerId2DotType;

  static getSkin = skinOf;
  /**
   * The plan is looked up at each call, so the picture follows a change of plan.
   */
  static getBgImgUrlByActivityId = (activityId: number): string => pictureOf(activityId, planOf(activityId));
  static getBossImgPlanId = bossPictureOf;
  static planId2BgImgUrl = giftPictureOf;

  /**
   * Only ids of the festival range count, those between 5000 and 6000; any other running id is
   * passed over.
   */
  static checkFestivalActivityOpen = (): boolean => running().some((id) => FestivalActivityList.has(id));
  /** Server seconds; 0 without a festival. */
  static getEndTime = (): number => Math.max(0, ...running().map(ActivityMgr.ins().getActivityEndTime));
  /** The race whose ranking is shown, 0 for none. */
  static getShowRankActivityId = (): number => RANKS.find((id) => ActivityListUtil.checkActivityOpen(id)) ?? 0;
  /**
   * Three things have to hold: the function is open, the activity runs, and the player has not yet
   * finished it.
   */
  static isCanThreeTimesRecharge = (): boolean =>
    FuncMgr.ins().isFuncOpen(Func_FestivalActivity) &&
    runs(Activity.Activity_FestivalThreeTimesRecharge) &&
    !FestivalThreeTimesMgr.ins().isThreeRech();
  /** The gift activity that runs, -1 for none. */
  static getOpenFestivalGiftActivityId = (): number => GIFTS.find((id) => KaifuActivityMgr.ins().isActivityOpen(id)) ?? -1;

  /**
   * The optional param1 is handed on to whichever panel opens.
   */
  static openFestivalBoss(param1?: number): void {
    openTwin([Activity.Activity_FestivalBoss, Tab_Boss], [Activity.Activity_WonderfulFestivalBoss, Tab_WonderfulBoss], param1);
  }
  static openFestivalExplor(param1?: number): void {
    openTwin([Activity.Activity_FestivalExplor, Tab_Explor], [Activity.Activity_WonderfulFestivalExplor, Tab_WonderfulExplor], param1);
  }
}

type Place = readonly [activityId: number, tabType: number];
/**
 * Opens one panel at most. The festival goes first when both run, and with neither running the
 * call does nothing.
 */
function openTwin([festivalId, tabType]: Place, [wonderfulId, wonderfulTab]: Place, param1?: number): void {
  // Leaves the key out altogether when no param1 was given. A param1 of 0 is still passed on,
  // since only undefined is tested.
  const more = param1 === undefined ? {} : { param1 };
  if (runs(festivalId)) openPanel(Panel_FestivalActivityUI, { tabType, ...more });
  else if (runs(wonderfulId)) openPanel(Panel_WonderfulActivityUI, { tabType: wonderfulTab, ...more });
}
