/*
 * Sells draws one or ten at a time, beside lists of the prizes and of past wins. A tap passes
 * payDraw the button together with the request to send, and the request runs under a playback that
 * both buttons share. Prices are drawn again when the bag changes, since the number of vouchers
 * may have changed with it. The log is fetched on opening and again whenever the server announces
 * an award.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { Activity_TreasureZhanwenTreasure } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { DrawCost_Gold } from '../../../ids/drawCosts';
import type { Messages } from '../../../ids/messages';
import { NetMsg_ACTIVITY_onTreasureAward, NetMsg_ACTIVITY_TreasureInfo, NetMsg_BAG_onItemChange } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { act } from '../act';
import { leaveWith } from '../leaveWith';
import { draw } from '../draw/draw';
import { type DrawButton, payDraw, showDrawPrice } from '../draw/DrawButton';
import { Playback } from '../draw/Playback';
import { TreasureLogItem_IR2 } from './TreasureLogItem_IR';
import { ZhanwenTreasureCfg } from './ZhanwenTreasureCfg';
import { ZhanwenTreasureItem_IR } from './ZhanwenTreasureItem_IR';

const GRID = { requestedColumnCount: 5, horizontalGap: 14, verticalGap: 12 };

/** Draws for the runes of war, paid with gold or vouchers. */
export class ZhanwenTreasureUI extends PanelUILayer {
  readonly pskinName = 'zhanwenTreasureUISkin';
  protected override readonly descKey = 'zhanwen_treasure_desc';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  /** What can be won. */
  declare rewardScroller: Scroller;
  declare logScroller: Scroller;
  declare oneBtn: Button;
  declare oneImg: Image;
  declare oneLabel: Label;
  declare tenBtn: Button;
  declare tenImg: Image;
  declare tenLabel: Label;
  /** Coins that come with the prizes. */
  declare oneGainLabel: Label;
  declare tenGainLabel: Label;
  private readonly activityId = Activity_TreasureZhanwenTreasure;
  /**
   * One playback for both buttons: while it is busy, a tap on either is ignored. The callback it
   * gets redraws the prices.
   */
  private readonly playback = new Playback(this, () => this.refresh());
  /**
   * Stays bound to the log list for the life of the panel; reqLog swaps its contents instead of
   * binding a new collection.
   */
  private readonly log = new ArrayCollection<Messages['TreasureLogEntry']>();

  /**
   * Built anew at each reading, so it needs the skin's parts to be there. The ticket pairs the
   * voucher's id with how many a button takes: 1 for one draw, 10 for ten.
   */
  private get draws(): DrawButton[] {
    const cfg = ZhanwenTreasureCfg.ins();
    const voucher = cfg.getTreasureVoucherId();
    return [
      { btn: this.oneBtn, img: this.oneImg, label: this.oneLabel, count: 1, price: cfg.getOneTimesCost(), ticket: [voucher, 1] },
      { btn: this.tenBtn, img: this.tenImg, label: this.tenLabel, count: 10, price: cfg.getTenTimesCost(), ticket: [voucher, 10] },
    ];
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const prizes = new ArrayCollection(ZhanwenTreasureCfg.ins().getDisPlayItemIds());
    this.bindList(this.rewardScroller, { dp: prizes, ir: ZhanwenTreasureItem_IR, irsn: 'reward_item04', layout: new TileLayout(GRID) });
    this.bindList(this.logScroller, { dp: this.log, ir: TreasureLogItem_IR2, irsn: 'treasuregodpetlog_item' });
    // The tap looks its button up again by index, so this relies on draws keeping its order: 0 for
    // one draw, 1 for ten.
    this.draws.forEach(({ btn }, i) => this.bindTap(btn, () => this.draw(this.draws[i]!)));
    this.oneGainLabel.text = String(ZhanwenTreasureCfg.ins().getOneTimesGain());
    this.tenGainLabel.text = String(ZhanwenTreasureCfg.ins().getTenTimesGain());
    this.reqLog();
  }
  private draw(button: DrawButton): void {
    const { activityId, playback } = this;
    // The request is handed over as a function, so nothing is sent unless payDraw calls it. The
    // second parameter carries the count: the ten button sends 10.
    if (!playback.busy) payDraw(button, () => draw(playback, { activityId, param1: DrawCost_Gold, param2: button.count }));
  }
  protected override refresh(): void {
    for (const button of this.draws) showDrawPrice(button);
  }
  private reqLog(): void {
    // The record is copied into a new array, so the collection does not share the one in the
    // message.
    this.requestMsg(NetMsg_ACTIVITY_TreasureInfo, { activityId: this.activityId }, ({ record }) => this.log.replaceAll([...record]));
  }
  protected override regNetMsgHdlrs(): void {
    // The award itself is not read; it only tells that the log is out of date.
    this.addNetMsgHdlr(NetMsg_ACTIVITY_onTreasureAward, () => this.reqLog());
    leaveWith(this, act(this.activityId));
  }
  protected override regDots(): void {
    this.regDot(Badge.ZhanwenTreasure, this.oneBtn);
  }
}
