import type { AttrPair } from '../../../common/growth/fcSums';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { rowByThreshold } from '../../../common/rowBy';
import { TableCfg } from '../../../common/TableCfg';
import { AuxType_devilring } from '../../../ids/auxTypes';
import type { Aux2BaseCfg } from '../../aux2/Aux2BaseCfg';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';

const RINGS = 'magic_ring';
const LEVELS = 'magic_ring_level';
const QUALITIES = 'magic_ring_quality';
/** The experience from which on a ring has a quality. */
const QUALITY_EXP = 'magic_ring_quality_exp';
const LIGHTS = 'magic_ring_light';
const FOOD = 'magic_ring_food';
const SKILLS = 'magic_ring_pskill';
const LEVEL_ATTRS = 4;
const QUALITY_ATTRS = 5;

type Attrs = readonly AttrPair[];
interface LightRow {
  cost?: number;
  break_cost?: number;
  /** What each of the six lights gives. */
  lights?: readonly Attrs[];
  /** What the break adds as long as the level lasts. */
  break_attrs?: Attrs;
}
const given = (attrs: AttrPair[]): AttrPair[] => attrs.filter(([attrType]) => attrType);
const compounds = (): Aux2BaseCfg => Aux2Mgr.ins().getCfg(AuxType_devilring);

/** What `MagicCfg` knows of the magic rings. Past the last row of a table a step has the price 0. */
export abstract class RingCfg extends TableCfg {
  getMagicRingIds(): number[] {
    return this.ids(RINGS);
  }
  getMagicRingName(ringType: number): string {
    return this.col(RINGS, ringType, 'name', '');
  }
  getMagicRingIconUrl(ringType: number): string {
    return this.image('devilring', this.col(RINGS, ringType, 'icon'));
  }
  getMagicRingResId(ringType: number): number {
    return this.col(RINGS, ringType, 'res_id', 0);
  }
  getMagicRingResKey(resId: number): string {
    return resId ? `devilring_${resId}` : '';
  }
  /** How rare the ring is; the quality to which it has been fed is `MagicMgr`'s. */
  getMagicRingQuality(ringType: number): number {
    return this.col(RINGS, ringType, 'quality', 1);
  }
  /** Items of which any one activates the ring. */
  getMagicRingActItemIds(ringType: number): readonly number[] {
    return this.col(RINGS, ringType, 'act_items', []);
  }

  getMagicRingMaxLv(): number {
    return this.top(LEVELS, {}, 'lv');
  }
  getMagicRingUpItemId(): number {
    return GlobalUtil.ins().getValue('magic_ring_upgrade_item_id');
  }
  getMagicRingItemCost(lv: number): number {
    return this.at<{ cost?: number }>(LEVELS, { lv })?.cost ?? 0;
  }
  /** All that a ring's level gives, the same for every ring. */
  getMagicRingLvAttrs(lv: number): AttrPair[] {
    return given(this.attrs(this.at(LEVELS, { lv }), LEVEL_ATTRS));
  }

  getMagicRingMaxQuality(): number {
    return this.ids(QUALITY_EXP).at(-1) ?? 1;
  }
  getMagicRingQualityExp(quality: number): number {
    return this.col(QUALITY_EXP, quality, 'exp', 0);
  }
  getMagicRingQualityByExp(exp: number): number {
    return rowByThreshold(QUALITY_EXP, 'exp', exp)?.id ?? 1;
  }
  getMagicRingQualityAttrs(ringType: number, quality: number): AttrPair[] {
    return given(this.attrs(this.quality(ringType, quality), QUALITY_ATTRS));
  }
  /** The exp that one unit gives to the ring that eats it. */
  getMagicRingProvideExp(itemId: number): number {
    return this.col(FOOD, itemId, 'exp', 0);
  }
  getMagicRingPSSkillId(ringType: number, quality: number): number {
    return this.quality(ringType, quality)?.skill_id ?? 0;
  }
  private quality(type: number, quality: number): { skill_id: number } | undefined {
    return this.at(QUALITIES, { type, quality });
  }

  getMagicRingLightUpMaxLv(): number {
    return this.top(LIGHTS, {}, 'lv');
  }
  getMagicRingLightUpItemId(): number {
    return GlobalUtil.ins().getValue('magic_ring_light_item_id');
  }
  /** What one light takes. */
  getMagicRingLightUpCost(lv: number): number {
    return this.light(lv)?.cost ?? 0;
  }
  getMagicRingLightBreakItemId(): number {
    return GlobalUtil.ins().getValue('magic_ring_light_break_item_id');
  }
  getMagicRingLightBreakCost(lv: number): number {
    return this.light(lv)?.break_cost ?? 0;
  }
  /** What a light (1 to 6) gives. Below the first level this tells which attributes the light raises. */
  getMagicRingLightUpAttrs(lv: number, light: number): Attrs {
    return this.light(Math.max(lv, 0))?.lights?.[light - 1] ?? [];
  }
  getMagicRingLightBreakAttrs(lv: number): Attrs {
    return this.light(lv)?.break_attrs ?? [];
  }
  private light(lv: number): LightRow | undefined {
    return this.at(LIGHTS, { lv });
  }

  getMagicRingSkillIconUrl(skillId: number): string {
    return this.image('skill', this.col(SKILLS, skillId, 'icon'));
  }
  getMagicRingSkillName(skillId: number): string {
    return this.col(SKILLS, skillId, 'name', '');
  }
  getMagicRingSkillDesc(skillId: number): string {
    return this.col(SKILLS, skillId, 'desc', '');
  }
  getPSkillPassiveType(skillId: number): number {
    return this.col(SKILLS, skillId, 'passive_type', 0);
  }

  /** What can be composed of chips: the ids of the items that are made. */
  getAllComposeCnfIds(): number[] {
    return compounds().getAllComposeCnfIds();
  }
  getComposeChipId(itemId: number): number {
    return compounds().getComposeChipId(itemId);
  }
  getComposeChipNum(itemId: number): number {
    return compounds().getComposeChipNum(itemId);
  }
  /** Where the chips come from: a row of "sysfunc_skip". */
  getComposeChipSrc(itemId: number): number {
    return compounds().getComposeChipSrc(itemId);
  }
}
