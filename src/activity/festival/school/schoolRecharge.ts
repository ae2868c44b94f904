/*
 * Describes the rewards of one amount as a goal line: the longest streak is the progress, the days
 * column the goal, and the claimed ids tell what is taken. The caller picks the ids, so one line
 * covers one tier.
 */
import type { GoalLine } from '../../../common/claim/GoalLine';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { SchoolOpenContinueRechargeCfg } from './SchoolOpenContinueRechargeCfg';
import { SchoolOpenContinueRechargeMgr } from './SchoolOpenContinueRechargeMgr';

/** Rewards for days in a row with enough of a recharge. */
export function schoolRecharge(activityId: number, ids: readonly number[]): GoalLine {
  const cfg = SchoolOpenContinueRechargeCfg.ins();
  // The accessor itself is kept, not its result, so each callback asks for the manager when it
  // runs.
  const mgr = SchoolOpenContinueRechargeMgr.ins;
  const have = (id: number): number => mgr().getContinueDay(cfg.getRmb(id));
  return activityLine(act(activityId), {
    ids: () => ids,
    have,
    need: cfg.getDay,
    taken: (id) => mgr().isGotGift(id),
    reward: cfg.getReward,
    // The streak isn't capped here: 3 days against a goal of 2 are passed on as 3 and 2.
    text: (id) => cfg.getDesc(id) + RewardItemUtil.getProgressText(have(id), cfg.getDay(id) ?? 0),
    below: VipUtil.openRechargeUI,
  });
}
