import { ActivityMgr } from '../../../activity/base/ActivityMgr';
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
    super({ activityId: ActivityMgr.ins().getFlyTreasureId() });
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.treasureGoldOneBtn, () => this.treasure(DrawCost_Gold, 1));
    this.bindTap(this.treasureGoldTenBtn, () => this.treasure(DrawCost_Gold, 10));
    this.goldCostLabel1.text = String(this.goldCostOne);
    this.goldCostLabel2.text = String(this.goldCostTen);
  }
}
