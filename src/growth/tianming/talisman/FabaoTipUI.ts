import type { AttrPair } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import { NetMsg_Talisman_onPutOnTalisman } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button } from '../../../platform/ui/controls';
import { FabaoTypeTipUI } from './FabaoTypeTipUI';
import { TalismanCfg } from './TalismanCfg';
import { TalismanMgr } from './TalismanMgr';

interface OwnTalisman {
  itemId: number;
  /** Its list is there to choose what is worn. */
  canWear: boolean;
  /** The slot that is chosen; below 1 for none. */
  slot: number;
  /** Of this one talisman. */
  id: number;
}
/** Room for the button below the tip. */
const BUTTON_ROOM = 84;

/** Tells of a talisman of the bag, and puts it on. */
export class FabaoTipUI extends FabaoTypeTipUI<OwnTalisman> {
  readonly pskinName = 'fabaoTipUISkin';
  declare bkImg: SceneNode;
  declare wearBtn: Button;

  static getSelfFabaoTipData(itemId: number, canWear: boolean, slot: number, id: number): OwnTalisman {
    return { itemId, canWear, slot, id };
  }

  protected override get itemId(): number {
    return this.data.itemId;
  }
  protected override get attrs(): AttrPair[] {
    return TalismanCfg.ins().getBaseAttrs(this.itemId);
  }
  protected override get skillIds(): readonly number[] {
    return TalismanMgr.ins().getFabaoSkillIds(this.data.id);
  }
  protected override initCommon(): void {
    super.initCommon();
    const { canWear, slot, id } = this.data;
    this.closesOnTap(this.bkImg);
    this.bindTap(this.wearBtn, () => this.requestOnce(NetMsg_Talisman_onPutOnTalisman, { index: slot, id }, () => this.close()));
    show(canWear && slot > 0, this.wearBtn);
    if (!this.wearBtn.visible) return;
    this.wearBtn.y = this.baseImg.y + this.baseImg.height - 8;
    this.baseImg.height += BUTTON_ROOM;
    this.tipLable.y += BUTTON_ROOM;
  }
}
