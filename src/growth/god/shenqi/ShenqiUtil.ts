import { type AttrPair, fcOfMerged } from '../../../common/growth/fcSums';
import type { Place } from '../../../common/growth/nextStep';
import { ShenqiShenyuanCfg, ShenqiYuanhunCfg } from './layerCfgs';
import { awake, jiling, type Layer, shenyuan, stages, yuanhun } from './layers';
import { COLUMNS, ShenqiCfg } from './ShenqiCfg';
import { ShenqiMgr } from './ShenqiMgr';

const isStart = ([major, lv]: Place, start = 0): boolean => major <= start && !lv;
/** The capacity of the row that the layer has reached; a row holds all that came before. */
const fcOf = (layer: Layer, id: number, start = 0): number => (isStart(layer.at(id), start) ? 0 : fcOfMerged(layer.attrs(id, layer.at(id))));
const addColumns = (lists: readonly (readonly AttrPair[])[]): AttrPair[] =>
  Array.from({ length: COLUMNS }, (_, i) => [lists[0][i][0], lists.reduce((sum, attrs) => sum + attrs[i][1], 0)]);

/** What the artifacts give. */
export class ShenqiUtil {
  static checkShenqiActive(id: number): boolean {
    return ShenqiMgr.ins().getShenqiStage(id) >= 0;
  }
  static getYuanhunSkillIconImgStr2(skillId: number): string {
    return `220yuanhunjineng${skillId}`;
  }

  static calcShenqiActiveFc(id: number): number {
    return fcOfMerged(activationAttrs(id));
  }
  static calcShenqiUpgradeFc(id: number): number {
    return fcOf(stages, id);
  }
  static calcYuanhunUpgradeFc(id: number): number {
    return fcOf(yuanhun, id);
  }
  /** The capacity of the skills, each counted alone. */
  static calcYuanhunSkillUpFc(id: number): number {
    return skillAttrs(id).reduce((sum, attrs) => sum + fcOfMerged(attrs), 0);
  }
  static calcShenyuanFc(id: number): number {
    return fcOf(shenyuan, id);
  }
  static calcAwakeFc(id: number): number {
    return fcOf(awake, id, 1);
  }
  static calcJilingFc(id: number): number {
    return fcOf(jiling, id);
  }
  /** The capacity that qiling gives for all artifacts together. */
  static calcQilingFc(): number {
    const cfg = ShenqiCfg.ins();
    return fcOfMerged(cfg.getQilingAttrs(cfg.getQilingCurLv(ShenqiMgr.ins().getShenqiTotalStage())));
  }
  /** The capacity of an active artifact with all its layers. */
  static calcShenqiFc(id: number): number {
    const util = ShenqiUtil;
    const soul = util.calcYuanhunUpgradeFc(id) + util.calcYuanhunSkillUpFc(id);
    return util.calcShenqiActiveFc(id) + util.calcShenqiUpgradeFc(id) + soul + util.calcShenyuanFc(id) + util.calcAwakeFc(id) + util.calcJilingFc(id);
  }

  /** What activation and stage give; all 0 for an artifact that is not active. */
  static calcShenqiBaseAttrs(id: number): AttrPair[] {
    const given = activationAttrs(id);
    if (!ShenqiUtil.checkShenqiActive(id)) return given.map(([attrType]) => [attrType, 0]);
    return isStart(stages.at(id)) ? given : addColumns([given, stages.attrs(id, stages.at(id))]);
  }
  /** What the primal soul and its skills give. */
  static calcYuanhunAttrs(id: number): AttrPair[] {
    const own = yuanhun.attrs(id, yuanhun.at(id));
    return ShenqiUtil.checkShenqiActive(id) ? addColumns([own, ...skillAttrs(id)]) : own.map(([attrType]) => [attrType, 0]);
  }
}

/** The abyss adds its share, rounded for each value. */
function activationAttrs(id: number): AttrPair[] {
  const percent = ShenqiShenyuanCfg.ins().getAttrAdd(shenyuan.at(id));
  return ShenqiCfg.ins()
    .getActivateAttrs(id)
    .map(([attrType, value]) => [attrType, value + Math.round((value * percent) / 100)]);
}
const skillAttrs = (id: number): AttrPair[][] =>
  ShenqiMgr.ins()
    .getYuanhunSkillInfo(id)
    .map(({ ck, cv }) => ShenqiYuanhunCfg.ins().getSkillUpAttrs(ck, cv));
