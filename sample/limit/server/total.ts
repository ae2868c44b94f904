/*
 * Rewards the total recharged during an opening activity. One message carries both the sum and the
 * claimed rewards.
 */
import { Activity_LimitActivity_11001 as RECHARGE } from '../../../src/ids/activities';
import { taken } from '../../activity/server/claims';
import { forRecharges } from '../../activity/server/goals';
import { rechargedIn } from '../../../sandbox/ledger';
import type { Player } from '../../../sandbox/server/Player';

export const runs = { opening: [RECHARGE] };

/** The client hears of claims by this alone. */
function tell(player: Player): void {
  player.push('ActivityLimitTotalRechargeNty', { rmb: rechargedIn(player, RECHARGE), getList: taken(player, RECHARGE) });
}
/**
 * Entering and paying need nothing beyond that full message, so both names stand for the same
 * function.
 */
export const entered = tell;
export const paid = tell;
export const rewards = forRecharges(RECHARGE, `limitactivity_${RECHARGE}`, { tell }, 'rmb');
