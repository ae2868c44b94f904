import type { AttrPair } from '../../../common/growth/fcSums';
import { rowByThreshold } from '../../../common/rowBy';
import { MINUTE } from '../../../common/timeUnits';
import { type EnergyCost, FoqiCfg } from '../xiuchan/FoqiCfg';

const TYPES = 'xc_fuzhou_type';
const FUZHOU = 'xc_fuzhou';
const LEVELS = 'xc_fuzhou_lv';
const ZHOUYIN = 'xc_zhouyin';
const TASKS = 'xc_chuzheng';
const REFRESHES = 'xc_chuzheng_refresh';

interface ZhouyinRow {
  cost?: EnergyCost;
  /** What each step inside the level gives. */
  per_attrs?: readonly AttrPair[];
}

/** The talismans (fuzhou) with their seals (zhouyin), and the expeditions (chuzheng). */
export abstract class FuzhouCfg extends FoqiCfg {
  getFuzhouIds(): number[] {
    return this.ids(TYPES);
  }
  getFuzhouTypeName(type: number): string {
    return this.col(TYPES, type, 'name', '');
  }
  getFuzhouIconUrlByType(type: number): string {
    return this.image('item', this.col(TYPES, type, 'icon'));
  }
  getFuzhouOpenLv(type: number): number {
    return this.col(TYPES, type, 'open_lv', 0);
  }
  getQiangzhouUpgradeItemId(): number {
    return this.base('qiangzhou_item_id', 0);
  }
  /** The highest value of a talisman's attribute; `position`: 1 to 3. */
  getQiangzhouMaxVal(type: number, position: number): number {
    return this.col<readonly number[]>(TYPES, type, 'qiangzhou_max', [])[position - 1] ?? 0;
  }

  getFuzhouType(itemId: number): number {
    return this.col(FUZHOU, itemId, 'type', 0);
  }
  getFuzhouName(itemId: number): string {
    return this.col(FUZHOU, itemId, 'name', '');
  }
  getFuzhouIconUrl(itemId: number): string {
    return this.image('item', this.col(FUZHOU, itemId, 'icon'));
  }
  getFuzhouQuality(itemId: number): number {
    return this.col(FUZHOU, itemId, 'quality', 1);
  }

  /** Energies that come of taking one apart. */
  getFuzhouFenjie(itemId: number): EnergyCost {
    return this.col<EnergyCost>(FUZHOU, itemId, 'fenjie', []);
  }
  /** What making one takes at a fuzhou level; nothing where there is no such level. */
  getFuzhouMakeCost(lv: number): EnergyCost | undefined {
    return this.col<EnergyCost>(LEVELS, lv, 'cost');
  }
  /** Exp for the next fuzhou level; 0 at the last. */
  getFuzhouLvExp(lv: number): number {
    return this.col(LEVELS, lv, 'exp', 0);
  }

  getZhouyinMinLv(_type: number): number {
    return 0;
  }
  getZhouyinMaxLv(type: number): number {
    return this.top(ZHOUYIN, { type }, 'lv');
  }
  /** What the seal's next level takes; nothing where none follows. */
  getZhouyinCost(type: number, lv: number): EnergyCost | undefined {
    return this.zhouyin(type, lv)?.cost;
  }
  /** What the seal gives from the moment when it has reached the level. */
  getZhouyinAttr(type: number, lv: number): AttrPair[] {
    return this.given(this.zhouyin(type, lv));
  }
  getZhouyinPerAttr(type: number, lv: number): readonly AttrPair[] {
    return this.zhouyin(type, lv)?.per_attrs ?? [];
  }
  /** The exp of one bead. */
  getZhouyinPerExp(): number {
    return this.base('zhouyin_per_exp', 0);
  }
  /** The exp that fills a level. */
  getZhouyinLimitExp(): number {
    return this.base('zhouyin_limit_exp', 0);
  }
  private zhouyin(type: number, lv: number): ZhouyinRow | undefined {
    return this.at(ZHOUYIN, { type, lv });
  }

  getCzTaskIconById(id: number): string {
    return this.image('xiuchan', this.col(TASKS, id, 'icon'));
  }
  getCzTaskLvById(id: number): number {
    return this.col(TASKS, id, 'lv', 1);
  }
  /** How long an expedition lasts, in seconds. */
  getCzTaskTimeById(id: number): number {
    return this.col(TASKS, id, 'time', 0);
  }
  getCzTaskMinUnitQualityById(id: number): number {
    return this.col(TASKS, id, 'min_quality', 0);
  }
  getCzTaskUnitCountById(id: number): number {
    return this.col(TASKS, id, 'unit_count', 1);
  }
  getCzTaskRewardsById(id: number): readonly (readonly number[])[] {
    return this.col<readonly (readonly number[])[]>(TASKS, id, 'reward', []);
  }
  getCzFreeTaskFinishTimes(): number {
    return this.base('cz_free_finish', 0);
  }
  getCzFreeRefreshTimes(): number {
    return this.base('cz_free_refresh', 0);
  }
  /** Gold, after so many refreshes that were paid for. */
  getCzRefreshTasksCostCount(paid: number): number {
    return rowByThreshold<{ gold?: number }>(REFRESHES, 'id', paid)?.gold ?? 0;
  }
  /** Gold for each minute that has begun. */
  getCzQuickFinishCostCount(seconds: number): number {
    return Math.ceil(Math.max(seconds, 0) / MINUTE) * this.base('cz_minute_gold', 0);
  }
}
