import { single } from '../../platform/single';
import { TableCfg } from '../TableCfg';
import * as UIUtil from '../uiQuality';
import type { RewardList } from './records';

const ITEM = 'item';

/** What an item is. An id that the table lacks has no name, no icon and quality 1. */
export class BagCfg extends TableCfg {
  static ins = single(() => new BagCfg());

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
  /** Rows of "sysfunc_skip"; the first is the one shown and jumped to. */
  getItemSrc(itemId: number): number[] {
    return this.col(ITEM, itemId, 'src', []);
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
    return this.col(ITEM, itemId, 'aux_type', 0);
  }
  getAuxActItemAuxId(itemId: number): number {
    return this.col(ITEM, itemId, 'aux_id', 0);
  }

  getItemQualityImg(itemId: number): string {
    return UIUtil.getQualityImg(this.getItemQuality(itemId));
  }
  getItemQualityColorLCBG(itemId: number): number {
    return UIUtil.getQualityColorLCBG(this.getItemQuality(itemId));
  }
  getItemQualityColorDCBG(itemId: number): number {
    return UIUtil.getQualityColorDCBG(this.getItemQuality(itemId));
  }
  getItemQualityColorLCBGStr(itemId: number): string {
    return UIUtil.getQualityColorLCBGStr(this.getItemQuality(itemId));
  }
  getItemQualityColorDCBGStr(itemId: number): string {
    return UIUtil.getQualityColorDCBGStr(this.getItemQuality(itemId));
  }

  /** Upgrade pills of a growth system: level to item id. pending */
  getAuxUpgradeDanItemIds(_auxType: number): Record<number, number> | undefined {
    return undefined;
  }
  getAuxUpgradeDanExp(_itemId: number): number {
    return 0;
  }
  /** The exp pill that suits the level; 0 when there is none. pending */
  getAuxExpDanItemId(_auxType: number, _lv: number): number {
    return 0;
  }
  getAuxExpDanLv(_itemId: number): number {
    return 0;
  }
  /** Per cent of the level. */
  getAuxExpDanExp(_itemId: number): number {
    return 0;
  }

  /** The item that stands for a currency, -1 when none does. pending */
  getItemIdByType(_attrType: number): number {
    return -1;
  }
  getItemNameByType(attrType: number): string {
    return this.getItemName(this.getItemIdByType(attrType));
  }
  getBuyItemCostTypeImg(costType: number): string {
    return this.getMoneyIconUrl(this.getItemIdByType(costType));
  }
}
