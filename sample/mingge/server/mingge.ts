/*
 * Runs the hunting, wearing, upgrading, compounding and awakening of mingge on the server. The bag
 * holds the mingge themselves, while the state here holds only which ids are worn on which part,
 * the star of the hunt and its log. Handlers check the request, change the bag or this state, and
 * then push what changed. Changes to what is worn, or to a level or stage, end with attrsChanged,
 * because roleAttrs derives the role's attributes from the worn mingge.
 */
import { EquipSrc_GoldenMingge } from '../../../src/common/item/equipSrc';
import { AttrType_Coin } from '../../../src/ids/attrTypes';
import type { Messages } from '../../../src/ids/messages';
import { gain, take } from '../../common/server';
import { type Attr, named, pairs } from '../../../sandbox/growth';
import { tellMingges } from '../../kaifuThemes/server';
import { amountOf, attrsChanged, changeAmount, worthOf } from '../../role/server/role';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { globals, number, rowIds } from '../../../sandbox/server/tables';
import { addMingges, dropMingges, isGolden, type Mingge, minggeOf, minggesOf, qualityOf, tell, tellAll } from './bag';

const STARS = 5;
/** Coin for a hunt at the first star. */
const HUNT_COST = 200;
/** A hunt with luck leads to the next star, one without back to the first. */
const LUCK = 0.5;
const MANY_SPARE = 40;
const RARE = 4;
const LOG_LINES = 20;
const FIRST_SET = [1, 2, 3, 4, 5, 6];

/**
 * Both maps lead from a part to the id of a mingge in the bag, so an id has to be unworn before
 * its entry is dropped, or the map would point at nothing.
 */
const kept = perRole(() => ({
  worn: new Map<number, number>(),
  golden: new Map<number, number>(),
  star: 1,
  hunted: [] as Mingge[],
  records: [
    { name: '云游子', cfgId: 14011 },
    { name: '青玄', cfgId: 14009 },
  ],
}));
const isWorn = (player: Player, id: number): boolean => [kept(player).worn, kept(player).golden].some((set) => [...set.values()].includes(id));
export const minggesWorn = (player: Player): Mingge[] => minggesOf(player).filter(({ id }) => isWorn(player, id));
/**
 * The golden parts 7 to 12 open once parts 1 to 6 all hold a golden mingge.
 */
const isSecondGoldenOpen = (player: Player): boolean => FIRST_SET.every((part) => kept(player).golden.has(part));
const costOf = (star: number): number => star * HUNT_COST;

function tellHunt(player: Player): void {
  const { star, hunted, records } = kept(player);
  // The tip about decomposing needs both a fresh hunt and at least 40 unworn mingge; entering the
  // game clears hunted first, so it does not raise the tip.
  const spare = minggesOf(player).filter(({ id }) => !isWorn(player, id));
  player.push('MinggeHuntNty', {
    star,
    cost: costOf(star),
    mingges: hunted.map((mingge) => ({ ck: qualityOf(mingge), cv: mingge.id })),
    records,
    isPopFenjieTip: hunted.length > 0 && spare.length >= MANY_SPARE,
  });
}
function tellWorn(player: Player): void {
  const { worn, golden } = kept(player);
  player.push('MinggeEquipNty', { equips: pairs(worn), goldenEquips: pairs(golden), isSecondGoldenOpen: isSecondGoldenOpen(player) });
}
export const entered = (player: Player): void => {
  // The last finds are forgotten on entry, while the star and the log stay. The bag goes out
  // before the worn ids, which refer to its entries.
  kept(player).hunted = [];
  tellAll(player);
  tellWorn(player);
  tellHunt(player);
};

/** What the worn ones give. */
export const minggePower = (player: Player): number => worthOf(roleAttrs(player));
export function roleAttrs(player: Player): Attr[] {
  // An attribute of 10 on a mingge of level 3 gives 30. The awakening attributes are multiplied by
  // the stage instead, so at stage 0 they add nothing.
  const times = (attrs: Attr[], lv: number): Attr[] => attrs.map(([attrType, value]) => [attrType, value * lv]);
  const columns = ['attr1', 'attr2', 'attr3'];
  return minggesOf(player)
    .filter(({ id }) => isWorn(player, id))
    .flatMap((one) => [
      ...times(named(isGolden(one) ? 'mingge_golden' : 'mingge', one.itemId, columns), one.lv),
      ...times(named('mingge_awake', one.itemId, columns), one.stage),
    ]);
}

/** The item that a hunt finds: of the quality of its star, or a lesser one. */
function hunt(player: Player): number {
  // The cost and the quality both use the star as it stands before the hunt moves it. At star 3
  // the hunt costs 600 and finds quality 3 or 2; at star 1 the lower bound keeps the quality at 1.
  const state = kept(player);
  changeAmount(player, AttrType_Coin, -costOf(state.star));
  const quality = Math.max(state.star - Math.floor(Math.random() * 2), 1);
  const found = rowIds('mingge').filter((itemId) => qualityOf({ itemId }) === quality);
  // Luck at star 5 stays at 5, and a miss from any star goes back to 1.
  state.star = Math.random() < LUCK ? Math.min(state.star + 1, STARS) : 1;
  return found[Math.floor(Math.random() * found.length)]!;
}

function wear(player: Player, { typeAndId }: Messages['EquipMinggeReq'], golden: boolean): void {
  const { ck: part, cv: id } = typeAndId ?? refuse('unmet');
  const mingge = minggeOf(player, id);
  const set = golden ? kept(player).golden : kept(player).worn;
  // Types are compared within one group of six: for part 2 with parts 1, 3, 4, 5 and 6, for part 8
  // with 7 and 9 to 12. The part itself is left out, so a mingge may replace another of its own
  // type.
  const others = (part > 6 ? FIRST_SET.map((one) => one + 6) : FIRST_SET).filter((other) => other !== part && set.has(other));
  const table = golden ? 'mingge_golden' : 'mingge';
  const typeOf = ({ itemId }: Mingge): number => number(table, itemId, 'type');
  // The request must match the kind of the mingge, and one that is already worn cannot be put on a
  // second part.
  if (isGolden(mingge) !== golden || isWorn(player, id) || (part > 6 && !isSecondGoldenOpen(player))) refuse('unmet');
  if (others.some((other) => typeOf(minggeOf(player, set.get(other)!)) === typeOf(mingge))) refuse('unmet');
  // Setting the part overwrites its former id, which makes the former mingge spare again without a
  // separate step to take it off.
  set.set(part, id);
  tellWorn(player);
  tellMingges(player);
  attrsChanged(player);
}

export const handlers: Handlers = {
  MinggeHuntReq: ({ count }, player) => {
    const state = kept(player);
    const found: number[] = [];
    // The first round goes ahead even for a count of 0, and a shortage of coin is then left to
    // changeAmount. Later rounds compare the coin with the cost of the current star, which the
    // round before may have changed.
    for (let i = 0; i < Math.max(count, 1); i++) if (!i || amountOf(player, AttrType_Coin) >= costOf(state.star)) found.push(hunt(player));
    state.hunted = addMingges(player, found);
    const rare = state.hunted.filter((mingge) => qualityOf(mingge) >= RARE);
    // New rare finds go in front of the older lines, and the log is cut to 20.
    state.records = [...rare.map(({ itemId }) => ({ name: player.role.roleName, cfgId: itemId })), ...state.records].slice(0, LOG_LINES);
    tellHunt(player);
    tellMingges(player, found.length);
  },
  EquipMinggeReq: (message, player) => wear(player, message, false),
  EquipGoldenMinggeReq: (message, player) => wear(player, message, true),
  UpgradeMinggeReq: ({ id }, player) => {
    const mingge = minggeOf(player, id);
    if (mingge.lv >= globals.mingge_max_upgrade_lv!) refuse('top');
    // The price uses the level before it rises: going from level 3 to 4 takes three times
    // upgrade_frag.
    take(player, globals.mingge_frag_item_id!, number('mingge_quality', qualityOf(mingge), 'upgrade_frag') * mingge.lv);
    mingge.lv++;
    tell(player, mingge);
    tellMingges(player);
    attrsChanged(player);
  },
  DecomposeMinggeReq: ({ ids }, player) => {
    if (!ids.length || ids.some((id) => isWorn(player, id))) refuse('unmet');
    const worth = ids.map((id) => minggeOf(player, id)).map((one) => number('mingge_quality', qualityOf(one), 'fenjie_frag') * one.lv);
    dropMingges(player, ids);
    gain(player, [[globals.mingge_frag_item_id!, worth.reduce((sum, frags) => sum + frags, 0)]]);
  },
  CompoundMinggeReq: ({ cfgId, id: ids }, player) => {
    const isRed = (id: number): boolean => qualityOf(minggeOf(player, id)) === 5 && !isWorn(player, id);
    // The set drops repeated ids, so sending one red mingge three times gives a size of 1 and is
    // refused.
    if (!isGolden({ itemId: cfgId }) || new Set(ids).size !== 3 || !ids.every(isRed)) refuse('unmet');
    dropMingges(player, ids);
    addMingges(player, [cfgId]);
    player.push('GainTipsNty', {
      itemlist: [{ itemId: cfgId, lv: 1, count: 1, quality: qualityOf({ itemId: cfgId }), equipSrc: EquipSrc_GoldenMingge }],
    });
  },
  GoldenMinggeAwakeReq: ({ id, useId }, player) => {
    const mingge = minggeOf(player, id);
    const food = minggeOf(player, useId);
    if (mingge.stage >= globals.mingge_max_awake_lv! || !isGolden(food) || isWorn(player, useId) || id === useId) refuse('top');
    // Each awakening costs more: with a coin value of 100, stage 0 pays 100 and stage 2 pays 300.
    // It is charged before the consumed mingge is dropped.
    changeAmount(player, AttrType_Coin, -number('mingge_awake', mingge.itemId, 'coin') * (mingge.stage + 1));
    dropMingges(player, [useId]);
    mingge.stage++;
    tell(player, mingge);
    attrsChanged(player);
  },
};
