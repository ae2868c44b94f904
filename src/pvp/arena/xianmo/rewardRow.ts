/*
 * Draws a list of rewards for both reward pages: each reward is wrapped in a record with its
 * effect set to 0, and rewardStrip lays the records out in the scroller.
 */
import { CommonRewardItem1_IR_PARTICLE } from '../../../common/item/rewardCells';
import type { RewardList } from '../../../common/item/records';
import { rewardStrip } from '../../../common/item/rewardStrip';
import type { Scroller } from '../../../platform/ui/controls';

/** What a place wins; nothing of it sparkles. */
export function showRankReward(scroller: Scroller, rewards: RewardList): void {
  const cells = rewards.map((data) => ({ data, reward_effect: 0, reward_effect_scale: 1 }));
  rewardStrip(scroller, cells, { irsn: 'reward_rareitem02', gap: 6, ir: CommonRewardItem1_IR_PARTICLE });
}
