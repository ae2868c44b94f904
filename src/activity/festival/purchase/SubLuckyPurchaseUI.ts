/*
 * Shows the running sale with its big prize, the random prizes, the stock left and the role's own
 * purchases, and lets the role buy one piece at a time. The state lives in LuckyPurchaseMgr and
 * the prices and limits in LuckyPurchaseCfg, both looked up by the current sale id. A pushed sale
 * can change while the page is open, so the page remembers which sale it last asked about and asks
 * again when the id differs.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import * as Net from '../../../ids/netMessages';
import { Panel_LuckyPurchaseHistoryUI, Panel_LuckyPurchaseLogUI } from '../../../ids/panels';
import type { Button, Group, Label, Scroller } from '../../../platform/ui/controls';
import { payGold } from '../../../shop/pay';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { LuckyPurchaseCfg } from './LuckyPurchaseCfg';
import { LuckyPurchaseMgr } from './LuckyPurchaseMgr';

/**
 * Shared by both prize strips, which add only their own centring.
 */
const cell = { ir: RewardAuxItem_IR, irsn: 'reward_auxitem03', gap: 8 };

/** The sale that is on, and the prize that one of its buyers wins. */
export class SubLuckyPurchaseUI extends PanelUILayer<TabData | void> {
  readonly pskinName = 'subLuckyPurchaseUISkin';
  /**
   * Both replies change the bought count. The push of a sale is not listed, as onSale has to
   * compare the sale ids before it redraws.
   */
  protected override readonly redrawsOn = [Net.NetMsg_LUCKYPURCHASE_Info, Net.NetMsg_LUCKYPURCHASE_Buy];
  declare timeTickLabel: Label;
  /** Tells which sale of the day it is. */
  declare termLabel: Label;
  declare descLabel: Label;
  declare bigRewardScroller: Scroller;
  declare randomRewardScroller: Scroller;
  declare leaveLabel: Label;
  declare boughtLabel: Label;
  declare costGrp: Group;
  declare costLabel: Label;
  declare buyBtn: Button;
  declare soldOutLabel: Label;
  declare historyBtn: Button;
  declare logBtn: Button;

  protected override initCommon(): void {
    // The page may be made without tab data, and then the manager tells which activity runs.
    const activity = act(this.data?.activityId || LuckyPurchaseMgr.ins().getActivityId());
    this.bindPanel(this.historyBtn, Panel_LuckyPurchaseHistoryUI);
    this.bindPanel(this.logBtn, Panel_LuckyPurchaseLogUI);
    this.bindTap(this.buyBtn, () => this.buy());
    this.countdown(this.timeTickLabel, activity.endTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
    this.reqBought();
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_LUCKYPURCHASE_onLuckyPurchaseInfoNty, () => this.onSale());
  }
  /**
   * The id is noted before the request goes out, so that further pushes of the same sale do not
   * ask again.
   */
  private reqBought(): void {
    this.asked = LuckyPurchaseMgr.ins().getCurSelPlanId();
    this.requestMsg(Net.NetMsg_LUCKYPURCHASE_Info, undefined);
  }
  /** The sale about which the role's purchases were asked. */
  private asked = 0;
  /**
   * With 3 as the sale asked about, a push that makes 4 current asks for the purchases anew.
   * Another push of sale 4 only redraws, for example with less stock.
   */
  private onSale(): void {
    if (LuckyPurchaseMgr.ins().getCurSelPlanId() !== this.asked) this.reqBought();
    this.refresh();
  }
  /**
   * The request is passed as a callback, so payGold decides whether it is sent: at a cost of 60, a
   * role with 59 gold sends nothing.
   */
  private buy(): void {
    payGold(LuckyPurchaseCfg.ins().getCost(LuckyPurchaseMgr.ins().getCurSelPlanId()), () =>
      this.requestOnce(Net.NetMsg_LUCKYPURCHASE_Buy, { count: 1 }),
    );
  }

  protected override refresh(): void {
    const mgr = LuckyPurchaseMgr.ins();
    const cfg = LuckyPurchaseCfg.ins();
    const sale = mgr.getCurSelPlanId();
    const term = mgr.getTermStr(cfg.getStageNum(sale));
    // Where there is no term key, the label takes the empty value and no text is looked up.
    this.termLabel.text = term && SN.GS(term);
    this.descLabel.text = cfg.getDesc(sale);
    rewardStrip(this.bigRewardScroller, cfg.getBigRewardData(sale), { ...cell, centre: [3, 84, 8] });
    const prizes = cfg.getAllRandomRewardIds().map((id) => cfg.getRandomReward(id));
    rewardStrip(this.randomRewardScroller, prizes, { ...cell, centre: [4, 84, 8] });
    this.refreshStock();
  }
  /**
   * Stock and limit end a sale independently. With 3 of 10 left and 2 of 2 bought it is over for
   * this role, though others may still buy.
   */
  private refreshStock(): void {
    const mgr = LuckyPurchaseMgr.ins();
    const cfg = LuckyPurchaseCfg.ins();
    const sale = mgr.getCurSelPlanId();
    const left = mgr.getLeaveRepertory();
    const bought = mgr.getBuyCount();
    const limit = cfg.getBigRewardLimit(sale);
    const cost = cfg.getCost(sale);
    this.leaveLabel.text = `${left}/${cfg.getRepertory(sale)}`;
    this.boughtLabel.text = `${bought}/${limit}`;
    this.costLabel.text = String(cost ?? '');
    const isOver = left <= 0 || bought >= limit;
    // A sale without a price hides the button and the cost but is not called sold out, since
    // isOver stays false.
    show(!isOver && cost !== undefined, this.buyBtn, this.costGrp);
    show(isOver, this.soldOutLabel);
    // Empty stock takes precedence over the limit when both hold. The text is also set while the
    // label is hidden.
    this.soldOutLabel.text = SN.GS(left <= 0 ? 'lucky_purchase_sold_out' : 'lucky_purchase_limit');
  }
}
