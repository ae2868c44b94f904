import type { AttrPair } from '../../common/growth/fcSums';
import type { Price } from '../../common/growth/Line';
import { GlobalUtil } from '../../common/GlobalUtil';
import { single } from '../../platform/single';
import { type Cost, type Neidan, NeidanBaseCfg, priceOf } from './NeidanBaseCfg';
import { ORANGE_QUALITY } from './values';

const TYPES = 'pet_neidan_type';

/** The neidans of pets. Their type is also the slot into which they go. */
export class PetNeidanCfg extends NeidanBaseCfg {
  static ins = single(() => new PetNeidanCfg());
  protected readonly table = 'pet_neidan';
  protected readonly levels = 'pet_neidan_upgrade';
  protected readonly stages = 'pet_neidan_up';

  /** The types, in the order of the slots. */
  getNeidanIds(): number[] {
    return this.ids(TYPES);
  }
  /** The level at which a pet has the slot. */
  getNeidanOpenLv(type: number): number {
    return this.col(TYPES, type, 'open_lv', 0);
  }
  getNeidanTypeName(type: number): string {
    return this.col(TYPES, type, 'name', '');
  }
  getNeidanType(itemId: number): number {
    return this.col(this.table, itemId, 'type', 0);
  }
  /** A neidan of the type, which tells where they all come from; 0 for none. */
  getNeidanOfType(type: number): number {
    return this.ids(this.table).find((itemId) => this.getNeidanType(itemId) === type) ?? 0;
  }

  getMinLv(type: number, quality: number): number {
    return this.lowest(this.levels, { type, quality }, 'lv');
  }
  getMaxLv(type: number, quality: number): number {
    return this.top(this.levels, { type, quality }, 'lv');
  }
  getUpgradeAttr(type: number, quality: number, lv: number, index: number): AttrPair | undefined {
    return this.getAllUpgradeAttr(type, quality, lv).find(([attrType], i) => attrType && i === index - 1);
  }
  getAllUpgradeAttr(type: number, quality: number, lv: number): AttrPair[] {
    return this.listed(this.at(this.levels, { type, quality, lv }));
  }
  getUpgradeItem(type: number, quality: number, lv: number): Cost | undefined {
    return this.cost(this.levels, { type, quality, lv }, 'item_cost');
  }

  getMinStage(type: number, quality: number): number {
    return this.lowest(this.stages, { type, quality }, 'stage');
  }
  getMaxStage(type: number, quality: number): number {
    return this.top(this.stages, { type, quality }, 'stage');
  }
  /** By how many per cent a stage raises the neidan's own attributes. */
  getUpPercentage(type: number, quality: number, stage: number): number {
    return this.at<{ percent?: number }>(this.stages, { type, quality, stage })?.percent ?? 0;
  }
  getUpItem1(type: number, quality: number, stage: number): Cost | undefined {
    return this.cost(this.stages, { type, quality, stage }, 'item_cost1');
  }
  getUpItem2(type: number, quality: number, stage: number): Cost | undefined {
    return this.cost(this.stages, { type, quality, stage }, 'item_cost2');
  }

  getNeidanSkillDesc(itemId: number): string {
    return this.col(this.table, itemId, 'skill_desc', '');
  }
  /** How it changes a skill of its pet; 0 when it doesn't. */
  getNeidanReviseId(itemId: number): number {
    return this.col(this.table, itemId, 'revise_id', 0);
  }

  /** The items that taking neidans apart yields: the first raises levels, the others stages. */
  getFenjieItemId1(): number {
    return GlobalUtil.ins().getValue('pet_neidan_fenjie_item_id1');
  }
  getFenjieItemId2(): number {
    return GlobalUtil.ins().getValue('pet_neidan_fenjie_item_id2');
  }
  getFenjieItemId3(): number {
    return GlobalUtil.ins().getValue('pet_neidan_fenjie_item_id3');
  }

  /** The stage raises the neidan's own attributes, not what its level adds. */
  attrsOf({ itemId, lv, stage }: Neidan): AttrPair[] {
    const kind = this.kindOf(itemId);
    const percent = stage >= this.getMinStage(...kind) ? this.getUpPercentage(...kind, stage) : 0;
    const bonuses = this.getAllUpgradeAttr(...kind, lv);
    const raised = (value: number): number => (percent ? Math.round((value * (100 + percent)) / 100) : value);
    return this.getAllNeidanBaseAttr(itemId).map(([attrType, value], i) => [attrType, raised(value) + (bonuses[i]?.[1] ?? 0)]);
  }
  lvRange(itemId: number): readonly [min: number, max: number] {
    return [this.getMinLv(...this.kindOf(itemId)), this.getMaxLv(...this.kindOf(itemId))];
  }
  stageRange(itemId: number): readonly [min: number, max: number] {
    return [this.getMinStage(...this.kindOf(itemId)), this.getMaxStage(...this.kindOf(itemId))];
  }
  lvPrice({ itemId, lv }: Neidan): Price {
    return priceOf(this.getUpgradeItem(...this.kindOf(itemId), lv));
  }
  stagePrice({ itemId, stage }: Neidan): Price {
    const kind = this.kindOf(itemId);
    return priceOf(this.getUpItem1(...kind, stage), this.getUpItem2(...kind, stage));
  }
  override isStageable(itemId: number): boolean {
    return this.getNeidanQuality(itemId) >= ORANGE_QUALITY;
  }
  private kindOf(itemId: number): [type: number, quality: number] {
    return [this.getNeidanType(itemId), this.getNeidanQuality(itemId)];
  }
}
