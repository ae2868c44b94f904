import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { FuliWorldLvCfg } from './FuliWorldLvCfg';

type RankInfos = Messages['WelfareWorldLevelRankInfoNty']['rankInfo'];

/** Rewards that a day has. */
export const WORLD_LV_REWARDS = 3;
const nothing = () => ({ rwdIdx: 0, practiceVal: 0, worldLevel: 0, rankInfo: [] as RankInfos });

/** The level of the world, and the role's practice today. */
export class FuliWorldLvMgr {
  static ins = singleState(() => new FuliWorldLvMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  init({ rwdIdx, practiceVal }: Messages['WelfareWorldLevelNty']): void {
    this.fromServer = { ...this.fromServer, rwdIdx, practiceVal };
  }
  /** How many of the day's rewards are taken. */
  getRwdIdx(): number {
    return this.fromServer.rwdIdx;
  }
  getParcticeVal(): number {
    return this.fromServer.practiceVal;
  }
  /** The next reward can be taken; they come one after the other. */
  canDrawReward(): boolean {
    const next = this.getRwdIdx() + 1;
    return next <= WORLD_LV_REWARDS && this.getParcticeVal() >= (FuliWorldLvCfg.ins().getWorldLvPracticeValue(next) ?? Infinity);
  }

  initWorldLvRankInfo({ worldLevel, rankInfo }: Messages['WelfareWorldLevelRankInfoNty']): void {
    this.fromServer = { ...this.fromServer, worldLevel, rankInfo };
  }
  getRankInfos(): RankInfos {
    return this.fromServer.rankInfo;
  }
  getWorldLv(): number {
    return this.fromServer.worldLevel;
  }
}
