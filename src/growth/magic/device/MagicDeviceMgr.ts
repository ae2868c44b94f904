import { type AttrPair, fcOfEach, sumAttrs } from '../../../common/growth/fcSums';
import { GearBag } from '../../../common/growth/GearBag';
import { sumLevels } from '../../../common/growth/levelSums';
import { Lock_On } from '../../../common/growth/locks';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { type Enchant, flatOf, percentsOf, withPercents } from './enchants';
import { MagicDeviceCfg } from './MagicDeviceCfg';
import { MagicDevicePartTypeList } from './MagicDevicePartTypeList';
import { addExpCoefficient, attrCoefficient } from './values';

type Device = Messages['MagicEquipRecord'];
/** The levels of a part grow whether it wears a device or not. */
interface Slot {
  lv: number;
  exp: number;
}
const FIRST: Slot = { lv: 1, exp: 0 };

const cfg = (): MagicDeviceCfg => MagicDeviceCfg.ins();
const nothing = () => ({
  devices: new Map<number, Device>(),
  slots: new Map<number, Slot>(),
  locked: new Set<number>(),
  made: { count: 0, id: 0 },
});

/** The player's magic devices: pieces of equipment for six parts, with stars and enchantments of their own. */
export class MagicDeviceMgr {
  static ins = singleState(() => new MagicDeviceMgr());
  static readonly attrCoefficient = attrCoefficient;
  static readonly addExpCoefficient = addExpCoefficient;
  private fromServer = nothing();
  private readonly gear = new GearBag<Device>({
    all: () => [...this.fromServer.devices.values()],
    byId: (id) => this.fromServer.devices.get(id),
    fits: ({ itemId }, part) => cfg().getMdSlotById(itemId) === part,
    beats: (spare, worn) => this.getTotalFcByBagId(spare.id) > this.getTotalFcByBagId(worn.id),
  });

  clear(): void {
    this.fromServer = nothing();
    this.gear.clear();
  }
  initData({ libs, equips, lockIds, count, id }: Messages['MagicEquipInfoNty']): void {
    this.clear();
    this.fromServer = {
      devices: new Map(equips.map((device) => [device.id, device])),
      slots: new Map(libs.map(({ index, lv, exp }) => [index, { lv, exp }])),
      locked: new Set(lockIds),
      made: { count, id },
    };
    for (const lib of libs) this.gear.wear(lib.index, lib.id);
  }
  /** The part wears another device; the former one is spare again. */
  updateLibs(part: number, id: number): void {
    this.gear.wear(part, id);
  }
  updateLibsInfo(part: number, lv: number, exp: number): void {
    this.fromServer.slots.set(part, { lv, exp });
  }
  updateLocks(type: number, id: number): void {
    if (type === Lock_On) this.fromServer.locked.add(id);
    else this.fromServer.locked.delete(id);
  }
  updateCount(count: number, id: number): void {
    this.fromServer.made = { count, id };
  }

  getItemById(id: number): Device | undefined {
    return this.fromServer.devices.get(id);
  }
  getItemIdById(id: number): number {
    return this.getItemById(id)?.itemId ?? 0;
  }
  /** The slot of a part that wears a device; nothing for an empty part. */
  getLibsByPart(part: number): (Slot & { id: number }) | undefined {
    const worn = this.gear.worn(part);
    return worn && { id: worn.id, ...this.getSlot(part) };
  }
  /** The slot of a part, also of an empty one. */
  getSlot(part: number): Slot {
    const { lv, exp } = this.fromServer.slots.get(part) ?? FIRST;
    return { lv: lv || FIRST.lv, exp };
  }
  getWornIds(): number[] {
    return this.wornDevices().map(({ id }) => id);
  }
  isWorn(id: number): boolean {
    return this.gear.isWorn(id);
  }
  private wornDevices(): Device[] {
    return MagicDevicePartTypeList.flatMap((part) => this.gear.worn(part) ?? []);
  }
  getBagIdsByPart(part: number): number[] {
    return this.gear.spare(part).map(({ id }) => id);
  }
  getBagIdsByQuality(quality: number): number[] {
    const ofQuality = this.gear.spare().filter((device) => device.quality === quality);
    return ofQuality.map(({ id }) => id);
  }
  /** A spare device is stronger than the worn one, or would be the first. */
  hasBetter(part: number): boolean {
    return this.gear.hasBetter(part);
  }
  getEquipIsLock(id: number): boolean {
    return this.fromServer.locked.has(id);
  }
  /** How many the role has made, and the last of them. */
  getMade(): { count: number; id: number } {
    return this.fromServer.made;
  }

  getFumoAttrsById(id: number): Enchant[] {
    return (this.getItemById(id)?.advAttrs ?? []).map(({ ck, cv }) => ({ attrType: ck, attrVal: cv }));
  }
  getFumoAttrLen(id: number): number {
    return this.getItemById(id)?.advAttrs.length ?? 0;
  }
  /** The stars of all worn devices together, which the resonance counts. */
  getTotalStars(): number {
    return this.wornDevices().reduce((sum, { lv }) => sum + lv, 0);
  }

  /** The capacity of a device alone, without the level of its part. */
  getTotalFcByBagId(id: number): number {
    const device = this.getItemById(id);
    if (!device) return 0;
    const enchants = this.getFumoAttrsById(id);
    const attrs = [...cfg().getMdAttrsById(device.itemId), ...starAttrs(device), ...flatOf(enchants)];
    return fcOfEach(withPercents(attrs, percentsOf(enchants)));
  }
  /** What the level of a part gives, not rounded. */
  getPartAttrs(part: number): AttrPair[] {
    const { lv, exp } = this.getSlot(part);
    const run = { from: 1, level: Math.min(lv, cfg().getMaxLv()), exp, need: (n: number) => cfg().getNeedExpByLv(n) };
    return sumLevels({ ...run, step: addExpCoefficient, steps: 'share' }, (n) => cfg().getOneAttrsByLv(n));
  }
  getPartUpAttrObj(): AttrPair[] {
    return sumAttrs(MagicDevicePartTypeList.flatMap((part) => (this.getLibsByPart(part) ? this.getPartAttrs(part) : [])));
  }
  getUpStarAttrObj(): AttrPair[] {
    return sumAttrs(this.wornDevices().flatMap(starAttrs));
  }
  getBaseAttrObj(): AttrPair[] {
    return sumAttrs(this.wornDevices().flatMap(({ itemId }) => cfg().getMdAttrsById(itemId)));
  }
  getGongMingAttrObj(): AttrPair[] {
    return cfg().getAttrsByStars(this.getTotalStars());
  }
  private wornEnchants(): Enchant[] {
    return this.getWornIds().flatMap((id) => this.getFumoAttrsById(id));
  }
  getFumoAttrAbsObj(): AttrPair[] {
    return sumAttrs(flatOf(this.wornEnchants()));
  }
  getFumoAttrPerObj(): AttrPair[] {
    return sumAttrs(percentsOf(this.wornEnchants()));
  }
  /** The capacity of all parts. Percentages count for the sum of what the parts give. */
  getTotalFc(): number {
    const attrs = [this.getBaseAttrObj(), this.getUpStarAttrObj(), this.getGongMingAttrObj(), this.getPartUpAttrObj(), this.getFumoAttrAbsObj()];
    return fcOfEach(withPercents(attrs.flat(), this.getFumoAttrPerObj()));
  }
}

const starAttrs = ({ itemId, quality, lv }: Device): AttrPair[] => cfg().getAttrsByQualityLv(quality, lv, cfg().getMdSlotById(itemId));
