import * as UIUtil from '../common/UIUtil';
import { Aux2DetailUI } from '../growth/aux2/Aux2DetailUI';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../ids/auxTypes';
import type { Image, Label } from '../platform/ui/controls';
import type { FcCell } from '../role/FcCell';
import { fillBasics, NOTHING } from './attrRows';
import type { Aux2PetMgr } from './Aux2PetMgr';
import { type GradeParts, showGrade } from './gradeMarks';

/** What the levels and the aptitude of one pet give. */
export class PetDetailUI extends Aux2DetailUI implements GradeParts {
  readonly pskinName: string = 'petDetailUISkin';
  declare qualityLabel: Label;
  declare godImg: Image;
  declare hpLabel: Label;
  declare atkLabel: Label;
  declare defLabel: Label;
  declare zizhiHpLabel: Label;
  declare zizhiAtkLabel: Label;
  declare zizhiDefLabel: Label;
  declare fcComp: FcCell;
  protected readonly auxType = AuxType_pet;

  protected get mgr(): Aux2PetMgr {
    return Aux2Mgr.ins().getMgr(AuxType_pet);
  }
  protected get fc(): number {
    return this.mgr.getFcNoJipinAttr(this.data.typeId);
  }

  protected refreshAttr(): void {
    const { mgr } = this;
    const { typeId } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_pet);
    const isActive = mgr.isActive(typeId);
    showGrade(this, typeId);
    fillBasics(
      [this.hpLabel, this.atkLabel, this.defLabel],
      isActive
        ? [mgr.getUpHp(typeId), mgr.getUpAtk(typeId), mgr.getUpDef(typeId)]
        : [cfg.getBaseHp(typeId), cfg.getBaseAtk(typeId), cfg.getBaseDef(typeId)],
    );
    fillBasics([this.zizhiHpLabel, this.zizhiAtkLabel, this.zizhiDefLabel], isActive ? mgr.aptitude(typeId) : NOTHING);
    UIUtil.setFcComp(this.fcComp, this.fc);
  }
}
