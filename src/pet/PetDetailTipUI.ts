import { SysFuncSkipUtil } from '../app/sys/SysFuncSkipUtil';
import { underlineByItemId } from '../common/uiRichText';
import * as UIUtil from '../common/UIUtil';
import { Aux2DetailUI } from '../growth/aux2/Aux2DetailUI';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../ids/auxTypes';
import { ArrayCollection, type Image, type Label, type Scroller } from '../platform/ui/controls';
import { HorizontalLayout } from '../platform/ui/layouts';
import type { FcCell } from '../role/FcCell';
import { fcOfTotals } from '../common/growth/fcSums';
import { type Basics, fillBasics } from './attrRows';
import { type GradeParts, showGrade } from './gradeMarks';
import { type PetSkill, PetSkillItem_IR } from './PetSkillItem_IR';
import { skillsOfKind } from './skillsOfKind';

/** A kind of pet as it is at first, whether or not the player owns one. */
export class PetDetailTipUI extends Aux2DetailUI implements GradeParts {
  readonly pskinName = 'petDetailTipUISkin';
  declare qualityLabel: Label;
  declare godImg: Image;
  declare hpLabel: Label;
  declare atkLabel: Label;
  declare defLabel: Label;
  declare fcComp: FcCell;
  declare skillScroller: Scroller;
  /** The way to the item that activates it. */
  declare srcLabel: Label;
  protected readonly auxType = AuxType_pet;

  static getPetCfgDetailTipData(typeId: number): { typeId: number } {
    return { typeId };
  }

  protected override initCommon(): void {
    super.initCommon();
    const { typeId } = this.data;
    const dp = new ArrayCollection<PetSkill>(skillsOfKind(typeId));
    this.bindList(this.skillScroller, { dp, ir: PetSkillItem_IR, irsn: 'pet_skillitem01', layout: new HorizontalLayout({ gap: 5, paddingLeft: 1 }) });
    this.bindTap(this.srcLabel, () => SysFuncSkipUtil.skipByItemId(Aux2Mgr.ins().getCfg(AuxType_pet).getActItemId(typeId), true));
  }
  protected refreshAttr(): void {
    const { typeId } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_pet);
    const basics: Basics = [cfg.getBaseHp(typeId), cfg.getBaseAtk(typeId), cfg.getBaseDef(typeId)];
    showGrade(this, typeId);
    fillBasics([this.hpLabel, this.atkLabel, this.defLabel], basics);
    UIUtil.setFcComp(this.fcComp, fcOfTotals(...basics));
    underlineByItemId(cfg.getActItemId(typeId), this.srcLabel);
  }
}
