/*
 * Adds to the plain device row a dot for a gain in capacity, and a button that asks to put the
 * device on. The part isn't passed in: it follows from the item behind the device's id.
 */
import { show } from '../../../common/item/cellParts';
import { NetMsg_MAGICDEVICE_PutOnMagicEquip } from '../../../ids/netMessages';
import type { Image } from '../../../platform/ui/controls';
import { DeviceRow } from './DeviceRow';
import { MagicDeviceCfg } from './MagicDeviceCfg';
import { MagicDeviceMgr } from './MagicDeviceMgr';

/** A device that its part could wear; it is marked if that part would gain by it. */
export class MagicDeviceEquipListItem_IR extends DeviceRow {
  declare dotImg: Image;

  private get part(): number {
    return MagicDeviceCfg.ins().getPartByItemId(MagicDeviceMgr.ins().getItemIdById(this.data));
  }
  override dataChanged(): void {
    super.dataChanged();
    const mgr = MagicDeviceMgr.ins();
    const worn = mgr.getLibsByPart(this.part);
    // An empty part gains by any device. Otherwise the capacity must be strictly higher: 500
    // against a worn 500 shows no dot.
    show(!worn || mgr.getTotalFcByBagId(this.data) > mgr.getTotalFcByBagId(worn.id), this.dotImg);
  }
  protected choose(): void {
    this.requestOnce(NetMsg_MAGICDEVICE_PutOnMagicEquip, { index: this.part, id: this.data });
  }
}
