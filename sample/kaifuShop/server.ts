import * as Activity from '../../src/ids/activities';
import { AuxType_mount, AuxType_wing } from '../../src/ids/auxTypes';
import { planOf, runs as isRunning } from '../activity/server/calendar';
import type { Player } from '../../sandbox/server/Player';
import { globals, number, rowIds } from '../../sandbox/server/tables';

export const runs = {
  opening: [
    Activity.Activity_KaifuUpDiscount,
    Activity.Activity_KaifuDiscountShop,
    Activity.Activity_KaifuMinggeDiscountShop,
    Activity.Activity_KaifuShenqiGift,
  ],
};

const growthItems: Readonly<Record<number, string>> = { [AuxType_mount]: 'mount_upgrade_item_id', [AuxType_wing]: 'wing_upgrade_item_id' };
/** The factor on the price of items for a growth line whose advancement strikes more often today. */
function critFactor(player: Player, itemId: number): number {
  const table = 'wonderful_upgrade_crit';
  const plan = planOf(player, Activity.Activity_WonderfulUpCrit) || planOf(player, Activity.Activity_FestivalUpCrit);
  const row = rowIds(table).find((id) => number(table, id, 'plan') === plan && number(table, id, 'days') === 1 + player.state.days);
  return row && globals[growthItems[number(table, row, 'src_type')] ?? ''] === itemId ? number(table, row, 'discount') : 1;
}
/** The factor on the price of an item: those of the growth line of the day are cheaper. */
export const priceFactor = (player: Player, itemId: number): number =>
  itemId === globals.mount_upgrade_item_id && isRunning(player, Activity.Activity_KaifuUpDiscount)
    ? globals.kaifu_up_discount!
    : critFactor(player, itemId);
