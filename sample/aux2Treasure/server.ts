/*
 * Sets the rules of three draw activities and counts their free draws. `draws` names for each the
 * prize table, the tickets and the price in gold, and its `drawn` adds the points that a draw
 * earns. Free draws are kept per role, one for each activity; `free` spends one, and `tell` sends
 * the client what is left, as `entered` does for all three.
 */
import { Activity_TreasureFaxiangTreasure, Activity_TreasureXingjunTreasure, Activity_TreasureXunbaoTreasure } from '../../src/ids/activities';
import { AttrType_FaxiangPoints, AttrType_TianxianPoints, AttrType_XingjunPoints } from '../../src/ids/attrTypes';
import { changeAmount } from '../role/server/role';
import { type DrawRules, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { globals, number, rowIds } from '../../sandbox/server/tables';

const ACTIVITIES = [Activity_TreasureFaxiangTreasure, Activity_TreasureXingjunTreasure, Activity_TreasureXunbaoTreasure];
export const runs = { opening: ACTIVITIES, festival: ACTIVITIES };

/** The free draws that are left, one of each kind. */
const freeDraws = perRole(() => new Map(ACTIVITIES.map((activityId) => [activityId, 1])));
function tell(player: Player, activityId: number): void {
  player.push('XunbaoNty', { activityId, remainFree: freeDraws(player).get(activityId)! });
}
const free =
  (activityId: number) =>
  (player: Player): void => {
    // Every activity passed to `free` is in `ACTIVITIES`, so the map has a count for it. At 0 the
    // request is refused before anything changes; otherwise 1 becomes 0 and the client hears of
    // it.
    const left = freeDraws(player).get(activityId)!;
    if (!left) refuse('tries');
    freeDraws(player).set(activityId, left - 1);
    tell(player, activityId);
  };
/**
 * Draws come one or ten at a time, and the word goes into the name of the global: 10 reads
 * `xingjun_xunbao_ten_gold_cost`.
 */
const sizes: Readonly<Record<number, string>> = { 1: 'one', 10: 'ten' };
const TIANXIAN_PRIZES = 'tianxian_view_advanced';

export const draws: Record<number, DrawRules> = {
  [Activity_TreasureFaxiangTreasure]: {
    table: 'faxiang_xunbao',
    ticket: 'faxiangling_itemId',
    gold: (count) => number('faxiang_xunbao_consume', count, 'cost'),
    free: free(Activity_TreasureFaxiangTreasure),
    drawn: (player, count) => changeAmount(player, AttrType_FaxiangPoints, number('faxiang_xunbao_consume', count, 'score')),
  },
  [Activity_TreasureXingjunTreasure]: {
    table: 'xingjun_xunbao',
    ticket: 'xingjunling_itemId',
    gold: (count) => globals[`xingjun_xunbao_${sizes[count]}_gold_cost`],
    free: free(Activity_TreasureXingjunTreasure),
    drawn: (player, count) => changeAmount(player, AttrType_XingjunPoints, globals[`xingjunxunbao_${sizes[count]}_gold_score`]!),
  },
  [Activity_TreasureXunbaoTreasure]: {
    table: TIANXIAN_PRIZES,
    ticket: 'tianxianxunbao_itemId_advanced',
    boundTicket: 'tianxianxunbao_itemId',
    gold: (count) => globals[`tianxianxunbao_${sizes[count]}_times_cost_advanced`],
    goldBind: () => globals.tianxianxunbao_one_times_cost,
    free: free(Activity_TreasureXunbaoTreasure),
    prizes: (_player, count) => {
      const rows = rowIds(TIANXIAN_PRIZES);
      // Each prize is picked anew with an equal chance for each row, so ten draws can hold the
      // same item twice. `Math.random` stays below 1, which keeps the index inside the table.
      return Array.from({ length: count }, () => [number(TIANXIAN_PRIZES, rows[Math.floor(Math.random() * rows.length)]!, 'item_id'), 1]);
    },
    drawn: (player, count) => changeAmount(player, AttrType_TianxianPoints, globals[`tianxianxunbao_${sizes[count]}_gold_score`]!),
  },
};

export const dawned = freeDraws.renew;
export const entered = (player: Player): void => ACTIVITIES.forEach((activityId) => tell(player, activityId));
