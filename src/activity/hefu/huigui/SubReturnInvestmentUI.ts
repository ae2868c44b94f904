/*
 * Sells an investment once and lists the rewards that it brings, reusing the login page's list
 * with another `line` and another push. A tap leads through `sellWhile` to `investment`, which
 * describes the sale, and from there to `buy`, which sends the request. Whether the player has
 * invested is known from two sources, the answer to that request and the buy time in
 * HuiguiActivityMgr. `refresh` joins them in `bought` and sets button, price and touch by it.
 */
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { setGrey } from '../../../common/uiTouch';
import { NetMsg_HUIGUIACTIVITY_BuyHuiguiInvestmentReq, NetMsg_HUIGUIACTIVITY_onHuiguiInvestmentNty } from '../../../ids/netMessages';
import type { Button, Group, Label } from '../../../platform/ui/controls';
import { type Sale, sellWhile } from '../../../shop/pay';
import { HuiguiActivityMgr } from './HuiguiActivityMgr';
import { returnInvestment } from './huiguiLines';
import { ReturnInvestmentCfg } from './ReturnInvestmentCfg';
import { HuiguiRewardRow_IR, SubHuiguiLoginRewardUI } from './SubHuiguiLoginRewardUI';

/** The row of the table that has the price. */
const PRICE = 1;

export class ReturnInvestmentItem_IR extends HuiguiRewardRow_IR {}

/** Gold that the player invests once comes back as rewards, day by day. */
export class SubReturnInvestmentUI extends SubHuiguiLoginRewardUI {
  declare returnInvestmentGrp: Group;
  declare returnInvestmentBtn: Button;
  /** The price; hidden once the player has invested. */
  declare costGrp?: Group;
  declare costLabel?: Label;
  protected override readonly line = returnInvestment;
  protected override readonly redrawsOn = [NetMsg_HUIGUIACTIVITY_onHuiguiInvestmentNty];
  /** Bought here; the push with the day of it may still be on its way. */
  private bought = false;

  protected override getSkinName(): string {
    return 'subReturnInvestmentUISkin';
  }
  protected override getItemIR(): new () => ReturnInvestmentItem_IR {
    return ReturnInvestmentItem_IR;
  }
  protected override initCommon(): void {
    super.initCommon();
    // The sale is passed as a function, so price and `bought` are read when it is asked for and
    // not when the page is set up.
    this.bindTap(this.returnInvestmentGrp, () => sellWhile(this, () => this.investment()));
  }
  protected override refresh(): void {
    super.refresh();
    // `||=` only ever turns the flag on. After a purchase a refresh may still find a buy time of
    // 0, and a plain assignment would offer the investment again until the push arrives.
    this.bought ||= HuiguiActivityMgr.ins().getReturnInvestmentBuytime() !== 0;
    setGrey(this.returnInvestmentBtn, this.bought);
    // Only the bought state sets a label; before that the button keeps the one it has.
    if (this.bought) this.returnInvestmentBtn.label = SN.GS('已投资');
    show(!this.bought, this.costGrp);
    if (this.costLabel) this.costLabel.text = String(this.cost ?? '');
    // The tap is bound to the group, so greying the button isn't enough: the group and its
    // children must stop taking touches as well.
    this.returnInvestmentGrp.touchEnabled = this.returnInvestmentGrp.touchChildren = !this.bought;
  }
  private get cost(): number | undefined {
    return ReturnInvestmentCfg.ins().getCost(PRICE);
  }
  private investment(): Sale | void {
    // Returning nothing means there is no sale to offer, even if this is reached after the
    // purchase.
    if (this.bought) return;
    const { cost: price } = this;
    // The price appears in the question and in the sale, both from one read. `replace` with a
    // string changes only the first "GOLD" in the text.
    return { ask: SN.GS('huiguiactivity_returninvestment').replace('GOLD', String(price ?? '')), price, send: () => this.buy() };
  }
  private buy(): void {
    this.requestOnce(NetMsg_HUIGUIACTIVITY_BuyHuiguiInvestmentReq, undefined, () => {
      // Has to be set before `refresh`, which reads it; in the other order the button would stay
      // active until the next redraw.
      this.bought = true;
      this.refresh();
    });
  }
}
