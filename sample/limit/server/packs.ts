/*
 * Runs two limited activities: rewards for what was recharged today, and packs that are sold for
 * gold or through a recharge. A payment arrives in `paid`, which reports the new daily total and
 * hands over a matching pack. A pack for gold is asked for through `rewards`. Both ways end in
 * `sell`, so the list of bought ids is the one record of sales.
 */
import { Activity_LimitDailyRecharge as DAILY, Activity_LimitGift as PACKS } from '../../../src/ids/activities';
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { perRun } from '../../activity/server/calendar';
import { taken } from '../../activity/server/claims';
import { reach } from '../../activity/server/goals';
import { gain } from '../../common/server';
import { rechargedToday } from '../../../sandbox/ledger';
import { changeAmount } from '../../role/server/role';
import { refuse } from '../../../sandbox/server/handlers';
import type { Player } from '../../../sandbox/server/Player';
import { column, number, rowIds } from '../../../sandbox/server/tables';

export const runs = { opening: [DAILY, PACKS] };

/**
 * The tables carry the number of their activity in their name.
 */
const DAILY_ROWS = `limitactivity_${DAILY}`;
const PACK_ROWS = `limitactivity_${PACKS}`;
/**
 * One entry for each sale, so an id stands in the list as often as it was bought.
 */
const bought = perRun([PACKS], () => ({ ids: [] as number[] }));
function tellDaily(player: Player): void {
  player.push('ActivityLimitEveryDayTotalRechargeNty', { rmb: rechargedToday(player), getList: taken(player, DAILY) });
}
const tellPacks = (player: Player): void => player.push('LimitActivityGiftNty', { giftIds: bought(player).ids });

export function entered(player: Player): void {
  tellDaily(player);
  tellPacks(player);
}
function sell(player: Player, id: number): void {
  bought(player).ids.push(id);
  tellPacks(player);
  gain(player, column(PACK_ROWS, id, 'reward'));
}
export function paid(player: Player, rechargeId: number): void {
  tellDaily(player);
  // Looks for the pack that hangs on this recharge. Recharges without one only renew the daily
  // total.
  const id = rowIds(PACK_ROWS).find((row) => number(PACK_ROWS, row, 'recharge_id') === rechargeId);
  if (id) sell(player, id);
}
/** Packs can be bought several times. */
export const repeats = [PACKS];
export const rewards = {
  [DAILY]: reach(DAILY_ROWS, 'rmb', (player) => rechargedToday(player), { daily: true, tell: tellDaily }),
  [PACKS]: (player: Player, id: number): void => {
    // With `[3, 3, 5]` bought, pack 3 has been sold twice and is refused if its limit is 2.
    const times = bought(player).ids.filter((one) => one === id).length;
    // Packs with a `recharge_id` can't be had for gold; they are handed over by `paid`.
    if (number(PACK_ROWS, id, 'recharge_id') || times >= number(PACK_ROWS, id, 'limit_count')) refuse('tries');
    changeAmount(player, AttrType_Gold, -number(PACK_ROWS, id, 'price'));
    sell(player, id);
  },
};
