/*
 * Describes two reward tracks as goal lines: which rows there are, how many points the player has
 * and needs, what is taken, and what the reward is. The carnival is one fixed line over its
 * activities, while nationalHigh builds a line for the activity it is given. Both read config and
 * manager through callbacks, so a line can be kept while the state behind it changes.
 */
import { SN } from '../../../boot/SN';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { progressText } from '../../base/progress';
import { carnivals, NationalDayCarnivalCfg } from './NationalDayCarnivalCfg';
import { NationalDayCarnivalMgr } from './NationalDayCarnivalMgr';
import { NationalDayHighCfg } from './NationalDayHighCfg';
import { NationalDayHighMgr } from './NationalDayHighMgr';

const carnivalCfg = (): NationalDayCarnivalCfg => NationalDayCarnivalCfg.ins();
/**
 * Looked up on each call, so the line follows new points without being built again.
 */
const carnivalPoints = (): number => NationalDayCarnivalMgr.ins().getHighPoint();
/** Rewards for the points of the carnival. */
export const carnival: GoalLine = activityLine(act(...carnivals), {
  ids: () => carnivalCfg().getIds(),
  have: carnivalPoints,
  need: (id) => carnivalCfg().getTargetHighPoint(id),
  taken: (id) => NationalDayCarnivalMgr.ins().isGot(id),
  reward: (id) => carnivalCfg().getReward(id),
  // A row without a target counts as 0 in the text.
  text: (id) => SN.GS('nation_high_point') + progressText(carnivalPoints(), carnivalCfg().getTargetHighPoint(id) ?? 0, { cap: true }),
  below: VipUtil.openRechargeUI,
});

/** Rewards for points by recharges and tasks. */
export function nationalHigh(activityId: number): GoalLine {
  // The getters themselves are kept, not their results; each callback asks for the instance anew.
  const cfg = NationalDayHighCfg.ins;
  const mgr = NationalDayHighMgr.ins;
  return activityLine(act(activityId), {
    ids: () => cfg().getIds(activityId),
    have: () => mgr().getHighPoint(activityId),
    need: (id) => cfg().getTargetHighPoint(id),
    // Claims are recorded under the reward id, not the row id, so the id is translated first.
    taken: (id) => mgr().isGot(cfg().getRewardId(id), activityId),
    reward: (id) => cfg().getReward(id),
    // Shows the bare target, and nothing for a row without one.
    text: (id) => String(cfg().getTargetHighPoint(id) ?? ''),
    below: VipUtil.openRechargeUI,
  });
}
