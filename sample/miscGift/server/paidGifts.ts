import * as Act from '../../../src/ids/activities';
import { DAY } from '../../../src/common/timeUnits';
import { planOf } from '../../activity/server/calendar';
import { markTaken, taken } from '../../activity/server/claims';
import { gain } from '../../common/server';
import { totalRecharge } from '../../../sandbox/ledger';
import { type Goals, type Handlers, refuse } from '../../../sandbox/server/handlers';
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
const looksOf = perRole(() => ({ taken: [] as number[] }));

/** Packs that money buys, by their activities. */
const packs: Record<number, { table: string; tell(player: Player, gifts: number[]): void }> = {
  [Act.Activity_KaifuRebateGift]: { table: 'kaifu_rebate_gift', tell: (player, gifts) => player.push('RebateGiftNty', { gifts }) },
  [Act.Activity_KaifuQiguo]: { table: 'kaifu_qiguo_tree', tell: (player, gifts) => player.push('QiGuoTreeGiftNty', { gifts }) },
  [RAINBOW]: { table: 'rainbow_gift', tell: (player, giftIds) => player.push('KaifuRainbowGiftNty', { giftIds }) },
};
const tell = (player: Player, activityId: number): void => packs[activityId]!.tell(player, taken(player, activityId));
/** Offers the looks on one server only: those who are new have buttons enough in the field. */
function tellLooks(player: Player): void {
  if (!planOf(player, Act.Activity_KaifuRebateGift)) return;
  player.push('FashionOptionalInfoNty', { gifts: looksOf(player).taken, activityTime: looksEnd, rechargeRmb: totalRecharge(player) });
}
export function entered(player: Player): void {
  for (const activityId of Object.keys(packs)) tell(player, Number(activityId));
  tellLooks(player);
}
export const rewards: Record<number, Goals> = {
  /** The big gift, which has no price, for whoever has the others. */
  [RAINBOW]: {
    table: 'rainbow_gift',
    earned: (player, id) => !number('rainbow_gift', id, 'recharge_id') && taken(player, RAINBOW).length >= PAID,
    tell: (player) => tell(player, RAINBOW),
  },
};
export function paid(player: Player, rechargeId: number): void {
  for (const activityId of Object.keys(packs).map(Number)) {
    const { table } = packs[activityId]!;
    const id = rowIds(table).find((row) => number(table, row, 'recharge_id') === rechargeId);
    if (!id || !planOf(player, activityId) || taken(player, activityId).includes(id)) continue;
    markTaken(player, activityId, id);
    tell(player, activityId);
    gain(player, column(table, id, 'reward'));
  }
  tellLooks(player);
}
export const handlers: Handlers = {
  RecFashionOptionalReq: ({ giftId }, player) => {
    const { taken: looks } = looksOf(player);
    const mayChoose = !looks.length || totalRecharge(player) >= number(LOOKS, 1, 'rmb');
    if (!mayChoose || looks.includes(giftId) || giftId < 1 || giftId > number(LOOKS, 1, 'reward_num')) refuse('unmet');
    looks.push(giftId);
    tellLooks(player);
    gain(player, column(LOOKS, 1, `reward${giftId}`));
  },
};
