import { type AttrPair, type AttrPairs, fcOfMerged, sumAttrs } from '../../../common/growth/fcSums';
import { BagMgr } from '../../../common/item/BagMgr';
import { Selection } from '../../../common/lists/Selection';
import { AttrType_XianAtk, AttrType_XianAtk0 } from '../../../ids/attrTypes';
import type { Messages } from '../../../ids/messages';
import { MagicCfg } from '../magic/MagicCfg';
import { LIGHT_NUM } from './values';

type Ring = Messages['MagicRingInfoNty']['rings'][number];
/** Values by attribute type. */
type Sums = ReadonlyMap<number, number>;

const cfg = (): MagicCfg => MagicCfg.ins();
const sum = (...lists: AttrPairs[]): Sums => new Map(sumAttrs(lists.flatMap((list) => [...list])));
/** The levels of the table below this one. */
const finished = (lv: number): number[] => Array.from({ length: Math.min(lv, cfg().getMagicRingLightUpMaxLv()) }, (_, i) => i);
const numbers = Array.from({ length: LIGHT_NUM }, (_, i) => i + 1);

/** What `MagicMgr` knows of the magic rings: how the server last told them, and what the player has chosen to feed to one of them. */
export abstract class RingMgr {
  private rings: ReadonlyMap<number, Ring> = new Map();
  private readonly chosen = new Selection();

  clear(): void {
    this.rings = new Map();
    this.chosen.reset();
  }
  setMagicRings(rings: readonly Ring[]): void {
    this.rings = new Map(rings.map((one) => [one.typeId, one]));
  }

  isMagicRingActive(ringType: number): boolean {
    return !!this.rings.get(ringType)?.active;
  }
  getMagicRingLv(ringType: number): number {
    return this.rings.get(ringType)?.lv ?? 0;
  }
  /** The quality to which the ring has been fed; an inactive ring has the lowest. */
  getMagicRingQuality(ringType: number): number {
    return this.getRingQualityByExp(this.getRingTotalExp(ringType));
  }
  getRingQualityByExp(exp: number): number {
    return cfg().getMagicRingQualityByExp(exp);
  }
  /** The exp that the ring has been fed; `toMax`: all that it can use. */
  getRingTotalExp(ringType: number, toMax = false): number {
    return toMax ? cfg().getMagicRingQualityExp(cfg().getMagicRingMaxQuality()) : (this.rings.get(ringType)?.exp ?? 0);
  }
  getMagicRingLightUpLv(ringType: number): number {
    return this.rings.get(ringType)?.lightLv ?? 0;
  }
  /** Lights that are lit in the level. */
  getMagicRingLightUpExp(ringType: number): number {
    return this.rings.get(ringType)?.lights ?? 0;
  }
  getMagicRingActiveCnt(): number {
    return this.activeRings().length;
  }
  private activeRings(): number[] {
    return cfg()
      .getMagicRingIds()
      .filter((ringType) => this.isMagicRingActive(ringType));
  }

  getMagicRingQualityAttrs(ringType: number, quality: number): Sums {
    return sum(cfg().getMagicRingQualityAttrs(ringType, quality));
  }
  /** What the next step gives at this light-up level: the next light, or the break when all are lit. */
  getMagicRingLightUpAttrs(ringType: number, lv: number): Sums {
    const lit = this.getMagicRingLightUpExp(ringType);
    if (lit >= LIGHT_NUM) return sum(cfg().getMagicRingLightBreakAttrs(lv));
    const untouched = cfg()
      .getMagicRingLightUpAttrs(-1, lit + 1)
      .map(([attrType]): AttrPair => [attrType, 0]);
    return sum(untouched, ...finished(lv).map((at) => cfg().getMagicRingLightUpAttrs(at, lit + 1)));
  }
  /** All that the ring's lights and breaks give. `finishedOnly`: without the lights of the current level. */
  getMagicRingLightUpTotalAttrs(ringType: number, lv: number, finishedOnly = false): Sums {
    const none: AttrPairs = [
      [AttrType_XianAtk, 0],
      [AttrType_XianAtk0, 0],
    ];
    if (!this.isMagicRingActive(ringType)) return sum(none);
    const lit = finishedOnly ? [] : numbers.slice(0, this.getMagicRingLightUpExp(ringType));
    return sum(
      none,
      ...finished(lv).flatMap((at) => numbers.map((light) => cfg().getMagicRingLightUpAttrs(at, light))),
      cfg().getMagicRingLightBreakAttrs(lv),
      ...lit.map((light) => cfg().getMagicRingLightUpAttrs(lv, light)),
    );
  }

  /** The capacity of the ring's level; for an inactive ring, what the activation will give. */
  getMagicRingFc(ringType: number): number {
    return fcOfMerged(cfg().getMagicRingLvAttrs(this.getMagicRingLv(ringType)));
  }
  getMagicRingLightUpFc(ringType: number): number {
    return fcOfMerged(this.getMagicRingLightUpTotalAttrs(ringType, this.getMagicRingLightUpLv(ringType)));
  }
  getMagicRingQualityFc(ringType: number): number {
    return fcOfMerged(this.getMagicRingQualityAttrs(ringType, this.getMagicRingQuality(ringType)));
  }
  /** The capacity of all active rings. */
  getMagicRingTotalFc(): number {
    const whole = (ringType: number): number =>
      this.getMagicRingFc(ringType) + this.getMagicRingLightUpFc(ringType) + this.getMagicRingQualityFc(ringType);
    return this.activeRings().reduce((total, ringType) => total + whole(ringType), 0);
  }

  /** Units of a bag entry more or less. */
  addUpgradeSelId(id: number, delta: number): void {
    const units = this.getUpgradeSelCnt(id) + delta;
    if (units > 0) this.chosen.add(id, units - this.chosen.count(id));
    else this.chosen.del(id);
  }
  /** Units that are gone from the bag are no longer chosen. */
  getUpgradeSelCnt(id: number): number {
    return Math.min(this.chosen.count(id), BagMgr.ins().getItemById(id)?.count ?? 0);
  }
  getUpgradeSelIds(): number[] {
    return this.chosen.ids.filter((id) => this.getUpgradeSelCnt(id) > 0);
  }
  getSelCount(): number {
    return this.getUpgradeSelIds().reduce((units, id) => units + this.getUpgradeSelCnt(id), 0);
  }
  getSelExp(): number {
    const expOf = (id: number): number => cfg().getMagicRingProvideExp(BagMgr.ins().getItemById(id)?.itemId ?? 0);
    return this.getUpgradeSelIds().reduce((exp, id) => exp + expOf(id) * this.getUpgradeSelCnt(id), 0);
  }
  /** The chosen food: bag ids and units. */
  getUpgradeSelItems(): { ck: number; cv: number }[] {
    return this.getUpgradeSelIds().map((id) => ({ ck: id, cv: this.getUpgradeSelCnt(id) }));
  }
  resetUpgradeSelIds(): void {
    this.chosen.reset();
  }
}
