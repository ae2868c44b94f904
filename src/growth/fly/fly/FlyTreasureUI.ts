/*
 * Adds two gold buttons, for one draw and for ten, to the common wheel panel. Both go through the
 * same loop, which binds the tap, shows the price and hides a button without one; the draw itself
 * is left to the base class.
 */
import { ActivityMgr } from '../../../activity/base/ActivityMgr';
import { showDrawPrice } from '../../../activity/base/draw/DrawButton';
import { TreaBaseUI } from '../../../activity/base/draw/TreaBaseUI';
import { DrawCost_Gold } from '../../../ids/drawCosts';
import type { Button, Label } from '../../../platform/ui/controls';

/** The prize wheel for equipment of the ascension, paid with gold. */
export class FlyTreasureUI extends TreaBaseUI {
  declare treasureGoldOneBtn: Button;
  declare treasureGoldTenBtn: Button;
  declare goldCostLabel1: Label;
  declare goldCostLabel2: Label;

  constructor() {
    // The id is looked up when the panel is constructed, so an instance stays with that activity.
    super({ activityId: ActivityMgr.ins().getFlyTreasureId() });
  }
  protected override initCommon(): void {
    super.initCommon();
    for (const [btn, label, count, price] of [
      [this.treasureGoldOneBtn, this.goldCostLabel1, 1, this.goldCostOne],
      [this.treasureGoldTenBtn, this.goldCostLabel2, 10, this.goldCostTen],
    ] as const) {
      this.bindTap(btn, () => this.treasure(DrawCost_Gold, count));
      showDrawPrice({ btn, label, count, price });
      // An undefined price and a price of 0 both hide the button.
      btn.visible = !!price;
    }
  }
}
