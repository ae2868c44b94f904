import { Lock_On } from '../../src/common/growth/locks';
import { EquipSrc_Fuzhou } from '../../src/common/item/equipSrc';
import { BagType_Fuzhou } from '../../src/common/item/itemTypes';
import * as Xc from '../../src/growth/magic/xiuchan/lists';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../src/ids/attrTypes';
import type { Messages } from '../../src/ids/messages';
import { take } from '../common/server';
import { type Attr, pairs } from '../../sandbox/growth';
import { attrsChanged } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';
import { gainEnergies, payEnergies, tellLingneng } from '../xiuchan/server/xiuchan';

type Request = Messages['XiuchanFuzhouReq'];
type Costs = [lingnengId: number, count: number][];
interface Fuzhou {
  id: number;
  itemId: number;
  attrs: Attr[];
  /** The tempered attributes, in three places. */
  tempered: Attr[];
  zhouyinLv: number;
  zhouyinExp: number;
}
const FIRST_ID = 3_000_000;
const ATTRS = [AttrType_Hp, AttrType_Atk, AttrType_Defense];
const EXP_OF_MAKING = 10;
const pick = <T>(from: readonly T[]): T => from[Math.floor(Math.random() * from.length)]!;
const typeOf = ({ itemId }: Fuzhou): number => number('xc_fuzhou', itemId, 'type');

const own = perRole(() => ({ all: new Map<number, Fuzhou>(), worn: new Map<number, number>(), lockIds: [] as number[], made: 0, lv: 1, exp: 0 }));
const wornOf = (player: Player, type: number): Fuzhou => own(player).all.get(own(player).worn.get(type) ?? 0) ?? refuse('unmet');
const isWorn = (player: Player, id: number): boolean => [...own(player).worn.values()].includes(id);

const record = ({ id, itemId, attrs }: Fuzhou, count = 1): Fields<Messages['ItemRecord']> => ({
  id,
  itemId,
  count,
  quality: number('xc_fuzhou', itemId, 'quality'),
  equipSrc: EquipSrc_Fuzhou,
  advAttrs: pairs(attrs),
});
const tellOne = (player: Player, one: Fuzhou, count = 1): void => player.push('BagItemChangeNty', { ...record(one, count), bagType: BagType_Fuzhou });
function tell(player: Player): void {
  const { all, worn, lockIds, lv, exp } = own(player);
  const wearing = [...worn].map(([type, id]) => ({ type, one: all.get(id)! }));
  player.push('XiuchanFuzhouBagNty', { lockIds, worn: wearing.map(({ one }) => record(one)) });
  const infos = wearing.map(({ type, one }) => ({
    type,
    equipId: one.id,
    attrs: pairs(one.tempered),
    zhouyinLv: one.zhouyinLv,
    zhouyinExp: one.zhouyinExp,
  }));
  player.push('XiuchanFuzhouInfoNty', { lv, exp, infos });
}
export function entered(player: Player): void {
  const spare = [...own(player).all.values()].filter(({ id }) => !isWorn(player, id));
  player.push('BagInfoNty', { bagType: BagType_Fuzhou, items: spare.map((one) => record(one)) });
  tell(player);
}

/** What the worn ones give, without the steps inside a level of their seals. */
export const roleAttrs = (player: Player): Attr[] =>
  [...own(player).worn.values()].flatMap((id) => {
    const one = own(player).all.get(id)!;
    const seals = rowIds('xc_zhouyin').filter(
      (row) => number('xc_zhouyin', row, 'type') === typeOf(one) && number('xc_zhouyin', row, 'lv') <= one.zhouyinLv,
    );
    const sealed = seals.flatMap((row) =>
      ['attr1', 'attr2'].map((name) => column<Attr | undefined>('xc_zhouyin', row, name)).filter((attr) => !!attr),
    );
    return [...one.attrs, ...one.tempered, ...sealed];
  });

/** A talisman of a kind that is open; the better it is, the rarer. */
function make(player: Player): void {
  const mine = own(player);
  payEnergies(player, column<Costs | undefined>('xc_fuzhou_lv', mine.lv, 'cost'));
  const open = rowIds('xc_fuzhou').filter((id) => number('xc_fuzhou_type', number('xc_fuzhou', id, 'type'), 'open_lv') <= mine.lv);
  const quality = pick([2, 3, 3, 3, 4, 4, 5, 6]);
  const itemId = pick(open.filter((id) => number('xc_fuzhou', id, 'quality') === quality));
  const attrs = ATTRS.map((attrType, i): Attr => [attrType, Math.round((quality * (80 + Math.random() * 40)) / [1, 10, 20][i]!)]);
  const one = { id: FIRST_ID + ++mine.made, itemId, attrs, tempered: ATTRS.map((attrType): Attr => [attrType, 0]), zhouyinLv: 0, zhouyinExp: 0 };
  mine.all.set(one.id, one);
  mine.exp += EXP_OF_MAKING;
  const need = number('xc_fuzhou_lv', mine.lv, 'exp');
  if (need && mine.exp >= need) Object.assign(mine, { lv: mine.lv + 1, exp: 0 });
  tellOne(player, one);
  tellLingneng(player);
}
function takeOff(player: Player, type: number): void {
  const one = wornOf(player, type);
  own(player).worn.delete(type);
  tellOne(player, one);
}
const steps: Record<number, (player: Player, request: Request) => void> = {
  [Xc.Fuzhou_Equip]: (player, { id: type, equipId }) => {
    const { all, worn, lv } = own(player);
    const one = all.get(equipId) ?? refuse('unmet');
    if (typeOf(one) !== type || isWorn(player, equipId) || number('xc_fuzhou_type', type, 'open_lv') > lv) refuse('unmet');
    if (worn.has(type)) takeOff(player, type);
    worn.set(type, equipId);
  },
  [Xc.Fuzhou_TakeOff]: (player, { id }) => takeOff(player, id),
  [Xc.Fuzhou_Qiangzhou]: (player, { id: type }) => {
    const one = wornOf(player, type);
    take(player, number('xc_base', 1, 'qiangzhou_item_id'), 1);
    const tops = column<number[]>('xc_fuzhou_type', type, 'qiangzhou_max');
    one.tempered = one.tempered.map(([attrType, value], i) => {
      const change = Math.round((tops[i]! / 10) * (Math.random() - 0.25));
      return [attrType, Math.min(Math.max(value + change, 0), tops[i]!)];
    });
  },
  [Xc.Fuzhou_Zhouyin]: (player, { id: type }) => {
    const one = wornOf(player, type);
    const row = rowIds('xc_zhouyin').find((id) => number('xc_zhouyin', id, 'type') === type && number('xc_zhouyin', id, 'lv') === one.zhouyinLv);
    payEnergies(player, column<Costs | undefined>('xc_zhouyin', row ?? 0, 'cost'));
    one.zhouyinExp += number('xc_base', 1, 'zhouyin_per_exp');
    if (one.zhouyinExp >= number('xc_base', 1, 'zhouyin_limit_exp')) Object.assign(one, { zhouyinLv: one.zhouyinLv + 1, zhouyinExp: 0 });
    tellLingneng(player);
  },
  [Xc.Fuzhou_Make]: make,
  [Xc.Fuzhou_Fenjie]: (player, { ids }) => {
    const { all, lockIds } = own(player);
    const spare = ids.flatMap((id) => all.get(id) ?? []).filter(({ id }) => !lockIds.includes(id) && !isWorn(player, id));
    if (!spare.length) refuse('unmet');
    for (const one of spare) {
      all.delete(one.id);
      tellOne(player, one, 0);
      gainEnergies(player, column<Costs>('xc_fuzhou', one.itemId, 'fenjie'));
    }
    tellLingneng(player);
  },
};

export const handlers: Handlers = {
  XiuchanFuzhouReq: (request, player) => {
    (steps[request.type] ?? refuse('unmet'))(player, request);
    tell(player);
    attrsChanged(player);
  },
  XiuchanFuzhouUnlockReq: ({ type, id }, player) => {
    const others = own(player).lockIds.filter((one) => one !== id);
    own(player).lockIds = type === Lock_On ? [...others, id] : others;
  },
};
