/*
 * Shows one daily gift with its rewards and the single action that fits its state: pay, draw, come
 * back tomorrow or already drawn. findGift() picks the gift and the refresh methods draw whatever
 * it picked, so it has to run before them. Paying and drawing are separate steps: a recharge only
 * changes the buttons, and the reward message moves the panel on to the next gift.
 */
import { LoginGiftMgr } from '../../activity/misc/gift/LoginGiftMgr';
import { NetTimer } from '../../app/NetTimer';
import { PanelUILayer } from '../../app/PanelUILayer';
import { show } from '../../common/item/cellParts';
import { CommonRewardItem1_IR_PARTICLE } from '../../common/item/rewardCells';
import { rewardStrip } from '../../common/item/rewardStrip';
import { showItem } from '../../common/model/showItem';
import { toCountDownTimeStr_Kaifu } from '../../common/timeTexts';
import { setImageAndAnchor } from '../../common/uiLayout';
import * as Net from '../../ids/netMessages';
import type { Button, Group, Image, Label, Parts, Scroller } from '../../platform/ui/controls';
import { payRecharge } from '../pay';
import { RechargeMgr } from '../recharge/RechargeMgr';
import { RechargeDirectlyCfg } from './RechargeDirectlyCfg';
import { RechargeDirectlyMgr } from './RechargeDirectlyMgr';

/** A gift for money on each of a role's first days. Once today's is taken, the panel shows tomorrow's. */
export class RechargeDirectlyUI extends PanelUILayer {
  readonly pskinName = 'rechargeDirectlyUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_CREATEACTIVITY_onCreateTimeNty];
  declare bkImg: Image;
  declare closeBtn: Button;
  declare titleImg: Image;
  declare giftImg: Image;
  declare giftDescImg: Image;
  declare worthLabel: Label;
  declare mcGrp: Group;
  declare rewardScroller: Scroller;
  declare timeTickLabel: Label;
  declare drawBtn: Button;
  declare dotImg: Image;
  declare rechargeBtnList: Parts<Button>;
  declare hasDrawImg: Image;
  declare tomorrowImg: Image;
  /** `undefined` on a day without a gift. */
  private id?: number;

  protected override initCommon(): void {
    this.bindTap(this.closeBtn, () => this.close());
    this.closesOnTap(this.bkImg);
    this.bindTap(this.drawBtn, () => this.draw());
    // All buttons share this handler, which reads the id at the tap and so pays for the gift shown
    // then. The id is set at that point, because refreshButtons() hides the buttons on a day
    // without a gift.
    for (const button of this.rechargeBtnList) this.bindTap(button, () => payRecharge(RechargeDirectlyCfg.ins().getRechargeId(this.id!)));
    this.findGift();
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_CREATEACTIVITY_DailyPurchaseRwd, () => {
      // Picks the gift anew before drawing; refresh() alone would keep showing the one just taken.
      this.findGift();
      this.refresh();
    });
    this.addNetMsgHdlr(Net.NetMsg_RECHARGE_RechargeRmbNty, () => this.refreshButtons());
  }
  private findGift(): void {
    const cfg = RechargeDirectlyCfg.ins();
    const id = cfg.getId(LoginGiftMgr.ins().getCreateDays());
    const isTaken = id !== undefined && id < cfg.getAllIds().length && RechargeDirectlyMgr.ins().isInDailyPurchaseGift(id);
    // With 7 rows, a taken gift 3 leads to 4, while a taken gift 7 stays, as nothing follows it.
    // This needs ids that run from 1 without gaps.
    this.id = isTaken ? id + 1 : id;
  }

  protected override refresh(): void {
    this.countdown(this.timeTickLabel, () => NetTimer.ins().getNextDateServerTime(), toCountDownTimeStr_Kaifu);
    this.refreshButtons();
    // Without a gift the countdown still runs and the buttons are hidden, but there is nothing to
    // look up for rewards and texts.
    if (this.id === undefined) return;
    this.refreshRewards(this.id);
    this.refreshTexts(this.id);
  }
  private refreshRewards(id: number): void {
    const cfg = RechargeDirectlyCfg.ins();
    const reward = cfg.getReward(id);
    const effects = cfg.getRewardEffect(id);
    const sparks = { reward_effect_scale: 0.85, reward_effect_offset_x: 0, reward_effect_offset_y: -20 };
    // Effects belong to rewards by position, so both columns must keep the same order; a reward
    // beyond the end of the effects gets `undefined`.
    const cells = reward.map((data, i) => ({ data, reward_effect: effects[i], ...sparks }));
    rewardStrip(this.rewardScroller, cells, { ir: CommonRewardItem1_IR_PARTICLE, irsn: 'reward_item04', gap: 10, centre: [5, 84, 10] });
    // The first reward is also the showpiece; an empty list passes item 0.
    showItem(this.mcGrp, reward[0]?.[0] ?? 0);
  }
  private refreshTexts(id: number): void {
    const cfg = RechargeDirectlyCfg.ins();
    setImageAndAnchor(this.titleImg, cfg.getTitleImgUrl(id), 0.5, 0.5);
    setImageAndAnchor(this.giftDescImg, cfg.getGiftDescImgUrl(id), 0.5, 0.5);
    this.giftImg.source = cfg.getGiftImgUrl(id);
    this.worthLabel.text = String(cfg.getGiftWorth(id));
  }

  private refreshButtons(): void {
    const cfg = RechargeDirectlyCfg.ins();
    const id = this.id;
    const today = LoginGiftMgr.ins().getCreateDays();
    const buttons = this.rechargeBtnList;
    // Hides everything first, so that the branches below only have to show what fits and nothing
    // remains from the state before.
    show(false, this.hasDrawImg, this.tomorrowImg, this.drawBtn, this.dotImg, ...buttons);
    if (id === undefined) return;
    const isLast = id >= cfg.getAllIds().length;
    // The order of the checks counts. A taken gift comes first, as it may be paid as well. A gift
    // ahead of today, or one whose day passed unpaid while the panel stayed open, points to
    // tomorrow. A paid gift can be drawn even after its day, and only today's unpaid one gets a
    // recharge button, whose number counts from 1.
    if (RechargeDirectlyMgr.ins().isInDailyPurchaseGift(id)) show(true, isLast ? this.hasDrawImg : this.tomorrowImg);
    else if (id > today || (id < today && !this.isPaid(id))) show(true, this.tomorrowImg);
    else if (this.isPaid(id)) show(true, this.drawBtn, this.dotImg);
    else show(true, buttons[cfg.getRechargeBtnId(id) - 1]);
  }
  private isPaid(id: number): boolean {
    return RechargeMgr.ins().hasRechargeDirectlyType(RechargeDirectlyCfg.ins().getRechargeId(id));
  }
  private draw(): void {
    this.requestOnce(Net.NetMsg_CREATEACTIVITY_DailyPurchaseRwd, { cfgId: this.id! }, () => this.refreshButtons());
  }
}
