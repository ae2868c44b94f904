import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import type { Image, Label } from '../../../platform/ui/controls';
import type { Aux2SkillCell } from '../../aux2/Aux2SkillCell';
import { MagicCfg } from '../magic/MagicCfg';
import { MagicUtil } from '../magic/MagicUtil';
import { SKILL_QUALITY } from './values';

/** Lines for which the skin has room, and pixels for each more. */
const LINES = 3;
const LINE_HEIGHT = 20;
/** Pixels between the lower edge and the line that says when the skill begins to work. */
const ABOVE_EDGE = 35;

/** Tells of the passive skill that a ring has at a quality. */
export class MagicRingSkillTipUI extends PanelUILayer<{ quality: number; skillId: number }> {
  static readonly BGIMG_MIN_HEIGHT = 289;
  static readonly ACTIVE_QUALITY = SKILL_QUALITY;
  readonly pskinName = 'magicRingSkillTipUISkin';
  declare bgImg: Image;
  declare skillComp: Aux2SkillCell;
  declare typeLabel: Label;
  declare nameLabel: Label;
  declare descLabel: Label;
  /** Shown while the skill does not work yet. */
  declare activeTipLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
    const cfg = MagicCfg.ins();
    const { quality, skillId } = this.data;
    this.skillComp.showSkill({ icon: cfg.getMagicRingSkillIconUrl(skillId), frame: MagicUtil.getPassiveBg(quality), type: '67beidong' });
    this.typeLabel.text = SN.GS('skill_type_passive');
    this.nameLabel.htmlText = MagicUtil.getNameTextFlow(cfg.getMagicRingSkillName(skillId), quality);
    this.descLabel.htmlText = cfg.getMagicRingSkillDesc(skillId);
    const more = this.descLabel.numLines - LINES;
    if (more > 0) this.bgImg.height = MagicRingSkillTipUI.BGIMG_MIN_HEIGHT + LINE_HEIGHT * more;
    this.activeTipLabel.y = this.bgImg.y + this.bgImg.height - ABOVE_EDGE;
    show(quality < MagicRingSkillTipUI.ACTIVE_QUALITY, this.activeTipLabel);
  }
}
