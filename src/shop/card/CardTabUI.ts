/*
 * Draws the page on which a card is bought and its daily gold is collected. A subclass supplies
 * the card and the rows; the page keeps no copy of the card's state and asks the card again on
 * each refresh. Setup binds the buttons and the list once, then messages lead to `refresh`, which
 * also restarts the countdown.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { show } from '../../common/item/cellParts';
import { toCountDownTimeStr_Long } from '../../common/timeTexts';
import { NetMsg_RECHARGE_MOLCardReward } from '../../ids/netMessages';
import { ArrayCollection, type Button, type Group, type Image, type ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { payRecharge } from '../pay';
import { RechargeCfg } from '../recharge/RechargeCfg';
import { canDrawGold, type Card } from './cards';

/** A kind of row: one of the card's privileges. */
export interface CardEntry {
  type: number;
}
interface CardRows {
  types: readonly number[];
  ir: new () => ItemRenderer<CardEntry>;
  irsn: string;
}

/** The page of a card: today's gold, what the card gives, and how to buy it. */
export abstract class CardTabUI extends PanelUILayer {
  declare drawBtn: Button;
  declare hasDrawImg: Image;
  declare buyBtn: Button;
  /** Yuan. */
  declare priceLabel?: Label;
  /** Buys more days while the card runs. */
  declare renewBtn?: Button;
  declare timeGrp?: Group;
  declare timeLabel?: Label;
  declare itemScroller?: Scroller;
  protected abstract readonly card: Card;
  private readonly rows = new ArrayCollection<CardEntry>();

  /**
   * Read at setup for the row class and skin, and again on each refresh for the types, so only the
   * types can change while the page is open. Undefined leaves the list unbound.
   */
  protected abstract cardRows(): CardRows | undefined;

  protected override initCommon(): void {
    this.bindTap(this.drawBtn, () => this.requestOnce(this.card.draw, undefined));
    this.bindTap(this.buyBtn, () => this.buy());
    this.bindTap(this.renewBtn, () => this.buy());
    const { ir, irsn } = this.cardRows() ?? {};
    if (this.itemScroller && ir && irsn) this.bindList(this.itemScroller, { dp: this.rows, ir, irsn, layout: new VerticalLayout({ gap: 6 }) });
  }
  protected override regDots(): void {
    this.regDot(this.card.dot, this.drawBtn);
  }
  protected override regNetMsgHdlrs(): void {
    for (const id of [this.card.push, NetMsg_RECHARGE_MOLCardReward]) this.addNetMsgHdlr(id, () => this.refresh());
  }

  protected override refresh(): void {
    const held = this.card.held();
    this.drawBtn.visible = canDrawGold(this.card);
    this.hasDrawImg.visible = held && this.card.drawn();
    this.buyBtn.visible = !held;
    if (this.renewBtn) this.renewBtn.visible = held;
    if (this.priceLabel) this.priceLabel.text = String(RechargeCfg.ins().getPrice(this.card.rechargeId));
    // The price stays as long as something can be bought: before the card is held, or afterwards
    // if the skin has a renew button.
    show(!held || !!this.renewBtn, this.priceLabel);
    this.rows.source = this.cardRows()?.types.map((type) => ({ type })) ?? [];
    if (this.timeLabel) this.refreshTime(this.timeLabel);
    if (this.timeGrp) this.timeGrp.visible = this.showsTime();
  }
  /**
   * When the time runs out, the redraw is put off with `after(0)`, because `refresh` starts a
   * countdown on this same label and should not do so inside the callback of the one that is
   * ending.
   */
  private refreshTime(label: Label): void {
    const redraw = (): void => this.refresh();
    this.countdown(
      label,
      () => this.card.end(),
      toCountDownTimeStr_Long,
      () => this.after(0, redraw),
    );
  }
  /**
   * Looks at the recorded end alone, not at the clock: 0 hides the group, while an end that has
   * passed still shows it.
   */
  protected showsTime(): boolean {
    return this.card.end() > 0;
  }

  protected buy(): void {
    payRecharge(this.card.rechargeId);
  }
}
