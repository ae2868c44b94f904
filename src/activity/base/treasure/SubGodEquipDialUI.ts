import { Activity_TreasureGodEquipDial } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import type { Group, Image, Label } from '../../../platform/ui/controls';
import type { DrawButton } from '../draw/DrawButton';
import { DialUI } from './DialUI';
import { GodEquipDialCfg } from './GodEquipDialCfg';
import { GodEquipDiscoutUtil } from './GodEquipDiscoutUtil';
import { TreasureMgr } from './TreasureMgr';

/** How far the prices rise to make room for the former ones below. */
const RAISED = -10;

/** The dial of the god equipment. Its prices are those of the moment at which it was opened. */
export class SubGodEquipDialUI extends DialUI {
  readonly pskinName = 'subGodEquipDialUISkin';
  declare goldBindImg: Image;
  /** The prices without the discount. */
  declare oldGrp: Group;
  declare oldGoldCostLabel1: Label;
  declare oldGoldCostLabel2: Label;
  declare discountLabel2: Label;
  declare discountLabel3: Label;
  readonly activityId = Activity_TreasureGodEquipDial;
  protected readonly cfg = GodEquipDialCfg.ins();
  private readonly isCheaper = GodEquipDiscoutUtil.isOpenDiscountActivity();
  private readonly oldOne = TreasureMgr.ins().getTreasureOneTimeCost();
  private readonly oldTen = TreasureMgr.ins().getTreasureTenTimesCost();
  private readonly goldCostOne = this.isCheaper ? GodEquipDiscoutUtil.getTreasureOneTimeCost() : this.oldOne;
  private readonly goldCostTen = this.isCheaper ? GodEquipDiscoutUtil.getTreasureTenTimesCost() : this.oldTen;
  protected readonly rulesKey = this.isCheaper ? 'god_equip_discount_desc' : 'godequip_dial_desc';

  protected override get voucherId(): number {
    return TreasureMgr.ins().getGodEquipVoucherId();
  }
  protected override get oneDraw(): DrawButton {
    return { ...super.oneDraw, price: this.goldCostOne };
  }
  protected override get tenDraw(): DrawButton {
    return { ...super.tenDraw, price: this.goldCostTen };
  }
  protected override get boundPrice(): number {
    return this.oldTen;
  }

  protected override initCommon(): void {
    super.initCommon();
    this.oldGrp.visible = this.isCheaper;
    this.oldGoldCostLabel1.text = String(this.oldOne);
    this.oldGoldCostLabel2.text = String(this.oldTen);
    this.goldBindImg.y = 0;
    this.goldCostImg1.y = this.goldCostImg2.y = this.isCheaper ? RAISED : 0;
    this.discountLabel2.text = this.discountLabel3.text = String(GodEquipDiscoutUtil.getDiscount());
  }
  protected override regDots(): void {
    this.regDot(Badge.GodEquipDialDraw, this.treasureGoldOneBtn);
  }
}
