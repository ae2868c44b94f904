/*
 * Plays the server's side of talismans: making, wearing, upgrading, locking, destroying, devouring
 * and rolling attributes. One state per role holds every talisman in a map, and the four slots
 * refer to it by id, so a talisman is in the bag exactly when no slot names it. Handlers check and
 * charge first, then change the state and send it whole; bag changes go out separately, one
 * talisman at a time. What the worn ones give is computed on demand by roleAttrs and
 * talismanSkills.
 */
import { EquipSrc_Talisman } from '../../src/common/item/equipSrc';
import { BagType_Talisman } from '../../src/common/item/itemTypes';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { Cost_AutoBuyGold, Cost_ItemOnly } from '../../src/ids/costs';
import type { Messages } from '../../src/ids/messages';
import { gain, take } from '../common/server';
import { type Attr, boundFirst, pay } from '../../sandbox/growth';
import { attrsChanged, changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

type Rows = { attrType: number; attrVal: number }[];
interface Talisman {
  id: number;
  itemId: number;
  /**
   * Active and passive skills share this list; the readers tell them apart by the skill tables.
   */
  skillIds: number[];
  /**
   * The rows in effect, counted by roleAttrs while the talisman is worn.
   */
  xilianAttrs: Rows;
  /**
   * The latest roll, without effect until FabaoUpdateXilianReq accepts it. Empty means that
   * nothing waits.
   */
  updateAttrs: Rows;
}
/**
 * Ids count up from here, so the first talisman made is 2000001 and none is ever 0, the mark of an
 * empty slot.
 */
const FIRST_ID = 2_000_000;
const SLOTS = [1, 2, 3, 4];
const Make_Perfect = 2;
const Block_On = 1;
/** Rows of one roll. */
const ROLLED = 4;
const Quality_Legend = 6;
/**
 * Reads a global setting of this feature; 'up_item_id' stands for talisman_up_item_id.
 */
const value = (key: string): number => globals[`talisman_${key}`]!;
const pick = <T>(from: readonly T[]): T => from[Math.floor(Math.random() * from.length)]!;
const qualityOf = ({ itemId }: { itemId: number }): number => number('talisman', itemId, 'quality');

/**
 * Levels and devouring belong to the slot, not to the talisman, so they stay when another one is
 * put on.
 */
const kept = perRole(() => ({
  libs: SLOTS.map(() => ({ id: 0, lv: 0, engulfLv: 0, engulfExp: 0 })),
  all: new Map<number, Talisman>(),
  blockIds: [] as number[],
  makeCount: 0,
}));
const talismanOf = (player: Player, id: number): Talisman => kept(player).all.get(id) ?? refuse('unmet');
/**
 * Slots count from 1 in requests; an index outside the four is refused.
 */
const slotOf = (player: Player, index: number) => kept(player).libs[index - 1] ?? refuse('unmet');
const isWorn = (player: Player, id: number): boolean => kept(player).libs.some((lib) => lib.id === id);

const record = (talisman: Talisman, count = 1): Fields<Messages['ItemRecord']> => ({
  id: talisman.id,
  itemId: talisman.itemId,
  quality: qualityOf(talisman),
  count,
  equipSrc: EquipSrc_Talisman,
});
/**
 * A count of 0 tells the client that the talisman has left the bag, 1 that it is there.
 */
const tellOne = (player: Player, talisman: Talisman, count = 1): void =>
  player.push('BagItemChangeNty', { ...record(talisman, count), bagType: BagType_Talisman });
function tell(player: Player): void {
  // The map is taken out of the state and sent as a plain list.
  const { all, ...state } = kept(player);
  player.push('TalismanInfoNty', { ...state, fabaos: [...all.values()] });
}
export const entered = (player: Player): void => {
  const spare = [...kept(player).all.values()].filter(({ id }) => !isWorn(player, id));
  player.push('BagInfoNty', { bagType: BagType_Talisman, items: spare.map((talisman) => record(talisman)) });
  tell(player);
};
/**
 * For changes that can alter what roleAttrs gives; others just call tell.
 */
function changed(player: Player): void {
  tell(player);
  attrsChanged(player);
}

/** What the worn talismans give. */
export function roleAttrs(player: Player): Attr[] {
  const { libs, all } = kept(player);
  return libs.flatMap(({ id, lv, engulfLv, engulfExp }): Attr[] => {
    // An empty slot has id 0, which the map does not know, so it gives nothing whatever its level.
    const worn = all.get(id);
    if (!worn) return [];
    const legend = qualityOf(worn) === Quality_Legend;
    // Slot level 3 adds 15 percent, which turns a base value of 200 into 230. Devouring adds its
    // share for a legendary talisman alone. Its rows start at level 0, so level n is in row n + 1.
    const percent = 5 * lv + (legend ? number('talisman_tunshi', engulfLv + 1, 'attr_add') : 0);
    const base = [1, 2, 3].map((n): Attr => [
      number('talisman', worn.itemId, `attrtype${n}`),
      Math.round(number('talisman', worn.itemId, `attrval${n}`) * (1 + percent / 100)),
    ]);
    const eaten = legend ? devoured(engulfLv, engulfExp) : [];
    const skills = worn.skillIds.map((skill): Attr => [
      number('fabao_passiveskill', skill, 'param1'),
      Number(column('fabao_passiveskill', skill, 'param2_formula') ?? 0),
    ]);
    // Pairs without an attribute type are dropped here, after all sources are joined, so the
    // sources need not check for themselves.
    return [...base, ...eaten, ...skills, ...worn.xilianAttrs.map(({ attrType, attrVal }): Attr => [attrType, attrVal])].filter(
      ([attrType]) => attrType,
    );
  });
}
/** What a level of devouring gives, and of the next one the share that is done. */
function devoured(lv: number, exp: number): Attr[] {
  // Without an exp need the divisor is Infinity and the share 0, where dividing 0 by 0 would give
  // NaN and spoil the attributes.
  const share = exp / (number('talisman_tunshi', lv + 1, 'exp') || Infinity);
  return ['attr_1', 'attr_2', 'attr_3'].map((name) => {
    const [attrType, now] = column<Attr>('talisman_tunshi', lv + 1, name);
    // After the last level there is no next value, so the present one is kept.
    const next = column<Attr | undefined>('talisman_tunshi', lv + 2, name)?.[1] ?? now;
    // With 100 now, 150 next and 20 of 50 exp done, the share is 0.4 and the value 120.
    return [attrType, now + Math.floor((next - now) * share)];
  });
}
/** The active skills of the worn talismans. */
export function talismanSkills(player: Player): number[] {
  const { libs, all } = kept(player);
  // Passive skills have no target in the table of active skills and fall out.
  return libs.flatMap(({ id }) => all.get(id)?.skillIds ?? []).filter((skill) => number('fabao_actskill', skill, 'target'));
}
/** The better a talisman, the more it can do. */
function skillsFor(quality: number): number[] {
  const fixed = rowIds('fabao_passiveskill').filter((id) => number('fabao_passiveskill', id, 'passive_type') === 1);
  // A legendary talisman gets a random active skill, a random fixed passive one and always 7110.
  if (quality === Quality_Legend) return [pick(rowIds('fabao_actskill')), pick(fixed), 7110];
  // Qualities 4 and 5 get one passive skill, lower ones none.
  return quality > 3 ? [pick(fixed)] : [];
}
const rollRow = (): Rows[number] => {
  // The row ids of this table are the attribute types themselves.
  const attrType = pick(rowIds('talisman_xilian'));
  // Rounding up gives whole values from 1 to the maximum, and 0 just when random returns exactly
  // 0.
  return { attrType, attrVal: Math.ceil(Math.random() * number('talisman_xilian', attrType, 'max')) };
};
const costType = (autoCost: boolean): number => (autoCost ? Cost_AutoBuyGold : Cost_ItemOnly);

export const handlers: Handlers = {
  MakeTalismanReq: ({ type, autoCost }, player) => {
    const perfect = type === Make_Perfect;
    if (perfect) pay(player, value('frag_item_id'), 1, costType(autoCost));
    else for (const key of ['make_item_id1', 'make_item_id2']) take(player, value(key), 1);
    const state = kept(player);
    // The comparison binds before ===, so a perfect making draws from qualities above 4 and an
    // ordinary one from 4 and below.
    const itemId = pick(rowIds('talisman').filter((id) => qualityOf({ itemId: id }) > 4 === perfect));
    const id = FIRST_ID + ++state.makeCount;
    const talisman = { id, itemId, skillIds: skillsFor(qualityOf({ itemId })), xilianAttrs: [], updateAttrs: [] };
    state.all.set(id, talisman);
    tellOne(player, talisman);
    tell(player);
    return { id };
  },
  PutOnTalismanReq: ({ index, id }, player) => {
    const slot = slotOf(player, index);
    const talisman = talismanOf(player, id);
    // A talisman can be in one slot at a time, and putting it on again where it already is gets
    // refused too.
    if (isWorn(player, id)) refuse('unmet');
    // Read before the slot is overwritten, or the talisman it held could not be returned to the
    // bag.
    const before = kept(player).all.get(slot.id);
    slot.id = id;
    tellOne(player, talisman, 0);
    if (before) tellOne(player, before);
    changed(player);
  },
  UpgradeTalismanReq: ({ index, autoCost }, player) => {
    const slot = slotOf(player, index);
    // The row of the next level holds the price; no price means the top is reached.
    const cost = number('talisman_lv', slot.lv + 1, 'item_cost') || refuse('top');
    const itemId = value('up_item_id');
    pay(player, itemId, cost, autoCost ? boundFirst(player, itemId, cost) : Cost_ItemOnly);
    slot.lv++;
    changed(player);
  },
  LockTalismanReq: ({ type, id }, player) => {
    const state = kept(player);
    // The id is removed first in either case, so locking twice does not list it twice. Any type
    // other than Block_On unlocks.
    state.blockIds = [...state.blockIds.filter((one) => one !== id), ...(type === Block_On ? [id] : [])];
    tell(player);
  },
  DestroyTalismanReq: ({ ids }, player) => {
    const { all, blockIds } = kept(player);
    // Unknown, locked and worn talismans are passed over silently; the request is refused if none
    // remains. As nothing worn is destroyed, the attributes need no update.
    const spare = ids.flatMap((id) => all.get(id) ?? []).filter(({ id }) => !blockIds.includes(id) && !isWorn(player, id));
    if (!spare.length) refuse('unmet');
    for (const talisman of spare) {
      all.delete(talisman.id);
      tellOne(player, talisman, 0);
    }
    tell(player);
    // The yield depends on quality and is handed out as one sum.
    gain(player, [[value('up_item_id'), spare.reduce((sum, one) => sum + number('talisman_fenjie', qualityOf(one), 'talisman_item'), 0)]]);
  },
  TalismanTunshiUpgradeReq: ({ index, autoCost }, player) => {
    const slot = slotOf(player, index);
    const row = slot.engulfLv + 1;
    const cost = number('talisman_tunshi', row, 'item_cost');
    // No cost means that devouring is at its end. An empty slot is refused by talismanOf, anything
    // but a legendary talisman by the comparison.
    if (!cost || qualityOf(talismanOf(player, slot.id)) !== Quality_Legend) refuse('unmet');
    pay(player, value('tunshi_item_id'), cost, costType(autoCost));
    slot.engulfExp += 10;
    if (slot.engulfExp >= number('talisman_tunshi', row, 'exp')) withNextLevel(slot);
    changed(player);
  },
  TalismanFabaoXilianReq: ({ id, costType: kind, lockIndexes }, player) => {
    const talisman = talismanOf(player, id);
    // The price row is found by the number of locked rows, so a number the table does not list is
    // refused.
    const locks =
      rowIds('talisman_xilian_lock').find((row) => number('talisman_xilian_lock', row, 'count') === lockIndexes.length) ?? refuse('unmet');
    // Locks cost gold in either way of paying; paying with gold adds the price of the roll itself,
    // which otherwise takes items.
    const gold = number('talisman_xilian_lock', locks, 'gold') + (kind === Cost_AutoBuyGold ? value('xilian_gold') : 0);
    if (gold) changeAmount(player, AttrType_Gold, -gold);
    if (kind === Cost_ItemOnly) take(player, value('xilian_item_id'), value('xilian_item_num'));
    // Lock indexes count from 0 and refer to the rows in effect, not to a roll that waits. A
    // locked row that does not exist yet is rolled after all. With row 0 locked, the new roll
    // keeps it and draws the other three.
    talisman.updateAttrs = Array.from({ length: ROLLED }, (_, row) => (lockIndexes.includes(row) && talisman.xilianAttrs[row]) || rollRow());
    tell(player);
  },
  FabaoUpdateXilianReq: ({ id }, player) => {
    const talisman = talismanOf(player, id);
    // Without this check, accepting when nothing waits would wipe the rows in effect.
    if (!talisman.updateAttrs.length) refuse('unmet');
    talisman.xilianAttrs = talisman.updateAttrs;
    // Needs a new array: emptying the old one in place would empty xilianAttrs too, which now
    // holds it.
    talisman.updateAttrs = [];
    changed(player);
  },
};
function withNextLevel(slot: { engulfLv: number; engulfExp: number }): void {
  slot.engulfLv++;
  // Exp beyond the need is not carried over to the next level.
  slot.engulfExp = 0;
}
