/*
 * Offers single and tenfold draws, each through a gold button and a ticket button of which at most
 * one is visible, plus a tenfold draw for bound gold. Taps are bound once in initCommon, while
 * refresh decides anew from the current prices and tickets which button of each pair shows. The
 * bound gold price is drawn at set-up and not touched by refresh.
 */
import { showDrawPrice } from '../../activity/base/draw/DrawButton';
import { TreaBaseUI } from '../../activity/base/draw/TreaBaseUI';
import { GlobalUtil } from '../../common/GlobalUtil';
import { BagMgr } from '../../common/item/BagMgr';
import { show } from '../../common/item/cellParts';
import { Activity_TreasureAwakeTreasure } from '../../ids/activities';
import { DrawCost_Gold, DrawCost_GoldBind } from '../../ids/drawCosts';
import type { Button, Image, Label } from '../../platform/ui/controls';

/** The wheel for awakened equipment, paid with gold, bound gold or tickets. */
export class AwakeTreasureUI extends TreaBaseUI {
  declare goldbindBtn: Button;
  declare goldbindLabel: Label;
  declare goldOneBtn: Button;
  declare goldTenBtn: Button;
  declare ticketOneBtn: Button;
  declare ticketTenBtn: Button;
  declare costOneImg: Image;
  declare costOneLabel: Label;
  declare costTenImg: Image;
  declare costTenLabel: Label;
  private readonly ticketId: number = GlobalUtil.ins().getValue('juexingxunbao_ticket_id');

  constructor() {
    super({ activityId: Activity_TreasureAwakeTreasure });
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.goldbindBtn, () => this.treasure(DrawCost_GoldBind, 10));
    showDrawPrice({ btn: this.goldbindBtn, label: this.goldbindLabel, count: 10, price: this.goldbindCost });
    // A price that is undefined or 0 hides the bound gold button altogether.
    show(!!this.goldbindCost, this.goldbindBtn);
    for (const [count, goldBtn, ticketBtn] of [
      [1, this.goldOneBtn, this.ticketOneBtn],
      [10, this.goldTenBtn, this.ticketTenBtn],
    ] as const) {
      this.bindTap(goldBtn, () => this.treasure(DrawCost_Gold, count));
      // The cost type stays gold on the ticket button too; the third argument tells whether
      // tickets cover the draw. It is worked out at the tap, not at binding: with 9 tickets the
      // single draw passes true and the tenfold one false.
      this.bindTap(ticketBtn, () => this.treasure(DrawCost_Gold, count, this.tickets >= count));
      this.addDotImg(ticketBtn);
      this.showDotImg(ticketBtn);
    }
  }
  private get tickets(): number {
    return BagMgr.ins().getItemCountByItemId(this.ticketId);
  }
  protected override refresh(): void {
    this.showPrice(1, this.goldCostOne, this.goldOneBtn, this.ticketOneBtn, this.costOneImg, this.costOneLabel);
    this.showPrice(10, this.goldCostTen, this.goldTenBtn, this.ticketTenBtn, this.costTenImg, this.costTenLabel);
  }
  /** Tickets go first: the server takes them for the same draw. */
  private showPrice(count: number, price: number | undefined, btn: Button, ticketBtn: Button, img: Image, label: Label): void {
    const byTicket = showDrawPrice({ btn, img, label, count, price, ticket: [this.ticketId, count] });
    // Without a ticket payment and without a price both buttons of the pair stay hidden.
    show(!byTicket && !!price, btn);
    show(byTicket, ticketBtn);
  }
}
