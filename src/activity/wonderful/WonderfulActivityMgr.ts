import type { ItemRecord } from '../../common/item/records';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

type Push<Name extends keyof Messages> = Messages[Name];
type CsmRank = Push<'CrossServerCsmRankInfoRes'>['ranks'][number];
type FcRank = Push<'CrossServerPkRankInfoRes'>['ranks'][number];

const makeState = () => ({
  charge: { rmb: 0, gifts: [] } as Push<'AccuRechargeNty'>,
  rebate: { gold: 0, gifts: [] } as Push<'FestivalRebateNty'>,
  hunt: { gold: 0, times: 0, gifts: [] } as Push<'CsmTreasureHuntNty'>,
  huntIdx: 0,
  lastRoll: { steps: [] as readonly number[], gains: [] as readonly ItemRecord[] },
  csmRank: { rank: 0, gold: 0, endTime: 0 } as Push<'CrossServerConsumeNty'>,
  csmRanks: [] as readonly CsmRank[],
  pk: { upFc: 0, gifts: [], rank: 0 } as Push<'CrossServerPkNty'>,
  fcRanks: [] as readonly FcRank[],
  loginDays: 0,
  faxiang: { gifts: [], condition: 0 } as Push<'WonderfulStrongestFaxiangNty'>,
});

/** What several wonderful activities keep together. */
export class WonderfulActivityMgr {
  static ins = singleState(() => new WonderfulActivityMgr());
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }

  /** Recharged while it counts, in yuan. */
  getAccumulateRmb = (): number => this.state.charge.rmb;
  isInAccumulateChargeGift = (cfgId: number): boolean => this.state.charge.gifts.includes(cfgId);
  initAccumulateCharge(info: Push<'AccuRechargeNty'>): void {
    this.state.charge = info;
  }

  /** Gold spent while the rebate runs. */
  getFestivalCsmGold = (): number => this.state.rebate.gold;
  isInFestivalRebateGift = (cfgId: number): boolean => this.state.rebate.gifts.includes(cfgId);
  initFestivalRebate(info: Push<'FestivalRebateNty'>): void {
    this.state.rebate = info;
  }

  /** Spent since the dice hunt began; some amount of it earns a roll. */
  getConsumeGold = (): number => this.state.hunt.gold;
  /** Rolls already made. */
  getHuntedTimes = (): number => this.state.hunt.times;
  isinCsmTreasureGift = (cfgId: number): boolean => this.state.hunt.gifts.includes(cfgId);
  initCsmTreasure(info: Push<'CsmTreasureHuntNty'>): void {
    this.state.hunt = info;
  }
  /** The cell on which the marker stands, from 0. */
  getCsmTreasureIdx = (): number => this.state.huntIdx;
  setCsmTreasureIdx(idx: number): void {
    this.state.huntIdx = idx;
  }
  /** The steps of the last roll, one for each die. */
  getCsmTreasureSteps = (): readonly number[] => this.state.lastRoll.steps;
  setCsmTreasureSteps(steps: readonly number[]): void {
    this.state.lastRoll.steps = steps;
  }
  /** The prizes of the last roll. */
  getGainTips = (): readonly ItemRecord[] => this.state.lastRoll.gains;
  setGainTips(gains: readonly ItemRecord[]): void {
    this.state.lastRoll.gains = gains;
  }

  /** The page that was asked for last. */
  getCsmRankInfo = (): readonly CsmRank[] => this.state.csmRanks;
  setCsmRankInfo(ranks: readonly CsmRank[]): void {
    this.state.csmRanks = ranks;
  }
  /** The player's place; 0 for none. */
  getSelfCsmRank = (): number => this.state.csmRank.rank;
  getCrossServerCsmGold = (): number => this.state.csmRank.gold;
  /** Server seconds at which the ranking ends. */
  getCrossServerCsmTime = (): number => this.state.csmRank.endTime;
  initCrossServerCsm(info: Push<'CrossServerConsumeNty'>): void {
    this.state.csmRank = info;
  }

  /** Fighting capacity gained during the race of the servers. */
  getSelfFcUp = (): number => this.state.pk.upFc;
  isinCrossServerPkGift = (cfgId: number): boolean => this.state.pk.gifts.includes(cfgId);
  /** The player's place; 0 for none. */
  getSelfFcRank = (): number => this.state.pk.rank;
  /** The page that was asked for last. */
  getFcRankInfo = (): readonly FcRank[] => this.state.fcRanks;
  setFcRankInfo(ranks: readonly FcRank[]): void {
    this.state.fcRanks = ranks;
  }
  initCrossServerPk(info: Push<'CrossServerPkNty'>): void {
    this.state.pk = info;
  }

  getLoginDay = (): number => this.state.loginDays;
  setLoginDay(days: number): void {
    this.state.loginDays = days;
  }

  getHasStrongestFaXiangGifts = (): readonly number[] => this.state.faxiang.gifts;
  /** The number that the goals of the strongest faxiang are compared with. */
  getStrongestFaXiangCondition = (): number => this.state.faxiang.condition;
  initStrongestFaXiang(info: Push<'WonderfulStrongestFaxiangNty'>): void {
    this.state.faxiang = info;
  }
}
