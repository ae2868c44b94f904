import { resetFrame, show } from '../common/item/cellParts';
import { openPanel } from '../common/openPanel';
import * as UIUtil from '../common/UIUtil';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../ids/auxTypes';
import { Panel_PetDetailTipUI } from '../ids/panels';
import { type Group, type Image, ItemRenderer, type Label } from '../platform/ui/controls';
import { PetDetailTipUI } from './PetDetailTipUI';

/** A kind of pet in the book; a tap tells of it. */
export class PetGroupItem_IR extends ItemRenderer<number> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare godImg: Image;
  declare preciousImg: Image;

  protected override onUIComplete(): void {
    this.baseImg.aett(() => openPanel(Panel_PetDetailTipUI, PetDetailTipUI.getPetCfgDetailTipData(this.data)));
  }
  override dataChanged(): void {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_pet);
    resetFrame(this);
    UIUtil.initAuxItem(this, this.data, AuxType_pet);
    this.nameLabel.text = cfg.getName(this.data); // the player may call his own otherwise
    UIUtil.initAuxColourItemName(this.nameLabel, this.data, AuxType_pet);
    show(cfg.isGod(this.data), this.godImg);
    show(cfg.isPrecious(this.data), this.preciousImg);
  }
}
