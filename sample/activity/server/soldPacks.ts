/*
 * Sells the packs of an activity, each once in a run. Gold comes in through claim and money
 * through paid; both check that the pack is on sale and then share sell, which records it, tells
 * the client and gives the reward.
 */
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { gain } from '../../common/server';
import { changeAmount } from '../../role/server/role';
import { refuse } from '../../../sandbox/server/handlers';
import type { Player } from '../../../sandbox/server/Player';
import { column, number, rowIds } from '../../../sandbox/server/tables';
import { perRun, runs } from './calendar';

interface Packs {
  tell(player: Player): void;
  /** For the activity's `rewards`: the pack costs gold. */
  claim(player: Player, id: number): void;
  paid(player: Player, rechargeId: number): void;
}
/** Packs of an activity that are bought once each, some with gold and some with money. */
export function soldPacks(activityId: number, table: string, isOffered: (player: Player, id: number) => boolean = () => true): Packs {
  const bought = perRun([activityId], () => ({ ids: [] as number[] }));
  const isOnSale = (player: Player, id: number): boolean => runs(player, activityId) && !bought(player).ids.includes(id) && isOffered(player, id);
  const tell = (player: Player): void => player.push('ActivityGiftNty', { activityId, gift: bought(player).ids });
  const sell = (player: Player, id: number): void => {
    // Must precede the push, which sends this very list.
    bought(player).ids.push(id);
    tell(player);
    gain(player, column(table, id, 'reward'));
  };
  return {
    tell,
    claim(player, id) {
      const price = number(table, id, 'price');
      // A pack with a recharge_id is not sold for gold, even if it has a price.
      if (!price || number(table, id, 'recharge_id') || !isOnSale(player, id)) refuse('unmet');
      changeAmount(player, AttrType_Gold, -price);
      sell(player, id);
    },
    paid(player, rechargeId) {
      // If packs share a recharge_id, the first one still on sale goes, and a second payment gets
      // the next. A payment without a match changes nothing here.
      const id = rowIds(table).find((row) => number(table, row, 'recharge_id') === rechargeId && isOnSale(player, row));
      if (id) sell(player, id);
    },
  };
}
