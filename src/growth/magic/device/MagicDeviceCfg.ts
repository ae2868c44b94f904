import type { AttrPair } from '../../../common/growth/fcSums';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

type Cost = readonly [itemId: number, count: number];
interface StarRow {
  /** How often the part's own attributes are counted at this star. */
  times: number;
  /** The price of the next star; both costs are missing at the last one. */
  cost1?: Cost;
  cost2?: Cost;
}

const DEVICES = 'magic_device';
const PARTS = 'magic_device_part';
const QUALITIES = 'magic_device_quality';
const STARS = 'magic_device_star';
const SLOTS = 'magic_device_slot';
const ENCHANTS = 'magic_device_enchant';
const LOCKS = 'magic_device_lock';
const MAKING = 'magic_device_make';
const STAGES = 'magic_device_resonance';
/** A row has up to so many attributes. */
const ATTRS = 3;
const NO_COST: Cost = [0, 0];

/** Magic devices: the things, the parts that wear them, and all prices. */
export class MagicDeviceCfg extends TableCfg {
  static ins = single(() => new MagicDeviceCfg());

  getMdNameById(itemId: number): string {
    return this.col(DEVICES, itemId, 'name', '');
  }
  getItemIconUrl(itemId: number): string {
    return this.image('item', this.col(DEVICES, itemId, 'icon'));
  }
  getMdQualityById(itemId: number): number {
    return this.col(DEVICES, itemId, 'quality', 1);
  }
  getMdSlotById(itemId: number): number {
    return this.col(DEVICES, itemId, 'part', 0);
  }
  getPartByItemId(itemId: number): number {
    return this.getMdSlotById(itemId);
  }
  getMdAttrsById(itemId: number): AttrPair[] {
    return this.named(this.row(DEVICES, itemId));
  }
  getPartNameByPartId(part: number): string {
    return this.col(PARTS, part, 'name', '');
  }

  private star(quality: number, lv: number): StarRow | undefined {
    return this.at<StarRow>(STARS, { quality, lv });
  }
  /** What a device gives at a star; nothing before the first one. */
  getAttrsByQualityLv(quality: number, lv: number, part: number): AttrPair[] {
    const times = this.star(quality, lv)?.times ?? 0;
    return times ? this.named(this.row(PARTS, part)).map(([type, value]) => [type, value * times]) : [];
  }
  /** The highest star of a quality, which is the same for all parts. */
  getMaxStarLv(quality: number, _part: number): number {
    return this.top(STARS, { quality }, 'lv');
  }
  /** Two items; none at the last star. */
  getUpgradeStarCost(quality: number, lv: number, _part: number): Cost[] {
    const { cost1, cost2 } = this.star(quality, lv) ?? {};
    return cost1 && cost2 ? [cost1, cost2] : [];
  }

  getMaxLv(): number {
    return this.ids(SLOTS).at(-1) ?? 0;
  }
  getNeedExpByLv(lv: number): number {
    return this.col(SLOTS, lv, 'exp', 0);
  }
  /** What one step takes; [0, 0] at the last level. */
  getCostByLv(lv: number): Cost {
    return this.col(SLOTS, lv, 'cost', NO_COST);
  }
  getOneAttrsByLv(lv: number): AttrPair[] {
    return this.named(this.row(SLOTS, lv));
  }

  /** The grade of a rolled value, 1 to 5; `kind` is 1 for a plain value and 2 for a percentage. */
  getAttrQualityByTypeAndVal(attrType: number, kind: number, value: number): number {
    const row = this.at<{ grades: readonly number[] }>(ENCHANTS, { attr_type: attrType, kind });
    return 1 + (row?.grades ?? []).filter((from) => value >= from).length;
  }
  getAttrLenMaxByNum(quality: number): number {
    return this.col(QUALITIES, quality, 'enchants', 0);
  }
  getLockCostByNum(count: number): number {
    return this.col(LOCKS, count, 'gold', 0);
  }
  /** The two materials of a new device are 0 and 1. */
  getMdBuildCostItemIdByIndex(index: number): number {
    return this.col(MAKING, index + 1, 'item_id', 0);
  }
  getMdBuildCostItemCountByIndex(index: number): number {
    return this.col(MAKING, index + 1, 'count', 0);
  }

  private starsOf(stage: number | undefined): number {
    return stage ? this.col(STAGES, stage, 'stars', 0) : 0;
  }
  getNowActiveTotalStarByStars(stars: number): number {
    return this.starsOf(this.getIdByStars(stars));
  }
  getNextTotalStarByStars(stars: number): number | undefined {
    return this.starsOf(this.ids(STAGES).find((stage) => this.starsOf(stage) > stars)) || undefined;
  }
  /** The stage of the resonance that so many stars reach; 0 below the first one. */
  getIdByStars(stars: number): number {
    return this.ids(STAGES).findLast((stage) => this.starsOf(stage) <= stars) ?? 0;
  }
  getAttrsByStars(stars: number): AttrPair[] {
    return this.named(this.row(STAGES, this.getIdByStars(stars)));
  }

  private named(row: object | undefined): AttrPair[] {
    return this.attrs(row, ATTRS).filter(([type]) => type);
  }
}
