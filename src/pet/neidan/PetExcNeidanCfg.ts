/*
 * Reads the exclusive neidans and the steps in which they rise. The tables of steps are keyed by
 * quality, so the methods that take a neidan or an item id first look up its quality and then ask
 * the methods keyed by quality. Those that take a neidan return lists that panels can use
 * directly, empty where a step has no cost.
 */
import type { AttrPair } from '../../common/growth/fcSums';
import type { Price } from '../../common/growth/Line';
import { GlobalUtil } from '../../common/GlobalUtil';
import { single } from '../../platform/single';
import { type Cost, type Neidan, NeidanBaseCfg, priceOf } from './NeidanBaseCfg';

const SKILLS = 'pet_exc_neidan_passiveskill';

/** The exclusive neidans, each for one pet. All of one quality rise in the same steps. */
export class PetExcNeidanCfg extends NeidanBaseCfg {
  static ins = single(() => new PetExcNeidanCfg());
  protected readonly table = 'pet_exc_neidan';
  protected readonly levels = 'pet_exc_neidan_upgrade';
  protected readonly stages = 'pet_exc_neidan_up';

  /** A neidan has the id of its item. */
  getAllIds(): number[] {
    return this.ids(this.table);
  }
  /** The pet that wears it, and the same in its fly look. */
  getResKey1(itemId: number): string {
    return this.petKey(itemId, 'res_id1');
  }
  getResKey2(itemId: number): string {
    return this.petKey(itemId, 'res_id2');
  }
  /**
   * A missing or zero id gives an empty string instead of `pet_0`; an id of 12 gives `pet_12`.
   */
  private petKey(itemId: number, column: string): string {
    const resId = this.col<number>(this.table, itemId, column, 0);
    return resId ? `pet_${resId}` : '';
  }
  getPSkillPassiveType(skillId: number): number {
    return this.col(SKILLS, skillId, 'passive_type', 0);
  }
  getPSkillBattleNameUrl(skillId: number): string {
    return this.image('battlename', this.col(SKILLS, skillId, 'battlename'));
  }

  /**
   * Counts up from 0 to the first level that has a row, so a table that starts at level 1 gives 1.
   */
  getMinLv(quality: number): number {
    return this.lowest(this.levels, { quality }, 'lv');
  }
  getMaxLv(quality: number): number {
    return this.top(this.levels, { quality }, 'lv');
  }
  /**
   * `index` counts from 1: 2 picks the second place. A place whose attribute type is 0 gives
   * undefined.
   */
  getUpgradeAttr(quality: number, lv: number, index: number): AttrPair | undefined {
    return this.getAllUpgradeAttr(quality, lv).find(([attrType], i) => attrType && i === index - 1);
  }
  /**
   * Empty places at the end are cut off, but a gap in the middle stays, so that places still match
   * `index`.
   */
  getAllUpgradeAttr(quality: number, lv: number): AttrPair[] {
    return this.listed(this.at(this.levels, { quality, lv }));
  }
  /**
   * The cost stands in the row of the level that is left, not of the one reached: `lvPrice` passes
   * the present level. An empty cost gives undefined.
   */
  getUpgradeItem(quality: number, lv: number): Cost | undefined {
    return this.cost(this.levels, { quality, lv }, 'item_cost');
  }
  getMinStage(quality: number): number {
    return this.lowest(this.stages, { quality }, 'stage');
  }
  getMaxStage(quality: number): number {
    return this.top(this.stages, { quality }, 'stage');
  }
  /**
   * As with levels, the row of the present stage holds the cost of the next one.
   */
  getUpItem(quality: number, stage: number): Cost | undefined {
    return this.cost(this.stages, { quality, stage }, 'item_cost');
  }

  /** The items that taking neidans apart yields: the first raises levels, the second stages. */
  getFenjieItemId1(): number {
    return GlobalUtil.ins().getValue('pet_exc_neidan_fenjie_item_id1');
  }
  getFenjieItemId2(): number {
    return GlobalUtil.ins().getValue('pet_exc_neidan_fenjie_item_id2');
  }

  /** What the neidan gives at its level; stages change its skill alone. */
  attrsOf({ itemId, lv }: Neidan): AttrPair[] {
    const bonuses = this.getAllUpgradeAttr(this.getNeidanQuality(itemId), lv);
    return this.getAllNeidanBaseAttr(itemId).map(([attrType, value], i) => [attrType, value + (bonuses[i]?.[1] ?? 0)]);
  }
  lvRange(itemId: number): readonly [min: number, max: number] {
    const quality = this.getNeidanQuality(itemId);
    return [this.getMinLv(quality), this.getMaxLv(quality)];
  }
  stageRange(itemId: number): readonly [min: number, max: number] {
    const quality = this.getNeidanQuality(itemId);
    return [this.getMinStage(quality), this.getMaxStage(quality)];
  }
  /**
   * `priceOf` drops a missing cost, so a level without one gives an empty list.
   */
  lvPrice({ itemId, lv }: Neidan): Price {
    return priceOf(this.getUpgradeItem(this.getNeidanQuality(itemId), lv));
  }
  /**
   * An empty list here means that the stage is free, unless the neidan is at its top stage; the
   * caller checks the range first.
   */
  stagePrice({ itemId, stage }: Neidan): Price {
    return priceOf(this.getUpItem(this.getNeidanQuality(itemId), stage));
  }
}
