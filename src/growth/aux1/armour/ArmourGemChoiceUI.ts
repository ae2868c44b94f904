/*
 * Offers the free gems that gemsFor finds for the site the panel was opened with. Each row gets
 * the site together with the gem's stack, so the row itself can send the request to set it. The
 * list is built anew whenever the bag changes, and the panel closes once the message for setting a
 * gem comes in.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import type { BagItem } from '../../../common/item/records';
import { sortBy } from '../../../common/lists/sortBy';
import { NetMsg_ARMOUR_ArmourGemEquip, NetMsg_BAG_onItemChange } from '../../../ids/netMessages';
import { ArrayCollection, type Label, type Scroller } from '../../../platform/ui/controls';
import { ArmourGemItem_IR } from './ArmourGemItem_IR';
import type { GemSite } from './ArmourMsgHdlr';
import { gemsFor } from './gemSites';
import { gemFc } from './gemViews';

/** The free gems for one site of armour, the best first. */
export class ArmourGemChoiceUI extends PanelUILayer<GemSite> {
  readonly pskinName = 'armourGemChoiceUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare gemScroller: Scroller;
  declare noneLabel: Label;
  private readonly rows = new ArrayCollection<GemSite & { item: BagItem }>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.gemScroller, { dp: this.rows, ir: ArmourGemItem_IR, irsn: 'armour_gem_item01' });
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_ARMOUR_ArmourGemEquip, () => this.close());
  }
  protected override refresh(): void {
    // The minus sign turns the order round, so a gem worth 300 stands before one worth 200.
    this.rows.source = sortBy(gemsFor(this.data), ({ itemId }) => -gemFc(itemId)).map((item) => ({ ...this.data, item }));
    this.noneLabel.visible = !this.rows.source.length;
  }
}
