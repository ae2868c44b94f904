import { act, type ActivityHandle } from '../../activity/base/act';
import { type ClaimState, goal } from '../../common/claim/GoalLine';
import { TakenList } from '../../common/claim/TakenList';
import { Activity_BgRechargeFeedback, Activity_KaifuRechargeFeedback } from '../../ids/activities';
import { singleState } from '../../platform/single';
import { RechargeFeedbackCfg } from './RechargeFeedbackCfg';

/** The back office's own activity goes before that of the server's opening. */
const activity = (): ActivityHandle => act(Activity_BgRechargeFeedback, Activity_KaifuRechargeFeedback);

/** Rewards for what is recharged while the feedback runs. */
export class RechargeFeedbackMgr {
  static ins = singleState(() => new RechargeFeedbackMgr());
  private readonly taken = new TakenList();
  private rmb = 0;

  clear(): void {
    this.taken.clear();
    this.rmb = 0;
  }
  initRechargeFeedbackGift(ids: readonly number[]): void {
    this.taken.init(ids);
  }
  setRechargeFeedbackGift(id: number): void {
    this.taken.add(id);
  }
  isInRechargeFeedbackGift(id: number): boolean {
    return this.taken.has(id);
  }
  setRechargeFeedbackRmb(amount: number): void {
    this.rmb = amount;
  }
  /** What was recharged since the activity began, in yuan. */
  getRechargeFeedbackRmb(): number {
    return this.rmb;
  }

  isOpen(): boolean {
    return activity().isOpen();
  }
  getActivityId(): number {
    return activity().id;
  }
  /** Server seconds. */
  getEndTime(): number {
    return activity().endTime();
  }
  /** The tiers that hold now. */
  getIds(): number[] {
    return RechargeFeedbackCfg.ins().getAllIds(activity().plan() || 1);
  }
  isGetCurPlanGift(): boolean {
    return this.taken.hasAll(RechargeFeedbackCfg.ins().getAllIds(act(Activity_BgRechargeFeedback).plan()));
  }
  stateOf(id: number): ClaimState {
    return goal(this.rmb, RechargeFeedbackCfg.ins().getMoney(id), this.isInRechargeFeedbackGift(id));
  }
}
