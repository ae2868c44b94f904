import * as Activity from '../../src/ids/activities';
import { runs as isRunning } from '../activity/calendar';
import type { Player } from '../server/Player';
import { globals } from '../server/tables';

export const runs = {
  opening: [
    Activity.Activity_KaifuUpDiscount,
    Activity.Activity_KaifuDiscountShop,
    Activity.Activity_KaifuMinggeDiscountShop,
    Activity.Activity_KaifuShenqiGift,
  ],
};

/** On the price of an item: those of the growth line of the day are cheaper. */
export const priceFactor = (player: Player, itemId: number): number =>
  itemId === globals.mount_upgrade_item_id && isRunning(player, Activity.Activity_KaifuUpDiscount) ? globals.kaifu_up_discount! : 1;
