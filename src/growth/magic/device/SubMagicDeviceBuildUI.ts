/*
 * Makes a device from two materials and shows the latest one made. A tap on the button has the
 * price checked by settle and then sends the request without a reply callback; the panel is
 * redrawn by the messages in its two lists. A full redraw reads the last device and the count from
 * MagicDeviceMgr, while a change in the bag renews only the amounts of the materials.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { showHeld } from '../../../common/growth/showHeld';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import { LocalMsg_MAGICDEVICE_MakeEquip } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import type { Button, Group, Label, Parts } from '../../../platform/ui/controls';
import { type DeviceParts, openDeviceTip, showDevice } from './deviceCells';
import { buildPrice, settle } from './lines';
import { MagicDeviceMgr } from './MagicDeviceMgr';

/** Makes one device of both materials. */
const Make_One = 1;

/** Makes a device, and shows the last one made. */
export class SubMagicDeviceBuildUI extends PanelUILayer implements DeviceParts {
  readonly pskinName = 'subMagicDeviceBuildUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_MAGICDEVICE_onMagicEquipInfoNty];
  protected override readonly redrawsOnLocal = [LocalMsg_MAGICDEVICE_MakeEquip];
  declare madeGrp: Group;
  declare equipComp: ItemCell;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare attrLenLabel: Label;
  /** Stands in place of the device that is to be made. */
  declare noneLabel: Label;
  /** How many devices the role has made so far. */
  declare countLabel: Label;
  declare costCompList: Parts<ItemCell, 2>;
  declare costLabelList: Parts<Label, 2>;
  declare makeBtn: Button;

  protected override initCommon(): void {
    const mgr = MagicDeviceMgr.ins();
    // getMade is asked at the tap and not while binding, so the tip belongs to the latest device
    // even after more were made.
    this.bindTap(this.equipComp.iconImg, () => openDeviceTip(mgr.getMade().id, !mgr.isWorn(mgr.getMade().id)));
    this.bindTap(this.makeBtn, () => this.make());
    // Icons and tips are set once, from the price as it stands now, whereas refreshCost reads the
    // price again each time. buildPrice must have an entry for both cells, or the destructuring
    // throws.
    this.costCompList.forEach((cell, i) => {
      const [itemId] = buildPrice()[i];
      UIUtil.initBagItem2ById(cell, itemId);
      this.bindTap(cell.iconImg, () => UIUtil.loadCommonItemTip(itemId), false);
    });
  }
  protected override regDots(): void {
    this.regDot(Badge.MagicDeviceMake, this.makeBtn);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, () => this.refreshCost());
  }

  protected override refresh(): void {
    const { count, id } = MagicDeviceMgr.ins().getMade();
    // The last device may be gone by now, so its id counts only while the manager still finds it.
    // The count is shown either way.
    const isThere = !!MagicDeviceMgr.ins().getItemById(id);
    show(isThere, this.madeGrp);
    show(!isThere, this.noneLabel);
    if (isThere) showDevice(this, id);
    this.countLabel.text = String(count);
    this.refreshCost();
  }
  private refreshCost(): void {
    const labels = this.costLabelList;
    buildPrice().forEach(([itemId, need], i) => showHeld(labels[i], BagMgr.ins().getItemCountByItemId(itemId), need));
  }
  private make(): void {
    // If settle doesn't accept the price, nothing is sent.
    if (settle(buildPrice())) this.requestOnce(Net.NetMsg_MAGICDEVICE_MakeMagicEquip, { makeType: Make_One });
  }
}
