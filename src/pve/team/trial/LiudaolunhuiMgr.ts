import type { Messages } from '../../../ids/messages';
import { keepStaticsOfRole, singleState } from '../../../platform/single';
import { TeamLadder } from '../TeamLadder';
import { LiudaolunhuiCfg } from './LiudaolunhuiCfg';

const { BOSS_BIG_GUANQIA_ID, BOSS_BIG_GUANQIA_ID_HARD } = LiudaolunhuiCfg;

/** How far the role is in the cycle of the six paths. */
export class LiudaolunhuiMgr extends TeamLadder<Messages['LiuDaoLunHuiNty']> {
  static ins = singleState(() => new LiudaolunhuiMgr());
  /** The end of a fight switches it; its panel then looks for the next team. */
  static isAutoChallenge = false;
  protected readonly cfg = LiudaolunhuiCfg.ins();
  /** Answers of `canSmallGuanqiaSweep` since the last push. */
  private readonly sweeps = new Map<number, boolean>();

  override clear(): void {
    super.clear();
    this.sweeps.clear();
  }
  initLiuDaoLunHuiInfo(info: Messages['LiuDaoLunHuiNty']): void {
    this.info = info;
    this.sweeps.clear();
  }
  getLiuDaoLunHuiMaxGuanqiaId(): number {
    return this.getMaxGuanqiaId();
  }
  getLiuDaoLunHuiGuanqiaAssistTimes(): number {
    return this.getGuanqiaAssistTimes();
  }
  hasLDLHGuanqiaPassToday(id: number): boolean {
    return this.hasGuanqiaPassToday(id);
  }
  hasBigLDLHGuanqiaPassToday(bigId: number): boolean {
    return this.hasBigGuanqiaPassToday(bigId);
  }
  hasLDLHGuanqiaPassInHistory(id: number): boolean {
    return this.hasGuanqiaPassInHistory(id);
  }
  hasBigLDLHGuanqiaPassInHistory(bigId: number): boolean {
    return this.hasBigGuanqiaPassInHistory(bigId);
  }
  getLDLHGuanqiaPassCntInHistory(): number {
    return this.getGuanqiaPassCntInHistory();
  }
  hasChestOpenToday(id: number): boolean {
    return !!this.info?.chestGuanqiaIds.includes(id);
  }

  canChallengeBigGuanqia(bigId: number): boolean {
    return bigId === 1 || this.hasBigGuanqiaPassInHistory(bigId - 1);
  }
  canChallengeBossGuanqia(): boolean {
    return this.canChallengeBigGuanqia(BOSS_BIG_GUANQIA_ID);
  }
  canEnterHardMode(): boolean {
    return this.hasBigGuanqiaPassInHistory(BOSS_BIG_GUANQIA_ID);
  }
  canSmallGuanqiaSweep(id: number): boolean {
    const can = this.sweeps.get(id) ?? this.canSweep(id);
    this.sweeps.set(id, can);
    return can;
  }
  canBigGuanqiaSweep(bigId: number): boolean {
    return this.cfg.getSmallGuanqiaIds(bigId).some((id) => this.canSmallGuanqiaSweep(id));
  }
  modeCanSweep(hard: boolean): boolean {
    return this.cfg.getBigGuanqiaIdsByMode(hard).some((bigId) => this.canBigGuanqiaSweep(bigId));
  }
  /** The boss at the end of a mode. */
  static bossOf(hard: boolean): number {
    return hard ? BOSS_BIG_GUANQIA_ID_HARD : BOSS_BIG_GUANQIA_ID;
  }
}
keepStaticsOfRole(LiudaolunhuiMgr);
