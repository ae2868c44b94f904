/*
 * Lists the soul jades for one slot of a xiantong, with the jade that the slot holds now above
 * them as a summary. Both parts are read from the manager at each redraw, and the panel keeps no
 * copy. A jade worn by any xiantong is missing from the list, so one that is put on moves from the
 * list to the summary.
 */
import { ChooserUI } from '../../../common/growth/ChooserUI';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { sortBy } from '../../../common/lists/sortBy';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_BAG_onItemChange, NetMsg_XIANTONG_YuhunPutOn } from '../../../ids/netMessages';
import type { Group, Label } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { XiantongUtil } from '../XiantongUtil';
import { XiantongYuhunBagItem_IR, type YuhunChoice } from './XiantongYuhunBagItem_IR';
import { XiantongYuhunMgr } from './XiantongYuhunMgr';
import { showYuhunCell, yuhunFc, yuhunName } from './yuhunTexts';

/** The soul jades that fit one slot of a xiantong. */
export class XiantongYuhunBagUI extends ChooserUI<YuhunChoice, { xiantongId: number; type: number }> {
  readonly pskinName = 'xiantongYuhunBagUISkin';
  protected override readonly redrawsOn = [NetMsg_XIANTONG_YuhunPutOn, NetMsg_BAG_onItemChange];
  /** What the slot holds now. */
  declare yuhunGrp: Group;
  declare yuhunComp: ItemCell;
  declare nameLabel: Label;
  declare fcComp: FcCell;
  declare srcLabel: Label;
  protected readonly cell = { ir: XiantongYuhunBagItem_IR, irsn: 'miji_item02', columns: 5 };

  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.srcLabel, () => XiantongUtil.openYuhunSource(), false);
  }
  /** By quality, then by level. */
  protected things(): YuhunChoice[] {
    const yuhuns = XiantongYuhunMgr.ins().getYuhunsByType(this.data.type);
    // The key is negative to put the best first: quality 5 at level 3 gives -5003000 and comes
    // before quality 4 at level 20 with -4020000. Level cannot outweigh quality as long as it
    // stays below 1000.
    return sortBy(yuhuns, ({ quality, lv }) => -(quality * 1_000_000 + lv * 1000)).map((item) => ({ ...this.data, item }));
  }
  protected refreshWorn(): void {
    const mgr = XiantongYuhunMgr.ins();
    const uid = mgr.getYuhunWearingId(this.data.xiantongId, this.data.type);
    show(!!uid, this.yuhunGrp);
    // An id of 0 means an empty slot. The group is hidden by then, so its old texts can stay.
    if (!uid) return;
    showYuhunCell(this.yuhunComp, mgr.getItemId(uid));
    this.nameLabel.text = yuhunName(mgr.getItemId(uid), mgr.getYuhunLv(uid));
    UIUtil.setFcComp(this.fcComp, yuhunFc(mgr.getYuhunAttrs(uid)));
  }
}
