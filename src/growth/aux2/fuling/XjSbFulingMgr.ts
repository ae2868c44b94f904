/*
 * Holds the spirit attributes of each xingjun by part, and answers what follows from them: sums,
 * active skills, and whether the player can pay for a step. Only the server's pushes write to the
 * map; the windows read it afresh, so sums and levels aren't stored and can't fall behind. Costs
 * and levels come from XjSbFulingCfg, ownership from the xingjun manager.
 */
import { heldOf } from '../../../common/item/heldOf';
import { getQualityColorDCBG } from '../../../common/uiQuality';
import { AuxType_xingjun } from '../../../ids/auxTypes';
import type { Messages } from '../../../ids/messages';
import { clamp } from '../../../platform/math';
import { singleState } from '../../../platform/single';
import { Aux2Mgr } from '../Aux2Mgr';
import { XjSbFulingCfg } from './XjSbFulingCfg';

export type SpiritAttr = Messages['XjSpiritAttr'];
type Part = Messages['XjSpiritNty']['xjSpiritInfo'][number];

/** Parts of a shenbing that take spirits. */
export const PART_TYPES = [1, 2, 3, 4, 5, 6] as const;
export type PartType = (typeof PART_TYPES)[number];
/** The quality (green) that a skill of the first level is shown in. */
const FIRST_QUALITY = 2;
const TOP_QUALITY = 7;
/**
 * Indexed by quality minus 1: qualities 1 and 2 are green, 3 and 4 blue, 5 gold and 6 red.
 */
const BARS = ['bar_green', 'bar_green', 'bar_blue', 'bar_blue', 'bar_gold', 'bar_red'];

/** The spirits in the shenbing of each xingjun. */
export class XjSbFulingMgr {
  static ins = singleState(() => new XjSbFulingMgr());
  /** By xingjun and part. */
  private parts = new Map<number, Map<number, readonly SpiritAttr[]>>();

  clear(): void {
    this.parts = new Map();
  }
  setXjSpiritInfo(parts: readonly Part[]): void {
    // The full list replaces the old state, so a part that it no longer names is gone afterwards.
    this.clear();
    for (const part of parts) this.setXjSpiritInfoFromChangeEvent(part);
  }
  setXjSpiritInfoFromChangeEvent({ xingjunId, partType, attrs }: Part): void {
    // The first part of a xingjun creates its inner map. A later change replaces the whole
    // attribute list of that part and leaves the other parts alone.
    const ofOne = this.parts.get(xingjunId) ?? new Map<number, readonly SpiritAttr[]>();
    this.parts.set(xingjunId, ofOne.set(partType, attrs));
  }

  /** The part's attributes, one for each open site. */
  getAttrInfosByParams(typeId: number, partType: number): readonly SpiritAttr[] {
    // Unknown ids give an empty list, so callers can take its length or loop over it without a
    // test.
    return this.parts.get(typeId)?.get(partType) ?? [];
  }
  getAttrValueSumByParams(typeId: number, attrType: number): number {
    return this.sum(typeId, attrType, 'value');
  }
  getStarValueSumByParams(typeId: number, attrType: number): number {
    return this.sum(typeId, attrType, 'star');
  }
  private sum(typeId: number, attrType: number, what: 'value' | 'star'): number {
    // Joins the lists of all parts, as the same attribute can turn up in several: stars of 2 in
    // part 1 and 3 in part 4 sum to 5. Without any spirits the sum is 0.
    const attrs = [...(this.parts.get(typeId)?.values() ?? [])].flat();
    return attrs.reduce((sum, attr) => (attr.attrType === attrType ? sum + attr[what] : sum), 0);
  }

  isActiveFulingById(typeId: number, partType: number): boolean {
    return this.getAttrInfosByParams(typeId, partType).length > 0;
  }
  isActiveSkillById(typeId: number, attrType: number): boolean {
    return XjSbFulingCfg.ins().getSkillLvByAttr(attrType, this.getStarValueSumByParams(typeId, attrType)) > 0;
  }
  /** The player can pay for the next attribute of the part. */
  isCanPartTypeActive(typeId: number, partType: number): boolean {
    const next = this.getAttrInfosByParams(typeId, partType).length + 1;
    const count = XjSbFulingCfg.ins().getActiveCostItemNumByParams(next);
    // undefined means that no further attribute exists. A count of 0 passes, so a free attribute
    // counts as payable even with none of the item held.
    return this.isOwned(typeId) && count !== undefined && heldOf(XjSbFulingCfg.ins().getActiveCostItemByParams(next)) >= count;
  }
  isCanActive(typeId: number): boolean {
    return PART_TYPES.some((partType) => this.isCanPartTypeActive(typeId, partType));
  }
  /** The player can pay for a reroll of some part. */
  isCanXilian(typeId: number): boolean {
    const cfg = XjSbFulingCfg.ins();
    return PART_TYPES.some((partType) => {
      const opened = this.getAttrInfosByParams(typeId, partType).length;
      const need = cfg.getXilianCostItemNumByParams(opened);
      // A count of 0 stands for a missing cost here, so it must not pass as payable; the
      // comparison alone would let it through.
      return opened > 0 && need > 0 && heldOf(cfg.getXilianCostItemByParams(opened)) >= need;
    });
  }
  private isOwned(typeId: number): boolean {
    return Aux2Mgr.ins().getMgr(AuxType_xingjun).isActive(typeId);
  }

  getQualityByLv(skillLv: number): number {
    // Level 1 gives 2 and level 3 gives 4. Level 0 gives 1, and from level 6 on the result stays
    // at 7.
    return clamp(skillLv + FIRST_QUALITY - 1, 1, TOP_QUALITY);
  }
  getRangeColorByQuality(quality: number): number {
    return getQualityColorDCBG(quality);
  }
  getRangeBarColorByQuality(quality: number): string {
    // The clamp keeps the index inside the list: quality 7 is treated as 6 and gets the red bar,
    // and 0 is treated as 1.
    return BARS[clamp(quality, 1, BARS.length) - 1];
  }
}
