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

/** The dial of the god equipment, whose draws cost less while an activity lowers them. */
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
  /** The price of ten draws that the label shows. */
  private shownTen: number | undefined;

  protected get rulesKey(): string {
    return GodEquipDiscoutUtil.isOpenDiscountActivity() ? 'god_equip_discount_desc' : 'godequip_dial_desc';
  }
  protected override get voucherId(): number {
    return TreasureMgr.ins().getGodEquipVoucherId();
  }
  protected override get oneDraw(): DrawButton {
    const { price, ...draw } = super.oneDraw;
    return { ...draw, price: GodEquipDiscoutUtil.isOpenDiscountActivity() ? GodEquipDiscoutUtil.getTreasureOneTimeCost() : price };
  }
  protected override get tenDraw(): DrawButton {
    const { price, ...draw } = super.tenDraw;
    return { ...draw, price: GodEquipDiscoutUtil.isOpenDiscountActivity() ? GodEquipDiscoutUtil.getTreasureTenTimesCost() : price };
  }

  protected override initCommon(): void {
    super.initCommon();
    this.goldBindImg.y = 0;
    this.poll(1, () => this.isOutdated && this.playback.redraw());
  }
  /** A discount has begun or ended since the prices were drawn. */
  private get isOutdated(): boolean {
    return this.tenDraw.price !== this.shownTen;
  }
  /** Draws. If the price has changed at that moment, the player reads the new one first. */
  protected override draw(button: DrawButton): void {
    if (this.isOutdated && !this.treasureLock) this.refresh();
    else super.draw(button);
  }
  protected override refreshDetail(): void {
    super.refreshDetail();
    this.shownTen = this.tenDraw.price;
    const isCheaper = GodEquipDiscoutUtil.isOpenDiscountActivity();
    this.oldGrp.visible = isCheaper;
    this.oldGoldCostLabel1.text = String(TreasureMgr.ins().getTreasureOneTimeCost());
    this.oldGoldCostLabel2.text = String(TreasureMgr.ins().getTreasureTenTimesCost());
    this.goldCostImg1.y = this.goldCostImg2.y = isCheaper ? RAISED : 0;
    this.discountLabel2.text = this.discountLabel3.text = String(GodEquipDiscoutUtil.getDiscount());
  }
  protected override regDots(): void {
    this.regDot(Badge.GodEquipDialDraw, this.treasureGoldOneBtn);
  }
}
