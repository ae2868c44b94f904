/*
 * Shows a spare device with a lock picture that a tap switches. The manager owns the lock state;
 * `isLock` is a copy, renewed when the row gets data and in the callback of the lock request. A
 * tap asks for the opposite of that copy.
 */
import { PanelRow } from '../../../app/PanelRow';
import { Lock_Off, Lock_On } from '../../../common/growth/locks';
import type { ItemCell } from '../../../common/item/ItemCell';
import { NetMsg_MAGICDEVICE_LockMagicEquip } from '../../../ids/netMessages';
import type { Image, Label } from '../../../platform/ui/controls';
import { openDeviceTip, showDeviceCell, showDeviceName } from './deviceCells';
import { MagicDeviceMgr } from './MagicDeviceMgr';

/** A spare device by its id; the player can lock it, so that it is not taken apart. */
export class MagicDeviceResolveItem_IR extends PanelRow<number> {
  declare equipComp: ItemCell;
  /**
   * Optional, so a skin without this label simply shows no name.
   */
  declare nameLabel?: Label;
  declare lockImg: Image;
  isLock = false;

  protected override onUIComplete(): void {
    this.bindTap(this.equipComp.iconImg, () => openDeviceTip(this.data));
    this.bindTap(this.lockImg, () => this.toggle());
  }
  override dataChanged(): void {
    showDeviceCell(this.equipComp, this.data);
    if (this.nameLabel) showDeviceName(this.nameLabel, this.data);
    this.refreshLock();
  }
  private refreshLock(): void {
    this.isLock = MagicDeviceMgr.ins().getEquipIsLock(this.data);
    this.lockImg.source = this.isLock ? '15suoding' : '15weisuoding';
  }
  private toggle(): void {
    // The picture doesn't change at the tap itself. The callback reads the lock back from the
    // manager, which `updateLocks` changes by the reply, so the row shows the stored state and not
    // the wish.
    this.requestOnce(NetMsg_MAGICDEVICE_LockMagicEquip, { type: this.isLock ? Lock_Off : Lock_On, id: this.data }, () => this.refreshLock());
  }
}
