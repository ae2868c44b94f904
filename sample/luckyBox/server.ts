/*
 * Runs two kinds of boxes: those of the activity, opened through the draw rules for points or
 * gold, and the daily ones, opened by a request for gold. The price depends on how many of the
 * kind were opened before, so each list of opened boxes is also the counter. dawned empties the
 * daily list, while the other belongs to the activity's run. tell sends both lists.
 */
import { Activity_KaifuLBNTerRecharge, Activity_KaifuLuckyBoxNew } from '../../src/ids/activities';
import { AttrType_Gold, AttrType_LuckyBoxPoints } from '../../src/ids/attrTypes';
import { perRun } from '../activity/server/calendar';
import { tripleRecharge } from '../activity/server/tripleRecharge';
import { gain } from '../common/server';
import { amountOf, changeAmount } from '../role/server/role';
import { type DrawRules, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

const PRIZES = 'luck_box_reward';
const COSTS = 'lucky_box_open_cost';
const DAILY = 'xingyunbaoxiang';
export const runs = { opening: [Activity_KaifuLuckyBoxNew, Activity_KaifuLBNTerRecharge] };

const kept = perRole(() => ({ points: 120, hadIds: [] as number[] }));
const opened = perRun([Activity_KaifuLuckyBoxNew], () => ({ drawIds: [] as number[] }));
const triple = tripleRecharge(Activity_KaifuLBNTerRecharge, 'kaifu_triple_recharge');
export const { multiplied } = triple;
function tell(player: Player): void {
  const { hadIds } = kept(player);
  const { drawIds } = opened(player);
  player.push('GenerateLotteryNty', { activityId: Activity_KaifuLuckyBoxNew, drawIds });
  player.push('XingyunbaoxiangNty', { todayCount: hadIds.length, hadIds });
  player.push('KaifuTripleRechargeGiftNty', { rechargeId: triple.usedFor(player) });
}
export const dawned = (player: Player): void => void Object.assign(kept(player), { hadIds: [] });
export function entered(player: Player): void {
  // The starting points move over to the role at the first entry; a later one adds 0.
  changeAmount(player, AttrType_LuckyBoxPoints, kept(player).points);
  kept(player).points = 0; // they are among the role's money now
  tell(player);
}
export const paid = tell;

/** Points if there are enough of them, else gold. */
function open(player: Player, _count: number, index: number): [itemId: number, count: number][] {
  const { drawIds } = opened(player);
  const times = drawIds.length + 1;
  // A cost row holds from its times onwards, and the last one reached applies: with rows at 1 and
  // 5, the sixth box takes the row of 5. This needs the rows in ascending order.
  const row = rowIds(COSTS).findLast((id) => number(COSTS, id, 'times') <= times);
  // The times of the last row is also the most boxes that can be opened.
  if (!row || drawIds.includes(index) || drawIds.length >= number(COSTS, rowIds(COSTS).at(-1)!, 'times')) refuse('tries');
  const score = number(COSTS, row, 'cost_score');
  if (amountOf(player, AttrType_LuckyBoxPoints) >= score) changeAmount(player, AttrType_LuckyBoxPoints, -score);
  else changeAmount(player, AttrType_Gold, -number(COSTS, row, 'cost'));
  drawIds.push(index);
  // The index wraps round the table: with 12 prizes, index 12 takes the first again.
  const prize = rowIds(PRIZES)[index % rowIds(PRIZES).length]!;
  // The extra reward needs an exact match, so with rows at 1 and 5 the sixth box brings none.
  const reached = rowIds(COSTS).find((id) => number(COSTS, id, 'times') === times);
  return [
    [number(PRIZES, prize, 'item_id'), number(PRIZES, prize, 'item_count')],
    ...(reached ? column<[number, number][]>(COSTS, reached, 'reward') : []),
  ];
}
/**
 * Nothing is left for take to do, because open charges the price itself.
 */
export const draws: Record<number, DrawRules> = { [Activity_KaifuLuckyBoxNew]: { table: PRIZES, take: () => {}, prizes: open, drawn: tell } };
export const handlers: Handlers = {
  XingyunbaoxiangReq: ({ place }, player) => {
    const { hadIds } = kept(player);
    // With two boxes opened this is 3, and row 3 sets both price and reward, whichever place was
    // chosen.
    const next = hadIds.length + 1;
    if (hadIds.includes(place) || !rowIds(DAILY).includes(next)) refuse('unmet');
    changeAmount(player, AttrType_Gold, -number(DAILY, next, 'gold'));
    hadIds.push(place);
    tell(player);
    gain(player, column(DAILY, next, 'reward'));
  },
};
