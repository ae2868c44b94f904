/*
 * Describes the rewards for a number of draws as a GoalLine, from which QuanminLuckUI makes its
 * rows. Plan, draw count and taken gifts are looked up at each call, so the object holds no state
 * of its own.
 */
import { SN } from '../../../boot/SN';
import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import { fillMarkup } from '../../../common/fillMarkup';
import { NetMsg_QUANMINLUCK_RecQuanminLotteryFreeTimes } from '../../../ids/netMessages';
import { QuanminLuckCfg } from './QuanminLuckCfg';
import { QuanminLuckMgr } from './QuanminLuckMgr';

const ids = (): number[] => QuanminLuckCfg.ins().getAllCRIds(QuanminLuckMgr.ins().getPlan());

/** Rewards for having drawn so often. */
export const luckCounts: GoalLine = {
  ids,
  // With 10 draws made and gift 1 taken, the sample gifts 1, 2 and 3 are taken, ready and locked.
  state: (id) => goal(QuanminLuckMgr.ins().getLuckCount(), QuanminLuckCfg.ins().getCRTimes(id), QuanminLuckMgr.ins().isGot(id)),
  reward: (id) => QuanminLuckCfg.ins().getCRReward(id),
  text: (id) => fillMarkup(SN.GS('qluck_count_reward'), [QuanminLuckCfg.ins().getCRTimes(id) ?? '']),
  claim: (id) =>
    claimBy(NetMsg_QUANMINLUCK_RecQuanminLotteryFreeTimes, { actId: QuanminLuckMgr.ins().getActivityId() ?? 0, giftId: id, isFreeGift: false }),
  place: (id) => ids().indexOf(id),
  weights: { taken: 999 },
};
