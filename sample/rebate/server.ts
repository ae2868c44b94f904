/*
 * Rewards a role for the gold it has spent during the rebate activity. The sum reaches the client
 * on entering and after each spending, and the same sum is measured against the `count` column
 * when a prize is claimed.
 */
import { spentIn } from '../../sandbox/ledger';
import { Activity_KaifuHappyRebate } from '../../src/ids/activities';
import { taken } from '../activity/server/claims';
import { reach } from '../activity/server/goals';
import type { Player } from '../../sandbox/server/Player';

export const runs = { opening: [Activity_KaifuHappyRebate] };

function tell(player: Player): void {
  player.push('KfHappyRebateShopNty', { ids: taken(player, Activity_KaifuHappyRebate), gold: spentIn(player, Activity_KaifuHappyRebate) });
}
export const entered = tell;
export const spent = tell;
export const rewards = {
  [Activity_KaifuHappyRebate]: reach('consume_rebate', 'count', (player) => spentIn(player, Activity_KaifuHappyRebate), {
    prizes: 'display_reward',
    tell,
  }),
};
