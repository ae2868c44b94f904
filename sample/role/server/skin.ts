/*
 * Holds the skins a role owns, their levels and the one worn in each slot, and pushes a slot again
 * when it changes. Ordinary skins are bought and raised with items and stay; those of
 * AuxType_change also have an end time, kept in a second map per role. Activating one stores that
 * time and sets up a delayed call that clears what has run out. On entering, ended ones are
 * cleared first and delayed calls are set up again for the rest.
 */
import { AuxType_change, AuxType_fashion, AuxType_footprint, AuxType_title } from '../../../src/ids/auxTypes';
import { skinWords } from '../../../src/role/skin/skinWords';
import { raiseAuxSkin } from '../../aux1/server/lines';
import { take } from '../../common/server';
import { type Attr, basics, pairs } from '../../../sandbox/growth';
import { attrsChanged } from './role';
import type { Handlers } from '../../../sandbox/server/handlers';
import { later, perRole, type Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { number, rowIds } from '../../../sandbox/server/tables';

const types = [AuxType_fashion, AuxType_title, AuxType_footprint, AuxType_change];
/** By type: the worn skin, and the level of each that the role owns. */
const wardrobe = perRole(() => new Map(types.map((type) => [type, { skinId: 0, lvs: new Map<number, number>() }])));
/** By skin: the second at which the transformation ends. */
const charms = perRole(() => new Map<number, number>());
const tableOf = (firstType: number): string => `${skinWords[firstType]}skin`;

/**
 * Owned skins count at their level, whether worn or not.
 */
export const roleAttrs = (player: Player): Attr[] =>
  [...wardrobe(player)].flatMap(([type, { lvs }]) => [...lvs].flatMap(([skinId, lv]) => basics(tableOf(type), skinId, lv)));

/** What the role wears, by slot. */
export const skinsWorn = (player: Player): Record<number, number> =>
  Object.fromEntries([...wardrobe(player)].map(([type, { skinId }]) => [type, skinId]));

function push(player: Player, firstType: number): void {
  const { skinId, lvs } = wardrobe(player).get(firstType)!;
  player.push('SkinInfoNty', { firstType, info: { skinId, skins: pairs(lvs) } });
}
function wear(player: Player, firstType: number, skinId: number): void {
  wardrobe(player).get(firstType)!.skinId = skinId;
  push(player, firstType);
}
/** Raises a skin; each further level costs as many items as its number says. */
function raise(player: Player, firstType: number, skinId: number): void {
  const { lvs } = wardrobe(player).get(firstType)!;
  const lv = (lvs.get(skinId) ?? 0) + 1;
  // The level being bought picks the price: the first takes one item, while going from 2 to 3
  // takes the cost in row 3 of skinupgrade.
  take(player, number(tableOf(firstType), skinId, 'act_item_id'), lv === 1 ? 1 : number('skinupgrade', lv, 'cost'));
  lvs.set(skinId, lv);
  push(player, firstType);
  attrsChanged(player);
}
/** A charm lasts for a while, and another one begins anew. */
function transform(player: Player, itemId: number, skinId: number): { firstType: number; skinId: number } {
  const firstType = AuxType_change;
  take(player, itemId, 1);
  wardrobe(player).get(firstType)!.lvs.set(skinId, 1);
  // Counted from now, so activating a skin that is still running replaces its end instead of
  // adding to it.
  const end = seconds() + number('changeskin', skinId, 'limit_time');
  charms(player).set(skinId, end);
  // This pushes the slot as well as the end times, so the new skin needs no push of its own.
  tellCharms(player);
  tellAt(player, end);
  return { firstType, skinId };
}
function tellAt(player: Player, end: number): void {
  later(player, end - seconds(), () => tellCharms(player));
}
/** Tells which charms last, and ends the others. */
function tellCharms(player: Player): void {
  const worn = wardrobe(player).get(AuxType_change)!;
  for (const [skinId, end] of charms(player)) {
    // A call set up for an earlier end finds a renewed charm still running here and leaves it
    // alone.
    if (end > seconds()) continue;
    // Removing the current entry while walking a Map does not make the loop skip others.
    charms(player).delete(skinId);
    worn.lvs.delete(skinId);
    // An ended skin may still be worn; 0 stands for none.
    if (worn.skinId === skinId) worn.skinId = 0;
  }
  push(player, AuxType_change);
  const infos = Array.from(charms(player), ([skinId, expiredTime]) => ({ skinId, expiredTime }));
  player.push('LimitSkinInfoNty', { firstType: AuxType_change, infos });
}

export function entered(player: Player): void {
  for (const type of types) push(player, type);
  if (charms(player).size) tellCharms(player);
  // Comes after tellCharms has removed the ended charms, so delayed calls are set up just for
  // those still running.
  for (const end of charms(player).values()) tellAt(player, end);
}

export const handlers: Handlers = {
  SkinActiveReq: ({ firstType, skinId }, player) => {
    if (firstType === AuxType_change) return transform(player, number('changeskin', skinId, 'act_item_id'), skinId);
    raise(player, firstType, skinId);
    return { firstType, skinId };
  },
  RandSkinActiveReq({ itemId }, player) {
    const skins = rowIds('changeskin');
    // Math.random stays below 1, so the index cannot pass the end: with 4 skins, 0.99 gives 3.
    return transform(player, itemId, skins[Math.floor(Math.random() * skins.length)]!);
  },
  SkinHuanhuaReq: ({ firstType, skinId }, player) => {
    wear(player, firstType, skinId);
    return { firstType, skinId };
  },
  CancelSkinHuanhuaReq: ({ firstType }, player) => wear(player, firstType, 0),
  AuxSkinUpgradeReq: ({ auxType, skinId }, player) => {
    // Types outside the wardrobe are raised by raiseAuxSkin, and only this answer carries a level.
    if (!types.includes(auxType)) return { auxType, skinId, lv: raiseAuxSkin(player, auxType, skinId) };
    raise(player, auxType, skinId);
    return { auxType, skinId };
  },
};
