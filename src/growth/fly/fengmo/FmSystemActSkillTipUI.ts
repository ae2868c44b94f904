/*
 * Fills a small tip with the icon, name and description of one active skill, taken from the config
 * by the id the opener passes. The content is set once, so another skill needs the panel opened
 * anew.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { Image, Label } from '../../../platform/ui/controls';
import { FmSystemCfg } from './FmSystemCfg';

/** Tells of an active skill of fengmo as it is at its top level. */
export class FmSystemActSkillTipUI extends PanelUILayer<{ skillId: number }> {
  readonly pskinName = 'fmSystemActSkillTipUISkin';
  declare iconImg: Image;
  declare nameLabel: Label;
  declare descLabel: Label;

  protected override initCommon(): void {
    const { skillId } = this.data;
    this.closesOnTap(this, true);
    this.iconImg.source = FmSystemCfg.ins().getFmActSkillIcon(skillId);
    this.nameLabel.text = FmSystemCfg.ins().getFmActSkillName(skillId);
    this.descLabel.text = FmSystemCfg.ins().fillFmActSkillDesc(skillId);
  }
}
