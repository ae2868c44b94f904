/*
 * Sells packs for gold or for a recharge, and a third kind whose gold comes back day by day. The
 * first two are marked as taken in the activity's claims when they are bought. The third keeps the
 * day of purchase for each role, and the gold due is worked out from that day whenever it is
 * needed. Purchases change this state before they tell the client, since the messages are built
 * from it.
 */
import { DAY } from '../../src/common/timeUnits';
import * as Act from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { Item_Gold } from '../../src/ids/moneyItems';
import { dayOf, runs as isRunning, serverDay } from '../activity/server/calendar';
import { markTaken, taken, timesTaken } from '../activity/server/claims';
import { gain } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type Goals, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, number, rowIds } from '../../sandbox/server/tables';

const ZERO_YUAN = 'hefu_zeroyuan_gift';
/** By pack: the server's day on which it was bought. Its gold comes back day by day. */
const refunds = perRole(() => new Map<number, number>());
/**
 * One day's gold for each day since the purchase, up to the pack's number of days. Bought on day
 * 3, a pack has two due on day 5 and none on day 3 itself. For a pack not bought, the result is
 * minus Infinity, so nothing is due.
 */
const refundsDue = (player: Player, id: number): number =>
  Math.min(serverDay(player) - (refunds(player).get(id) ?? Infinity), number(ZERO_YUAN, id, 'days'));

const tellFandor = (player: Player): void => player.push('HefuFandorGiftNty', { giftIds: taken(player, Act.Activity_HefuFandorGift) });
function refundOf(player: Player, giftId: number) {
  const boughtOn = refunds(player).get(giftId);
  // A pack not bought is sent with its id alone.
  if (!boughtOn) return { giftId };
  const rcdGoldDays = timesTaken(player, Act.Activity_HefuZeroYuanGift, giftId);
  // Only the day is stored, so the time is rebuilt by going back whole days from now.
  const buyTime = seconds() - (serverDay(player) - boughtOn) * DAY;
  // The flag is 1 once the days taken have caught up with those due. Bought on day 3 and taken
  // once, a pack gives 0 on day 5, as 2 are due; on the day of purchase 0 meets 0 and gives 1.
  return { giftId, buyTime, isRcdGoldToday: Number(rcdGoldDays >= refundsDue(player, giftId)), rcdGoldDays };
}
const tellZeroYuan = (player: Player): void => player.push('HefuZeroYuanGiftInfoNty', { infos: rowIds(ZERO_YUAN).map((id) => refundOf(player, id)) });
export function entered(player: Player): void {
  // A role that has bought a pack is still told after the activity has stopped running, because
  // its gold may still be coming back.
  if (!isRunning(player, Act.Activity_HefuZeroYuanGift) && !refunds(player).size) return;
  tellFandor(player);
  tellZeroYuan(player);
}
export const switched = entered;

/** Packs for gold, or for money whose product is named. */
const tables: Record<number, string> = { [Act.Activity_HefuGift]: 'hefu_gift', [Act.Activity_HefuFandorGift]: 'hefu_fandor_gift' };
export function paid(player: Player, rechargeId: number): void {
  // Object.entries turns the activity ids into strings, so they are made numbers again for the
  // claims.
  for (const [activityId, table] of Object.entries(tables).map(([id, table]) => [Number(id), table] as const)) {
    const id = rowIds(table).find((row) => number(table, row, 'recharge_id') === rechargeId);
    // A table without this product, or with its pack already taken, is passed over, and the other
    // table is still tried.
    if (!id || taken(player, activityId).includes(id)) continue;
    markTaken(player, activityId, id);
    tellFandor(player);
    gain(player, column(table, id, 'reward'));
  }
}
const sell =
  (activityId: number) =>
  (player: Player, id: number): void => {
    const table = tables[activityId]!;
    // Only a row with a price and without a recharge id can be had for gold; a row with a recharge
    // id is given out in paid.
    if (!number(table, id, 'price') || number(table, id, 'recharge_id')) refuse('unmet');
    changeAmount(player, AttrType_Gold, -number(table, id, 'price'));
    markTaken(player, activityId, id);
    tellFandor(player);
    gain(player, column(table, id, 'reward'));
  };
export const rewards = {
  [Act.Activity_HefuGift]: sell(Act.Activity_HefuGift),
  [Act.Activity_HefuFandorGift]: sell(Act.Activity_HefuFandorGift),
  [Act.Activity_HefuZeroYuanGift]: {
    table: ZERO_YUAN,
    earned: refundsDue,
    // The sum for one day; refundsDue says how many days have been earned.
    prizes: (_player: Player, id: number): [number, number][] => [[Item_Gold, number(ZERO_YUAN, id, 'gold')]],
    lasts: true,
    tell: tellZeroYuan,
  } satisfies Goals,
};

export const handlers: Handlers = {
  HefuZeroYuanGiftBuyReq: ({ giftId }, player) => {
    const row = (name: string): number => number(ZERO_YUAN, giftId, name);
    // Either a low level or too few days of the activity is enough to hold the pack back.
    const isEarly = player.role.lv < row('limit_level') || dayOf(player, Act.Activity_HefuZeroYuanGift) < row('open_server_days');
    // All the conditions are checked before the gold is taken, and a pack already in refunds
    // cannot be bought again.
    if (!row('price') || isEarly || refunds(player).has(giftId)) refuse('unmet');
    changeAmount(player, AttrType_Gold, -row('price'));
    // Stored before the client is told, since the message reads the day from here.
    refunds(player).set(giftId, serverDay(player));
    tellZeroYuan(player);
    // A pack has up to six items in numbered columns; the columns left undefined are dropped
    // before the gain.
    const items = [1, 2, 3, 4, 5, 6].map((n) => column<[number, number] | undefined>(ZERO_YUAN, giftId, `item_info${n}`));
    gain(
      player,
      items.filter((item) => item !== undefined),
    );
  },
};
