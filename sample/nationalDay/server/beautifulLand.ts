/*
 * Settles claims in a collection of cards. A claim uses up one of the card's items, or costs gold
 * if the role has none, and the claim that completes the set brings the big reward too.
 */
import { Activity_FestivalBeautifulLand } from '../../../src/ids/activities';
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { taken } from '../../activity/server/claims';
import { countOf, gain, take } from '../../common/server';
import { changeAmount } from '../../role/server/role';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, number, rowIds } from '../../../sandbox/server/tables';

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
    // The claim in progress is not expected in the list yet, hence the + 1: with 9 cards, 8
    // earlier claims make this one the last.
    const isLast = taken(player, Activity_FestivalBeautifulLand).length + 1 === rowIds(CARDS).length;
    if (isLast) gain(player, column('guoqing_itemcard_big_reward', 1, 'reward_id'));
  },
};
export function entered(player: Player): void {
  if (!beginner(player).isNew) return;
  // Cleared for good, so that a later entry does not take away items won since.
  beginner(player).isNew = false;
  for (const card of rowIds(CARDS).slice(FOUND)) take(player, itemOf(card), countOf(player, itemOf(card)));
}
