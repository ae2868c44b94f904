import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { Image, Label } from '../../../platform/ui/controls';
import type { Aux2SkillCell } from '../../aux2/Aux2SkillCell';
import { Aux2Util } from '../../aux2/Aux2Util';
import { picture } from '../../../common/picture';
import { skillText } from './skillText';
import { TheKunCfg } from './TheKunCfg';
import { TheKunMgr } from './TheKunMgr';
import { SKILL_GRADE } from './values';

/** The description has room for so many lines; each further one takes so many pixels. */
const ROOM = { lines: 3, height: 269, line: 20 };

interface SkillTip {
  kunId: number;
  /** Shown in place of the kun's own level with `isOnlyShow`. */
  skillLv?: number;
  isOnlyShow?: boolean;
}

/** Tells of the passive skill of a kun. */
export class TheKunSkillTipUI extends PanelUILayer<SkillTip> {
  readonly pskinName = 'theKunSkillTipUISkin';
  declare bgImg: Image;
  declare skillComp: Aux2SkillCell;
  declare nameLabel: Label;
  declare typeLabel: Label;
  declare descLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const { kunId, skillLv = 0, isOnlyShow } = this.data;
    const lv = isOnlyShow ? skillLv : TheKunMgr.ins().getAbilityLv(kunId);
    const icon = picture('skill', TheKunCfg.ins().getSkillIcon(kunId));
    this.skillComp.showSkill({ icon, frame: Aux2Util.getPassiveBg(SKILL_GRADE), type: '67beidong' });
    this.nameLabel.text = lv + SN.GS('ji') + TheKunCfg.ins().getSkillName(kunId);
    this.typeLabel.text = SN.GS('skill_type_passive');
    this.descLabel.text = skillText(kunId, lv);
    const further = this.descLabel.numLines - ROOM.lines;
    if (further > 0) this.bgImg.height = ROOM.height + ROOM.line * further;
  }
}
