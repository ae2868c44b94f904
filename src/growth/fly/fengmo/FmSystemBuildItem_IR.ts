/*
 * Draws one hunyu of the bag and lets the player open its tip or switch its lock. The row's data
 * carries just a bag id, and each redraw asks the manager for the item id, quality and lock behind
 * it. The lock image is set again in the callback of the lock request, not at the tap. The row
 * type is generic so that a subclass can add fields to the data.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { Lock_Off, Lock_On } from '../../../common/growth/locks';
import { openPanel } from '../../../common/openPanel';
import { getQualityBaseImg } from '../../../common/uiQuality';
import { LocalMsg_FMSYSTEM_HunyuChange } from '../../../ids/localMessages';
import { NetMsg_FMSYSTEM_HunyuLock } from '../../../ids/netMessages';
import { Panel_FmSystemHunyuTipUI } from '../../../ids/panels';
import type { Image } from '../../../platform/ui/controls';
import { FmSystemCfg } from './FmSystemCfg';
import { FmSystemMgr } from './FmSystemMgr';
import { FmSystemUtil } from './FmSystemUtil';

export interface BagHunyu {
  /** The id of the hunyu in the bag. */
  id: number;
  isShowDressBtn?: boolean;
  /** The slot that the list was made for. */
  partType?: number;
}

/** A hunyu of the bag, which the player can lock. */
export class FmSystemBuildItem_IR<Data extends BagHunyu = BagHunyu> extends PanelRow<Data> {
  declare iconImg: Image;
  declare baseImg: Image;
  declare bgImg: Image;
  declare lockImg: Image;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.lockImg, () => this.switchLock());
    this.iconImg.aett(() => this.openTip());
  }
  override dataChanged(): void {
    const mgr = FmSystemMgr.ins();
    const quality = mgr.getItemQualityById(this.data.id);
    this.iconImg.source = FmSystemCfg.ins().getHunyuIconById(mgr.getItemIdById(this.data.id));
    this.baseImg.source = getQualityBaseImg(quality);
    this.bgImg.source = FmSystemUtil.getHUnyuBaseImgByQuality(quality);
    this.showLock();
  }
  private showLock(): void {
    this.lockImg.source = FmSystemMgr.ins().isLockHunyu(this.data.id) ? '15suoding' : '15weisuoding';
  }
  protected openTip(): void {
    // Picks out three fields by name, so that what a subclass adds to the row's data, such as a
    // callback, doesn't reach the panel.
    const { id, isShowDressBtn, partType } = this.data;
    openPanel(Panel_FmSystemHunyuTipUI, { id, isShowDressBtn, partType });
  }
  private switchLock(): void {
    const { id } = this.data;
    // Asks for the opposite of the state at the moment of the tap: a locked hunyu sends Lock_Off,
    // an unlocked one Lock_On.
    this.requestOnce(NetMsg_FMSYSTEM_HunyuLock, { type: FmSystemMgr.ins().isLockHunyu(id) ? Lock_Off : Lock_On, hunyuId: id }, () => {
      this.showLock();
      SN.DLM(LocalMsg_FMSYSTEM_HunyuChange);
    });
  }
}
