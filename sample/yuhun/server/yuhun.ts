/*
 * Keeps which jade each xiantong wears and answers requests to put jades on, strengthen them and
 * break them down. worn holds nothing but ids; the jades themselves are looked up with thingOf and
 * changed through tellThing or drop. A change to what is worn, or to a worn jade, ends in
 * powerChanged, which has to come after the new state is stored.
 */
import { isTenThousandAttr } from '../../../src/common/attrs';
import { fcOfEach } from '../../../src/common/growth/fcSums';
import { AttrType_Coin } from '../../../src/ids/attrTypes';
import { AuxType_xiantong } from '../../../src/ids/auxTypes';
import { instanceOf } from '../../aux2/server';
import { gain, take } from '../../common/server';
import { pairs } from '../../../sandbox/growth';
import { changeAmount, powerChanged } from '../../role/server/role';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, globals, number } from '../../../sandbox/server/tables';
import { drop, tellThing, thingOf } from '../../xiantong/server';
import { yuhunAttrs } from './yuhunAttrs';

const FRAGMENT = globals.xiantong_yuhun_frag_item_id!;
/** Xiantong to what it wears in each slot. */
const worn = perRole(() => new Map<number, Map<number, number>>());
const records = (player: Player) => Array.from(worn(player), ([xiantongId, slots]) => ({ xiantongId, yuhuns: pairs(slots) }));
/**
 * Looks through all xiantong of the player, not just one.
 */
const isWorn = (player: Player, id: number): boolean => [...worn(player).values()].some((slots) => [...slots.values()].includes(id));

/** What the jades that xiantong wear add to the power of their role; shares add nothing. */
export const yuhunPower = (player: Player): number => {
  // An emptied slot stays in the map with id 0, which is no jade and must be dropped before
  // thingOf.
  const ids = [...worn(player).values()].flatMap((slots) => [...slots.values()]).filter((id) => id);
  const attrs = ids.flatMap((id) => thingOf(player, id).advAttrs.map(({ ck, cv }) => [ck, cv] as const));
  return fcOfEach(attrs.filter(([attrType]) => !isTenThousandAttr(attrType)));
};

export const entered = (player: Player): void => player.push('YuhunWearingInfoNty', { yuhunWearingInfo: records(player) });

export const handlers: Handlers = {
  YuhunPutOnReq: ({ xiantongId, partType, yuhunUId }, player) => {
    instanceOf(player, AuxType_xiantong, xiantongId);
    // Id 0 empties the slot and skips the checks. Otherwise the jade must be worn nowhere yet, and
    // its type must match the slot.
    if (yuhunUId && (isWorn(player, yuhunUId) || number('xiantong_yuhun', thingOf(player, yuhunUId).itemId, 'type') !== partType)) refuse('unmet');
    // Copies the slots and adds the new pair last, where it wins over an older one: {1: 11, 2: 12}
    // with slot 1 and jade 13 becomes {1: 13, 2: 12}.
    worn(player).set(xiantongId, new Map([...(worn(player).get(xiantongId) ?? []), [partType, yuhunUId]]));
    powerChanged(player);
    return { yuhunWearingInfo: records(player) };
  },
  YuHunReinforceReq: ({ yuhunUId }, player) => {
    const yuhun = thingOf(player, yuhunUId);
    // The row is the present level, the column the quality: a jade of quality 5 at level 3 reads
    // quality_5 in row 3. No fragments there means that it can't rise further.
    const [fragments, coin] = column<[number, number]>('xiantong_yuhun_lvConsume', yuhun.lv, `quality_${yuhun.quality}`);
    if (!fragments) refuse('unmet');
    take(player, FRAGMENT, fragments);
    changeAmount(player, AttrType_Coin, -coin);
    // The attributes are worked out anew for the new level, not added to the old ones.
    tellThing(player, { ...yuhun, lv: yuhun.lv + 1, advAttrs: yuhunAttrs(yuhun.itemId, yuhun.lv + 1) });
    if (isWorn(player, yuhunUId)) powerChanged(player);
  },
  YuHunResolveReq: ({ yuhunUIds }, player) => {
    // One worn jade refuses the whole request. All jades are also looked up before the first is
    // dropped, so a failed lookup loses none.
    if (yuhunUIds.some((id) => isWorn(player, id))) refuse('unmet');
    const yuhuns = yuhunUIds.map((id) => thingOf(player, id));
    for (const yuhun of yuhuns) drop(player, yuhun);
    // The fragments come as one sum and depend on the item, not on the level reached. An empty
    // request gains nothing.
    if (yuhuns.length) gain(player, [[FRAGMENT, yuhuns.reduce((sum, { itemId }) => sum + number('xiantong_yuhun', itemId, 'frag_cnt'), 0)]]);
  },
};
