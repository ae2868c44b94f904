/*
 * Fills a tip with the icon, name, frame and description of an active skill that belongs to a
 * skin. The opener builds the data with the static helper, and `initCommon` reads everything else
 * from the tables of the line that `auxType` names. Nothing is redrawn later by the code here.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { growTip } from '../../common/tip/growTip';
import { getQualityColorDCBG } from '../../common/uiQuality';
import type { SceneNode } from '../../platform/SceneNode';
import type { Image, Label } from '../../platform/ui/controls';
import { Skill_Active } from '../aux2/Aux2SkillTipUI';
import { Aux2Util } from '../aux2/Aux2Util';
import { AuxMgr } from './AuxMgr';
import { TiannvUtil } from './tiannv/TiannvUtil';

interface SkillTip {
  /** The skin. */
  id: number;
  auxType: number;
  skillType: number;
  skinActskillId: number;
}
/**
 * Frame and name colour both use this one value, so they match for each skill.
 */
const QUALITY = 5;

/** Tells of the active skill that a skin brings. It has the level of the line's own first skill. */
export class Aux2SkillSkinTipUI extends PanelUILayer<SkillTip> {
  readonly pskinName = 'aux2SkillSkinTipUISkin';
  declare bgImg: SceneNode;
  declare iconImg: Image;
  declare frameImg: Image;
  declare typeImg: Image;
  declare nameLabel: Label;
  declare typeLabel: Label;
  declare descLabel: Label;

  static genTipData(id: number, auxType: number, skillType: number, skinActskillId: number): SkillTip {
    return { id, auxType, skillType, skinActskillId };
  }

  protected override initCommon(): void {
    this.closesOnTap(this);
    const { auxType, skillType, skinActskillId: skillId } = this.data;
    // For other skill types the controls stay unfilled, but the closing tap is already bound, so
    // the tip can still be dismissed.
    if (skillType !== Skill_Active) return;
    const cfg = AuxMgr.ins().getCfg(auxType);
    // This level feeds the formulas behind the numbers in the description.
    const lv = AuxMgr.ins().getMgr(auxType).getSkillLv(TiannvUtil.getSkillIds(auxType)[0]);
    this.typeImg.source = '67zhudong';
    this.iconImg.source = cfg.getTNActSkillSkinIconUrl(skillId);
    this.frameImg.source = Aux2Util.getActiveBg(QUALITY);
    this.nameLabel.text = cfg.getTNActSkillSkinName(skillId);
    this.nameLabel.textColor = getQualityColorDCBG(QUALITY);
    this.typeLabel.text = SN.GS('skill_type_active');
    growTip(this.bgImg, this.descLabel, cfg.getTNActSkillSkinDescByLv(skillId, lv));
  }
}
