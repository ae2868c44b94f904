import { fcOfEach } from '../../src/common/growth/fcSums';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { AuxType_xingjun } from '../../src/ids/auxTypes';
import { Cost_AutoBuyGold, Cost_ItemOnly } from '../../src/ids/costs';
import type { Messages } from '../../src/ids/messages';
import { Item_Gold } from '../../src/ids/moneyItems';
import { instanceOf } from '../aux2/server';
import { pay } from '../../sandbox/growth';
import { changeAmount, powerChanged } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

type Part = Messages['XjSpiritNty']['xjSpiritInfo'][number];
type Attr = Part['attrs'][number];
const STARS = 5;
/** A reroll whose missing items are bought. */
const Spirit_Gold = 2;

const parts = perRole((): Part[] => []);
function partOf(player: Player, xingjunId: number, partType: number): Part {
  instanceOf(player, AuxType_xingjun, xingjunId);
  const known = parts(player).find((part) => part.xingjunId === xingjunId && part.partType === partType);
  if (known) return known;
  const part = { xingjunId, partType, attrs: [] };
  parts(player).push(part);
  return part;
}
function roll(site: number): Attr {
  const types = rowIds('xingjun_fuling_attr');
  const attrType = types[Math.floor(Math.random() * types.length)]!;
  const best = number('xingjun_fuling_attr', attrType, 'max_value');
  const share = 0.2 + 0.8 * Math.random();
  return { site, attrType, value: Math.round(best * share), star: Math.round(share * STARS) };
}
function charge(player: Player, [itemId, count]: readonly [number, number], costType: number): void {
  if (itemId === Item_Gold) changeAmount(player, AttrType_Gold, -count);
  else pay(player, itemId, count, costType === Spirit_Gold ? Cost_AutoBuyGold : Cost_ItemOnly);
}

/** What the spirits in the weapons of xingjun add to the power of their role. */
export const spiritPower = (player: Player): number =>
  fcOfEach(parts(player).flatMap(({ attrs }) => attrs.map(({ attrType, value }) => [attrType, value] as const)));
function changed(player: Player, part: Part): void {
  player.push('XjSpiritAttrChangeNty', part);
  powerChanged(player);
}

export const entered = (player: Player): void => player.push('XjSpiritNty', { xjSpiritInfo: parts(player) });

export const handlers: Handlers = {
  XjSpiritAttrActiveReq: ({ xingjunId, partType }, player) => {
    const part = partOf(player, xingjunId, partType);
    const site = part.attrs.length + 1;
    charge(player, column<[number, number] | undefined>('xingjun_fuling_cost', site, 'active_cost') ?? refuse('top'), 0);
    part.attrs.push(roll(site));
    changed(player, part);
  },
  XjSpiritAttrXilianReq: ({ xingjunId, partType, costType, lockId }, player) => {
    const part = partOf(player, xingjunId, partType);
    const opened = part.attrs.length;
    if (!opened || lockId.length >= opened) refuse('unmet');
    if (lockId.length) changeAmount(player, AttrType_Gold, -number('xingjun_fuling_cost', lockId.length, 'lock_gold'));
    charge(player, column('xingjun_fuling_cost', opened, 'xilian_cost'), costType);
    part.attrs = part.attrs.map((attr) => (lockId.includes(attr.site) ? attr : roll(attr.site)));
    changed(player, part);
  },
};
