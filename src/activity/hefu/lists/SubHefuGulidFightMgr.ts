/*
 * Holds the latest guild war notice and answers from it which rewards are earned. Whether one is
 * already taken is not kept here but asked of the activity, so a reward counts as claimable only
 * when both agree.
 */
import { Activity_HefuGuildFight } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { act } from '../../base/act';
import { SubHefuGulidFightCfg, SubHefuGulidFightType } from './SubHefuGulidFightCfg';

type Earned = Messages['HefuGuildWarNty'];
const flags: Readonly<Record<number, keyof Earned>> = {
  [SubHefuGulidFightType.Wang]: 'canRecTopGuildChairman',
  [SubHefuGulidFightType.Win]: 'canRecTopGuild',
  [SubHefuGulidFightType.In]: 'canRecParticipate',
};

/** Which rewards of the guild war after a merge of servers the player has earned. */
export class SubHefuGulidFightMgr {
  static ins = singleState(() => new SubHefuGulidFightMgr());
  private earned: Partial<Earned> = {};

  clear(): void {
    this.earned = {};
  }
  /**
   * Replaces the whole notice instead of merging it, so a flag that the new one lacks counts as
   * not earned.
   */
  updateHefuGulidFightInfo(earned: Earned): void {
    this.earned = earned;
  }
  isCanGetWangReward = (): boolean => this.isEarned(SubHefuGulidFightType.Wang);
  isCanGetWinReward = (): boolean => this.isEarned(SubHefuGulidFightType.Win);
  isCanGetInReward = (): boolean => this.isEarned(SubHefuGulidFightType.In);
  /** The reward is earned and not taken yet. */
  isCanGetRewardById = (id: number): boolean => this.isEarned(id) && !act(Activity_HefuGuildFight).isTaken(id);
  isHasRewardCanGet = (): boolean => SubHefuGulidFightCfg.ins().getAllIds().some(this.isCanGetRewardById);

  /**
   * An id without an entry in flags is never earned, so a new table row stays locked until it is
   * mapped above.
   */
  private isEarned(id: number): boolean {
    const flag = flags[id];
    return !!flag && !!this.earned[flag];
  }
}
