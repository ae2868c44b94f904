import { clamp } from '../../../platform/math';
import type { AttrPair } from '../../../common/growth/fcSums';
import { single } from '../../../platform/single';
import { BEASTS, SyzygyTreasureCfg } from './SyzygyTreasureCfg';

const QUALITIES = 'heti_quality';
const SKINS = 'heti_skin';

export type Cost = readonly [itemId: number, count: number];
/** The price of a missing row; `isCovered` never takes it as paid. */
const NO_COST: Cost = [0, 0];
/** Companions have a scale of their own; this is what their colours are among the qualities of beasts. */
const COLOURS = [0, 1, 2, 4, 5, 6];
export const Quality_Purple = 4;
export const Quality_Orange = 5;
export const Quality_Red = 6;

interface QualityRow {
  attrs?: readonly AttrPair[];
  percent?: number;
  skills?: readonly number[];
}

/** The fusion beasts (heti): what they need, and what they bring by the quality of their supporters. */
export class SyzygyCfg extends SyzygyTreasureCfg {
  static ins = single(() => new SyzygyCfg());

  getBeastIds(): number[] {
    return this.ids(BEASTS);
  }
  getBeastNameById(id: number): string {
    return this.col(BEASTS, id, 'name', '');
  }
  getBeastIconById(id: number): string {
    return this.col(BEASTS, id, 'icon', '');
  }
  /** The movie clip of a beast. */
  getBeastResKeyById(id: number): string {
    const resId = this.col<number>(BEASTS, id, 'res_id', 0);
    return resId ? `heti_${resId}` : '';
  }
  getBeastActiveCostById(id: number): Cost {
    return this.col(BEASTS, id, 'act_cost', NO_COST);
  }
  getBeastSkinIdsById(id: number): number[] {
    return this.ids(SKINS).filter((skinId) => this.col(SKINS, skinId, 'type') === id);
  }

  /** What kind of companion each support site takes, and how good that one must be; likewise the next two. */
  getBeastZhuzhanObjectById(id: number): readonly number[] {
    return this.col<readonly number[]>(BEASTS, id, 'site_types', []);
  }
  getBeastZhuzhanObjectLvById(id: number): readonly number[] {
    return this.col<readonly number[]>(BEASTS, id, 'site_lvs', []);
  }
  getBeastZhuzhanObjectQualityById(id: number): readonly number[] {
    return this.col<readonly number[]>(BEASTS, id, 'site_qualities', []);
  }
  /** A supporter's own quality on the scale of the beasts. */
  getRealQualityByAny(_gameObjectType: number, quality: number): number {
    return COLOURS[clamp(Math.trunc(quality) || 0, 0, COLOURS.length - 1)];
  }

  getBeastAttrsByQuality(id: number, quality: number): readonly AttrPair[] {
    return this.ofQuality(id, quality)?.attrs ?? [];
  }
  /** How much of its supporters' attributes the beast has, in whole per cent. */
  getBeastJichengPerByQuality(id: number, quality: number): number {
    return this.ofQuality(id, quality)?.percent ?? 0;
  }
  /** The quality that panels compare with the present one; nothing is compared below orange. */
  getNextJichenQuality(_id: number, quality: number): number {
    return clamp(quality + 1, Quality_Orange, Quality_Red);
  }
  getBeastZhuSkillById(id: number): number {
    return this.col(BEASTS, id, 'skill', 0);
  }
  /** The beast's passive skill, and at the top quality also one that resists. */
  getBeastBeiSkillById(id: number, quality: number): readonly number[] {
    return this.ofQuality(id, quality)?.skills ?? [];
  }
  getBeastMaxSkillLvById(id: number): number {
    return this.col(BEASTS, id, 'skill_max_lv', 0);
  }
  /** The row of a quality; below purple nothing changes with it. */
  private ofQuality(type: number, quality: number): QualityRow | undefined {
    return this.at(QUALITIES, { type, quality: quality < Quality_Purple ? 0 : quality });
  }

  getSkinNameBySkinId(skinId: number): string {
    return this.col(SKINS, skinId, 'name', '');
  }
  getSkinIconBySkinId(skinId: number): string {
    return this.col(SKINS, skinId, 'icon', '');
  }
  getSkinActiveCostBySkinId(skinId: number): Cost {
    return this.col(SKINS, skinId, 'act_cost', NO_COST);
  }
  getSkinAttrsBySkinId(skinId: number): readonly AttrPair[] {
    return this.col<readonly AttrPair[]>(SKINS, skinId, 'attrs', []);
  }
  /** The passive skill of a skin; 0 for none. */
  getSkinSkillIdBySkinId(skinId: number): number {
    return this.col(SKINS, skinId, 'pskill', 0);
  }
  /** The active skill of a skin; 0 for none. */
  getSkinZhudongSkillIdBySkinId(skinId: number): number {
    return this.col(SKINS, skinId, 'skill', 0);
  }
}
