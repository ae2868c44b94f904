/*
 * Lets a player draw a random gold rebate for each recharge step reached, in three activities that
 * keep separate accounts. progress compares the recharged sum with the step table and leaves out
 * what drawn already holds. A draw takes the first open step, marks it, pushes the progress of all
 * three and then pays.
 */
import { Activity_BgZcjbActivity, Activity_KaifuZcjbActivity, Activity_LimitZcjbActivity } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { perRun, runs as isRunning } from '../activity/server/calendar';
import { rechargedIn } from '../../sandbox/ledger';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { number, rowIds } from '../../sandbox/server/tables';

const STEPS = 'zhaocaijinbao';
const LIMITED = `limitactivity_${Activity_LimitZcjbActivity}`;

export const runs = { opening: [Activity_KaifuZcjbActivity, Activity_LimitZcjbActivity], festival: [Activity_BgZcjbActivity] };

const records = [
  { name: '苏沐雪', rebateRate: 128, count: 960 },
  { name: '林清河', rebateRate: 86, count: 430 },
];
const drawn = new Map(
  [Activity_KaifuZcjbActivity, Activity_LimitZcjbActivity, Activity_BgZcjbActivity].map((id) => [id, perRun([id], () => ({ ids: [] as number[] }))]),
);
const tableOf = (activityId: number): string => (activityId === Activity_LimitZcjbActivity ? LIMITED : STEPS);
function progress(player: Player, activityId: number): { activityId: number; ids: number[]; rmb: number } {
  const table = tableOf(activityId);
  const rmb = rechargedIn(player, activityId);
  const done = drawn.get(activityId)?.(player).ids ?? [];
  // With 120 recharged, steps at 60 and 100 are open and one at 200 is not; once the first is
  // drawn, the second remains.
  return { activityId, rmb, ids: rowIds(table).filter((id) => number(table, id, 'rmb') <= rmb && !done.includes(id)) };
}
export function entered(player: Player): void {
  player.push('KfZhaochaijinbaoNty', progress(player, Activity_KaifuZcjbActivity));
  player.push('BgZhaochaijinbaoNty', progress(player, Activity_BgZcjbActivity));
  player.push('CommonZhaochaijinbaoNty', { infos: [progress(player, Activity_LimitZcjbActivity)] });
}
/**
 * A payment can open further steps, so the same messages go out again.
 */
export const paid = entered;

export const handlers: Handlers = {
  ZCJBPrizeDrawReq: ({ activityId }, player) => {
    // Steps are drawn in table order; the client names the activity but not the step.
    const [id] = progress(player, activityId).ids;
    if (!id || !isRunning(player, activityId)) refuse('unmet');
    // Marked before entered runs, so that the pushed progress no longer offers this step.
    drawn.get(activityId)!(player).ids.push(id);
    entered(player);
    // A whole percentage from 50 to 150. At 128, a rebate of 200 pays 256; fractions are rounded
    // down.
    const rebateRate = 50 + Math.floor(Math.random() * 101);
    const count = Math.floor((number(tableOf(activityId), id, 'rebate') * rebateRate) / 100);
    changeAmount(player, AttrType_Gold, count);
    // The newest draw comes first, in one list shared by all players.
    records.unshift({ name: player.role.roleName, rebateRate, count });
    return { rebateRate, count };
  },
  ZCJBPrizeDrawRecordsReq: () => ({ records }),
};
