/*
 * Lists the spare devices of one part in a single column, so that one can be picked as the giver
 * of enchantments. The row doesn't call this window: it sends a local message with the id, and the
 * window closes on hearing it, whichever device was picked.
 */
import { ChooserUI } from '../../../common/growth/ChooserUI';
import { LocalMsg_MD_TRANSFER_CHECK_COPYEQUIP } from '../../../ids/localMessages';
import { sparesOf } from './deviceCells';
import { MagicDeviceCopyEquipListItem_IR } from './MagicDeviceCopyEquipListItem_IR';

/** Chooses the device whose enchantments a worn one takes over. */
export class MagicDeviceCopyEquipListUI extends ChooserUI<number, { partId: number }> {
  readonly pskinName = 'magicDeviceCopyEquipListUISkin';
  protected readonly cell = { ir: MagicDeviceCopyEquipListItem_IR, irsn: 'magicDeviceCopyEquipList_item', columns: 1 };

  protected override initCommon(): void {
    super.initCommon();
    this.itemScroller.scrollPolicyH = 'off';
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_MD_TRANSFER_CHECK_COPYEQUIP, () => this.close());
  }
  protected things(): number[] {
    return sparesOf(this.data.partId);
  }
  /**
   * Left empty because the window has no view of the worn device to redraw.
   */
  protected refreshWorn(): void {}
}
