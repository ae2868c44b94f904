/*
 * Keeps what the server has told about four activities for returning players: login days,
 * investment, carnival and recharges. Each has an init method that replaces its part of the state
 * as a whole, and getters that read it. The checks combine this state with the config tables,
 * which hold the goals and the days of the tasks. Until the first message, and again after
 * `clear`, the getters answer with empty lists and zeros.
 */
import { isInGifts } from '../../../common/idSets';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { HuiguiActiveTaskCfg } from './HuiguiActiveTaskCfg';
import { HuiguiRechargeCfg } from './HuiguiRechargeCfg';

type Carnival = Messages['HuiguiKuanghuanNty'];
/**
 * Only these two fields of the recharge message are needed, so `initInfo` accepts any object that
 * has them.
 */
type Recharged = Pick<Messages['GenerateTotalRechargeNty'], 'rmb' | 'gifts'>;
/**
 * A function rather than a constant, so that each call builds new objects and `clear` can't hand
 * back a state that was changed before.
 */
const makeState = () => ({
  login: { gifts: [] as readonly number[], days: 0 },
  /** Server seconds; 0 for who has not invested. */
  investment: { gifts: [] as readonly number[], buyTime: 0 },
  carnival: { taskDict: [], taskGifts: [], scoreGifts: [], score: 0 } as Carnival,
  recharged: { rmb: 0, gifts: [] } as Recharged,
});

/** How far a player who has come back is in the activities for that, and what is taken of their rewards. */
export class HuiguiActivityMgr {
  static ins = singleState(() => new HuiguiActivityMgr());
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }

  getHuiguiLoginRewardGifts = (): readonly number[] => this.state.login.gifts;
  getHuiguiLoginRewardLoginDays = (): number => this.state.login.days;
  initHuiguiLoginRewardInfo(gifts: readonly number[], days: number): void {
    this.state.login = { gifts, days };
  }

  getReturnInvestmentGifts = (): readonly number[] => this.state.investment.gifts;
  getReturnInvestmentBuytime = (): number => this.state.investment.buyTime;
  initReturnInvestmentInfo(gifts: readonly number[], buyTime: number): void {
    this.state.investment = { gifts, buyTime };
  }

  /** How often a kind of task is done. */
  getActiveTaskInfo = (taskType: number): number => this.state.carnival.taskDict.find(({ ck, cv }) => ck === taskType && cv)?.cv ?? 0;
  /**
   * Tests only whether the reward is taken, not whether the task is done; for progress, compare
   * `getActiveTaskInfo` with the task's condition.
   */
  isInTaskRewardList = (taskId: number): boolean => isInGifts(taskId, this.state.carnival.taskGifts);
  isInScoreRewardList = (scoreId: number): boolean => isInGifts(scoreId, this.state.carnival.scoreGifts);
  getRecScore = (): number => this.state.carnival.score;
  /** Today's tasks whose reward is not taken. */
  getAllRewardTaskIds(): number[] {
    // Unfinished tasks are in this list too, as neither the day filter nor this one looks at
    // progress. With tasks 1, 2 and 3 open today and 2 taken, it gives 1 and 3.
    return HuiguiActiveTaskCfg.ins()
      .getIdsByOpenDay()
      .filter((id) => !this.isInTaskRewardList(id));
  }
  initActiveTaskInfo(carnival: Carnival): void {
    // Nothing is merged: a task count or gift that the new message leaves out is gone from the
    // state.
    this.state.carnival = carnival;
  }

  /** Yuan. */
  getHuiguiRechargeRmb = (): number => this.state.recharged.rmb;
  getHuiguiRechargeGifts = (): readonly number[] => this.state.recharged.gifts;
  isCanGetHuiguiRechargeReward(id: number): boolean {
    const money = HuiguiRechargeCfg.ins().getRechargeMoney(id);
    // Reaching the sum exactly is enough: 100 recharged opens a goal of 100, 99 doesn't. A row
    // without a sum can't be claimed. Gifts aren't looked at, so this stays true after the reward
    // is taken.
    return money !== undefined && this.getHuiguiRechargeRmb() >= money;
  }
  initInfo(recharged: Recharged): void {
    this.state.recharged = recharged;
  }
}
