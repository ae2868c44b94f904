/*
 * Shows a tip for one active skill, with icon, frame, name, level and description. The caller
 * builds the data with `genTipData`, and `initCommon` fills the panel once from the config of that
 * line. The frame and the name colour follow the companion's quality, while the level affects only
 * the label and the numbers in the text.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { growTip } from '../../common/tip/growTip';
import type { Image, Label } from '../../platform/ui/controls';
import { Aux2Mgr } from './Aux2Mgr';
import { Aux2Util } from './Aux2Util';

interface SkillTip {
  auxType: number;
  skillId: number;
  skillLv: number;
  typeId: number;
}

/** Tells of the active skill of a companion at one of its levels. */
export class Aux2SkillTip2UI extends PanelUILayer<SkillTip> {
  readonly pskinName = 'aux2SkillTip2UISkin';
  declare bgImg: Image;
  declare iconImg: Image;
  declare frameImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare descLabel: Label;

  static genTipData(auxType: number, skillId: number, skillLv: number, typeId: number): SkillTip {
    return { auxType, skillId, skillLv, typeId };
  }

  protected override initCommon(): void {
    this.closesOnTap(this);
    const { auxType, skillId, skillLv, typeId } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(auxType);
    const quality = cfg.getQuality(typeId);
    this.iconImg.source = cfg.getActSkillIconUrl(skillId);
    // The frame lookup clamps its argument, so a quality of 0 takes the first frame and one above
    // seven takes the last.
    this.frameImg.source = Aux2Util.getActiveBg(quality);
    // Goes into `htmlText` because the result is markup. The helper escapes the name itself, so it
    // must be passed in plain.
    this.nameLabel.htmlText = Aux2Util.getPassiveNameTextFlow(cfg.getActSkillName(skillId), quality);
    this.lvLabel.text = `Lv.${skillLv}`;
    growTip(this.bgImg, this.descLabel, cfg.getActSkillDescByStarLv(skillId, skillLv));
  }
}
