/*
 * Shows the name, text, icon and background of one zhuling skill, and closes on a tap anywhere on
 * it. It is filled once, from the type and skill id that it is opened with.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { Image, Label } from '../../../platform/ui/controls';
import { Aux2Util } from '../../aux2/Aux2Util';
import { FmSystemCfg } from './FmSystemCfg';

export const Skill_Zhuling = 1;

/** Tells of a skill that zhuling unlocks. */
export class FmSystemSkillTipUI extends PanelUILayer<{ type: number; skillId: number }> {
  readonly pskinName = 'fmSystemSkillTipUISkin';
  declare iconImg: Image;
  declare bgImg: Image;
  declare typeImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare descLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
    const { type, skillId } = this.data;
    // The skill id is looked up in the zhuling table, so another type leaves the fields as the
    // skin has them.
    if (type !== Skill_Zhuling) return;
    const cfg = FmSystemCfg.ins();
    // A fixed text, as these skills are unlocked and have no levels to look up.
    this.lvLabel.text = '1';
    this.nameLabel.text = cfg.getZhulingSkillName(skillId);
    this.descLabel.text = cfg.getZhulingSkillDesc(skillId);
    this.iconImg.source = cfg.getZhulingSkillIcon(skillId);
    this.bgImg.source = Aux2Util.getPassiveBg(cfg.getZhulingSkillQuality(skillId));
    this.typeImg.source = '67beidong';
  }
}
