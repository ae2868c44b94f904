import { DAY } from '../../src/common/timeUnits';
import * as Act from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { runs as isRunning } from '../activity/server/calendar';
import { markTaken, taken } from '../activity/server/claims';
import { gain } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, number, rowIds } from '../../sandbox/server/tables';

const ZERO_YUAN = 'hefu_zeroyuan_gift';
/** Counted on when the sandbox is told that days have passed; the clock is not. */
const today = ({ state }: Player): number => state.days;
const refunds = perRole(() => new Map<number, { boughtOn: number; drawnOn: number; days: number }>());

const tellFandor = (player: Player, ...now: number[]): void =>
  player.push('HefuFandorGiftNty', { giftIds: [...taken(player, Act.Activity_HefuFandorGift), ...now] });
function refundOf(player: Player, giftId: number) {
  const pack = refunds(player).get(giftId);
  if (!pack) return { giftId };
  const buyTime = seconds() - (today(player) - pack.boughtOn) * DAY;
  return { giftId, buyTime, isRcdGoldToday: Number(pack.drawnOn === today(player)), rcdGoldDays: pack.days };
}
const tellZeroYuan = (player: Player): void => player.push('HefuZeroYuanGiftInfoNty', { infos: rowIds(ZERO_YUAN).map((id) => refundOf(player, id)) });
export function entered(player: Player): void {
  if (!isRunning(player, Act.Activity_HefuZeroYuanGift)) return;
  tellFandor(player);
  tellZeroYuan(player);
}
export const switched = entered;

/** Packs for gold, or for money whose product is named. */
const tables: Record<number, string> = { [Act.Activity_HefuGift]: 'hefu_gift', [Act.Activity_HefuFandorGift]: 'hefu_fandor_gift' };
export function paid(player: Player, rechargeId: number): void {
  for (const [activityId, table] of Object.entries(tables).map(([id, table]) => [Number(id), table] as const)) {
    const id = rowIds(table).find((row) => number(table, row, 'recharge_id') === rechargeId);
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
    if (!number(table, id, 'price') || number(table, id, 'recharge_id')) refuse('unmet');
    changeAmount(player, AttrType_Gold, -number(table, id, 'price'));
    if (activityId === Act.Activity_HefuFandorGift) tellFandor(player, id);
    gain(player, column(table, id, 'reward'));
  };
export const rewards = {
  [Act.Activity_HefuGift]: sell(Act.Activity_HefuGift),
  [Act.Activity_HefuFandorGift]: sell(Act.Activity_HefuFandorGift),
  /** The gold of the day. */
  [Act.Activity_HefuZeroYuanGift]: (player: Player, id: number): void => {
    const pack = refunds(player).get(id);
    if (!pack || [pack.boughtOn, pack.drawnOn].includes(today(player)) || pack.days >= number(ZERO_YUAN, id, 'days')) refuse('unmet');
    Object.assign(pack, { drawnOn: today(player), days: pack.days + 1 });
    tellZeroYuan(player);
    gain(player, [[1, number(ZERO_YUAN, id, 'gold')]]);
  },
};
export const repeats = [Act.Activity_HefuZeroYuanGift];

export const handlers: Handlers = {
  HefuZeroYuanGiftBuyReq: ({ giftId }, player) => {
    const row = (name: string): number => number(ZERO_YUAN, giftId, name);
    const isEarly = player.role.lv < row('limit_level') || 1 + player.state.days < row('open_server_days');
    if (!row('price') || isEarly || refunds(player).has(giftId)) refuse('unmet');
    changeAmount(player, AttrType_Gold, -row('price'));
    refunds(player).set(giftId, { boughtOn: today(player), drawnOn: -1, days: 0 });
    tellZeroYuan(player);
    const items = [1, 2, 3, 4, 5, 6].map((n) => column<[number, number] | undefined>(ZERO_YUAN, giftId, `item_info${n}`));
    gain(
      player,
      items.filter((item) => item !== undefined),
    );
  },
};
