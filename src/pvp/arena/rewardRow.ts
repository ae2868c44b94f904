import { CommonRewardItem1_IR_PARTICLE } from '../../common/item/rewardCells';
import type { RewardList } from '../../common/item/records';
import { rewardStrip, type StripLook } from '../../common/item/rewardStrip';
import type { Scroller } from '../../platform/ui/controls';

/** Shows what a place wins, without any sparkle. */
export function showRankReward(scroller: Scroller, rewards: RewardList, look: Omit<StripLook, 'irsn'> = { gap: 6 }): void {
  const cells = rewards.map((data) => ({ data, reward_effect: 0, reward_effect_scale: 1 }));
  rewardStrip(scroller, cells, { ...look, irsn: 'reward_rareitem02', ir: CommonRewardItem1_IR_PARTICLE });
}
