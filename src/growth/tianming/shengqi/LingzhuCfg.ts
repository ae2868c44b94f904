import { GlobalUtil } from '../../../common/GlobalUtil';
import type { AttrPair } from '../../../common/growth/fcSums';
import { rowByThreshold } from '../../../common/rowBy';
import { TableCfg } from '../../../common/TableCfg';

const PEARLS = 'tm_lingzhu';
/** What a level of a pearl gives, by attribute. */
const ATTRS = 'tm_lingzhu_attr';
/** Prices by quality, from a level on; the last row is the top level. */
const PRICES = 'tm_lingzhu_upgrade';
const CEILINGS = 'tm_lingzhu_limit';
const TIERS = 'tm_juling';
const MAX_ATTRS = 4;

/** The spirit pearls (lingzhu) that all holy artifacts share, and what the lowest of them gathers (juling). */
export abstract class LingzhuCfg extends TableCfg {
  /** The pearls, 1 to 13. */
  getLingzhuIds(): number[] {
    return this.ids(PEARLS);
  }
  getLingzhuUpgradeItemId(): number {
    return GlobalUtil.ins().getValue('lingzhu_upgrade_item_id');
  }
  getLingzhuUpgradeMaxLv(index: number): number {
    return this.getLingzhuQuality(index) ? this.top(PRICES, {}, 'lv') : 0;
  }
  getLingzhuUpgradeCost(index: number, lv: number): number {
    return rowByThreshold<{ costs?: Record<number, number> }>(PRICES, 'lv', lv)?.costs?.[this.getLingzhuQuality(index)] ?? 0;
  }
  getLingzhuQuality(index: number): number {
    return this.col(PEARLS, index, 'quality', 0);
  }
  /** How a locked pearl is woken. */
  getLingzhuActiveDesc(index: number): string {
    return this.col(PEARLS, index, 'active_desc', '');
  }
  getLingzhuLvAttrs(index: number, lv: number): AttrPair[] {
    const types = this.col<readonly AttrPair[]>(PEARLS, index, 'attr', []);
    return types.map(([attrType]) => [attrType, lv * this.col(ATTRS, attrType, 'per_lv', 0)]);
  }

  /** The row that limits the pearls, by the levels of all artifacts together. */
  getLingzhuCurLimitId(lv: number): number {
    return rowByThreshold(CEILINGS, 'need_lv', lv)?.id ?? 0;
  }
  getLingzhuLimitLv(id: number): number {
    return this.col(CEILINGS, id, 'max_lv', 0);
  }
  getLingzhuDesc(id: number): string {
    return this.col(CEILINGS, id, 'desc', '');
  }

  /** The tier that the lowest pearl has reached; 0 below the first. */
  getJulingCurLv(lv: number): number {
    return rowByThreshold(TIERS, 'need_lv', lv)?.id ?? 0;
  }
  getJulingMaxLv(): number {
    return this.ids(TIERS).at(-1) ?? 0;
  }
  getJulingMinActiveLv(): number {
    return this.getJulingActiveLv(1);
  }
  getJulingMaxActiveLv(): number {
    return this.getJulingActiveLv(this.getJulingMaxLv());
  }
  getJulingActiveLv(tier: number): number {
    return this.col(TIERS, tier, 'need_lv', 0);
  }
  getJulingAttrs(tier: number): AttrPair[] {
    return this.attrs(this.row(TIERS, tier), MAX_ATTRS).filter(([attrType]) => attrType);
  }
  getJulingDesc(tier: number): string {
    return this.col(TIERS, tier, 'desc', '');
  }
}
