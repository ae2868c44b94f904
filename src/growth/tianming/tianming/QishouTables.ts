import type { AttrPair } from '../../../common/growth/fcSums';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { rowByThreshold } from '../../../common/rowBy';
import { TableCfg } from '../../../common/TableCfg';

const BEASTS = 'tm_qishou';
const LEVELS = 'tm_qishou_level';
const STAGES = 'tm_qishou_gongming_upgrade';
const SPIRITS = 'tm_shouling';
const FIRES = 'tm_hunhuo';
const FIRE_LEVELS = 'tm_hunhuo_level';
const RESONANCE = 'tm_qishou_gongming';
/** What a day brings, by the server's age. */
const YEARS = 'tm_shouyuan';
const PILLS = 'tm_shouyuan_dan';

export type Cost = readonly [itemId: number, count: number];
/** Of a step that there is not; `isCovered` never takes it for a price. */
export const NO_COST: Cost = [0, 0];
export const costOf = (cost: readonly number[] | undefined): Cost => (cost?.length === 2 ? [cost[0], cost[1]] : NO_COST);

interface StepRow {
  exp: number;
  per_attr1?: readonly number[];
  per_attr2?: readonly number[];
  per_attr3?: readonly number[];
  per_attr4?: readonly number[];
}
/** What each step inside the level gives. */
const perStep = (row: StepRow | undefined): AttrPair[] =>
  [row?.per_attr1, row?.per_attr2, row?.per_attr3, row?.per_attr4].flatMap((pair) => (pair?.length === 2 ? [[pair[0], pair[1]] as const] : []));
const given = (attrs: AttrPair[]): AttrPair[] => attrs.filter(([attrType]) => attrType);

/** The tables of the beasts (qishou): their levels, stages and spirits (shouling), the soul fires (hunhuo) and the resonance (gongming) of all beasts. */
export abstract class QishouTables extends TableCfg {
  /** 1 to the number of beasts. */
  getQishouIds(): number[] {
    return this.ids(BEASTS);
  }
  getQishouName(id: number): string {
    return this.col(BEASTS, id, 'name', '');
  }
  getQishouIconUrl(id: number): string {
    return this.image('qishou', this.col(BEASTS, id, 'icon'));
  }
  getQishouResKey(id: number): string {
    return this.col(BEASTS, id, 'res_key', '');
  }
  getQishouActiveCost(id: number): Cost {
    return costOf(this.col(BEASTS, id, 'act_cost'));
  }
  /** The server's day from which on the beast comes without an item; the first day is 1. */
  getQishouOpenDay(id: number): number {
    return this.col(BEASTS, id, 'open_day', Infinity);
  }
  /** Levels that a beast gains when it is activated with its item. */
  getQishouBestActiveAddLv(): number {
    return GlobalUtil.ins().getValue('tm_qishou_best_active_lv');
  }
  getQishouUpgradeMaxLv(id: number): number {
    return this.top(LEVELS, { type: id }, 'lv');
  }
  /** In shouyuan. */
  getQishouUpgradeCost(id: number, lv: number): number {
    return this.at<{ exp: number }>(LEVELS, { type: id, lv })?.exp ?? 0;
  }
  getQishouLvAttrs(id: number, lv: number): AttrPair[] {
    return given(this.attrs(this.at(LEVELS, { type: id, lv }), 3));
  }

  /** Shouyuan that the day brings, and the most that it can bring. */
  getQishouShouyuanCnt(openDays: number): number {
    return rowByThreshold<{ count: number }>(YEARS, 'day', openDays)?.count ?? 0;
  }
  getQishouShouyuanMaxCnt(openDays: number): number {
    return rowByThreshold<{ max: number }>(YEARS, 'day', openDays)?.max ?? 0;
  }
  getSyDanAllIds(): number[] {
    return this.ids(PILLS);
  }
  getSyDanCount(itemId: number): number {
    return this.col(PILLS, itemId, 'count', 0);
  }

  getQishouUpstageItemId(id: number): number {
    return this.getQishouUpstageCost(id, this.getQishouUpstageMinLv(id))[0];
  }
  getQishouUpstageMinLv(_id: number): number {
    return 0;
  }
  getQishouUpstageMaxLv(id: number): number {
    return this.top(STAGES, { type: id }, 'lv');
  }
  getQishouUpstageCost(id: number, stage: number): Cost {
    return costOf(this.stage(id, stage)?.cost);
  }
  getQishouUpstageExp(id: number, stage: number): number {
    return this.stage(id, stage)?.exp ?? 0;
  }
  /** From the moment when the stage is reached. */
  getQishouUpstageAttrs(id: number, stage: number): AttrPair[] {
    return given(this.attrs(this.stage(id, stage), 3));
  }
  getQishouUpstagePerAttrs(id: number, stage: number): AttrPair[] {
    return perStep(this.stage(id, stage));
  }
  private stage(type: number, lv: number): (StepRow & { cost: readonly number[] }) | undefined {
    return this.at(STAGES, { type, lv });
  }

  getShoulingUpgradeItemId(): number {
    return this.getShoulingUpgradeCost(1, 1)[0];
  }
  getShoulingUpgradeCost(id: number, lv: number): Cost {
    return costOf(this.at<{ cost: readonly number[] }>(SPIRITS, { type: id, lv })?.cost);
  }
  getShoulingUpgradeMaxLv(id: number): number {
    return this.top(SPIRITS, { type: id }, 'lv');
  }
  getShoulingLvAttrs(id: number, lv: number): AttrPair[] {
    return given(this.attrs(this.at(SPIRITS, { type: id, lv }), 3));
  }
  /** How the spirit is woken. */
  getShoulingDesc(id: number): string {
    return this.col(BEASTS, id, 'shouling_desc', '');
  }

  getHunhuoIds(): number[] {
    return this.ids(FIRES);
  }
  getHunhuoIconUrl(id: number): string {
    return this.image('tianming', this.col(FIRES, id, 'icon'));
  }
  getHunhuoSkillIconUrl(id: number): string {
    return this.image('tianming', this.col(FIRES, id, 'skill_icon'));
  }
  getSoulFireResKeyById(id: number): string {
    return this.col(FIRES, id, 'res_key', '');
  }
  getHunhuoUpgradeItemId(): number {
    return GlobalUtil.ins().getValue('tm_hunhuo_upgrade_item_id');
  }
  /** 0: no such step. */
  getHunhuoUpgradeCost(id: number, lv: number): number {
    return this.fire(id, lv)?.count ?? 0;
  }
  getHunhuoUpgradeMinLv(_id: number): number {
    return 1;
  }
  getHunhuoUpgradeMaxLv(id: number): number {
    return this.top(FIRE_LEVELS, { type: id }, 'lv');
  }
  getHunhuoUpgradeExp(id: number, lv: number): number {
    return this.fire(id, lv)?.exp ?? 0;
  }
  getHunhuoUpgradePerAttrs(id: number, lv: number): AttrPair[] {
    return perStep(this.fire(id, lv));
  }
  /** What the level itself gives. */
  getHunhuoLvAttrs(id: number, lv: number): AttrPair[] {
    return given(this.attrs(this.fire(id, lv), 2));
  }
  private fire(type: number, lv: number): (StepRow & { count: number }) | undefined {
    return this.at(FIRE_LEVELS, { type, lv });
  }

  /** The tier that all beasts have reached; 0 below the first. */
  getGongmingCurLv(minLv: number): number {
    return rowByThreshold(RESONANCE, 'need_lv', minLv)?.id ?? 0;
  }
  getGongmingMaxLv(): number {
    return this.ids(RESONANCE).at(-1) ?? 0;
  }
  getGongmingMinActiveLv(): number {
    return this.getGongmingActiveLv(1);
  }
  getGongmingMaxActiveLv(): number {
    return this.getGongmingActiveLv(this.getGongmingMaxLv());
  }
  getGongmingActiveLv(tier: number): number {
    return this.col(RESONANCE, tier, 'need_lv', 0);
  }
  getGongmingAttrs(tier: number): AttrPair[] {
    return this.attrs(this.row(RESONANCE, tier), 3);
  }
  getGongmingDesc(tier: number): string {
    return this.col(RESONANCE, tier, 'desc', '');
  }
}
