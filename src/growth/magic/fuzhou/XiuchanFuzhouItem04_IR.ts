/*
 * Draws one talisman with its lock, and lets the player open its tip or flip the lock. Each new
 * entry passes through `dataChanged`, which keeps the id, draws the picture and then reads the
 * lock from the bag manager. A tap on the lock sends the opposite state, and only the reply draws
 * the lock again.
 */
import { PanelRow } from '../../../app/PanelRow';
import { Lock_Off, Lock_On } from '../../../common/growth/locks';
import type { BagItem } from '../../../common/item/records';
import { openPanel } from '../../../common/openPanel';
import { NetMsg_XIUCHAN_FuzhouUnlock } from '../../../ids/netMessages';
import { Panel_XiuchanFuzhouTipUI } from '../../../ids/panels';
import type { Image, Label } from '../../../platform/ui/controls';
import { XiuchanUtil } from '../xiuchan/XiuchanUtil';
import { XiuchanFuzhouBagMgr } from './XiuchanFuzhouBagMgr';

/** A talisman of the bag that the player can keep from being taken apart. */
export class XiuchanFuzhouItem04_IR<Data extends { item: BagItem } = { item: BagItem }> extends PanelRow<Data> {
  declare iconImg: Image;
  declare baseImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare blockImg: Image;
  /**
   * Copied from the entry by `dataChanged`. The tap handlers read it when the tap comes, so a row
   * that is given another entry acts on the new talisman.
   */
  private id = 0;
  /** Whether the talisman is locked now: `Lock_On` or `Lock_Off`. */
  private blockType = Lock_Off;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.iconImg.aett(() => openPanel(Panel_XiuchanFuzhouTipUI, { id: this.id }));
    this.bindTap(this.blockImg, () => this.switchLock());
  }
  override dataChanged(): void {
    const { id, itemId } = this.data.item;
    // Must come before `showLock`, which looks the lock up by this id.
    this.id = id;
    XiuchanUtil.initFuzhouItem(this, itemId);
    this.showLock();
  }
  private showLock(): void {
    this.blockType = XiuchanFuzhouBagMgr.ins().isInLockIds(this.id) ? Lock_On : Lock_Off;
    this.blockImg.source = this.blockType === Lock_On ? '15suoding' : '15weisuoding';
  }
  private switchLock(): void {
    const type = this.blockType === Lock_On ? Lock_Off : Lock_On;
    // The reply handler asks the bag manager again instead of taking over `type`, so the picture
    // follows the stored lock and not the wish.
    this.requestOnce(NetMsg_XIUCHAN_FuzhouUnlock, { type, id: this.id }, () => this.showLock());
  }
}
