import { PanelRow } from '../app/PanelRow';
import { SN } from '../boot/SN';
import { StrUtil } from '../boot/StrUtil';
import { confirm } from '../common/tip/confirm';
import * as UIUtil from '../common/UIUtil';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../ids/auxTypes';
import { NetMsg_AUX2_FlyRecycling } from '../ids/netMessages';
import { escapeText } from '../platform/text/markup';
import type { Button, Label } from '../platform/ui/controls';
import type { PetBaseItemIR } from './PetBaseItemIR';

/** A pet that can fly, by its id. */
export class PetRecoverItem_IR extends PanelRow<number> {
  declare petComp: PetBaseItemIR;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare recoverBtn: Button;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.recoverBtn, () => this.ask(this.data));
  }
  private get flyId(): number {
    return Aux2Mgr.ins().getCfg(AuxType_pet).getFlyAttrId(this.data);
  }
  override dataChanged(): void {
    const mgr = Aux2Mgr.ins().getMgr(AuxType_pet);
    this.petComp.data = { auxType: AuxType_pet, id: this.data, sel: false, kind: 0 };
    this.nameLabel.text = mgr.getName(this.data);
    UIUtil.initAuxColourItemName(this.nameLabel, this.data, AuxType_pet, true);
    this.lvLabel.text = mgr.getFlyLv(this.flyId) + SN.GS('jie');
  }
  private ask(typeId: number): void {
    const { flyId } = this;
    const msg = StrUtil.ins().getParamStr('pet_fly_recover_tip', escapeText(Aux2Mgr.ins().getMgr(AuxType_pet).getName(typeId)));
    confirm({ msg, confirmFunc: () => this.requestOnce(NetMsg_AUX2_FlyRecycling, { auxType: AuxType_pet, flyId }) });
  }
}
