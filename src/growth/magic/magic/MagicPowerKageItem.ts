/*
 * Draws a kage in a list with its looks, capacity and dot, and opens the upgrade panel on a tap.
 * The tap is bound once, when the UI is complete, while `dataChanged` redraws the parts for the
 * kage in `data`.
 */
import { DotMgr } from '../../../app/dot/DotMgr';
import { bindTap } from '../../../boot/touch';
import { openPanel } from '../../../common/openPanel';
import { setFcComp } from '../../../common/uiFormat';
import { Panel_MagicPowerKageUpgradeUI } from '../../../ids/panels';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { calculateFcByAttrList } from '../../../role/fightingCapacity';
import { showKage } from './kageLooks';
import { MagicPowerMgr } from './MagicPowerMgr';

/** One kage; a tap leads to its points. */
export class MagicPowerKageItem extends ItemRenderer<number> {
  declare kageImg: Image;
  declare nameLabel: Label;
  declare fcComp: FcCell;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // `this.data` is read at the moment of the tap, so an item that has been given another kage
    // opens that one and not the first.
    bindTap(this, () => openPanel(Panel_MagicPowerKageUpgradeUI, { kageId: this.data }));
  }
  override dataChanged(): void {
    const mgr = MagicPowerMgr.ins();
    const kageId = this.data;
    showKage(kageId, this.kageImg, this.nameLabel);
    setFcComp(this.fcComp, calculateFcByAttrList(mgr.getKageAttrKvs(kageId)));
    // The dot is looked up only here; a later change of its state shows when `dataChanged` runs
    // again.
    this.dotImg.visible = DotMgr.ins().isDotActive(mgr.getKageDotType(kageId));
  }
}
