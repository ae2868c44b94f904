/*
 * Keeps which first recharge tiers are taken and derives each tier's claim state. The server's
 * list fills the set, a successful claim adds to it, and stateOf combines it with the recharged
 * total held by RechargeMgr.
 */
import type { Messages } from '../../ids/messages';
import { type ClaimState, goal } from '../../common/claim/GoalLine';
import { TakenList } from '../../common/claim/TakenList';
import { singleState } from '../../platform/single';
import { RechargeMgr } from '../recharge/RechargeMgr';
import { FirstRechargeCfg } from './FirstRechargeCfg';

/** The tiers of the first recharge whose rewards are taken. */
export class FirstRechargeMgr {
  static ins = singleState(() => new FirstRechargeMgr());
  private readonly taken = new TakenList();

  clear(): void {
    this.taken.clear();
  }
  /** A value of 1 marks a taken tier. */
  initFirstRechargeGift(gifts: readonly Messages['CommonKV1'][]): void {
    // Entries with another value are dropped: keys 1 and 2 with values 1 and 0 leave just tier 1.
    this.taken.init(gifts.filter(({ cv }) => cv === 1).map(({ ck }) => ck));
  }
  setFirstRechargeGift(id: number): void {
    this.taken.add(id);
  }
  isInFirstRechargeGift(id: number): boolean {
    return this.taken.has(id);
  }
  isGetAllGift(): boolean {
    return this.taken.hasAll(FirstRechargeCfg.ins().getAllId());
  }
  stateOf(id: number): ClaimState {
    return goal(RechargeMgr.ins().getAccumRechargeRmb(), FirstRechargeCfg.ins().getMoney(id), this.isInFirstRechargeGift(id));
  }
}
