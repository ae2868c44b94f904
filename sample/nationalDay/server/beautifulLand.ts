import { Activity_FestivalBeautifulLand } from '../../../src/ids/activities';
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { countOf, take } from '../../common/server';
import { changeAmount } from '../../role/server/role';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { number, rowIds } from '../../../sandbox/server/tables';

const CARDS = 'guoqing_itemcard_collect';
const itemOf = (card: number): number => number(CARDS, card, 'itemid');
/** How many cards a new role has the items for; the others cost gold. */
const FOUND = 3;
const beginner = perRole(() => ({ isNew: true }));

export const runs = { festival: [Activity_FestivalBeautifulLand] };
export const rewards = {
  [Activity_FestivalBeautifulLand]: (player: Player, card: number): void => {
    if (countOf(player, itemOf(card))) take(player, itemOf(card), 1);
    else changeAmount(player, AttrType_Gold, -number(CARDS, card, 'gold_active'));
  },
};
export function entered(player: Player): void {
  if (!beginner(player).isNew) return;
  beginner(player).isNew = false;
  for (const card of rowIds(CARDS).slice(FOUND)) take(player, itemOf(card), countOf(player, itemOf(card)));
}
