/*
 * Turns recharges that pay keys into lines to claim, and counts the keys not yet handed out.
 */
import { type GoalLine, payout } from '../../../common/claim/GoalLine';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act } from '../../base/act';
import { BoxGreatGiftCfg } from './BoxGreatGiftCfg';
import { BoxGreatGiftMgr } from './BoxGreatGiftMgr';

/**
 * Looked up on use, so loading this module asks for neither singleton.
 */
const cfg = (): BoxGreatGiftCfg => BoxGreatGiftCfg.ins();
const mgr = (): BoxGreatGiftMgr => BoxGreatGiftMgr.ins();

/** Payments that still wait for their keys. */
export const unpaidKeys = (id: number): number => Math.min(mgr().getRechargeTime(id), cfg().getTimes(id) || Infinity) - mgr().getRewardTimes(id);

/** Keys for recharges. What was paid out once counts as taken, though it may pay again. */
export const boxRecharges = (activityId: number): GoalLine => ({
  ids: () => cfg().getAllIds(act(activityId).plan(), activityId),
  state(id) {
    const paid = mgr().getRechargeTime(id);
    const rewarded = mgr().getRewardTimes(id);
    const times = cfg().getTimes(id);
    const state = payout(paid, rewarded, times);
    // A limit of 0 means none, so such a line stays 'locked' until the next payment: paid 3,
    // rewarded 3. With a limit of 1, paid 2 and rewarded 1, it is 'taken'.
    return state === 'locked' && paid > 0 && times > 0 ? 'taken' : state;
  },
  reward: (id) => cfg().getReward(id),
  text: (id) => cfg().getDesc(id),
  claim: (id) => act(activityId).claim(id),
  below: () => VipUtil.openRechargeUI(),
  weights: { ready: -1000, taken: 1000 },
});
