import { FuncMgr } from '../../../app/FuncMgr';
import { PbUtil } from '../../../boot/PbUtil';
import { TheKunCfg } from '../../../growth/god/kun/TheKunCfg';
import { TheKunMgr } from '../../../growth/god/kun/TheKunMgr';
import { Activity_KaifuAnimalsAwake } from '../../../ids/activities';
import { Func_AnimalsAwake } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { AnimalsAwakeCfg } from './AnimalsAwakeCfg';

/** Per cent, at which a kun can be awakened. */
export const AWAKE = 100;

const nothing = () => ({
  /** Per cent, by kun; one is here from when it is opened. */
  awakeUpRate: new Map<number, number>(),
  lotteryTimes: 0,
  gifts: new Set<number>(),
  /** Yuan. */
  rmb: 0,
  /** By how many per cent the last draw has awakened the kun. */
  rate: 0,
});

/** The awakening of kun: draws for recharging raise the rate of one kun, until it awakes. */
export class AnimalsAwakeMgr {
  static ins = singleState(() => new AnimalsAwakeMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  initInfo({ gifts, lotteryTimes, awakeUpRate, rmb }: Messages['AnimalsAwakeUpNty']): void {
    const { rate } = this.fromServer;
    this.fromServer = { awakeUpRate: PbUtil.KvArray2Map(awakeUpRate), lotteryTimes, gifts: new Set(gifts), rmb, rate };
  }
  setRate(rate: number): void {
    this.fromServer.rate = rate;
  }
  getRate = (): number => this.fromServer.rate;
  getLotteryLaveCount = (): number => this.fromServer.lotteryTimes;
  getCurAwakeRate = (kunId: number): number => Math.min(this.fromServer.awakeUpRate.get(kunId) ?? 0, AWAKE);
  /** In yuan. */
  getCurRechargeRMB = (): number => this.fromServer.rmb;

  isGotRewards = (id: number): boolean => this.fromServer.gifts.has(id);
  setGotRewards(id: number): void {
    this.fromServer.gifts.add(id);
  }
  isCanGetReward(id: number, kunId: number): boolean {
    return !this.isGotRewards(id) && this.getCurAwakeRate(kunId) >= AnimalsAwakeCfg.ins().getAwakePercent(id);
  }
  /** The player can draw for the kun. */
  isCanAwake(kunId: number): boolean {
    return this.fromServer.awakeUpRate.has(kunId) || TheKunMgr.ins().isActive(kunId);
  }
  /** Only the awakening itself is left to do. */
  isCanActive(kunId: number): boolean {
    return !TheKunMgr.ins().isActive(kunId) && this.getCurAwakeRate(kunId) >= AWAKE;
  }
  /** The kun's item can open it: kun awake in their order. */
  isCanLinshiActive(kunId: number): boolean {
    const kuns = TheKunCfg.ins().getKunIds();
    const before = kuns[kuns.indexOf(kunId) - 1];
    return before === undefined || TheKunMgr.ins().isActive(before);
  }
  isOpen(): boolean {
    return FuncMgr.ins().isFuncOpen(Func_AnimalsAwake) && KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuAnimalsAwake);
  }
}
