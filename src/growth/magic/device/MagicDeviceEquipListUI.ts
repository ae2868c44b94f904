/*
 * Pairs a view of the worn device with a one-column list of the spare ones for the same part. The
 * part comes with the opening data, and the worn id is looked up in the manager at each use
 * instead of being stored, so it follows an exchange.
 */
import { ChooserUI } from '../../../common/growth/ChooserUI';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { NetMsg_MD_PutOnMagicEquip } from '../../../ids/netMessages';
import type { Group, Label } from '../../../platform/ui/controls';
import { type DeviceParts, openDeviceTip, showDevice, sparesOf } from './deviceCells';
import { MagicDeviceEquipListItem_IR } from './MagicDeviceEquipListItem_IR';
import { MagicDeviceMgr } from './MagicDeviceMgr';

/** What a part wears, and what it could wear instead. */
export class MagicDeviceEquipListUI extends ChooserUI<number, { partId: number }> implements DeviceParts {
  readonly pskinName = 'magicDeviceEquipListUISkin';
  /**
   * This is the message that `MagicDeviceMsgHdlr` sends in the `after` step of the request, not
   * the similarly named request itself.
   */
  protected override readonly redrawsOn = [NetMsg_MD_PutOnMagicEquip];
  declare equipGrp: Group;
  declare equipComp: ItemCell;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare attrLenLabel: Label;
  protected readonly cell = { ir: MagicDeviceEquipListItem_IR, irsn: 'magicDeviceEquipList_item', columns: 1 };

  private get wornId(): number {
    // An empty part gives 0, which `refreshWorn` takes as nothing to show.
    return MagicDeviceMgr.ins().getLibsByPart(this.data.partId)?.id ?? 0;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.itemScroller.scrollPolicyH = 'off';
    // The id is read at the tap and not when the tap is bound, so the tip tells of the device worn
    // at that moment.
    this.bindTap(this.equipComp.iconImg, () => openDeviceTip(this.wornId));
  }
  protected things(): number[] {
    return sparesOf(this.data.partId);
  }
  protected refreshWorn(): void {
    show(!!this.wornId, this.equipGrp);
    // An empty part skips the filling, as its group is hidden anyway.
    if (this.wornId) showDevice(this, this.wornId);
  }
}
