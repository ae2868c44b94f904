import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { LineupRunMgr } from '../lineup/LineupRunMgr';

type UserInfo = Messages['TslxUserInfoNty'];
const nothing = (): UserInfo => ({
  curGuanqia: 0,
  cleanUpGuanqia: 0,
  maxGuanqia: 0,
  lastMaxGuanqia: 0,
  resetCount: 0,
  canReset: false,
  resurrectionCount: 0,
  firstOpenDay: 0,
  maxStar: 0,
  curMaxStar: 0,
  curStar: 0,
  buffs: [],
  viewed: false,
});

/** The tower above the clouds: how far the role is, and in which state. */
export class TSLXMgr extends LineupRunMgr {
  static ins = singleState(() => new TSLXMgr());
  private info = nothing();
  private offers = new Map<number, readonly number[]>();
  private gains: Messages['GainTipsNty'] | null = null;

  override clear(): void {
    super.clear();
    this.info = nothing();
    this.offers.clear();
    this.gains = null;
  }
  initUserInfo(info: UserInfo): void {
    this.info = { ...info };
  }
  initBuyBuffs({ offers }: Messages['TslxBuffNty']): void {
    this.offers = new Map(offers.map(({ guanqiaId, buffIds }) => [guanqiaId, buffIds]));
  }
  /** The buffs that a stage sells. */
  getBuyBuffs(stage: number): readonly number[] {
    return this.offers.get(stage) ?? [];
  }
  initRoleBuffs(buffs: readonly number[]): void {
    this.info.buffs = [...buffs];
  }
  getRoleBuffs(): readonly number[] {
    return this.info.buffs;
  }
  /** Stores what the box held that was just opened. */
  initGainTipsInfo(gains: Messages['GainTipsNty'] | null): void {
    this.gains = gains;
  }
  getGainTipsInfo(): Messages['GainTipsNty'] | null {
    return this.gains;
  }

  getIsFirstOpen(): boolean {
    return this.info.viewed;
  }
  getCurGuanqiaId(): number {
    return this.info.curGuanqia;
  }
  /** The last stage of a sweep. */
  getCleanUpGuanqiaId(): number {
    return this.info.cleanUpGuanqia;
  }
  /** The highest stage ever passed. */
  getMaxGuanqiaId(): number {
    return this.info.maxGuanqia;
  }
  /** The highest stage of the runs before this one. */
  getLastMaxGuanqiaId(): number {
    return this.info.lastMaxGuanqia;
  }
  getResetCount(): number {
    return this.info.resetCount;
  }
  getResetBtnVisible(): boolean {
    return this.info.canReset;
  }
  getReviveCount(): number {
    return this.info.resurrectionCount;
  }
  /** The day, counted from the opening of the server, on which the role found the tower. */
  getSysFirstOpenDay(): number {
    return this.info.firstOpenDay;
  }
  /** The most stars of any run, of this one, and those that are not spent. */
  getMaxStar(): number {
    return this.info.maxStar;
  }
  getCurMaxStar(): number {
    return this.info.curMaxStar;
  }
  getCurStar(): number {
    return this.info.curStar;
  }
}
