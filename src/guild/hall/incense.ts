/*
 * Works out, from the guild's incense sum, a box's threshold and the boxes already taken, how a
 * box stands and what the reward panel is told about it.
 */
import { type ClaimState, goal } from '../../common/claim/GoalLine';
import type { RewardAsk, RewardState } from '../../common/reward/rewardKinds';
import { Guild2Mgr } from '../Guild2Mgr';
import { GuildCfg } from '../GuildCfg';

/** The boxes that the guild's incense opens. */
export const BOXES = [1, 2, 3];
/**
 * A sum equal to the threshold is enough: 110 points open a box at 110, while one at 111 stays
 * locked.
 */
export const incenseBoxState = (box: number): ClaimState =>
  goal(Guild2Mgr.ins().getIncenseSum(), GuildCfg.ins().getBoxIncenseVal(box), Guild2Mgr.ins().isInAwardList(box));

export const incenseReward = ({ rewardId }: RewardAsk): RewardState => ({
  rewardDate: GuildCfg.ins().getDisplayReward(rewardId),
  passCount: GuildCfg.ins().getBoxIncenseVal(rewardId),
  curCount: Guild2Mgr.ins().getIncenseSum(),
  isGet: Guild2Mgr.ins().isInAwardList(rewardId),
});
