import { SysFuncSkipCfg } from '../../app/sys/SysFuncSkipCfg';
import { fromTables } from '../cnfRows';
import { single } from '../../platform/single';
import { TableCfg } from '../TableCfg';
import * as Quality from '../uiQuality';
import type { RewardList } from './records';

const ITEM = 'item';
type PillColumn = 'upgrade_pill' | 'exp_pill';
/** For which growth system and level, and how much it gives. */
type Pill = readonly [auxType: number, lv: number, exp: number];
const NO_PILL: Pill = [0, 0, 0];

/** What an item is. An id that the table lacks has no name, no icon and quality 1. */
export class BagCfg extends TableCfg {
  static ins = single(() => new BagCfg());
  /** Made once, since the table has thousands of rows. */
  private readonly pillIndex = fromTables((): Partial<Record<PillColumn, Record<number, Record<number, number>>>> => ({}));
  private readonly currencies = fromTables(() => this.indexCurrencies());

  hasItem(itemId: number): boolean {
    return this.row(ITEM, itemId) !== undefined;
  }
  getItemName(itemId: number): string {
    return this.col(ITEM, itemId, 'name', '');
  }
  getItemType(itemId: number): number {
    return this.col(ITEM, itemId, 'type', 0);
  }
  getItemQuality(itemId: number): number {
    return this.col(ITEM, itemId, 'quality', 1);
  }
  getItemIconUrl(itemId: number): string {
    return this.image('item', this.col(ITEM, itemId, 'icon'));
  }
  /** The small icon beside costs. */
  getMoneyIconUrl(itemId: number): string {
    return this.image('money', this.col(ITEM, itemId, 'money_icon'));
  }
  getItemDesc(itemId: number): string {
    return this.col(ITEM, itemId, 'desc', '');
  }
  getSourceDesc1(itemId: number): string {
    return this.col(ITEM, itemId, 'source_desc1', '');
  }
  getItemReward(itemId: number): RewardList | undefined {
    return this.col(ITEM, itemId, 'reward');
  }
  /** The one thing that a pack holds. */
  getFirstReward(itemId: number): readonly number[] | undefined {
    return this.getItemReward(itemId)?.[0];
  }
  /** Rows of "sysfunc_skip"; the first is the one shown and jumped to. */
  getItemSrc(itemId: number): number[] {
    return this.col<number[]>(ITEM, itemId, 'src', []).filter((source) => !SysFuncSkipCfg.ins().isHidden(source));
  }
  getItemOrder(itemId: number): number {
    return this.col(ITEM, itemId, 'order', 0);
  }
  /** 0: not offered for quick use. */
  getItemQuickType(itemId: number): number {
    return this.col(ITEM, itemId, 'quick_type', 0);
  }
  getFlowerIntimacy(itemId: number): number {
    return this.col(ITEM, itemId, 'intimacy', 0);
  }

  isAuxActItem(itemId: number): boolean {
    return this.getAuxActItemFirstType(itemId) > 0;
  }
  /** The growth system of the object, skin or model that the item activates. */
  getAuxActItemFirstType(itemId: number): number {
    return this.col(ITEM, itemId, 'act_type', 0);
  }
  getAuxActItemAuxId(itemId: number): number {
    return this.col(ITEM, itemId, 'act_id', 0);
  }

  getItemQualityImg(itemId: number): string {
    return Quality.getQualityImg(this.getItemQuality(itemId));
  }
  getItemQualityColorLCBG(itemId: number): number {
    return Quality.getQualityColorLCBG(this.getItemQuality(itemId));
  }
  getItemQualityColorDCBG(itemId: number): number {
    return Quality.getQualityColorDCBG(this.getItemQuality(itemId));
  }
  getItemQualityColorLCBGStr(itemId: number): string {
    return Quality.getQualityColorLCBGStr(this.getItemQuality(itemId));
  }
  getItemQualityColorDCBGStr(itemId: number): string {
    return Quality.getQualityColorDCBGStr(this.getItemQuality(itemId));
  }

  /** Upgrade pills of a growth system: level to item id. */
  getAuxUpgradeDanItemIds(auxType: number): Record<number, number> | undefined {
    return this.pills('upgrade_pill')[auxType];
  }
  getAuxUpgradeDanExp(itemId: number): number {
    return this.pill('upgrade_pill', itemId)[2];
  }
  /** The exp pill for that level, 0 when there is none. */
  getAuxExpDanItemId(auxType: number, lv: number): number {
    return this.pills('exp_pill')[auxType]?.[lv] ?? 0;
  }
  getAuxExpDanLv(itemId: number): number {
    return this.pill('exp_pill', itemId)[1];
  }
  /** Per cent of the level. */
  getAuxExpDanExp(itemId: number): number {
    return this.pill('exp_pill', itemId)[2];
  }

  /** The item that stands for a currency, -1 when none does. */
  getItemIdByType(attrType: number): number {
    return this.currencies()[attrType] ?? -1;
  }
  getItemNameByType(attrType: number): string {
    return this.getItemName(this.getItemIdByType(attrType));
  }
  getBuyItemCostTypeImg(attrType: number): string {
    return this.getMoneyIconUrl(this.getItemIdByType(attrType));
  }

  private pill(column: PillColumn, itemId: number): Pill {
    return this.col(ITEM, itemId, column, NO_PILL);
  }
  private pills(column: PillColumn): Record<number, Record<number, number>> {
    return (this.pillIndex()[column] ??= this.indexPills(column));
  }
  private indexPills(column: PillColumn): Record<number, Record<number, number>> {
    const byType: Record<number, Record<number, number>> = {};
    for (const id of this.ids(ITEM)) {
      const [auxType, lv] = this.pill(column, id);
      if (auxType) (byType[auxType] ??= {})[lv] = id;
    }
    return byType;
  }
  private indexCurrencies(): Record<number, number> {
    const rows = this.ids(ITEM).map((id) => [this.col(ITEM, id, 'attr_type', 0), id]);
    return Object.fromEntries(rows.filter(([attrType]) => attrType));
  }
}
