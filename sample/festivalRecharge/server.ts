import * as Activity from '../../src/ids/activities';
import { runs as isRunning } from '../activity/server/calendar';
import { tripleRecharge } from '../activity/server/tripleRecharge';
import { gain } from '../common/server';
import { daysWith, rechargedByDay, totalRecharge } from '../../sandbox/ledger';
import { refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

export const runs = {
  festival: [
    Activity.Activity_FestivalRecharge,
    Activity.Activity_FestivalContinuousRecharge,
    Activity.Activity_FestivalSingleRecharge,
    Activity.Activity_FestivalThreeTimesRecharge,
  ],
};
export const repeats = [Activity.Activity_FestivalSingleRecharge];
export const rewards = {
  [Activity.Activity_FestivalRecharge]: 'festival_totalrecharge',
  [Activity.Activity_FestivalContinuousRecharge]: 'festival_continuous_recharge',
  [Activity.Activity_FestivalSingleRecharge]: rewardPayment,
};

const SINGLE = 'festival_single_recharge';
const kept = perRole(() => ({
  /** How often each amount was paid, and rewarded. */
  payments: new Map(rowIds(SINGLE).map((id) => [id, { id, rechargeTime: 0, rewardTime: 0 }])),
}));

const triple = tripleRecharge(Activity.Activity_FestivalThreeTimesRecharge, 'kaixue_triple_recharge');
export const { multiplied } = triple;

function tell(player: Player): void {
  if (!runs.festival.some((id) => isRunning(player, id))) return;
  const { payments } = kept(player);
  const streak = daysWith(rechargedByDay(player), globals.holiday_continuous_recharge_rmb);
  player.push('HolidayTotalRechargeNty', { rmb: totalRecharge(player) });
  player.push('HolidayContinuousRechargeNty', { curContinuousDay: streak, maxContinuousDay: streak });
  player.push('HolidaySingleRechargeNty', { activityId: Activity.Activity_FestivalSingleRecharge, infos: [...payments.values()] });
  player.push('KaixueRechargeNty', { rechargeId: triple.usedFor(player) });
}
export const entered = tell;
export function paid(player: Player, rechargeId: number): void {
  const amount = number('rechargedetail', rechargeId, 'price');
  for (const row of kept(player).payments.values()) if (number(SINGLE, row.id, 'rmb') === amount) row.rechargeTime++;
  tell(player);
}

function rewardPayment(player: Player, cfgId: number): void {
  const row = kept(player).payments.get(cfgId);
  if (!row || row.rewardTime >= row.rechargeTime) refuse('unmet');
  row.rewardTime++;
  tell(player);
  gain(player, column('festival_single_recharge_reward', cfgId, 'rewards'));
}
