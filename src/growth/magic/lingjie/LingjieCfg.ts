import { GlobalUtil } from '../../../common/GlobalUtil';
import type { AttrPair } from '../../../common/growth/fcSums';
import { lookId } from '../../../common/model/lookKeys';
import { single } from '../../../platform/single';
import { LingjieMakeCfg } from './LingjieMakeCfg';

const RINGS = 'lingjie';
const STAGES = 'lingjie_stage';
const REINFORCE = 'lingjie_reinforce';
const CUILIAN = 'lingjie_cuilian';
const FUMO = 'lingjie_fumo';
/** Effects of enchantments are passive skills. */
const EFFECTS = 'lingjie_passiveskill';

export type Cost = readonly [itemId: number, count: number];
/** An attribute; empty where the table has none. */
export type AttrLine = AttrPair | readonly [];
/** The price of a missing row; `isCovered` never takes it as paid. */
const NO_COST: Cost = [0, 0];

interface StageRow {
  cost1?: Cost;
  cost2?: Cost;
}
interface ReinforceRow {
  cost?: Cost;
  /** The chance of success in ten thousandths. */
  rate?: number;
  /** How many blessing items the step can use. */
  bless?: number;
}
type Range = readonly [attrType: number, min: number, max: number];
interface FumoRow {
  item?: number;
  [range: `range${number}`]: Range | undefined;
}

/** The four spirit rings (lingjie) beside the equipment, and all that raises them. */
export class LingjieCfg extends LingjieMakeCfg {
  static ins = single(() => new LingjieCfg());

  /** The clip around the role that shows this look. */
  getResKey(look: number): string {
    return look ? `lingjie_${lookId(look)}` : '';
  }
  getLingjieIds(): number[] {
    return this.ids(RINGS);
  }
  getName(id: number): string {
    return this.col(RINGS, id, 'name', '');
  }
  /** The item that activates the ring. */
  getActiveId(id: number): number {
    return this.col(RINGS, id, 'active_id', 0);
  }
  getActiveAttr(id: number, n: number): AttrLine {
    return this.line(this.row(RINGS, id), n);
  }

  getUpgradeMaxStage(id: number): number {
    return this.top(STAGES, { type: id }, 'lv');
  }
  /** The first item that reaching the stage takes; there is a second one too. */
  getUpgradeItem(id: number, stage: number): Cost {
    return this.at<StageRow>(STAGES, { type: id, lv: stage })?.cost1 ?? NO_COST;
  }
  getUpgradeItem2(id: number, stage: number): Cost {
    return this.at<StageRow>(STAGES, { type: id, lv: stage })?.cost2 ?? NO_COST;
  }
  getUpgradeAttr(id: number, stage: number, n: number): AttrLine {
    return this.line(this.at(STAGES, { type: id, lv: stage }), n);
  }

  getReinforceMaxLv(id: number): number {
    return this.top(REINFORCE, { type: id }, 'lv');
  }
  getReinforceItem(id: number, lv: number): Cost {
    return this.reinforce(id, lv).cost ?? NO_COST;
  }
  getReinforceAttr(id: number, lv: number, n: number): AttrLine {
    return this.line(this.reinforce(id, lv), n);
  }
  /** The chance of success in ten thousandths. */
  getReinforceRate(id: number, lv: number): number {
    return this.reinforce(id, lv).rate ?? 0;
  }
  getBlessItemId(): number {
    return GlobalUtil.ins().getValue('lingjie_bless_item_id');
  }
  getReinforceBlessNum(id: number, lv: number): number {
    return this.reinforce(id, lv).bless ?? 0;
  }
  private reinforce(type: number, lv: number): ReinforceRow {
    return this.at<ReinforceRow>(REINFORCE, { type, lv }) ?? {};
  }

  getCuilianMaxLv(): number {
    return this.top(CUILIAN, {}, 'lv');
  }
  getCuilianItem(lv: number): Cost {
    return this.at<{ cost?: Cost }>(CUILIAN, { lv })?.cost ?? NO_COST;
  }
  getCuilianAttr(lv: number, n: number): AttrLine {
    return this.line(this.at(CUILIAN, { lv }), n);
  }

  getFumoItemId(id: number, stage: number): number {
    return this.fumo(id, stage)?.item ?? 0;
  }
  getFumoMinStage(id: number): number {
    return this.col(RINGS, id, 'fumo_min_stage', 1);
  }
  getFumoAttrType(id: number, stage: number, n: number): number | undefined {
    return this.fumoRange(id, stage, n)?.[0];
  }
  getFumoAttrVal(id: number, stage: number, n: number): readonly [min: number, max: number] | undefined {
    const [, min, max] = this.fumoRange(id, stage, n) ?? [];
    return min === undefined || max === undefined ? undefined : [min, max];
  }
  private fumoRange(id: number, stage: number, n: number): Range | undefined {
    return this.fumo(id, Math.max(stage, this.getFumoMinStage(id)))?.[`range${n}`];
  }
  private fumo(type: number, lv: number): FumoRow | undefined {
    return this.at<FumoRow>(FUMO, { type, lv });
  }
  /** The price of keeping one attribute, both, or the effect. */
  getFumoLockCost(kind: number): number {
    return GlobalUtil.ins().getValue(`lingjie_fumo_lock_cost${kind}`);
  }

  getEffectIds(): number[] {
    return this.ids(EFFECTS);
  }
  getEffectName(effectId: number): string {
    return this.col(EFFECTS, effectId, 'name', '');
  }
  getEffectDesc(effectId: number): string {
    return this.col(EFFECTS, effectId, 'desc', '');
  }
  getEffectLv(effectId: number): number {
    return this.col(EFFECTS, effectId, 'lv', 0);
  }
  getEffectIsRecommend(effectId: number): boolean {
    return !!this.col(EFFECTS, effectId, 'recommend', 0);
  }
  getPassiveType(skillId: number): number {
    return this.col(EFFECTS, skillId, 'passive_type', 0);
  }

  /** Materials lie in two runs of ids; two of one make the next. */
  getUpMinItemId(): number {
    return GlobalUtil.ins().getValue('lingjie_up_min_item_id');
  }
  getUpMaxItemId(): number {
    return GlobalUtil.ins().getValue('lingjie_up_max_item_id');
  }
  getFumoMinItemId(): number {
    return GlobalUtil.ins().getValue('lingjie_fumo_min_item_id');
  }
  getFumoMaxItemId(): number {
    return GlobalUtil.ins().getValue('lingjie_fumo_max_item_id');
  }

  private line(row: object | undefined, n: number): AttrLine {
    const attr = this.attrs(row, n).at(-1);
    return attr?.[0] ? attr : [];
  }
}
