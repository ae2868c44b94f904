/*
 * Adds prices, buttons and payment to the common wheel. Subclasses supply the prize table, the
 * rules text and the voucher. The getters oneDraw and tenDraw describe a button with its labels,
 * price and ticket, and both the taps and the price display work from them. A tap goes through
 * draw() to payDraw, which gets the turn of the wheel as a callback, and changes in the bag lead
 * to a redraw of the prices.
 */
import { openPanel } from '../../../common/openPanel';
import { AttrType_GoldBind } from '../../../ids/attrTypes';
import { DrawCost_Gold, DrawCost_GoldBind } from '../../../ids/drawCosts';
import { NetMsg_BAG_onItemChange } from '../../../ids/netMessages';
import { Panel_SysDescUI } from '../../../ids/panels';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { type DrawButton, payDraw, showDrawPrice } from '../draw/DrawButton';
import { type Place, WheelBaseUI } from '../draw/WheelBaseUI';
import type { PlateCfg } from './PlateCfg';
import { TreasureMgr } from './TreasureMgr';

/** A wheel that is always there: one or ten draws for gold or vouchers, ten for bound gold. */
export abstract class ResidentWheelUI extends WheelBaseUI {
  declare treasureGoldBindBtn?: Button;
  declare treasureGoldOneBtn: Button;
  declare treasureGoldTenBtn: Button;
  declare goldBindCostLabel?: Label;
  declare goldCostImg1: Image;
  declare goldCostLabel1: Label;
  declare goldCostImg2: Image;
  declare goldCostLabel2: Label;

  /**
   * A subclass that sets these as fields has them only once the constructors above it have
   * finished, so no constructor here may read them.
   */
  protected abstract readonly cfg: PlateCfg;
  protected abstract readonly rulesKey: string;
  /** The item that pays for one draw. */
  protected abstract get voucherId(): number;
  /** The prices do not speak of vouchers, which pay all the same. */
  protected get hidesVouchers(): boolean {
    return false;
  }
  protected override get places(): readonly Place[] {
    // The activity id decides the table: the one named in the cfg's wonderful part gets that
    // activity's prizes, any other the everyday ones.
    return this.cfg.getPlaces(this.activityId);
  }
  protected override get asksFirst(): boolean {
    return false;
  }
  protected override openRules(): void {
    openPanel(Panel_SysDescUI, { key: this.rulesKey });
  }

  /**
   * Built anew at each reading, so a tap pays the price of that moment, not the one last drawn.
   */
  protected get oneDraw(): DrawButton {
    return {
      btn: this.treasureGoldOneBtn,
      img: this.goldCostImg1,
      label: this.goldCostLabel1,
      count: 1,
      price: TreasureMgr.ins().getTreasureOneTimeCost(),
      ticket: [this.voucherId, 1],
    };
  }
  protected get tenDraw(): DrawButton {
    return {
      btn: this.treasureGoldTenBtn,
      img: this.goldCostImg2,
      label: this.goldCostLabel2,
      count: 10,
      price: TreasureMgr.ins().getTreasureTenTimesCost(),
      ticket: [this.voucherId, 10],
    };
  }
  /** The price on the label of ten draws for bound gold. */
  protected get boundPrice(): number {
    return TreasureMgr.ins().getTreasureTenTimesCost();
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.treasureGoldOneBtn, () => this.draw(this.oneDraw));
    this.bindTap(this.treasureGoldTenBtn, () => this.draw(this.tenDraw));
    // The ticket is taken off so that no voucher is spent in place of bound gold. The currency is
    // what makes draw() choose DrawCost_GoldBind.
    this.bindTap(this.treasureGoldBindBtn, () => this.draw({ ...withoutTicket(this.tenDraw), currency: AttrType_GoldBind }));
    this.addDotImg(this.treasureGoldTenBtn);
  }
  protected draw(button: DrawButton): void {
    const costType = button.currency === AttrType_GoldBind ? DrawCost_GoldBind : DrawCost_Gold;
    // While the wheel is locked a tap does nothing, so no second draw is paid for.
    if (!this.treasureLock) payDraw(button, () => this.turn(costType, button.count));
  }
  protected override refresh(): void {
    this.refreshDetail();
  }
  protected refreshDetail(): void {
    // Only the display loses its tickets here; the taps in initCommon read the getters directly
    // and keep them.
    const shown = this.hidesVouchers ? withoutTicket : (button: DrawButton): DrawButton => button;
    showDrawPrice(shown(this.oneDraw));
    // The dot follows the price as displayed, so where vouchers are hidden they do not count for
    // it either.
    this.switchDotImg(this.treasureGoldTenBtn, showDrawPrice(shown(this.tenDraw)));
    if (this.goldBindCostLabel) this.goldBindCostLabel.text = String(this.boundPrice);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    // Vouchers are items in the bag, so any change there can alter the prices and the dot.
    this.addNetMsgHdlr(NetMsg_BAG_onItemChange, () => this.playback.redraw());
  }
}
/**
 * Returns a copy with item 0 and count 0 as its ticket; the button passed in stays as it was.
 */
const withoutTicket = (button: DrawButton): DrawButton => ({ ...button, ticket: [0, 0] });
