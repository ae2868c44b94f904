/*
 * Ties recharges during a festival to their rewards and tells the player how far each has come.
 * The streak that is pushed and the one that earns rewards both come from streakOf, so they go by
 * the same days and threshold. The push goes out on entering and after a payment, and is also
 * handed to the rewards for single payments.
 */
import * as Activity from '../../src/ids/activities';
import { runs as isRunning } from '../activity/server/calendar';
import { forPayments, forRecharges, paymentInfos, reach } from '../activity/server/goals';
import { tripleRecharge } from '../activity/server/tripleRecharge';
import { rechargedDaysIn, rechargedIn, streaks } from '../../sandbox/ledger';
import type { Goals } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, globals } from '../../sandbox/server/tables';

export const runs = {
  festival: [
    Activity.Activity_FestivalRecharge,
    Activity.Activity_FestivalContinuousRecharge,
    Activity.Activity_FestivalSingleRecharge,
    Activity.Activity_FestivalThreeTimesRecharge,
  ],
};
const SINGLE = 'festival_single_recharge';
const { Activity_FestivalRecharge: TOTAL, Activity_FestivalContinuousRecharge: CONTINUOUS, Activity_FestivalSingleRecharge: SINGLES } = Activity;
/**
 * One threshold from the globals holds for all rows. The rewards go by the best streak and not the
 * current one.
 */
const streakOf = (player: Player): ReturnType<typeof streaks> =>
  streaks(player, rechargedDaysIn(player, CONTINUOUS), globals.holiday_continuous_recharge_rmb);
export const rewards: Record<number, Goals> = {
  ...forRecharges(TOTAL, 'festival_totalrecharge'),
  [CONTINUOUS]: reach('festival_continuous_recharge', 'day', (player) => streakOf(player).best),
  ...forPayments(SINGLES, SINGLE, { prizes: (_player, id) => column('festival_single_recharge_reward', id, 'rewards'), tell }),
};

const triple = tripleRecharge(Activity.Activity_FestivalThreeTimesRecharge, 'kaixue_triple_recharge');
export const { multiplied } = triple;

/**
 * Has to stay a function declaration: rewards above reads it while the module loads, when a const
 * written here could not be read yet.
 */
function tell(player: Player): void {
  // One running activity of the four is enough for all four messages to go out.
  if (!runs.festival.some((id) => isRunning(player, id))) return;
  const { current: curContinuousDay, best: maxContinuousDay } = streakOf(player);
  player.push('HolidayTotalRechargeNty', { rmb: rechargedIn(player, TOTAL) });
  player.push('HolidayContinuousRechargeNty', { curContinuousDay, maxContinuousDay });
  player.push('HolidaySingleRechargeNty', { activityId: SINGLES, infos: paymentInfos(player, SINGLES, SINGLE) });
  player.push('KaixueRechargeNty', { rechargeId: triple.usedFor(player) });
}
export const entered = tell;
export const paid = tell;
