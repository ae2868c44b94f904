/*
 * Turns taps on the buttons of a wheel into draws and shows on each button what its draws cost.
 * The gold buttons pass through one list of records, from which taps, prices and dots are all
 * served; the button for bound gold stands apart, as no ticket pays for it. Taps end in the
 * inherited `treasure`, while a change in the bag asks `playback` for a redraw.
 */
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { AttrType_GoldBind } from '../../../ids/attrTypes';
import { DrawCost_Gold, DrawCost_GoldBind } from '../../../ids/drawCosts';
import { NetMsg_BAG_onItemChange } from '../../../ids/netMessages';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { type DrawButton, hasTickets, showDrawPrice } from './DrawButton';
import { TreaBaseUI } from './TreaBaseUI';

/** A wheel with one or ten draws for gold, ten for bound gold, and perhaps an item that pays for them. A button without a price is not there. */
export class WheelUI extends TreaBaseUI {
  declare timeTickLabel?: Label;
  declare goldbindBtn?: Button;
  declare goldbindImg?: Image;
  declare goldbindLabel?: Label;
  declare goldOneBtn?: Button;
  declare costOneImg?: Image;
  declare costOneLabel?: Label;
  declare goldTenBtn?: Button;
  declare costTenImg?: Image;
  declare costTenLabel?: Label;

  /** The item that pays for one draw; 0 for none. */
  protected ticketId(): number {
    return 0;
  }
  /**
   * Built anew at each read, so `refresh` sees the prices and the ticket of the moment.
   */
  private get goldDraws(): DrawButton[] {
    // A skin without the button yields an empty list, so the loops below need no check. One ticket
    // pays for one draw: ten draws need ten.
    const way = (btn: Button | undefined, img: Image | undefined, label: Label | undefined, count: number, price?: number): DrawButton[] =>
      btn ? [{ btn, img, label, count, price, ticket: [this.ticketId(), count] }] : [];
    return [
      ...way(this.goldOneBtn, this.costOneImg, this.costOneLabel, 1, this.goldCostOne),
      ...way(this.goldTenBtn, this.costTenImg, this.costTenLabel, 10, this.goldCostTen),
    ];
  }

  protected override initCommon(): void {
    super.initCommon();
    for (const draw of this.goldDraws) {
      this.bindTap(draw.btn, () => this.treasure(DrawCost_Gold, draw.count, hasTickets(draw)));
      this.addDotImg(draw.btn);
    }
    this.bindTap(this.goldbindBtn, () => this.treasure(DrawCost_GoldBind, 10));
    this.countdown(
      this.timeTickLabel,
      () => this.activity.endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  protected override refresh(): void {
    for (const draw of this.goldDraws) {
      // Tickets keep a button in place even where gold has no price for it.
      draw.btn.visible = !!draw.price || hasTickets(draw);
      this.switchDotImg(draw.btn, showDrawPrice(draw));
    }
    if (!this.goldbindBtn) return;
    const bound = { btn: this.goldbindBtn, img: this.goldbindImg, label: this.goldbindLabel, count: 10, currency: AttrType_GoldBind } as const;
    showDrawPrice({ ...bound, price: this.goldbindCost });
    this.goldbindBtn.visible = !!this.goldbindCost;
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    // Tickets are items, so a change in the bag can change a price or a dot.
    this.addNetMsgHdlr(NetMsg_BAG_onItemChange, () => this.playback.redraw());
  }
}
