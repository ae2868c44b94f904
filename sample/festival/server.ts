/*
 * Sells the goods of the festival shop, as rewards whose claim costs gold.
 */
import { Activity_FestivalShop } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { gain } from '../common/server';
import { changeAmount } from '../role/server/role';
import type { Player } from '../../sandbox/server/Player';
import { column, number } from '../../sandbox/server/tables';

export const runs = { festival: [Activity_FestivalShop] };
export const rewards = {
  [Activity_FestivalShop]: (player: Player, cfgId: number): void => {
    // The price goes off before the goods are handed out, so a charge that throws gives nothing
    // away.
    changeAmount(player, AttrType_Gold, -number('festival_shop', cfgId, 'price'));
    gain(player, column('festival_shop', cfgId, 'reward'));
  },
};
