import { getPetModelData } from '../common/roleLooks';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../ids/auxTypes';
import type { Label } from '../platform/ui/controls';
import { fillBasics, NOTHING } from './attrRows';
import { PetDetailUI } from './PetDetailUI';

/** The same of a pet that can fly, and what that gives. */
export class PetFlyDetailUI extends PetDetailUI {
  override readonly pskinName = 'petFlyDetailUISkin';
  declare flyHpLabel: Label;
  declare flyAtkLabel: Label;
  declare flyDefLabel: Label;

  private get flyId(): number {
    return Aux2Mgr.ins().getCfg(AuxType_pet).getFlyAttrId(this.data.typeId);
  }
  protected override get looks(): Readonly<Record<number, number>> {
    return getPetModelData(this.data.typeId);
  }
  protected override get fc(): number {
    return super.fc + this.mgr.getFlyFc(this.flyId);
  }
  protected override refreshAttr(): void {
    super.refreshAttr();
    const { mgr, flyId } = this;
    const flies = mgr.isActive(this.data.typeId);
    fillBasics(
      [this.flyHpLabel, this.flyAtkLabel, this.flyDefLabel],
      flies ? [mgr.getFlyUpHp(flyId), mgr.getFlyUpAtk(flyId), mgr.getFlyUpDef(flyId)] : NOTHING,
    );
  }
}
