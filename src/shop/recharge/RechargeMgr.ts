import { DotMgr } from '../../app/dot/DotMgr';
import { NetTimer } from '../../app/NetTimer';
import { PbUtil } from '../../boot/PbUtil';
import { SN } from '../../boot/SN';
import { DAY } from '../../common/timeUnits';
import { DotEvent_FirstRechargeGift } from '../../ids/dotEvents';
import type { Messages } from '../../ids/messages';
import { NetMsg_RECHARGE_FirstRechargeGiftNty, NetMsg_RECHARGE_RechargeRmbNty } from '../../ids/netMessages';
import { singleState } from '../../platform/single';
import { RoleMgr } from '../../role/RoleMgr';
import { FirstRchgGiftCfg } from '../firstRecharge/FirstRchgGiftCfg';
import { ExclusiveRechargeGiftCfg } from '../gift/ExclusiveRechargeGiftCfg';
import { settlePayments } from '../pay';
import { RechargeCfg } from './RechargeCfg';
import { isCommonTier } from './rechargeTypes';
import { VipUtil } from './VipUtil';

const nothing = () => ({
  rmb: {
    totalRmb: 0,
    dailyRmb: 0,
    dailyGold: 0,
    counts: new Map<number, number>(),
    directly: [] as readonly number[],
    exclusiveCounts: new Map<number, number>(),
    exclusiveGifts: [] as readonly number[],
    threeTimesEndTime: 0,
    fiveTimes: false,
    fiveTimesReward: false,
  },
  vipRewards: [] as readonly number[],
  firstGift: { open: false, plan: 0, zeroTime: 0, gifts: [] as readonly number[] },
  daily: { confire: false, rewardType: 0, rmb: 0, canDraw: [] as readonly number[], gifts: [] as readonly number[] },
});

/** What the role has recharged, and which of the rewards for that it has taken. Amounts are in yuan. */
export class RechargeMgr {
  static ins = singleState(() => new RechargeMgr());
  private fromServer = nothing();
  /** What panels show and what changes by the clock alone. */
  private seen = { rebate: false, giftDays: 0 };

  clear(): void {
    this.fromServer = nothing();
    this.seen = { rebate: false, giftDays: 0 };
  }
  init(info: Messages['RechargeRmbNty']['rechargeInfo'] | undefined): void {
    if (!info) return;
    const counts = PbUtil.KvArray2Map(info.counts);
    const exclusiveCounts = PbUtil.KvArray2Map(info.exclusiveCounts);
    this.fromServer.rmb = { ...info, counts, exclusiveCounts };
    this.seen.rebate = this.hasThreeTimesRebate();
    settlePayments();
  }
  initVipReward({ ids }: Messages['VipRewardNty']): void {
    this.fromServer.vipRewards = ids;
  }
  initFirstRchgGiftInfo(info: Messages['FirstRechargeGiftNty']): void {
    this.fromServer.firstGift = info;
    this.seen.giftDays = this.giftDays();
  }
  initDailyRechargeInfo(info: Messages['WonderfulFreedomAccuRechargeNty']): void {
    this.fromServer.daily = info;
  }
  /** The end of the rebate and the next day's gift come without a word from the server. */
  update_1s(_dt: number): void {
    const rebate = this.hasThreeTimesRebate();
    const giftDays = this.giftDays();
    const was = this.seen;
    this.seen = { rebate, giftDays };
    if (rebate !== was.rebate) SN.DNM(NetMsg_RECHARGE_RechargeRmbNty, {});
    if (giftDays === was.giftDays) return;
    SN.DNM(NetMsg_RECHARGE_FirstRechargeGiftNty, {});
    DotMgr.ins().triggerDotEvent(DotEvent_FirstRechargeGift);
  }

  getAccumRechargeRmb(): number {
    return this.fromServer.rmb.totalRmb;
  }
  getDailyRmb(): number {
    return this.fromServer.rmb.dailyRmb;
  }
  getDailyGold(): number {
    return this.fromServer.rmb.dailyGold;
  }
  /** How often the product was ever paid. */
  getHistoryRechargeCnt(rechargeId: number): number {
    return this.fromServer.rmb.counts.get(rechargeId) ?? 0;
  }
  isFirstRecharge(rechargeId: number): boolean {
    return !this.getHistoryRechargeCnt(rechargeId);
  }
  /** Gold that brings more with the first purchase, which is still to come. */
  hasFirstBonus(rechargeId: number): boolean {
    const cfg = RechargeCfg.ins();
    return isCommonTier(cfg.getType(rechargeId)) && this.isFirstRecharge(rechargeId) && cfg.getFirstExtra(rechargeId) > 0;
  }
  /** Each gold tier of the recharge panel was bought. */
  isAllCommonRecharge(): boolean {
    const common = VipUtil.getRechargeDisplayIds().filter((id) => isCommonTier(RechargeCfg.ins().getType(id)));
    return common.length > 0 && !common.some((id) => this.isFirstRecharge(id));
  }
  /** The product was bought directly today. */
  hasRechargeDirectlyType(rechargeId: number): boolean {
    return this.fromServer.rmb.directly.includes(rechargeId);
  }
  hasThreeTimesRebate(): boolean {
    return this.fromServer.rmb.threeTimesEndTime > NetTimer.ins().getServerTime();
  }
  /** The offer of five times the first recharge is used up. */
  isFiveTimesRchg(): boolean {
    return this.fromServer.rmb.fiveTimes;
  }
  hasFiveTimesRchgRwdDraw(): boolean {
    return this.fromServer.rmb.fiveTimesReward;
  }

  getExclusiveRechargeCnt(rechargeId: number): number {
    return this.fromServer.rmb.exclusiveCounts.get(rechargeId) ?? 0;
  }
  isInExclusiveRechargeGift(rechargeId: number): boolean {
    return this.fromServer.rmb.exclusiveGifts.includes(rechargeId);
  }
  isGetAllExclusiveRechargeGift(): boolean {
    return ExclusiveRechargeGiftCfg.ins()
      .getRechargeIds()
      .every((id) => this.isInExclusiveRechargeGift(id));
  }

  hasVipRewardDraw(vipLv: number): boolean {
    return this.fromServer.vipRewards.includes(vipLv);
  }
  canDrawVipReward(vipLv: number): boolean {
    return vipLv > 0 && vipLv <= RoleMgr.ins().getVip() && !this.hasVipRewardDraw(vipLv);
  }
  /** The lowest VIP level whose reward waits; 0 for none. */
  getCanDrawMinVip(): number {
    const vip = RoleMgr.ins().getVip();
    for (let lv = 1; lv <= vip; lv++) if (this.canDrawVipReward(lv)) return lv;
    return 0;
  }

  isFirstRchgGiftOpen(): boolean {
    return this.fromServer.firstGift.open;
  }
  getFirstRchgGiftPlan(): number {
    return this.fromServer.firstGift.plan;
  }
  /** Midnight of the day of the first recharge, 0 before it. */
  getFirstRchgGiftRechargeZeroTime(): number {
    return this.fromServer.firstGift.zeroTime;
  }
  isFirstRchgGiftHasDraw(rewardId: number): boolean {
    return this.fromServer.firstGift.gifts.includes(rewardId);
  }
  isFirstRchgGiftCanDraw(rewardId: number): boolean {
    const day = FirstRchgGiftCfg.ins().getDay(rewardId);
    return day > 0 && day <= this.giftDays() && !this.isFirstRchgGiftHasDraw(rewardId);
  }
  /** The days whose gifts may be taken; 0 before the first recharge. */
  private giftDays(): number {
    const since = this.getFirstRchgGiftRechargeZeroTime();
    return since > 0 ? Math.max(1, Math.ceil((NetTimer.ins().getServerTime() - since) / DAY)) : 0;
  }

  /** A kind of reward is chosen for today's recharges. */
  isConfire(): boolean {
    return this.fromServer.daily.confire;
  }
  getDailyRechargeRewardType(): number {
    return this.fromServer.daily.rewardType;
  }
  getTodayRechargeRMB(): number {
    return this.fromServer.daily.rmb;
  }
  isCanDrawDailyRechargeReward(targetId: number): boolean {
    return this.fromServer.daily.canDraw.includes(targetId) && !this.isDrawDailyRechargeReward(targetId);
  }
  isDrawDailyRechargeReward(targetId: number): boolean {
    return this.fromServer.daily.gifts.includes(targetId);
  }
}
