/*
 * Shows the tip of one exclusive neidan together with the figure of the pet it belongs to. The
 * caller passes an item id, and the pet is looked up from it whenever it is needed, so the tip
 * keeps no pet id of its own. When the data says that the item is in the bag, the frame grows to
 * hold a button that leads to the neidan panel of that pet.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import { BagCfg } from '../../common/item/BagCfg';
import { show } from '../../common/item/cellParts';
import type { ItemCell } from '../../common/item/ItemCell';
import { describeItemInTip, showItemInTip } from '../../bag/tips/tipParts';
import { initColourItemName } from '../../common/item/uiNameColor';
import { McCompGrp } from '../../common/McCompGrp';
import { openPanel } from '../../common/openPanel';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../../ids/auxTypes';
import { Panel_PetExcNeidanUI } from '../../ids/panels';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { excNeidanLooks } from './excNeidanLooks';

interface Tip {
  itemId: number;
  isInBag?: boolean;
}
/** From the top of the button to the lower edge of the frame, which stands lower than the text. */
const USE_BTN_ABOVE = 130;

/** An exclusive neidan, and what it makes of its pet. From the bag, a button leads on. */
export class PetExcNeidanTipUI extends PanelUILayer<Tip> {
  readonly pskinName = 'petExcNeidanTipUISkin';
  static readonly USE_BTN_HEIGHT = 70;
  declare mcGrp: Group;
  declare frmImg: Image;
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare countGrp: Group;
  declare descLabel: Label;
  declare lineImg: Image;
  declare descLabel2: Label;
  declare descLabel3: Label;
  declare useBtn: Button;

  static getTipData(itemId: number, isInBag = false): Tip {
    return { itemId, isInBag };
  }

  protected override initCommon(): void {
    // Data without the flag counts as not in the bag, so the tip then has no button and keeps its
    // frame.
    const { itemId, isInBag = false } = this.data;
    const figure = new McCompGrp(RoleMgr.ins().getProfession(), true);
    this.closesOnTap(this);
    figure.standIn(this.mcGrp);
    figure.refresh(excNeidanLooks(this.petId));
    showItemInTip(this, itemId);
    initColourItemName(this.nameLabel, BagCfg.ins().getItemQuality(itemId)); // its ground is light
    describeItemInTip(this, itemId);
    show(false, this.countGrp);
    show(isInBag, this.useBtn);
    if (!isInBag) return;
    // The frame has to grow first, because the button is placed from the new height: a frame of
    // 400 becomes 470 and the button stands at 340. The height is added to, not set, so running
    // this twice on one frame would stretch it twice.
    this.frmImg.height += PetExcNeidanTipUI.USE_BTN_HEIGHT;
    this.useBtn.y = this.frmImg.height - USE_BTN_ABOVE;
    this.bindTap(this.useBtn, () => this.use());
  }
  /** The pet that the neidan belongs to; 0 for none. */
  private get petId(): number {
    return Aux2Mgr.ins().getCfg(AuxType_pet).getAuxIdByExcNeidanId(this.data.itemId);
  }
  private use(): void {
    const { petId: typeId } = this;
    // For a pet that isn't active, only a message with its coloured name appears and the tip stays
    // open.
    if (Aux2Mgr.ins().getMgr(AuxType_pet).isActive(typeId)) {
      this.close();
      openPanel(Panel_PetExcNeidanUI, { typeId });
    } else SN.AMT(StrUtil.ins().getParamStr('pet_no_active', Aux2Mgr.ins().getCfg(AuxType_pet).getColorName(typeId)));
  }
}
