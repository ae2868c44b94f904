import type { RewardList } from '../../../common/item/records';
import { sortBy } from '../../../common/lists/sortBy';
import { rowByRange } from '../../../common/rowBy';
import { TableCfg } from '../../../common/TableCfg';
import { clamp } from '../../../platform/math';
import { single } from '../../../platform/single';
import { BOOKS } from '../XiantongCfg';

const AVOID_WAR = 'xiantong_miji_avoid_war';
const GROUPS = 'xiantong_miji_tujian';
const BASE = 'xiantong_miji_fight_weight_base';
const PRIZES = 'xiantong_miji_fight_win_reward';
/** Rows with a difference, and what it adds to the chance. */
const byLevel = { table: 'xiantong_miji_fight_weight_lv', sub: 'lv_sub', amend: 'lv_amend' };
const byCapacity = { table: 'xiantong_miji_fight_weight_fight', sub: 'fight_sub', amend: 'fight_amend' };
type Weights = typeof byLevel;

/** A chance is told in ten thousandths. */
export const SURE = 10_000;

/** The tables of the plunder fight. */
export class MijiFightCfg extends TableCfg {
  static ins = single(() => new MijiFightCfg());

  /** Of an offer that protects from plunder for some time. */
  getAvoidWarItemId = (id: number): number => this.col(AVOID_WAR, id, 'item_id', 0);
  /** The currency. */
  getAvoidWarAttrType = (id: number): number => this.col(AVOID_WAR, id, 'attr_type', 0);
  getAvoidWarPrice = (id: number): number | undefined => this.col(AVOID_WAR, id, 'price');
  getAvoidWarTime = (id: number): number => this.col(AVOID_WAR, id, 'avoid_time', 0);

  /** Words for a chance. */
  getPercentageDesc = (weight: number): string => this.getMijiFightDesc(clamp(weight, 0, SURE));
  getMijiFightDesc = (weight: number): string => rowByRange<{ desc: string }>('xiantong_miji_fight_win_view', 'percentage', weight)?.desc ?? '';

  /** The groups of the collection. */
  getMijiTujianIds = (): number[] => this.ids(GROUPS);
  getMijiTujianTitleDesc = (id: number): string => this.col(GROUPS, id, 'title_desc', '');
  getMijiTujianOrder = (id: number): number => this.col(GROUPS, id, 'order', 0);

  /** The chance to win a fragment of that quality, before the opponent is looked at; and the least that is left of it. */
  getBaseWeightByQuality = (quality: number): number => this.col(BASE, quality, 'weight', 0);
  getMinWeightByQuality = (quality: number): number => this.col(BASE, quality, 'min_weight', 0);

  /** Differences beyond these count no further. */
  getMijiFightMinLv = (): number => Math.min(0, ...this.differences(byLevel));
  getMijiFightMaxLv = (): number => Math.max(0, ...this.differences(byLevel));
  getMijiFightLvWeight = (difference: number): number => this.weightOf(byLevel, difference);
  /** The same in per cent of the own capacity. */
  getMijiFightMinFight = (): number => Math.min(0, ...this.differences(byCapacity));
  getMijiFightMaxFight = (): number => Math.max(0, ...this.differences(byCapacity));
  getMijiFightFightWeight = (difference: number): number => this.weightOf(byCapacity, difference);
  private differences({ table, sub }: Weights): number[] {
    return this.ids(table).map((id) => this.col(table, id, sub, 0));
  }
  /** The nearest row stands in for a difference that has none. */
  private weightOf({ table, sub, amend }: Weights, difference: number): number {
    const [nearest] = sortBy(this.ids(table), (id) => Math.abs(this.col(table, id, sub, 0) - difference));
    return nearest === undefined ? 0 : this.col(table, nearest, amend, 0);
  }

  /** What else might have been won with a fragment of that quality. */
  getRewardByQuality(quality: number): RewardList {
    const id = this.ids(PRIZES).find((row) => this.col(PRIZES, row, 'quality') === quality);
    return id === undefined ? [] : this.col(PRIZES, id, 'reward', []);
  }
  /** The large picture of a book. */
  getMijiIconUrl = (mijiId: number): string => this.image('mijifight', this.col(BOOKS, mijiId, 'icon'));
}
