/*
 * Lists the spare pieces, shows how many upgrade items the bag holds and links to two places named
 * by skip ids. `initCommon` binds the list to one collection, and `refresh` reads the count and
 * the pieces anew and refills that collection. The rows send the requests themselves; this panel
 * follows through the messages in `redrawsOn`.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { NetMsg_BAG_onItemChange, NetMsg_EQUIPMENT_onEquipmentDelete, NetMsg_GODEQUIP_onGodEquipRecover } from '../../../ids/netMessages';
import { Skip_GodEquipFenjieSrc, Skip_GodTreasure } from '../../../ids/skips';
import { ArrayCollection, type Label, type Scroller } from '../../../platform/ui/controls';
import type { Equipment } from '../../../role/equip/EquipmentBag';
import { GodEquipFenjieItem_IR } from './GodEquipFenjieItem_IR';
import { GodEquipMgr } from './GodEquipMgr';
import { GodEquipUtil } from './GodEquipUtil';

/** Takes pieces of god equipment apart that nobody wears. */
export class GodEquipFenjieUI extends PanelUILayer {
  readonly pskinName = 'godEquipFenjieUISkin';
  /**
   * Both halves of the panel depend on these: a deleted piece changes the list, and a change of
   * the bag's items changes the count.
   */
  protected override readonly redrawsOn = [NetMsg_GODEQUIP_onGodEquipRecover, NetMsg_EQUIPMENT_onEquipmentDelete, NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  /** Upgrade items in the bag. */
  declare countLabel: Label;
  declare itemScroller: Scroller;
  /** There is nothing to take apart. */
  declare noneLabel?: Label;
  declare srcLabel1: Label;
  declare srcLabel2: Label;
  /**
   * The list is bound to this object once, so it must be refilled and not exchanged; the list
   * would otherwise stay with the old one.
   */
  private readonly pieces = new ArrayCollection<Equipment>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.itemScroller, { dp: this.pieces, ir: GodEquipFenjieItem_IR, irsn: 'godequip_fenjieitem' });
    this.bindLink(this.srcLabel1, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_GodTreasure), false);
    this.bindLink(this.srcLabel2, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_GodEquipFenjieSrc), false);
  }
  protected override refresh(): void {
    // The item id is a global value looked up through the manager, so it is not fixed here.
    this.countLabel.text = String(BagMgr.ins().getItemCountByItemId(GodEquipMgr.ins().getUpgradeItemId()));
    this.pieces.replaceAll(GodEquipUtil.getSpares());
    // This has to follow the refill, or the hint would go by the pieces of the last drawing.
    show(!this.pieces.length, this.noneLabel);
  }
}
