/*
 * Shows the prizes of a hunt and its three draw buttons, and turns a tap into a request. Prices,
 * gains and free draws are read again at each `refresh`; server messages write nothing into the
 * panel but ask `playback` for a redraw. A tap enters `onTreasureBtn`, which checks that a draw
 * can be paid, picks the kind of payment and goes on to `ask`, directly or after the mark has run.
 * They share `playback`: while it is busy, no second draw begins.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import type { ItemCell } from '../../../common/item/ItemCell';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { getAttrTypeImg } from '../../../common/item/uiPrice';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { XunBaoBaseMgr } from '../../../common/XunBaoBaseMgr';
import { AttrType_Coin } from '../../../ids/attrTypes';
import { DrawCost_Chance, DrawCost_Gold, DrawCost_Voucher } from '../../../ids/drawCosts';
import * as Net from '../../../ids/netMessages';
import { Panel_SysDescScrollerUI } from '../../../ids/panels';
import type { Button, Image, Label, Scroller } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act } from '../act';
import { leaveWith } from '../leaveWith';
import { showDrawPrice } from './DrawButton';
import { Playback } from './Playback';
import { showTopPrize } from './topPrize';
import { WheelSpin } from './WheelSpin';
import type { XunBaoBaseCfg } from './XunBaoBaseCfg';

/**
 * The keys are also the first part of the names of the skin parts: `ten` leads to `tenCostBtn`,
 * `tenCostLabel` and so on. A new size needs parts named in this way.
 */
const sizes = { one: 1, ten: 10, fifty: 50 } as const;
type Size = keyof typeof sizes;
/** Milliseconds after an answer in which no other draw begins. */
const REST = 300;

/** A treasure hunt: one, ten or fifty draws for free chances, tickets or gold, each with coins and points. A subclass names its tables. */
export abstract class XunBaoBaseUI extends PanelUILayer<{ activityId: number }> {
  /**
   * `declare` creates no field at run time, so the parts are not reset to undefined after the base
   * constructor has run. Those marked with `?` may be absent from a skin, and the code checks for
   * them.
   */
  declare bgComp?: BgComp;
  /** A link to the rules. */
  declare previewLabel?: Label;
  declare timeTickLabel?: Label;
  declare freeCostLabel?: Label;
  declare oneCostBtn?: Button;
  declare oneCostLabel?: Label;
  declare oneCostImg?: Image;
  declare oneCostCoinLabel?: Label;
  declare oneCostCoinImg?: Image;
  declare oneCostScoreLabel?: Label;
  declare oneCostScoreImg?: Image;
  declare tenCostBtn?: Button;
  declare tenCostLabel?: Label;
  declare tenCostImg?: Image;
  declare tenCostCoinLabel?: Label;
  declare tenCostCoinImg?: Image;
  declare tenCostScoreLabel?: Label;
  declare tenCostScoreImg?: Image;
  declare fiftyCostBtn?: Button;
  declare fiftyCostLabel?: Label;
  declare fiftyCostImg?: Image;
  declare fiftyCostCoinLabel?: Label;
  declare fiftyCostCoinImg?: Image;
  declare fiftyCostScoreLabel?: Label;
  declare fiftyCostScoreImg?: Image;
  declare rewardScroller?: Scroller;
  /** Shows the best prize. */
  declare topItem?: ItemCell;
  declare preBtn?: Button;
  declare nextBtn?: Button;
  declare selImg?: Image;
  readonly activityId = this.data.activityId;
  /**
   * Must stay below `activityId`, since fields are set in the order in which they are written. The
   * plan is read once, so the prizes shown stay those of the plan at opening.
   */
  readonly planId = act(this.activityId).plan();
  /** The function that unlocks the hunt; 0 for none. */
  readonly funcId: number = 0;
  /** The prizes round which the mark of an animated draw runs. */
  protected rewardCompArr: readonly ItemCell[] = [];
  protected readonly playback = new Playback(this, () => this.refresh());
  /**
   * Made at the first animated draw and then used again.
   */
  private spin?: WheelSpin;

  protected abstract get cfg(): XunBaoBaseCfg;
  get pskinName(): string {
    return this.getSkinName();
  }
  protected getSkinName(): string {
    return 'huntPageSkin';
  }
  /** The key of the rules. */
  protected abstract getDescKey(): string;
  getFreeCount = (): number => XunBaoBaseMgr.ins().getFreeCount(this.activityId) ?? 0;
  getCost = (kind: number, count: number): number => this.cfg.getCost(kind, count);
  getCoin = (count: number): number => this.cfg.getLottoryCoin(count);
  getScore = (count: number): number => this.cfg.getLottoryScore(count);
  getVoucherId = (): number => this.cfg.getVoucherId();
  getScoreId = (): number => this.cfg.getScoreId();
  /** A draw is not answered yet. */
  get isTreasure(): boolean {
    return this.playback.busy;
  }

  protected override initCommon(): void {
    this.initEvent();
    this.initRewardScroller();
    // The mark stays hidden until a draw moves it.
    if (this.selImg) this.selImg.visible = false;
    this.refreshTimeTick();
  }
  protected initEvent(): void {
    this.bindFrame(this.bgComp);
    this.bindLink(this.previewLabel, () => openPanel(Panel_SysDescScrollerUI, { key: this.getDescKey() }));
    for (const [size, count] of Object.entries(sizes)) {
      // Every button asks for gold; `onTreasureBtn` replaces this by a free chance where one
      // applies.
      this.bindTap(this[`${size as Size}CostBtn`], () => this.onTreasureBtn(DrawCost_Gold, count));
    }
  }
  protected initRewardScroller(): void {
    // The strip wants pairs of item and count, in the order that the preview gives: by place, if
    // any prize has one.
    const rewards = this.cfg.getPreviewReward(this.planId).map(({ itemId, count }): [number, number] => [itemId, count]);
    showTopPrize(this.topItem, rewards);
    if (!this.rewardScroller) return;
    rewardStrip(this.rewardScroller, rewards, { irsn: 'reward_item16', gap: 10.5 });
    this.rewardScroller.scrollPolicyH = 'off';
    for (const arrow of [this.preBtn, this.nextBtn]) if (arrow) arrow.visible = false;
  }
  protected refreshTimeTick(): void {
    this.countdown(
      this.timeTickLabel,
      () => act(this.activityId).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  protected override regNetMsgHdlrs(): void {
    // Free draws, tickets and the end of a draw each change what the buttons show, so all three
    // messages lead to the same redraw.
    for (const id of [Net.NetMsg_XUNBAOTREASURE_XunBaoBaseNty, Net.NetMsg_BAG_onItemChange, Net.NetMsg_ACTIVITY_onTreasureAward])
      this.addNetMsgHdlr(id, () => this.playback.redraw());
    leaveWith(this, act(this.activityId));
  }

  protected override refresh(): void {
    this.refreshCostOneBtn();
    this.refreshCostTenBtn();
    this.refreshCostFiftyBtn();
  }
  refreshCostOneBtn(): void {
    this.refreshCostBtn('one');
    const isFree = this.getFreeCount() > 0;
    if (this.freeCostLabel) this.freeCostLabel.visible = isFree;
    // Comes after the common part, so that a free draw has the last word and hides the price just
    // written.
    if (isFree) for (const part of [this.oneCostLabel, this.oneCostImg]) if (part) part.visible = false;
  }
  refreshCostTenBtn(): void {
    this.refreshCostBtn('ten');
  }
  refreshCostFiftyBtn(): void {
    this.refreshCostBtn('fifty');
  }
  private refreshCostBtn(size: Size): void {
    const btn = this[`${size}CostBtn`];
    const count = sizes[size];
    if (!btn) return;
    const img = this[`${size}CostImg`];
    const label = this[`${size}CostLabel`];
    const price = this.getCost(DrawCost_Gold, count);
    // The second number of `ticket` is the price in tickets, which the table sets for each size;
    // it need not equal the number of draws.
    showDrawPrice({ btn, img, label, count, ticket: [this.getVoucherId(), this.getCost(DrawCost_Voucher, count)], price }, String);
    showGain(this[`${size}CostCoinImg`], this[`${size}CostCoinLabel`], getAttrTypeImg(AttrType_Coin), this.getCoin(count));
    const scoreId = this.getScoreId();
    // Without an item for points the parts are left as the skin has them.
    if (scoreId) showGain(this[`${size}CostScoreImg`], this[`${size}CostScoreLabel`], BagCfg.ins().getItemIconUrl(scoreId), this.getScore(count));
  }

  /** The server takes what suffices: free draws, then tickets, then gold. */
  onTreasureBtn(costType: number, count: number, animate = false): void {
    if (this.isTreasure) return;
    if (!this.canPay(costType, count)) return VipUtil.openGoldNotEnougthTip();
    // Free chances are named in the request for a single draw only. Ten draws covered by ten free
    // ones still go out with the cost type of the button.
    const kind = count === 1 && this.getFreeCount() > 0 ? DrawCost_Chance : costType;
    if (animate) this.treasureAnim(kind, count);
    else this.ask(kind, count);
  }
  private canPay(costType: number, count: number): boolean {
    // A price of 0 means not sold for that, so it must not count as covered, however much is held.
    const covers = (held: number, price: number): boolean => price > 0 && held >= price;
    // One means must cover the whole draw. With a price of 10 tickets or 900 gold, 9 tickets and
    // 899 gold are refused; nothing is added up.
    return (
      this.getFreeCount() >= count ||
      covers(BagMgr.ins().getItemCountByItemId(this.getVoucherId()), this.getCost(DrawCost_Voucher, count)) ||
      covers(RoleMgr.ins().getGold(), this.getCost(costType, count))
    );
  }
  /** The mark runs twice round the prizes first. */
  treasureAnim(costType: number, count: number): void {
    const { selImg, rewardCompArr: cells } = this;
    // Without a mark or prizes to run round, the draw is asked for at once instead of being lost.
    if (!selImg || cells.length === 0) return this.ask(costType, count);
    const spin = (this.spin ??= new WheelSpin({ panel: this, cells, frame: selImg }));
    const stop = (): void => spin.stop();
    // The request is handed to `run` as what follows the play, so nothing is asked for when the
    // mark starts. The mark is stopped before `done` reports the end.
    this.playback.run({ play: (_, done) => spin.spin(() => (stop(), done())), stop }, () => this.ask(costType, count));
  }
  private ask(param1: number, param2: number): void {
    const params = { activityId: this.activityId, param1, param2 };
    // The answer's play shows nothing: it merely calls `done` after the rest, which keeps
    // `playback` busy until then.
    this.playback.send(Net.NetMsg_ACTIVITY_onTreasureAward, params, { play: (_, done) => void this.after(REST, done) });
  }
}

function showGain(img: Image | undefined, label: Label | undefined, icon: string, count: number): void {
  // A gain of 0 hides both parts; the source and the text are set all the same.
  for (const part of [img, label]) if (part) part.visible = count > 0;
  if (img) img.source = icon;
  if (label) label.text = String(count);
}
