/*
 * Plays the server for magic devices, with each role's devices, slots, locks and last made device
 * held in memory. A handler checks the request, stops it with refuse, which throws, or changes
 * that state and pushes the whole of it again. Where worn devices or slots may have changed, the
 * push is followed by a call that has the role's attributes brought up to date. The attributes
 * themselves are worked out from the slots on demand, and the end of the code describes the
 * treasure draws of two activities.
 */
import { UPGRADE_EXP } from '../../src/common/growth/values';
import { type Enchant, flatOf } from '../../src/growth/magic/device/enchants';
import { MagicDevicePartTypeList } from '../../src/growth/magic/device/MagicDevicePartTypeList';
import { attrCoefficient } from '../../src/growth/magic/device/values';
import { Activity_KaifuMagicDeviceTreasure, Activity_WonderfulMagicDeviceTreasure } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { Cost_AutoBuyGold, Cost_ItemOnly } from '../../src/ids/costs';
import type { Messages } from '../../src/ids/messages';
import { gain, take } from '../common/server';
import { type Attr, pay } from '../../sandbox/growth';
import { attrsChanged, changeAmount } from '../role/server/role';
import { type DrawRules, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

type Device = Messages['MagicEquipRecord'];
type Slot = Messages['MagicEquipLib'];
type Cost = [itemId: number, count: number];
/**
 * The request type that locks; any other value unlocks.
 */
const Lock = 1;
/** What a device taken apart becomes. */
const CRYSTAL = 13901;
const QUALITIES = 6;
/**
 * A whole number from 0 to count - 1, so callers add 1 where a range begins with 1: chance(6) + 1
 * gives 1 to 6.
 */
const chance = (count: number): number => Math.floor(Math.random() * count);

/**
 * A new device has no stars. Its enchantments are rolled one by one without regard to each other,
 * so the same attribute can come twice.
 */
const deviceOf = (id: number, itemId: number, quality: number, enchants: number): Device => ({
  id,
  itemId,
  quality,
  lv: 0,
  advAttrs: Array.from({ length: enchants }, rollEnchant),
});
/**
 * Picks a table row with equal odds. Rows of kind 2 are percentages, marked by adding
 * attrCoefficient to the type. The value lies between 1 and the last grade, both included, so the
 * table needs at least one row and each row at least one grade.
 */
function rollEnchant(): Device['advAttrs'][number] {
  const rows = rowIds('magic_device_enchant');
  const row = rows[chance(rows.length)]!;
  const isPercent = number('magic_device_enchant', row, 'kind') === 2;
  const best = column<number[]>('magic_device_enchant', row, 'grades').at(-1)!;
  return { ck: number('magic_device_enchant', row, 'attr_type') + (isPercent ? attrCoefficient : 0), cv: 1 + chance(best) };
}

/**
 * A new role gets one device of each kind and the first three kinds once more, with quality going
 * round from 1 to 5 and enchantments from 1 to 3. The seventh device (i = 6) thus has quality 2
 * and one enchantment. Device ids begin with 1, which leaves 0 free to mean an empty slot, and
 * nextId only grows, so the id of a spent device does not come back.
 */
const own = perRole(() => {
  const kinds = rowIds('magic_device');
  const first = [...kinds, ...kinds.slice(0, 3)].map((itemId, i) => deviceOf(i + 1, itemId, 1 + (i % 5), 1 + (i % 3)));
  return {
    devices: new Map(first.map((device) => [device.id, device])),
    slots: MagicDevicePartTypeList.map((index): Slot => ({ index, id: 0, lv: 1, exp: 0 })),
    locked: new Set<number>(),
    made: { count: 0, id: 0 },
    nextId: first.length + 1,
  };
});
/**
 * The message wants plain lists, so the map and the set are spread into arrays. The fields of
 * made, count and id, go in at the top level.
 */
function tell(player: Player): void {
  const { devices, slots, locked, made } = own(player);
  player.push('MagicEquipInfoNty', { libs: slots, equips: [...devices.values()], lockIds: [...locked], ...made });
}
export const entered = tell;
/**
 * For changes that can alter what worn devices give. Locking, making and taking apart need only
 * tell, since they leave the slots and the worn devices alone.
 */
function changed(player: Player): void {
  tell(player);
  attrsChanged(player);
}

/**
 * Row number in the star table: quality 5 with 7 stars is row 507. This holds as long as a quality
 * has fewer than 100 stars.
 */
const starRow = ({ quality, lv }: Device): number => quality * 100 + lv;
const times = (attrs: readonly Attr[], factor: number): Attr[] => attrs.map(([type, value]) => [type, value * factor]);
const enchantsOf = ({ advAttrs }: Device): Enchant[] => advAttrs.map(({ ck, cv }) => ({ attrType: ck, attrVal: cv }));
const attrsOf = (table: string, row: number): Attr[] =>
  ['attr1', 'attr2', 'attr3'].flatMap((name) => {
    // A row may fill fewer than three attribute columns; the missing ones are left out.
    const attr = column<Attr | undefined>(table, row, name);
    return attr ? [attr] : [];
  });
/** What the devices give the role, without percentages and resonance. */
export const roleAttrs = (player: Player): Attr[] =>
  own(player).slots.flatMap(({ index, id, lv }) => {
    // An empty slot has id 0 and finds no device, so it gives nothing, not even what its level
    // would add. The star factor applies to the attributes of the part alone, not to those of the
    // device, the slot level or the enchantments.
    const device = own(player).devices.get(id);
    if (!device) return [];
    return [
      ...attrsOf('magic_device', device.itemId),
      ...times(attrsOf('magic_device_part', index), number('magic_device_star', starRow(device), 'times')),
      ...attrsOf('magic_device_slot', lv),
      ...flatOf(enchantsOf(device)).map(([type, value]): Attr => [type, value]),
    ];
  });

const slotOf = (player: Player, index: number): Slot => own(player).slots.find((slot) => slot.index === index) ?? refuse('unmet');
const held = (player: Player, id: number): Device => own(player).devices.get(id) ?? refuse('unmet');
/** A device that nobody wears leaves the role. */
function useUp(player: Player, id: number): Device {
  // Both checks come before the deletion, so a refusal leaves the device in place. Its lock goes
  // with it, or the pushed lock list would name a device that no longer exists.
  const device = held(player, id);
  if (own(player).slots.some((slot) => slot.id === id)) refuse('unmet');
  own(player).devices.delete(id);
  own(player).locked.delete(id);
  return device;
}

export const handlers: Handlers = {
  // Wearing is nothing but the id in the slot. The device worn before stays among the role's
  // devices and becomes spare by being replaced there.
  PutOnMagicEquipReq: ({ index, id }, player) => {
    if (number('magic_device', held(player, id).itemId, 'part') !== index) refuse('unmet');
    slotOf(player, index).id = id;
    changed(player);
    return { index, id };
  },
  LockMagicEquipReq: ({ type, id }, player) => {
    const { locked } = own(player);
    // Only a device the role owns can be locked, while unlocking an unknown id does nothing.
    if (type === Lock) locked.add(held(player, id).id);
    else locked.delete(id);
    tell(player);
    return { type, id };
  },
  MakeMagicEquipReq: (_message, player) => {
    for (const row of rowIds('magic_device_make'))
      take(player, number('magic_device_make', row, 'item_id'), number('magic_device_make', row, 'count'));
    const { devices, made } = own(player);
    const kinds = rowIds('magic_device');
    const id = own(player).nextId++;
    // Quality is 1 to 6 and there are one or two enchantments.
    devices.set(id, deviceOf(id, kinds[chance(kinds.length)]!, 1 + chance(QUALITIES), 1 + chance(2)));
    // Written into the existing object, because the role's state and the reply both refer to it.
    Object.assign(made, { count: made.count + 1, id });
    tell(player);
    return made;
  },
  DestroyMagicEquipReq: ({ ids }, player) => {
    // An empty list is refused, and all ids are checked for locks before the first device is used
    // up.
    if (!ids.length || ids.some((id) => own(player).locked.has(id))) refuse('unmet');
    // useUp hands back the device it has removed, so its quality can still be read to find the
    // yield.
    const crystals = ids.reduce((sum, id) => sum + number('magic_device_quality', useUp(player, id).quality, 'resolve'), 0);
    tell(player);
    gain(player, [[CRYSTAL, crystals]]);
  },
  UpgradeMagicEquipReq: ({ index, autoCost }, player) => {
    const slot = slotOf(player, index);
    // The last level has no cost in its row, and that is how the top is recognised.
    const cost = column<Cost | undefined>('magic_device_slot', slot.lv, 'cost') ?? refuse('top');
    pay(player, ...cost, autoCost ? Cost_AutoBuyGold : Cost_ItemOnly);
    slot.exp += UPGRADE_EXP;
    // At most one level is gained per request, and experience beyond the need is dropped: the next
    // level starts from 0.
    if (slot.exp >= number('magic_device_slot', slot.lv, 'exp')) Object.assign(slot, { lv: slot.lv + 1, exp: 0 });
    changed(player);
    return { index, lv: slot.lv, exp: slot.exp };
  },
  UpStarMagicEquipReq: ({ id }, player) => {
    const device = held(player, id);
    // Costs are read from the row of the present stars, so this must come before the star is
    // added. A row without a cost marks the end.
    for (const name of ['cost1', 'cost2']) take(player, ...(column<Cost | undefined>('magic_device_star', starRow(device), name) ?? refuse('top')));
    device.lv++;
    changed(player);
  },
  /** The receiver keeps its locked lines; the others come from the device that is spent. */
  MagicEquipEnchantReq: ({ id, costId, localIndex, useItemCnt }, player) => {
    const device = held(player, id);
    const most = number('magic_device_quality', device.quality, 'enchants');
    // A device cannot feed itself: it would be deleted while being improved.
    if (id === costId) refuse('unmet');
    changeAmount(player, AttrType_Gold, -number('magic_device_lock', localIndex.length, 'gold'));
    take(player, globals.magienchantcharm_item_id!, 1);
    if (useItemCnt) take(player, globals.magicdevice_attr_transfer_item_id!, 1);
    const kept = device.advAttrs.filter((_, line) => localIndex.includes(line));
    // The number of lines after the transfer. With 3 lines, useItemCnt 1 and a limit of 5 it is
    // min(3 + 1, 5) = 4. A device without lines counts as having one, so it can receive something.
    const lines = Math.min(Math.max(device.advAttrs.length, 1) + useItemCnt, most);
    // Kept lines come first, then those of the spent device until the number is reached: 2 kept
    // and 3 offered with room for 4 means the last one is lost. The inner maximum keeps locked
    // lines from being cut off, even if they outnumber the limit.
    device.advAttrs = [...kept, ...useUp(player, costId).advAttrs].slice(0, Math.max(lines, kept.length));
    changed(player);
  },
};

export const runs = { opening: [Activity_KaifuMagicDeviceTreasure], festival: [Activity_WonderfulMagicDeviceTreasure] };
/**
 * Both activities share these rules, so a change here affects the opening one and the festival one
 * alike.
 */
const hunt: DrawRules = {
  table: 'moqi_xunbao',
  ticket: 'moqiling_itemId',
  // The number of draws is itself the row of the price table, so a price exists only for the
  // counts listed there.
  gold: (count) => number('moqi_xunbao_consume', count, 'cost'),
};
export const draws: Record<number, DrawRules> = { [Activity_KaifuMagicDeviceTreasure]: hunt, [Activity_WonderfulMagicDeviceTreasure]: hunt };
