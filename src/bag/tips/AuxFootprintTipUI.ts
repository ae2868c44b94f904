/*
 * Fills a tip for an item that unlocks footprints, on top of what the inherited preview draws. The
 * panel is opened with a skin number and not an item number, so itemId first finds the item, and
 * initCommon hands it to the shared tip helpers. The name and icon go in before the description,
 * whose helper also stretches the frame.
 */
import { FootprintPreviewUI } from '../../growth/aux1/FootprintPreviewUI';
import { AuxType_footprint } from '../../ids/auxTypes';
import type { Group, Image, Label } from '../../platform/ui/controls';
import { SkinMgr } from '../../role/skin/SkinMgr';
import { BagCfg } from '../../common/item/BagCfg';
import type { ItemCell } from '../../common/item/ItemCell';
import { describeItemInTip, showItemInTip } from './tipParts';

/** An item that gives footprints, and the role leaving them. */
export class AuxFootprintTipUI extends FootprintPreviewUI {
  declare closeBtn: never;
  declare frmImg: Image;
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare countGrp: Group;
  declare descLabel: Label;
  declare lineImg: Image;
  declare descLabel2: Label;
  declare descLabel3: Label;

  protected override getPskinName(): string {
    return 'auxFootprintTipUISkin';
  }
  /** Some items have the number of their skin; else that number is another item's, or nobody's. */
  private get itemId(): number {
    const { skinId } = this.data;
    // The number counts as an item only if the item table lists it as footprints. Skin 1, for
    // example, is also the number of an unrelated item, so the skin table has to name the right
    // one.
    const isItem = BagCfg.ins().getAuxActItemFirstType(skinId) === AuxType_footprint;
    return isItem ? skinId : SkinMgr.ins().getCfg(AuxType_footprint).getSkinItemId(skinId);
  }

  protected override initCommon(): void {
    this.closesOnTap(this);
    this.initMc();
    this.countGrp.visible = false;
    showItemInTip(this, this.itemId);
    describeItemInTip(this, this.itemId);
  }
}
