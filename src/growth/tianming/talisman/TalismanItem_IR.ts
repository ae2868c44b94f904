/*
 * Draws a talisman of the bag and answers taps on it. A first tap on the icon starts a short timer
 * whose end opens the tip; a second tap before that stops the timer and asks for the talisman to
 * be put on. The lock picture has a tap of its own, which asks for the opposite of the present
 * state. A row can be given other data at any moment, so the id shown last is kept to tell whether
 * a pending tap still belongs to it.
 */
import { PanelRow } from '../../../app/PanelRow';
import type { BagItem } from '../../../common/item/records';
import { openPanel } from '../../../common/openPanel';
import { getQualityColorLCBG } from '../../../common/uiQuality';
import { NetMsg_Talisman_onLockTalisman, NetMsg_Talisman_onPutOnTalisman } from '../../../ids/netMessages';
import { Panel_FabaoTipUI } from '../../../ids/panels';
import { Clock, type Timer } from '../../../platform/Clock';
import { Ev_RemovedFromStage } from '../../../platform/events';
import type { Image, Label } from '../../../platform/ui/controls';
import { FabaoTipUI } from './FabaoTipUI';
import { Kind_Wear } from './tabs';
import { TalismanCfg } from './TalismanCfg';
import { TalismanMgr } from './TalismanMgr';
import { TalismanUtil } from './TalismanUtil';

const Block_On = 1;
const Block_Off = 2;
/** Milliseconds within which a second tap makes a double one. */
const DOUBLE_TAP = 200;

export interface BagTalisman {
  fabao: BagItem;
  /** The slot into which a double tap puts it; below 1 for none. */
  selIndex: number;
  /** What the list is for. */
  talismanType: number;
}

/** A talisman of the bag: one tap tells of it, two put it on. */
export class TalismanItem_IR<Data extends BagTalisman = BagTalisman> extends PanelRow<Data> {
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare lockImg: Image;
  private id = 0;
  private tapTimer?: Timer;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.lockImg, () => this.switchLock());
    this.iconImg.aett(() => this.tapIcon());
    // A timer left running would open the tip after the row has gone from the stage.
    this.on(Ev_RemovedFromStage, () => this.tapTimer?.stop());
  }
  override dataChanged(): void {
    const { id, itemId } = this.data.fabao;
    // Must compare before the id is overwritten. openTip reads `this.data` when the timer ends, so
    // a pending tap would tell of the wrong talisman; with the same id, as after a plain redraw,
    // the tap lives on.
    if (id !== this.id) this.tapTimer?.stop(); // the row has another talisman now
    this.id = id;
    const cfg = TalismanCfg.ins();
    const quality = cfg.getFabaoQuality(itemId);
    this.nameLabel.text = cfg.getFabaoName(itemId);
    this.nameLabel.textColor = getQualityColorLCBG(quality);
    this.iconImg.source = cfg.getFabaoIconUrl(itemId);
    this.bgImg.source = TalismanUtil.quality2StrImgName(quality);
    this.showLock();
  }
  private showLock(): void {
    this.lockImg.source = TalismanMgr.ins().isInBlockIds(this.id) ? '15suoding' : '15weisuoding';
  }
  private switchLock(): void {
    const { id } = this;
    // The type is what is wanted, not what is: an unlocked talisman sends 1, a locked one 2.
    const type = TalismanMgr.ins().isInBlockIds(id) ? Block_Off : Block_On;
    // The picture changes on the reply, not on the tap. showLock goes by the row's id at that
    // time, so it stays right even if the row has changed hands meanwhile.
    this.requestOnce(NetMsg_Talisman_onLockTalisman, { type, id }, () => this.showLock());
  }

  private tapIcon(): void {
    // Where selIndex is 0 or -1, a second tap does nothing: the timer runs on and the tip opens
    // 200 ms after the first tap.
    if (!this.tapTimer?.running) this.tapTimer = Clock.ins().after(DOUBLE_TAP, () => this.openTip());
    else if (this.data.selIndex > 0) {
      this.tapTimer.stop();
      this.requestOnce(NetMsg_Talisman_onPutOnTalisman, { index: this.data.selIndex, id: this.id });
    }
  }
  private openTip(): void {
    const { fabao, selIndex, talismanType } = this.data;
    openPanel(Panel_FabaoTipUI, FabaoTipUI.getSelfFabaoTipData(fabao.itemId, talismanType === Kind_Wear, selIndex, fabao.id));
  }
}
