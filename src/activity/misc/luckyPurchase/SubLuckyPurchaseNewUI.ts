/*
 * Draws the page where purchases are made: two buy buttons with price and gain, the prizes, and
 * the player's points and count. The buttons, their texts and the countdown are set up once from
 * the tables, while refresh fills in the rest from LuckyPurchaseNewCfg and LuckyPurchaseNewMgr. A
 * tap goes to reqBuy, and the new numbers come back through the info push named in redrawsOn.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { StrUtil } from '../../../boot/StrUtil';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_KaifuLuckyPurchaseNew } from '../../../ids/activities';
import { NetMsg_LUCKYPURCHASENEW_onInfoNty } from '../../../ids/netMessages';
import { Panel_LuckyPurchaseNewLogUI } from '../../../ids/panels';
import type { Button, Label, Parts, Scroller } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import { LuckyPurchaseNewCfg } from './LuckyPurchaseNewCfg';
import { LuckyPurchaseNewMgr } from './LuckyPurchaseNewMgr';

const cell = { irsn: 'reward_auxitem08', gap: 8 };

/** Purchases for gold, ten or fifty at once. Each brings a prize and points, and may win the greatest. */
export class SubLuckyPurchaseNewUI extends PanelUILayer {
  readonly pskinName = 'subLuckyPurchaseNewUISkin';
  protected override readonly redrawsOn = [NetMsg_LUCKYPURCHASENEW_onInfoNty];
  declare timeTickLabel: Label;
  declare bigRewardScroller: Scroller;
  declare rewardScroller: Scroller;
  /** Points. */
  declare scoreLabel: Label;
  declare buyTimesLabel: Label;
  declare logBtn: Button;
  declare buyBtnList: Parts<Button, 2>;
  declare costLabelList: Parts<Label, 2>;
  declare gainLabelList: Parts<Label, 2>;

  protected override initCommon(): void {
    this.bindPanel(this.logBtn, Panel_LuckyPurchaseNewLogUI);
    const activity = act(Activity_KaifuLuckyPurchaseNew);
    // Seconds are cut to whole ones before formatting: 59.8 becomes 59.
    this.countdown(this.timeTickLabel, activity.endTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
    const cfg = LuckyPurchaseNewCfg.ins();
    const costs = this.costLabelList;
    const gains = this.gainLabelList;
    const batches = cfg.getBuyIds();
    // Buttons and labels are matched by index with the batch ids, so the table's order decides
    // which button sells what, and ids after the second have no button.
    this.buyBtnList.forEach((button, i) => {
      // With fewer batches than buttons the id falls back to 0. A price that is not found leaves
      // the cost label empty instead of showing "undefined".
      const buyId = batches[i] ?? 0;
      costs[i]!.text = String(cfg.getBuyCost(buyId) ?? '');
      gains[i]!.text = StrUtil.ins().getParamStr('lucky_purchase_get_x_score', cfg.getScore(buyId));
      // The id of a batch is also shown as its number of purchases: id 10 is labelled as buying
      // 10.
      button.label = StrUtil.ins().getParamStr('lucky_purchase_buy_x', buyId);
      this.bindTap(button, () => LuckyPurchaseNewMgr.ins().reqBuy(buyId));
    });
  }
  protected override refresh(): void {
    // The same table feeds both strips: rows marked is_big go to the upper one, the others to the
    // grid of six columns.
    rewardStrip(this.bigRewardScroller, LuckyPurchaseNewCfg.ins().getPrizes(true), cell);
    rewardStrip(this.rewardScroller, LuckyPurchaseNewCfg.ins().getPrizes(false), { ...cell, columns: 6 });
    this.scoreLabel.text = String(LuckyPurchaseNewMgr.ins().getScore());
    this.buyTimesLabel.text = String(LuckyPurchaseNewMgr.ins().getBuyTimes());
  }
}
