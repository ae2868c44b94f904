import type { AttrPair } from '../../../common/growth/fcSums';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { TableCfg } from '../../../common/TableCfg';
import { getQualityImg } from '../../../common/uiQuality';
import { single } from '../../../platform/single';

const BALLS = 'magic_power_ball';
const STAGES = 'magic_power_stage';
const KAGES = 'magic_power_kage';
const POINTS = 'magic_power_point';
const POINT_LEVELS = 'magic_power_point_level';
const SKILLS = 'magic_power_skill';
const KING = 'magic_power_king';

export type Cost = readonly [itemId: number, count: number];

interface PointLevelRow {
  /** The price of the way to the next level; the last one has none. */
  cost?: Cost;
  attrs?: readonly AttrPair[];
}
interface SkillRow {
  name?: string;
  icon?: string;
  quality?: number;
  /** The level that the kage must have. */
  need_lv?: number;
  attrs?: readonly AttrPair[];
}
interface KingRow {
  need_lv?: number;
  /** What the king adds to the kages' attributes, in per cent. */
  attrs?: readonly AttrPair[];
}

/** The magic power: its stages with ten balls each, the kages with their points and skills, and the king above them. */
export class MagicPowerCfg extends TableCfg {
  static ins = single(() => new MagicPowerCfg());

  getBallCostItemId(): number {
    return GlobalUtil.ins().getValue('magic_power_ball_item_id');
  }
  /** The row of a ball at a level; 0 where the ball has no such level. */
  getBallCfgId(index: number, lv: number): number {
    return this.ids(BALLS).find((id) => this.col(BALLS, id, 'index') === index && this.col(BALLS, id, 'lv') === lv) ?? 0;
  }
  /** Items for one step. */
  getBallCostNum(cfgId: number): number {
    return this.col(BALLS, cfgId, 'cost', 0);
  }
  /** The exp that awakens the ball. */
  getBallUpExp(cfgId: number): number {
    return this.col(BALLS, cfgId, 'exp', 0);
  }
  /** What the ball gives once it has reached the level. */
  getBallAttrs(cfgId: number): readonly AttrPair[] {
    return this.col(BALLS, cfgId, 'attrs', []);
  }
  getMaxStage(): number {
    return this.ids(STAGES).at(-1) ?? 0;
  }
  getBreakCostItemId(): number {
    return GlobalUtil.ins().getValue('magic_power_break_item_id');
  }
  /** Items for the break that leads out of a stage, 0 for the last one. */
  getBreakCostNum(stage: number): number {
    return this.col(STAGES, stage, 'break_cost', 0);
  }

  getKageIds(): number[] {
    return this.ids(KAGES);
  }
  /** The points of a kage, in the order of their places on its panel. */
  getPointIds(): number[] {
    const [first] = this.getKageIds();
    return this.ids(POINTS)
      .filter((id) => this.col(POINTS, id, 'kage') === first)
      .map((id) => this.col(POINTS, id, 'point', 0));
  }
  /** The row of the first point also shows the kage itself. */
  getKageResCfgId(kageId: number, pointId: number): number {
    return this.ids(POINTS).find((id) => this.col(POINTS, id, 'kage') === kageId && this.col(POINTS, id, 'point') === pointId) ?? 0;
  }
  getKageName(resCfgId: number): string {
    return this.col(POINTS, resCfgId, 'name', '');
  }
  getKageImg(resCfgId: number): string {
    return this.col(POINTS, resCfgId, 'img', '');
  }
  getKagePName(resCfgId: number): string {
    return this.col(POINTS, resCfgId, 'p_name', '');
  }
  getKagePImg(resCfgId: number): string {
    return this.col(POINTS, resCfgId, 'p_img', '');
  }
  getPointMaxLv(pointId: number): number {
    return this.top(POINT_LEVELS, { point: pointId }, 'lv');
  }
  getPointCost(pointId: number, lv: number): Cost | undefined {
    return this.pointLevel(pointId, lv)?.cost;
  }
  getPointAttrs(pointId: number, lv: number): readonly AttrPair[] {
    return this.pointLevel(pointId, lv)?.attrs ?? [];
  }
  private pointLevel(point: number, lv: number): PointLevelRow | undefined {
    return this.at(POINT_LEVELS, { point, lv });
  }

  getSkillMaxLv(kageId: number): number {
    return this.top(SKILLS, { kage: kageId }, 'lv');
  }
  getSkillName(kageId: number, lv: number): string {
    return this.skill(kageId, lv)?.name ?? '';
  }
  getSkillIcon(kageId: number, lv: number): string {
    return this.image('skill', this.skill(kageId, lv)?.icon);
  }
  getSkillQualityIcon(kageId: number, lv: number): string {
    return getQualityImg(this.skill(kageId, lv)?.quality ?? 0);
  }
  getSkillNeedPLv(kageId: number, lv: number): number {
    return this.skill(kageId, lv)?.need_lv ?? 0;
  }
  getSkillAttrs(kageId: number, lv: number): readonly AttrPair[] {
    return this.skill(kageId, lv)?.attrs ?? [];
  }
  private skill(kage: number, lv: number): SkillRow | undefined {
    return this.at(SKILLS, { kage, lv });
  }

  getKingMaxLv(): number {
    return this.ids(KING).at(-1) ?? 0;
  }
  /** The levels of all kages together. */
  getKingNeedTotLv(lv: number): number {
    return this.king(lv)?.need_lv ?? 0;
  }
  /** What the king adds at a level, in per cent of what the kages give. */
  getKingPercents(lv: number): readonly AttrPair[] {
    return this.king(lv)?.attrs ?? [];
  }
  private king(lv: number): KingRow | undefined {
    return this.row(KING, lv);
  }
}
