import { FuncCfg } from '../../app/FuncCfg';
import { FuncMgr } from '../../app/FuncMgr';
import { Func_KaifuActivity, Func_Tiannv, Func_TownActivity } from '../../ids/functions';
import { RoleMgr } from '../../role/RoleMgr';
import { KaifuActivityUtil } from '../kaifu/KaifuActivityUtil';
import * as Activity from '../../ids/activities';
import { CommonGiftCfg } from '../../shop/gift/CommonGiftCfg';
import { CommonGiftMgr } from '../../shop/gift/CommonGiftMgr';
import { act, type ActivityHandle } from './act';
import { ActivityListCfg } from './ActivityListCfg';
import { ActivityMgr } from './ActivityMgr';
import { MainBattleDisplayList } from './displayList';
import { KaifuActivityMgr } from './KaifuActivityMgr';

/** Places for activities in the middle of the HUD. */
const SLOTS = 4;

/** Which manager knows an activity, and which of them the HUD offers. */
export class ActivityListUtil {
  /** Entries that are no activities: the hub of the server's opening, and the offer of the heavenly maid. */
  static readonly KAIFUACTIVITYID = 1;
  static readonly TIANNVCOMEACTIVITYID = 2;

  static checkActivityOpen(activityId: number): boolean {
    const kaifu = activityId > 1000 && activityId < 4000 && activityId % 1000 !== 0;
    return (kaifu ? KaifuActivityMgr : ActivityMgr).ins().isActivityOpen(activityId);
  }
  /** Nothing is left to buy, so the HUD needs no entry; so too for an activity that sells no gifts. */
  static isActivityGetAllGift(activityId: number): boolean {
    return soldOut[activityId]?.(activityId) ?? true;
  }

  /** On some days one growth line strikes more often, at a festival or among the wonderful activities. */
  static isUpCritOpen = (): boolean => upCrit().isOpen();
  static getUpCritPlan = (): number => (upCrit().isOpen() ? upCrit().plan() : 1);
  static getUpCritOpenDay = (): number => (upCrit().isOpen() ? upCrit().day() : 1);

  /** Whether an id of the day's row is offered now. */
  static checkMainBattleDisplayOpen(id: number): boolean {
    const isOpen = (funcId: number): boolean => FuncMgr.ins().isFuncOpen(funcId);
    if (id === ActivityListUtil.KAIFUACTIVITYID) return KaifuActivityUtil.checkKaifuActivityOpen() && isOpen(Func_KaifuActivity);
    if (id === ActivityListUtil.TIANNVCOMEACTIVITYID) return !hasTiannv() && isOpen(Func_TownActivity);
    const func = ActivityListCfg.ins().getActivityFuncId(id);
    return func > 0 && isOpen(func) && hasGifts(id);
  }
  /** What the day's row of the table offers now. */
  static getDayDisplayIds(): number[] {
    const day = KaifuActivityMgr.ins().getOpenServerDays();
    if (day < 1 || day > ActivityListCfg.ins().getMainTownActivityMaxId()) return [];
    const row = Array.from({ length: SLOTS }, (_, i) => ActivityListCfg.ins().getMainTownActivityId(day, i + 1));
    return row.filter((id) => ActivityListUtil.checkMainBattleDisplayOpen(id));
  }
  /** The HUD's activities in their order; they can be more than it has places. */
  static getMainBattleDisplayIds(): number[] {
    return [...ActivityListUtil.getDayDisplayIds(), ...MainBattleDisplayList.filter(hasGifts)];
  }
  /** The entries of the day that have a place on the HUD; the fixed list fills the places that the day left free. */
  static getShownDisplayIds(): number[] {
    const day = ActivityListUtil.getDayDisplayIds();
    return [...day, ...MainBattleDisplayList.slice(0, SLOTS - day.length).filter(hasGifts)];
  }
}

const upCrit = (): ActivityHandle => act(Activity.Activity_FestivalUpCrit, Activity.Activity_WonderfulUpCrit);
const allBought = (activityId: number): boolean => CommonGiftMgr.ins().isGetAllCommonGift(activityId);
/** A plan without packs counts as well. */
const nothingLeft = (activityId: number): boolean =>
  CommonGiftCfg.ins()
    .getAllIds(activityId)
    .every((id) => CommonGiftMgr.ins().isInCommonGift(activityId, id));
const soldOut: Readonly<Record<number, (activityId: number) => boolean>> = {
  [Activity.Activity_KaifuTujianGift]: allBought,
  [Activity.Activity_KaifuTiannvSkinGift]: allBought,
  [Activity.Activity_KaifuShengqiGift]: allBought,
  [Activity.Activity_KaifuFengmoGift]: allBought,
  [Activity.Activity_KaifuFabaoGift]: allBought,
  [Activity.Activity_KaifuLingjieGift]: allBought,
  [Activity.Activity_KaifuTianxianGift]: allBought,
  [Activity.Activity_KaifuMagicRingGift]: allBought,
  [Activity.Activity_KaifuMoqiGift]: allBought,
  [Activity.Activity_KaifuGodEquipGift]: nothingLeft,
  [Activity.Activity_KaifuShenqiGift]: nothingLeft,
  [Activity.Activity_KaifuChouJiangGift]: () => false,
};

const hasGifts = (id: number): boolean => KaifuActivityMgr.ins().isActivityOpen(id) && !ActivityListUtil.isActivityGetAllGift(id);
/** The player has the heavenly maid, by level or by VIP level. */
function hasTiannv(): boolean {
  const role = RoleMgr.ins();
  const vip = FuncCfg.ins().getOpenVip(Func_Tiannv);
  return role.getLv() >= FuncCfg.ins().getOpenLv(Func_Tiannv) || (vip > 0 && role.getVip() >= vip);
}
