/*
 * Plays the server for the growth of elements, diagrams and resonance chains. Elements and
 * diagrams rise by step, which takes coins and items for exp. A full element level also yields
 * power, which ResonanceAddPowerReq moves into a chain and ResonanceUpgradeReq spends to raise it.
 * Each handler changes the one state per role and pushes the lists it touched. Where a change
 * alters what roleAttrs returns, attrsChanged is called as well.
 */
import { UPGRADE_EXP } from '../../src/common/growth/values';
import { AttrType_Coin } from '../../src/ids/attrTypes';
import { take } from '../common/server';
import { type Attr, pairs, pay } from '../../sandbox/growth';
import { attrsChanged, changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

type Cost = [itemId: number, count: number];
interface Level {
  id: number;
  lv: number;
  exp: number;
}
/** What a new role has of each element's power, and what a level of an element brings. */
const FIRST_POWER = 25;
const POWER_OF_LEVEL = 10;

const fresh = (table: string): Level[] => rowIds(table).map((id) => ({ id, lv: 0, exp: 0 }));
/**
 * powers is the stock not yet put into a chain. The resonance table has a row for each level of a
 * chain, so the Set reduces its chain ids to one each.
 */
const own = perRole(() => ({
  elements: fresh('lingbao').map((element) => ({ ...element, HunyuanLv: 0 })),
  powers: new Map(rowIds('lingbao').map((id) => [id, FIRST_POWER])),
  diagrams: fresh('bagua'),
  breakLv: 0,
  chains: new Map([...new Set(rowIds('wuxing_resonance').map((id) => number('wuxing_resonance', id, 'chain_id')))].map((id) => [id, newChain()])),
}));
/**
 * A function, so that each chain gets a Map of its own.
 */
const newChain = (): { lv: number; powers: Map<number, number> } => ({ lv: 0, powers: new Map() });

const pushElements = (player: Player): void => player.push('WxlbInfoNty', { infos: own(player).elements, wuxingPower: pairs(own(player).powers) });
const pushDiagrams = (player: Player): void => player.push('BaguaInfoNty', { infos: own(player).diagrams, breakLv: own(player).breakLv });
const pushChains = (player: Player): void =>
  player.push('ResonanceInfoNty', { infos: [...own(player).chains].map(([id, { lv, powers }]) => ({ id, lv, powerDict: pairs(powers) })) });

export const entered = (player: Player): void => {
  for (const push of [pushElements, pushDiagrams, pushChains]) push(player);
};

/** One step of a level; returns whether that is full now. */
function step(player: Player, table: string, thing: Level, itemId: number, costType: number): boolean {
  // Costs are read from the row of the level being left. A row without an item cost marks the
  // highest level.
  const need = number(table, thing.lv, 'item_cost') || refuse('top');
  changeAmount(player, AttrType_Coin, -number(table, thing.lv, 'coin_cost'));
  pay(player, itemId, need, costType);
  thing.exp += UPGRADE_EXP;
  // The threshold too belongs to the old level, so it is compared before lv rises.
  if (thing.exp < number(table, thing.lv, 'exp')) return false;
  // Exp beyond the threshold is dropped. With steps of 10 and a threshold of 25, the third step
  // reaches 30 and leaves the next level at 0.
  Object.assign(thing, { lv: thing.lv + 1, exp: 0 });
  return true;
}
/**
 * Adds up the rows of all levels reached: id 2 at level 3 takes attr_2 from rows 1, 2 and 3. Level
 * 0 gives nothing.
 */
const ofLevels = (table: string, { id, lv }: Level): Attr[] =>
  Array.from({ length: lv }, (_, i) => column<Attr[]>(table, i + 1, `attr_${id}`)).flat();
/**
 * Finds the row by chain and level, as the row id itself says neither; 0 stands for no such row.
 */
const chainRow = (id: number, lv: number): number =>
  rowIds('wuxing_resonance').find((row) => number('wuxing_resonance', row, 'chain_id') === id && number('wuxing_resonance', row, 'lv') === lv) ?? 0;
const linkRow = (id: number, lv: number): number =>
  rowIds('hunyuan_link').find((row) => number('hunyuan_link', row, 'lingbao_id') === id && number('hunyuan_link', row, 'lv') === lv) ?? 0;

/** What the elements, diagrams and chains give the role; exp inside a level and links are left out. */
export function roleAttrs(player: Player): Attr[] {
  const { elements, diagrams, chains } = own(player);
  return [
    ...elements.flatMap((element) => ofLevels('lingbao_upgrade', element)),
    ...diagrams.flatMap((diagram) => ofLevels('bagua_upgrade', diagram)),
    ...[...chains].flatMap(([id, { lv }]) =>
      Array.from({ length: lv }, (_, i) => column<Attr[]>('wuxing_resonance', chainRow(id, i + 1), 'attrs')).flat(),
    ),
  ];
}

export const handlers: Handlers = {
  WxlbUpgradeReq: ({ id, costType }, player) => {
    const { elements, powers } = own(player);
    const element = elements.find((one) => one.id === id) ?? refuse('unmet');
    // Power and attributes come with a full level only. The push below stands outside, because exp
    // has changed either way.
    if (step(player, 'lingbao_upgrade', element, number('lingbao', id, 'item_id'), costType)) {
      powers.set(id, (powers.get(id) ?? 0) + POWER_OF_LEVEL);
      attrsChanged(player);
    }
    pushElements(player);
    return { lv: element.lv };
  },
  HunyuanUpgradeReq: ({ id }, player) => {
    const { elements } = own(player);
    const element = elements.find((one) => one.id === id) ?? refuse('unmet');
    const row = linkRow(id, element.HunyuanLv);
    // All elements must have the needed level, not just the one being raised.
    if (elements.some(({ lv }) => lv < number('hunyuan_link', row, 'need_lv'))) refuse('unmet');
    take(player, ...(column<Cost | undefined>('hunyuan_link', row, 'item_cost') ?? refuse('top')));
    // roleAttrs does not count HunyuanLv, so there is no call of attrsChanged.
    element.HunyuanLv++;
    pushElements(player);
  },
  BaguaUpgradeReq: ({ id, costType }, player) => {
    const { diagrams, breakLv } = own(player);
    const diagram = diagrams.find((one) => one.id === id) ?? refuse('unmet');
    // The cap is breakLv + 1: with breakLv 2 a diagram may go from 2 to 3, and at 3 it waits for
    // the next break.
    if (diagram.lv > breakLv) refuse('unmet');
    if (step(player, 'bagua_upgrade', diagram, number('bagua', id, 'upgrade_item_id'), costType)) attrsChanged(player);
    pushDiagrams(player);
    return { lv: diagram.lv };
  },
  BaguaBreakReq: (_message, player) => {
    const state = own(player);
    // The counterpart of the cap above: a break needs every diagram at breakLv + 1. From 0, all
    // must reach 1; breakLv then becomes 1 and opens level 2.
    if (state.diagrams.some(({ lv }) => lv <= state.breakLv)) refuse('unmet');
    take(player, ...(column<Cost | undefined>('bagua_break', state.breakLv + 1, 'item_cost') ?? refuse('top')));
    state.breakLv++;
    pushDiagrams(player);
  },
  ResonanceAddPowerReq: ({ id, powerType, count }, player) => {
    const { chains, powers } = own(player);
    const chain = chains.get(id) ?? refuse('unmet');
    // With 25 in stock a count of 10 leaves 15 and adds 10 to the chain. A count of 0 or less is
    // refused, as it would otherwise move power back out of the chain. An unknown type has a stock
    // of 0.
    const left = (powers.get(powerType) ?? 0) - count;
    if (left < 0 || count <= 0) refuse('tries');
    powers.set(powerType, left);
    chain.powers.set(powerType, (chain.powers.get(powerType) ?? 0) + count);
    // Power has moved from one list to the other, so both are sent.
    pushElements(player);
    pushChains(player);
  },
  ResonanceUpgradeReq: ({ chainId }, player) => {
    const chain = own(player).chains.get(chainId) ?? refuse('unmet');
    // The row of the present level names the price of the next; without one the chain can't rise.
    const needs = column<Attr[] | undefined>('wuxing_resonance', chainRow(chainId, chain.lv), 'need_wuxing_power') ?? refuse('unmet');
    if (needs.some(([element, power]) => (chain.powers.get(element) ?? 0) < power)) refuse('unmet');
    // The chain starts again with no power, so a surplus is lost: 50 put in for a need of 40
    // leaves 0, not 10.
    Object.assign(chain, { lv: chain.lv + 1, powers: new Map() });
    pushChains(player);
    attrsChanged(player);
  },
};
