import { sampleTables } from '../../sandbox/data/tables';
import { DAY } from '../../src/common/timeUnits';
import { EquipSrc_StrangeFire } from '../../src/common/item/equipSrc';
import { BagType_ArmourGem, BagType_Main, ItemType_ArmourGem, ItemType_EquipBox, ItemType_Roast } from '../../src/common/item/itemTypes';
import { auxType2Str, parseCompSkinId } from '../../src/growth/aux1/auxTypes';
import type { Messages } from '../../src/ids/messages';
import { skinWords } from '../../src/role/skin/skinWords';
import { swallowPill } from '../aux1/server/lines';
import { feedPill } from '../aux2/server';
import { countHunyus, gainHunyus, isHunyu } from '../fengmo/server/bag';
import { gainPieces } from '../equipment/server/equip';
import { isFlyBox, openFlyBoxes } from '../flyEquip/server/pieces';
import { ate } from '../guildBarbecue/server';
import { countBooks, gainBooks, isBook } from '../fiveLineBook/server/bag';
import { countMingges, gainMingges, isMinggeItem } from '../mingge/server/bag';
import { countNeidans, gainNeidans, isNeidan, neidansIn } from '../neidan/server/bag';
import { changeAmount } from '../role/server/role';
import { type Handlers, ifRefused, refuse } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, number } from '../../sandbox/server/tables';
import { changeThings, countThings, isXiantongThing } from '../xiantong/server';

type Pair = readonly [itemId: number, count: number];
interface ItemRow {
  type: number;
  /** Money and experience are rows of the item table too, but lie in no bag. */
  attr_type?: number;
  reward?: Pair[];
  /** The companion or look that it gives. */
  act_type?: number;
  act_id?: number;
}
const tables = sampleTables();
const items = (tables.item ?? {}) as Record<string, ItemRow>;
/** Boxes whose `reward` names pieces of equipment, not items. */
const BOXES = new Set([4, 5, 6, 18, 20, 22, 27, 35]);
const STACK = 20;
const FEW = 2;
/** Seconds that gifts with an end of their own last. */
const GIFT_LASTS = 2 * DAY;
const BOUND_GOLD = 2;

interface Stack {
  itemId: number;
  count: number;
  /** Server seconds. */
  since: number;
}
/** Features whose items lie in bags of their own: whether an item does, how many there are, and how more come. */
const ownBags = [
  { has: isXiantongThing, count: countThings, change: changeThings },
  { has: isNeidan, count: countNeidans, change: gainNeidans },
  { has: isBook, count: countBooks, change: gainBooks },
  { has: isHunyu, count: countHunyus, change: gainHunyus },
  { has: isMinggeItem, count: countMingges, change: gainMingges },
  { has: isFlyBox, count: () => 0, change: openFlyBoxes },
  { has: isEquipBox, count: () => 0, change: openEquipBox },
];
const ownBagOf = (itemId: number) => ownBags.find(({ has }) => has(itemId));
function isEquipBox(itemId: number): boolean {
  return items[itemId]?.type === ItemType_EquipBox;
}
/** A box opens at once. It has a piece for each profession, with its quality. */
function openEquipBox(player: Player, itemId: number, count: number): void {
  const [pieceId, quality] = items[itemId]!.reward![(player.role.career % 100) - 1]!;
  gainPieces(player, pieceId, count, quality);
}
/** A new role finds some of everything in its bag. One stack an item, whose id is the item's. */
const bag = perRole((): Map<number, Stack> => {
  const things = Object.entries(items).filter(([itemId, row]) => !row.attr_type && !ownBagOf(Number(itemId)));
  // the guild's list has a row for each piece that can be donated
  const startCount = (itemId: number): number => (number('guild_donate', itemId, 'money') ? FEW : STACK);
  return new Map(things.map(([itemId]) => [Number(itemId), { itemId: Number(itemId), count: startCount(Number(itemId)), since: seconds() }]));
});
export function countOf(player: Player, itemId: number): number {
  return ownBagOf(itemId)?.count(player, itemId) ?? bag(player).get(itemId)?.count ?? 0;
}
/** The number of the bag in which the client keeps an item. */
const bagOf = (itemId: number): number => (items[itemId]?.type === ItemType_ArmourGem ? BagType_ArmourGem : BagType_Main);
const record = ({ role }: Player, { itemId, count, since }: Stack): Fields<Messages['ItemRecord']> => ({
  id: itemId,
  itemId,
  count,
  createTime: since,
  endTime: since + GIFT_LASTS,
  equipSrc: number('the_kun_strangefire', itemId, 'site') ? EquipSrc_StrangeFire : 0,
  ownerId: role.roleId,
  ownerName: role.roleName,
});

function change(player: Player, itemId: number, by: number): void {
  if (by < 0) ifRefused(() => change(player, itemId, -by));
  const own = ownBagOf(itemId);
  if (own) return own.change(player, itemId, by);
  const stack = bag(player).get(itemId) ?? { itemId, count: 0, since: 0 };
  if (!stack.count) stack.since = seconds();
  stack.count += by;
  bag(player).set(itemId, stack);
  player.push('BagItemChangeNty', { ...record(player, stack), bagType: bagOf(itemId) });
}
/** Uses up items; refuses when the role has too few. */
export function take(player: Player, itemId: number, count: number): void {
  if (count <= 0 || countOf(player, itemId) < count) refuse('items');
  change(player, itemId, -count);
}
export interface Gains {
  itemlist: { itemId: number; count: number }[];
  kvs: { ck: number; cv: number }[];
  /** Pieces of equipment. */
  equiplist?: { itemId: number; count: number; quality: number }[];
  extraKvs?: { ck: number; cv: number }[];
}
/** Items go to the bag, money to the purse; what comes back tells the player. */
export function give(player: Player, rewards: readonly Pair[]): Gains {
  const gains: Gains = { itemlist: [], kvs: [] };
  for (const [itemId, count] of rewards) {
    const attrType = items[itemId]?.attr_type;
    if (attrType) {
      changeAmount(player, attrType, count);
      gains.kvs.push({ ck: attrType, cv: count });
    } else {
      change(player, itemId, count);
      gains.itemlist.push({ itemId, count });
    }
  }
  return gains;
}
export function gain(player: Player, rewards: readonly Pair[]): void {
  if (parcel) parcel.push(...rewards);
  else player.push('GainTipsNty', give(player, rewards));
}
let parcel: Pair[] | undefined;
/** What `claims` would give, for a mail; it does not reach the bag. */
export function collect(claims: () => void): Pair[] {
  const collected: Pair[] = (parcel = []);
  try {
    claims();
  } finally {
    parcel = undefined;
  }
  return collected;
}
/** The same items from several places, together. */
export function summed(prizes: readonly Pair[]): [itemId: number, count: number][] {
  const counts = new Map<number, number>();
  for (const [itemId, count] of prizes) counts.set(itemId, (counts.get(itemId) ?? 0) + count);
  return [...counts];
}
/** One in three wins brings one of the things that may come besides. */
export const perhaps = <Thing>(things: readonly Thing[]): Thing[] =>
  Math.random() < 1 / 3 ? things.slice(Math.floor(Math.random() * things.length)).slice(0, 1) : [];
/** Prizes as pushes tell them. */
export const asPairs = (prizes: readonly Pair[]): { ck: number; cv: number }[] => prizes.map(([ck, cv]) => ({ ck, cv }));
/** The next reward for the score in an event. */
export function takeScoreReward(player: Player, table: string, progress: { score: number; curAwardedId: number }): void {
  const next = progress.curAwardedId + 1;
  if (progress.score < (number(table, next, 'score') || Infinity)) refuse('unmet');
  progress.curAwardedId = next;
  gain(player, column<Pair[]>(table, next, 'reward')!);
}
const times = (rewards: readonly Pair[], factor: number): Pair[] => rewards.map(([itemId, count]) => [itemId, count * factor]);
const contentsOf = (itemId: number): readonly Pair[] => {
  const { type, reward = [], act_type, act_id = 0 }: ItemRow = items[itemId] ?? { type: 0 };
  if (act_type) return [[BOUND_GOLD, brokenDown(act_type, act_id)]];
  return BOXES.has(type) ? [] : reward;
};
/** Bound gold for a look or a partner that the role has already; other companions are worth nothing. */
function brokenDown(lineType: number, look: number): number {
  const stem = skinWords[lineType] || auxType2Str(lineType);
  return number(`${stem}skin`, parseCompSkinId(look)[1], 'decompose') || number(stem, look, 'decompose');
}

export const entered = (player: Player): void => {
  const held = [...bag(player).values()].filter(({ count }) => count > 0);
  for (const bagType of [BagType_Main, BagType_ArmourGem]) {
    const own = held.filter(({ itemId }) => bagOf(itemId) === bagType);
    player.push('BagInfoNty', { bagType, items: [...own.map((stack) => record(player, stack)), ...neidansIn(player, bagType)] });
  }
};

export const handlers: Handlers = {
  BagUseItemReq: ({ itemId, itemCount }, player) => {
    if (swallowPill(player, itemId)) return;
    if (items[itemId]?.type === ItemType_Roast) ate(player);
    take(player, itemId, itemCount);
    const contents = contentsOf(itemId);
    if (contents.length) gain(player, times(contents, itemCount));
    else player.push('SysTipNty', { msg: '使用成功' });
  },
  BagUseSelItemReq: ({ itemId, count, selItemId }, player) => {
    if (feedPill(player, itemId, selItemId)) return;
    const chosen = contentsOf(itemId).filter(([id]) => id === selItemId);
    take(player, itemId, count);
    if (chosen.length) gain(player, times(chosen, count));
  },
  Aux2CompoundReq: ({ auxType, itemId }, player) => {
    const table = `${auxType2Str(auxType)}_compound`;
    take(player, number(table, itemId, 'chip_id'), number(table, itemId, 'chip_num'));
    gain(player, [[itemId, 1]]);
  },
};
