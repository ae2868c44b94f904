import { GearBag } from '../../../common/growth/GearBag';
import type { BagItem, ItemRecord } from '../../../common/item/records';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { Mingge_Golden, Mingge_Ordinary, MinggeBagMgr } from './MinggeBagMgr';
import { MinggeCfg } from './MinggeCfg';
import { partsOf, setOf } from './parts';

type Pairs = readonly Messages['CommonKV1'][];
type HuntRecord = Messages['MinggeHuntRecord'];

const noHunt = () => ({
  records: [] as readonly HuntRecord[],
  hunted: [] as Pairs,
  star: 1,
  cost: 0,
});

/** Golden ones also give way to another of their own type, since that is what awakens them. */
export function beats(spare: ItemRecord, worn: ItemRecord): boolean {
  const cfg = MinggeCfg.ins();
  const isSameType = cfg.typeOf(spare.itemId) === cfg.typeOf(worn.itemId);
  const isFiner = cfg.isGolden(spare.itemId) || cfg.getQuality(spare.itemId) > cfg.getQuality(worn.itemId);
  return (isSameType && isFiner) || cfg.getTotalFc(spare) > cfg.getTotalFc(worn);
}
/** A set has room for one mingge of each type. */
function fits(mingge: BagItem, part: number, gear: GearBag<BagItem>): boolean {
  const typeOf = (itemId = 0): number => MinggeCfg.ins().typeOf(itemId);
  return setOf(part).every((other) => other === part || typeOf(gear.worn(other)?.itemId) !== typeOf(mingge.itemId));
}
function gearOf(kind: number): GearBag<BagItem> {
  const gear: GearBag<BagItem> = new GearBag<BagItem>({
    all: () => MinggeBagMgr.ins().getAll(kind),
    byId: (id) => MinggeBagMgr.ins().getItemById(id),
    fits: (mingge, part) => fits(mingge, part, gear),
    beats,
  });
  return gear;
}

/** Which mingge the role wears, and how its hunt for them stands. */
export class MinggeMgr {
  static ins = singleState(() => new MinggeMgr());
  private readonly ordinary = gearOf(Mingge_Ordinary);
  private readonly golden = gearOf(Mingge_Golden);
  private hunt = noHunt();
  private huntIds: number[] = [];
  private popsFenjieTip = false;
  private secondGolden = false;

  clear(): void {
    for (const gear of [this.ordinary, this.golden]) gear.clear();
    this.hunt = noHunt();
    this.huntIds = [];
    this.popsFenjieTip = this.secondGolden = false;
  }

  gear(kind: number): GearBag<BagItem> {
    return kind === Mingge_Ordinary ? this.ordinary : this.golden;
  }
  /** Stores what the parts wear, as pairs of part and bag id. Parts that are left out stay as they are; id 0 empties one. */
  initEquipedMinggeInfo(pairs: Pairs): void {
    for (const { ck, cv } of pairs) this.ordinary.wear(ck, cv);
  }
  initEquipedGoldenMingeInfo(pairs: Pairs): void {
    for (const { ck, cv } of pairs) this.golden.wear(ck, cv);
  }
  /** The bag id that each part wears, 0 for an empty one. */
  getEquipedMinggeInfo(): Readonly<Record<number, number>> {
    return this.wornIds(Mingge_Ordinary);
  }
  getEquipedGoldenMingeInfo(): Readonly<Record<number, number>> {
    return this.wornIds(Mingge_Golden);
  }
  private wornIds(kind: number): Record<number, number> {
    return Object.fromEntries(partsOf(kind).map((part) => [part, this.gear(kind).wornId(part)]));
  }
  initEquipedGoldenMinggeSecond(isOpen: boolean): void {
    this.secondGolden = isOpen;
  }
  getIsUnlockSecondGoldMingge(): boolean {
    return this.secondGolden;
  }

  initHuntRecordsInfo(records: readonly HuntRecord[]): void {
    this.hunt.records = records;
  }
  getHuntRecordsInfo(): readonly HuntRecord[] {
    return this.hunt.records;
  }
  /** What the last hunts brought, as pairs of quality and bag id. */
  initHuntMinggeInfo(pairs: Pairs): void {
    this.hunt.hunted = pairs;
  }
  getHuntMinggeIds(): readonly number[] {
    this.huntIds = this.hunt.hunted.map(({ cv }) => cv);
    return this.huntIds;
  }
  /** Forgets the hunted mingge of one quality. */
  refreshHuntMinggeIds(quality: number): void {
    this.hunt.hunted = this.hunt.hunted.filter(({ ck }) => ck !== quality);
  }
  resetHuntMinggeIds(): void {
    this.huntIds = [];
  }
  /** The star of the hunt, from 1 on; the higher, the finer are the mingge. */
  initHuntStar(star: number): void {
    this.hunt.star = star;
  }
  getCurHuntStar(): number {
    return this.hunt.star;
  }
  /** The price of the next hunt in coin. */
  initHuntCost(cost: number): void {
    this.hunt.cost = cost;
  }
  getHuntCost(): number {
    return this.hunt.cost;
  }
  /** There are so many spare mingge that the player is asked to take some apart. */
  setIsPopFenjieTip(pops: boolean): void {
    this.popsFenjieTip = pops;
  }
  getIsPopFenjieTip(): boolean {
    return this.popsFenjieTip;
  }
}
