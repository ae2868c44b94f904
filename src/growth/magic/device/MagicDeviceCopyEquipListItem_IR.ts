import { SN } from '../../../boot/SN';
import { LocalMsg_MD_TRANSFER_CHECK_COPYEQUIP } from '../../../ids/localMessages';
import { DeviceRow } from './DeviceRow';

/** A device that could give away its enchantments. */
export class MagicDeviceCopyEquipListItem_IR extends DeviceRow {
  protected choose(): void {
    SN.DLM(LocalMsg_MD_TRANSFER_CHECK_COPYEQUIP, { id: this.data });
  }
}
