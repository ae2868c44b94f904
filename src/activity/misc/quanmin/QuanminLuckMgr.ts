/*
 * Keeps the last state that was set for the wheel, the pot and the player's draws, and answers
 * questions about it. Whether the wheel is open, and under which id and plan, is asked of the
 * activity each time and not stored.
 */
import { Activity_BgQuanminLuck, Activity_KaifuQuanminLuck } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { act } from '../../base/act';

type UserInfo = Messages['QuanminLotteryUserInfo'];
/**
 * Builds a new object at each call, so that a cleared state shares no gifts list with an earlier
 * one.
 */
const nothing = () => ({ potGold: 0, userLotteryInfo: { gifts: [], lotteryTimes: 0, freeTimes: 0 } as UserInfo });

/** The pot of the whole server, and the player's draws. */
export class QuanminLuckMgr {
  static ins = singleState(() => new QuanminLuckMgr());
  private state = nothing();

  clear(): void {
    this.state = nothing();
  }
  setPotGold(gold: number): void {
    this.state.potGold = gold;
  }
  getPotGold = (): number => this.state.potGold;
  setUserLotteryInfo(info: UserInfo | null): void {
    // Null stands for a player without draws: no gifts, and both counts 0.
    this.state.userLotteryInfo = info ?? nothing().userLotteryInfo;
  }
  checkOpen = (): boolean => act(Activity_KaifuQuanminLuck, Activity_BgQuanminLuck).isOpen();
  /**
   * Undefined while neither of the two activities is open, so callers must be ready for no id.
   */
  getActivityId(): number | undefined {
    return this.checkOpen() ? act(Activity_KaifuQuanminLuck, Activity_BgQuanminLuck).id : undefined;
  }
  /** The plan of the activity that runs; 0 while none does. */
  getPlan = (): number => act(Activity_KaifuQuanminLuck, Activity_BgQuanminLuck).plan();
  isGot = (id: number): boolean => this.state.userLotteryInfo.gifts.includes(id);
  getLuckCount = (): number => this.state.userLotteryInfo.lotteryTimes;
  getFreeTimes = (): number => this.state.userLotteryInfo.freeTimes;
}
