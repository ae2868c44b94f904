import { type GoalLine, payout } from '../../common/claim/GoalLine';
import type { RewardList } from '../../common/item/records';
import { RechargeCfg } from '../../shop/recharge/RechargeCfg';
import { VipUtil } from '../../shop/recharge/VipUtil';
import type { ActivityHandle } from './act';

/** Amounts of money, each with a reward for every single payment of it. */
interface Amounts {
  ids(): readonly number[];
  /** Yuan. */
  rmb(id: number): number;
  /** How many rewards the row can pay; 0 is without limit. */
  times(id: number): number;
  reward(id: number): RewardList;
  /** How often the amount was paid, and rewarded. */
  paid(id: number): number;
  rewarded(id: number): number;
}
export type SingleRechargeLine = GoalLine & Amounts;

/** Rows that no product on show can reach are left out. */
export function singleRecharge(activity: ActivityHandle, amounts: Amounts): SingleRechargeLine {
  const { ids, rmb, paid, rewarded, times } = amounts;
  return {
    ...amounts,
    ids() {
      const offered = VipUtil.getRechargeDisplayIds().map((id) => RechargeCfg.ins().getPrice(id));
      return ids().filter((id) => offered.includes(rmb(id)));
    },
    state: (id) => payout(paid(id), rewarded(id), times(id)),
    claim: (id) => activity.claim(id),
    below: (id) => VipUtil.doRecharge(rmb(id)),
    weights: { ready: -1000, taken: 1000 },
  };
}
