import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { LineupRunMgr } from '../lineup/LineupRunMgr';

type UserInfo = Messages['YuanzhengUserInfoNty'];
export type LineupBuff = Messages['LineupBuff'];
const nothing = (): UserInfo => ({
  curGuanqia: 0,
  processed: [],
  resetCount: 0,
  resurrectionCount: 0,
  refreshCounts: [],
  buffs: [],
  viewed: false,
});

/** The expedition: how far the role is, and in which state. */
export class ExpeditionMgr extends LineupRunMgr {
  static ins = singleState(() => new ExpeditionMgr());
  private info = nothing();
  private known = false;
  private readonly offers = new Map<number, readonly LineupBuff[]>();

  override clear(): void {
    super.clear();
    this.info = nothing();
    this.known = false;
    this.offers.clear();
  }
  initUserInfo(info: UserInfo): void {
    this.info = { ...info };
    this.known = true;
  }
  /** The server has told of the run: only then is 0 the end of it. */
  isKnown(): boolean {
    return this.known;
  }
  getIsFirstOpen(): boolean {
    return this.info.viewed;
  }
  /** The stage to fight next, 0 when all are passed. */
  getCurGuanqiaId(): number {
    return this.info.curGuanqia;
  }
  /** The line-up has come to the stage, so what waits there can be had. */
  isReached(stage: number): boolean {
    return this.known && (this.info.curGuanqia === 0 || stage <= this.info.curGuanqia);
  }
  isPassed(stage: number): boolean {
    return this.known && (this.info.curGuanqia === 0 || stage < this.info.curGuanqia);
  }
  /** The box of the stage is open, or its buff chosen. */
  isProcessedGuanqia(stage: number): boolean {
    return this.info.processed.includes(stage);
  }
  getResetCount(): number {
    return this.info.resetCount;
  }
  getReviveCount(): number {
    return this.info.resurrectionCount;
  }

  initRoleBuffs(buffs: readonly LineupBuff[]): void {
    this.info.buffs = [...buffs];
  }
  getRoleBuffs(): readonly LineupBuff[] {
    return this.info.buffs;
  }
  initBuyBuffs(buffs: readonly LineupBuff[], stage: number): void {
    this.offers.set(stage, buffs);
  }
  /** The buffs that a stage offers, once the server has been asked. */
  getBuyBuffs(stage: number): readonly LineupBuff[] {
    return this.offers.get(stage) ?? [];
  }
  /** How often other offers were asked for there. */
  getRefreshBuffCount(stage: number): number {
    return this.info.refreshCounts.find(({ ck }) => ck === stage)?.cv ?? 0;
  }
}
