/*
 * Draws one row for each single box and a last one for the box that stands for all of them, and
 * starts the payment when a row's button is tapped. The panel fills a list with ids alone; a row
 * looks up its texts and pictures in OneYuanCfg and its bought state in OneYuanMgr. A recharge or
 * a gift notice redraws the list, which is how a finished purchase becomes visible. The countdown
 * closes the panel when the activity ends.
 */
import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { show } from '../../common/item/cellParts';
import { rewardStrip } from '../../common/item/rewardStrip';
import { lettering } from '../../common/picture';
import { toCountDownTimeStr_Long } from '../../common/timeTexts';
import { setGrey } from '../../common/uiTouch';
import { act } from '../../activity/base/act';
import { leaveWith } from '../../activity/base/leaveWith';
import { Activity_KaifuOneYuanGift } from '../../ids/activities';
import * as Net from '../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { payRecharge } from '../pay';
import { OneYuanCfg } from './OneYuanCfg';
import { OneYuanMgr } from './OneYuanMgr';

export class OneYuanGiftItem_IR extends PanelRow<number> {
  declare boxImg: Image;
  declare nameImg: Image;
  declare priceImg: Image;
  declare oldPriceLabel: Label;
  declare rewardScroller: Scroller;
  declare buyBtn: Button;
  declare hasBuyImg: Image;

  protected override onUIComplete(): void {
    this.bindTap(this.buyBtn, () => buy(this.data));
  }
  override dataChanged(): void {
    const cfg = OneYuanCfg.ins();
    const mgr = OneYuanMgr.ins();
    const id = this.data;
    const standsForAll = id === cfg.getEightId();
    // Buying the box for all marks every row as sold, and so does buying the single boxes one by
    // one, the last row included.
    const isSold = mgr.isGot(id) || mgr.isGetAllGift();
    // The box for all has no big icon of its own and borrows the last single one: with three
    // single boxes, id 4 becomes 3 and takes the third picture.
    this.boxImg.source = lettering(cfg.getBigBoxIcon(Math.min(id, cfg.getAllIds().length)));
    this.nameImg.source = lettering(cfg.getBoxIcon(id));
    this.priceImg.source = lettering(cfg.getPriceImg(id));
    this.oldPriceLabel.text = cfg.getOldPrice(id) + SN.GS('yuan');
    rewardStrip(this.rewardScroller, cfg.getReward(id), { irsn: 'reward_item04', gap: 6 });
    this.buyBtn.label = cfg.getBtnDesc(id);
    show(!isSold, this.buyBtn);
    show(isSold, this.hasBuyImg);
    // This matters after one or two single boxes are bought: the box for all stays visible but
    // grey and untouchable, since it would bring those again.
    const isLate = standsForAll && mgr.isGotEight();
    setGrey(this.buyBtn, isLate);
    this.buyBtn.touchEnabled = !isLate;
  }
}

function buy(id: number): void {
  const cfg = OneYuanCfg.ins();
  // The box for all also brings the single ones, so with single boxes 1, 2 and 3 the recharge ids
  // of 1, 2, 3 and 4 go along as `once`; a single box names just its own.
  const brings = id === cfg.getEightId() ? [...cfg.getAllIds(), id] : [id];
  payRecharge(cfg.getRechargeId(id), { once: brings.map(cfg.getRechargeId) });
}

/** Boxes for one yuan and a few more, and one that stands for all of them. */
export class OneYuanGiftUI extends PanelUILayer {
  readonly pskinName = 'oneYuanGiftUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_RECHARGE_RechargeRmbNty, Net.NetMsg_KAIFUACTIVITY_onActivityGiftNty];
  declare bgComp: BgComp;
  declare itemScroller: Scroller;
  declare timeTickLabel: Label;
  private readonly boxes = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.itemScroller, { dp: this.boxes, ir: OneYuanGiftItem_IR, irsn: 'oneyuangift_item01', layout: new VerticalLayout({ gap: 8 }) });
  }
  protected override regNetMsgHdlrs(): void {
    leaveWith(this, act(Activity_KaifuOneYuanGift));
  }
  protected override refresh(): void {
    this.boxes.source = [...OneYuanCfg.ins().getAllIds(), OneYuanCfg.ins().getEightId()];
    this.countdown(
      this.timeTickLabel,
      () => act(Activity_KaifuOneYuanGift).endTime(),
      toCountDownTimeStr_Long,
      () => this.close(),
    );
  }
}
