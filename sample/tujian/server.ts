/*
 * Plays the server's side of the card album: activating cards, raising their stars, taking spare
 * copies apart, and claiming rewards and bonds. What a player has lives in one record, which the
 * handlers change in place and from which both the login message and the role's attributes are
 * worked out. Handlers check before they change anything in that record, and those that affect
 * attributes report it through attrsChanged.
 */
import { countOf, gain, take } from '../common/server';
import { type Attr, basics } from '../../sandbox/growth';
import { attrsChanged } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { later, perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

const CARDS = 'tujian_base';
const STARS = 'tujian_upstar';
const BONDS = 'tujian_jiban';
const REWARDS = 'tujian_reward';
const SUITS = 'tujian_suit';

const kept = perRole(() => ({ stars: new Map<number, number>(), awardIds: [] as number[], jibanIds: [] as number[] }));
const fragment = globals.tujian_fragment_item_id!;

const race = (cardId: number): number => number(CARDS, cardId, 'race');
/**
 * Star rows are shared by cards of the same category and quality, so a card finds its row by these
 * two and its star. Without such a row the request is refused.
 */
const starRow = (cardId: number, star: number): number =>
  rowIds(STARS).find(
    (row) => number(STARS, row, 'star') === star && ['category', 'quality'].every((name) => number(STARS, row, name) === number(CARDS, cardId, name)),
  ) ?? refuse('unmet');
/** How many cards of an album are active; 0 and 10 stand for all ordinary or all rare albums. */
const activeOf = (player: Player, type: number): number =>
  [...kept(player).stars.keys()].filter((id) => (type % 10 ? race(id) === type : race(id) > 10 === type > 0)).length;

/** What the cards, their suits and their bonds give. */
export function roleAttrs(player: Player): Attr[] {
  const { stars, jibanIds } = kept(player);
  const races = new Set([...stars.keys()].map(race));
  // Gives one suit row at most for each race: the last one whose count is reached. This relies on
  // rows in rising order of count; with rows for 2, 4 and 6 cards, five active cards give the row
  // for 4.
  const suits = [...races].flatMap((type) =>
    rowIds(SUITS)
      .filter((id) => number(SUITS, id, 'race') === type && number(SUITS, id, 'count') <= activeOf(player, type))
      .slice(-1),
  );
  return [
    ...[...stars].flatMap(([id, star]) => [...basics(CARDS, id, 1), ...basics(STARS, starRow(id, star), 1)]),
    ...suits.flatMap((id) => [1, 2, 3, 4].map((n): Attr => [number(SUITS, id, `attrtype${n}`), number(SUITS, id, `attrval${n}`)])),
    ...jibanIds.flatMap((id) => basics(BONDS, id, 1)),
  ].filter(([attrType]) => attrType > 0);
}
export function entered(player: Player): void {
  // Whatever else the record holds goes out under its own name, so a field added to it also lands
  // in this message.
  const { stars, ...others } = kept(player);
  player.push('TuJianInfoNty', { cards: [...stars].map(([cardId, star]) => ({ cardId, star })), ...others });
}

export const handlers: Handlers = {
  TuJianActiveReq: ({ cardId }, player) => {
    if (kept(player).stars.has(cardId)) refuse('unmet');
    take(player, number(CARDS, cardId, 'act_item_id') || refuse('unmet'), number(CARDS, cardId, 'act_item_cnt'));
    kept(player).stars.set(cardId, 1);
    attrsChanged(player);
  },
  /** The client looks again at what it can raise when the fragments leave the bag: that must be after the reply. */
  TuJianUpgradeReq: ({ cardId }, player) => {
    const { stars } = kept(player);
    const star = stars.get(cardId) ?? refuse('unmet');
    // The cost stands in the row of the star the card has now: going from 2 to 3 reads the row for
    // 2. A cost of 0 means there is no further star to buy.
    const cost = number(STARS, starRow(cardId, star), 'cost');
    if (!cost || countOf(player, fragment) < cost) refuse('items');
    stars.set(cardId, star + 1);
    later(player, 0, () => {
      if (countOf(player, fragment) >= cost) take(player, fragment, cost);
      attrsChanged(player);
    });
    return { cardId, star: star + 1 };
  },
  /** Takes apart all spare copies of these cards. */
  TuJianDecomposeReq: ({ cardIds }, player) => {
    let gained = 0;
    for (const id of cardIds.filter((one) => kept(player).stars.has(one))) {
      const itemId = number(CARDS, id, 'act_item_id');
      const need = number(CARDS, id, 'act_item_cnt');
      // Only full sets count: with 7 copies and a need of 3, two sets go, 6 copies are taken and 1
      // stays. Cards that are not active were filtered out before, so their copies are kept for
      // activating.
      const copies = Math.floor(countOf(player, itemId) / need);
      if (copies) take(player, itemId, copies * need);
      gained += copies * number(CARDS, id, 'fragment');
    }
    gain(player, [[fragment, gained || refuse('unmet')]]);
  },
  TuJianRewardReq: ({ awardId }, player) => {
    const { awardIds } = kept(player);
    const need = number(REWARDS, awardId, 'count');
    if (!need || awardIds.includes(awardId) || activeOf(player, number(REWARDS, awardId, 'type')) < need) refuse('unmet');
    awardIds.push(awardId);
    gain(player, column<[number, number][]>(REWARDS, awardId, 'reward'));
  },
  TuJianJibanActiveReq: ({ id }, player) => {
    const { stars, jibanIds } = kept(player);
    // A bond needs its cards active at whatever star, and can be taken once.
    const cards = column<number[] | undefined>(BONDS, id, 'tujian_ids') ?? refuse('unmet');
    if (jibanIds.includes(id) || !cards.every((card) => stars.has(card))) refuse('unmet');
    jibanIds.push(id);
    attrsChanged(player);
  },
};
