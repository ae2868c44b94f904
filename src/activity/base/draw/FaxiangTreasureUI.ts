/*
 * Shows the prizes and the two draw buttons, and turns a tap into a request. The buttons are
 * described by a list that is built anew for each redraw and each tap. The manager says whether a
 * draw is free, and the shared button helpers settle tickets and gold. Redraws on messages go
 * through the playback, so they wait while a draw is played.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { GlobalUtil } from '../../../common/GlobalUtil';
import type { ItemCell } from '../../../common/item/ItemCell';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_TreasureFaxiangTreasure } from '../../../ids/activities';
import { NetMsg_BAG_onItemChange, NetMsg_FAXIANGTREASURE_onXunbaoNty } from '../../../ids/netMessages';
import type { Button, Image, Label, Scroller } from '../../../platform/ui/controls';
import { act } from '../act';
import { leaveWith } from '../leaveWith';
import { draw } from './draw';
import { type DrawButton, payDraw, showDrawPrice } from './DrawButton';
import { FaxiangTreasureCfg } from './FaxiangTreasureCfg';
import { FaxiangTreasureMgr, Xunbao_Free, Xunbao_Item } from './FaxiangTreasureMgr';
import { Playback } from './Playback';
import { showTopPrize } from './topPrize';

/** One or ten draws for faxiang; some are free, the others cost tickets or gold. */
export class FaxiangTreasureUI extends PanelUILayer {
  readonly pskinName = 'faxiangTreasureUISkin';
  declare bgComp?: BgComp;
  declare timeTickLabel: Label;
  declare rewardScroller: Scroller;
  /** Shows the best prize. */
  declare topItem?: ItemCell;
  declare oneCostImg: Image;
  declare oneCostLabel: Label;
  declare freeCostLabel: Label;
  declare oneCostBtn: Button;
  declare tenCostImg: Image;
  declare tenCostLabel: Label;
  declare tenCostBtn: Button;
  private readonly activity = act(Activity_TreasureFaxiangTreasure);
  private readonly playback = new Playback(this, () => this.refresh());

  private get buttons(): DrawButton[] {
    const ticketId = GlobalUtil.ins().getValue('faxiangling_itemId');
    const parts = [
      { btn: this.oneCostBtn, img: this.oneCostImg, label: this.oneCostLabel, count: 1 },
      { btn: this.tenCostBtn, img: this.tenCostImg, label: this.tenCostLabel, count: 10 },
    ];
    const cfg = FaxiangTreasureCfg.ins();
    // A count without an item cost gets a need of 0, which hasTickets refuses, so such a draw
    // can't pass as paid by tickets.
    return parts.map((one) => ({ ...one, ticket: [ticketId, cfg.getItemCost(one.count) ?? 0], price: cfg.getGoldCost(one.count) }));
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const prizes = FaxiangTreasureCfg.ins().getRewardPreview();
    showTopPrize(this.topItem, prizes);
    rewardStrip(this.rewardScroller, prizes, { irsn: 'reward_item16', gap: 10.5 });
    this.buttons.forEach(({ btn }, i) => {
      // The entry is looked up again at the tap, so its prices are those of that moment and not of
      // the opening.
      this.bindTap(btn as Button, () => this.draw(this.buttons[i]!));
      this.addDotImg(btn as Button);
    });
    this.countdown(this.timeTickLabel, this.activity.endTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
  }
  protected override regNetMsgHdlrs(): void {
    // A message during a play only marks the panel as stale; the redraw follows when the play
    // ends.
    for (const id of [NetMsg_FAXIANGTREASURE_onXunbaoNty, NetMsg_BAG_onItemChange]) this.addNetMsgHdlr(id, () => this.playback.redraw());
    leaveWith(this, this.activity);
  }

  protected override refresh(): void {
    const mgr = FaxiangTreasureMgr.ins();
    for (const button of this.buttons) {
      showDrawPrice(button);
      // The badge also lights for a free draw, which the answer of showDrawPrice leaves out; gold
      // alone lights nothing.
      this.switchDotImg(button.btn as Button, [Xunbao_Free, Xunbao_Item].includes(mgr.getXunbaoStatus(button.count)));
    }
    this.freeCostLabel.visible = mgr.isFree();
    // Must follow the loop, because showDrawPrice sets the visibility of the icon and the price
    // itself and would undo this. Once no free draw is left, the same call brings them back.
    if (mgr.isFree()) this.oneCostImg.visible = this.oneCostLabel.visible = false;
  }
  private draw(button: DrawButton): void {
    const mgr = FaxiangTreasureMgr.ins();
    const ask = { activityId: this.activity.id, param1: mgr.getCostType(button.count), param2: button.count };
    const send = (): void => draw(this.playback, ask);
    // payDraw knows only tickets and gold, so a free draw has to go past it; otherwise the player
    // would need means that this draw does not cost.
    if (mgr.getXunbaoStatus(button.count) === Xunbao_Free) send();
    else payDraw(button, send);
  }
}
