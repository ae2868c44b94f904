/*
 * Fills a tip panel for one skill of a fly look and closes it on a tap. The static builder packs
 * the panel's data, and the set-up reads it once, choosing the active or the passive getters of
 * the line's tables for name, icon and description.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { growTip } from '../../common/tip/growTip';
import type { SceneNode } from '../../platform/SceneNode';
import type { Image, Label } from '../../platform/ui/controls';
import { Aux2Mgr } from './Aux2Mgr';
import { Skill_Active } from './Aux2SkillTipUI';
import { Aux2Util } from './Aux2Util';

interface SkillTip {
  /** The companion. */
  id: number;
  auxType: number;
  /** 1 for an active skill. */
  skillType: number;
  skillId: number;
}
const GRADE = 7;

/** Tells of a skill that a companion has from its fly look. */
export class Aux2FlySkillTipUI extends PanelUILayer<SkillTip> {
  readonly pskinName = 'aux2FlySkillTipUISkin';
  declare bgImg: SceneNode;
  declare iconImg: Image;
  declare frameImg: Image;
  declare typeImg: Image;
  declare nameLabel: Label;
  declare typeLabel: Label;
  declare descLabel: Label;

  /**
   * All four are numbers, so a swapped pair still compiles; the last two come in the order of the
   * pair from `getFlySkillTypeAndId`.
   */
  static genTipData(id: number, auxType: number, skillType: number, skillId: number): SkillTip {
    return { id, auxType, skillType, skillId };
  }

  protected override initCommon(): void {
    this.closesOnTap(this);
    const { auxType, skillType, skillId } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(auxType);
    const isActive = skillType === Skill_Active;
    // `skillId` is looked up by kind, and anything but Skill_Active counts as passive, even the
    // kind 0 of an empty skill place.
    const name = isActive ? cfg.getFlyActSkillName(skillId) : cfg.getFlyPassiveSkillName(skillId);
    this.iconImg.source = isActive ? cfg.getFlyActSkillIconUrl(skillId) : cfg.getFlyPassiveSkillIconUrl(skillId);
    this.frameImg.source = '65pinjiecai';
    this.typeImg.source = isActive ? '67zhudong' : '67beidong';
    this.nameLabel.htmlText = Aux2Util.getPassiveNameTextFlow(name, GRADE);
    this.typeLabel.text = SN.GS(isActive ? 'skill_type_active' : 'skill_type_passive');
    growTip(this.bgImg, this.descLabel, isActive ? cfg.getFlyActSkillDesc(skillId) : cfg.getFlyPassiveSkillDesc(skillId));
  }
}
