import * as Act from '../../../src/ids/activities';
import { DAY } from '../../../src/common/timeUnits';
import { planOf } from '../../activity/server/calendar';
import { gain } from '../../common/server';
import { totalRecharge } from '../../../sandbox/ledger';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { column, number, rowIds } from '../../../sandbox/server/tables';

export const runs = { opening: [Act.Activity_KaifuRainbowGift], merged: [Act.Activity_KaifuRebateGift, Act.Activity_KaifuQiguo] };

const RAINBOW = Act.Activity_KaifuRainbowGift;
/** How many gifts of the rainbow have to be paid before the big one is free. */
const PAID = 7;
const LOOKS = 'h5_fashion_optional';
/** The choice of looks lasts so long from the start of the sandbox. */
const looksEnd = seconds() + 3 * DAY;
const kept = perRole(() => ({ packs: new Map<string, number[]>(), looks: [] as number[] }));

/** Packs that money buys, by their tables. */
const packs: Record<string, { activity: number; tell(player: Player, gifts: number[]): void }> = {
  kaifu_rebate_gift: { activity: Act.Activity_KaifuRebateGift, tell: (player, gifts) => player.push('RebateGiftNty', { gifts }) },
  kaifu_qiguo_tree: { activity: Act.Activity_KaifuQiguo, tell: (player, gifts) => player.push('QiGuoTreeGiftNty', { gifts }) },
  rainbow_gift: { activity: RAINBOW, tell: (player, giftIds) => player.push('KaifuRainbowGiftNty', { giftIds }) },
};
const bought = (player: Player, table: string): number[] => kept(player).packs.get(table) ?? [];
/** Offers the looks on one server only: those who are new have buttons enough in the field. */
function tellLooks(player: Player): void {
  if (!planOf(player, Act.Activity_KaifuRebateGift)) return;
  player.push('FashionOptionalInfoNty', { gifts: kept(player).looks, activityTime: looksEnd, rechargeRmb: totalRecharge(player) });
}
export function entered(player: Player): void {
  for (const [table, { tell }] of Object.entries(packs)) tell(player, bought(player, table));
  tellLooks(player);
}
function give(player: Player, table: string, id: number): void {
  kept(player).packs.set(table, [...bought(player, table), id]);
  packs[table]!.tell(player, bought(player, table));
  gain(player, column(table, id, 'reward'));
}
export const rewards = {
  [RAINBOW]: (player: Player, id: number): void => {
    const own = bought(player, 'rainbow_gift');
    if (own.length !== PAID || own.includes(id)) refuse('unmet');
    give(player, 'rainbow_gift', id);
  },
};
export function paid(player: Player, rechargeId: number): void {
  for (const [table, { activity }] of Object.entries(packs)) {
    const id = rowIds(table).find((row) => number(table, row, 'recharge_id') === rechargeId);
    if (!id || !planOf(player, activity) || bought(player, table).includes(id)) continue;
    give(player, table, id);
  }
  tellLooks(player);
}
export const handlers: Handlers = {
  RecFashionOptionalReq: ({ giftId }, player) => {
    const { looks } = kept(player);
    const mayChoose = !looks.length || totalRecharge(player) >= number(LOOKS, 1, 'rmb');
    if (!mayChoose || looks.includes(giftId) || giftId < 1 || giftId > number(LOOKS, 1, 'reward_num')) refuse('unmet');
    looks.push(giftId);
    tellLooks(player);
    gain(player, column(LOOKS, 1, `reward${giftId}`));
  },
};
