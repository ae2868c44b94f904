/*
 * Draws the page of six boxes, the prices, the points and the rewards for opening many, and sends
 * the request to open a box. Prices, progress and pages come from LuckyBoxNewMgr, rewards from
 * LuckyBoxNewCfg. Redraws caused by pushes go through the playback, which holds them back while a
 * box is opening. The countdown runs apart from that, first to the end of the announcement and
 * then to the end of the activity.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { CommonRewardItem1_IR_PARTICLE } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_KaifuLuckyBoxNew } from '../../../ids/activities';
import { AttrType_LuckyBoxPoints } from '../../../ids/attrTypes';
import { NetMsg_ACTIVITY_onGenerateLotteryNty, NetMsg_ACTIVITY_onTreasureAward, NetMsg_PLAYER_onRoleAttrChangedNty } from '../../../ids/netMessages';
import { Panel_LuckyBoxUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { payGold } from '../../../shop/pay';
import { act } from '../../base/act';
import { clipOver } from '../../base/draw/clipOver';
import { Playback } from '../../base/draw/Playback';
import { showPrizes } from '../../base/draw/showPrizes';
import { LuckyBoxReward_IR } from './boxItems';
import { type BoxReward, LuckyBoxNewCfg } from './LuckyBoxNewCfg';
import { LuckyBoxNewMgr } from './LuckyBoxNewMgr';

const CLIP = 'UI_142';
/** How long a box takes to open, in milliseconds. */
const OPENS = 700;

/** Boxes, six to a page, for points or gold; who opens many of them gets more. */
export class SubLuckyBoxNewUI extends PanelUILayer {
  readonly pskinName = 'subLuckyBoxNewUISkin';
  /** Counts down until the boxes open, and then until they go. */
  declare timeTickLabel: Label;
  declare noticeLabel: Label;
  declare prizeScroller: Scroller;
  /**
   * Six parts, as many as getBoxInfos returns, so box and label can share an index in redraw.
   */
  declare boxImgList: Parts<Image, 6>;
  declare boxLabelList: Parts<Label, 6>;
  declare mcGrp: Group;
  declare superItem: ItemCell;
  declare superGotImg: Image;
  declare rewardScroller: Scroller;
  declare openedLabel: Label;
  declare scoreLabel: Label;
  /** How many boxes the points pay for. */
  declare canOpenLabel: Label;
  /** The price in points, or in gold. */
  declare scoreCostLabel: Label;
  declare costLabel: Label;
  declare dailyBtn: Button;
  private readonly rewards = new ArrayCollection<BoxReward>();
  /**
   * Decides when redraw runs. Calling redraw directly would show a box as open before its clip has
   * ended.
   */
  private readonly playback = new Playback(this, () => this.redraw());

  private get mgr(): LuckyBoxNewMgr {
    return LuckyBoxNewMgr.ins();
  }
  protected override initCommon(): void {
    const layout = new HorizontalLayout({ gap: 8 });
    this.bindList(this.rewardScroller, { dp: this.rewards, ir: LuckyBoxReward_IR, irsn: 'lucky_box_reward_item', layout });
    // The prizes are read once, when the panel is set up; refresh does not read them again.
    rewardStrip(this.prizeScroller, LuckyBoxNewCfg.ins().getPrizes(), { irsn: 'reward_auxitem08', gap: 8, ir: CommonRewardItem1_IR_PARTICLE });
    this.boxImgList.forEach((box, i) => this.bindTap(box, () => this.open(i)));
    this.bindTap(this.superItem, () => this.showSuperTip(), false);
    this.bindPanel(this.dailyBtn, Panel_LuckyBoxUI);
  }
  /**
   * These pushes change counts, points and prices but not the times. They go straight to the
   * playback and leave the countdown alone, unlike refresh.
   */
  protected override regNetMsgHdlrs(): void {
    for (const id of [NetMsg_ACTIVITY_onGenerateLotteryNty, NetMsg_PLAYER_onRoleAttrChangedNty]) this.addNetMsgHdlr(id, () => this.playback.redraw());
  }
  private showSuperTip(): void {
    const reward = LuckyBoxNewCfg.ins().getSuperReward();
    if (reward) loadCommonItemTip(reward.itemId);
  }

  protected override refresh(): void {
    this.refreshTime();
    this.playback.redraw();
  }
  /**
   * Runs again through over when the announcement ends, and then finds the boxes open and switches
   * text and end time. Once they are open, nothing more is to follow.
   */
  private refreshTime(): void {
    const isOpen = this.mgr.isRealOpen();
    this.noticeLabel.text = SN.GS(isOpen ? 'lucky_box_ends' : 'lucky_box_begins');
    const end = isOpen ? act(Activity_KaifuLuckyBoxNew).endTime : this.mgr.getNoticeEndTime;
    const over = isOpen ? undefined : (): void => this.refreshTime();
    this.countdown(this.timeTickLabel, end, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)), over);
  }
  private redraw(): void {
    const { mgr } = this;
    const labels = this.boxLabelList;
    // With 7 boxes opened the next is the 8th, so the page shows the numbers 7 to 12.
    const boxes = mgr.getBoxInfos();
    this.boxImgList.forEach((box, i) => {
      box.source = boxes[i]!.isOpen ? 'lucky_box_open' : 'lucky_box';
      labels[i]!.text = String(boxes[i]!.index);
    });
    this.refreshRewards();
    // Both prices are shown, whichever of them the next box will take.
    const { score, gold } = mgr.getCost();
    this.openedLabel.text = `${mgr.getOpenedBoxNum()}/${LuckyBoxNewCfg.ins().getBoxTotalNum()}`;
    this.scoreLabel.text = String(mgr.getBoxScore());
    this.canOpenLabel.text = String(mgr.getCanDrawTimesByBoxScore());
    // The price row is the last one whose times is not above the next opening, so a row is still
    // found after the last box. Without this check its price would stay on show.
    this.scoreCostLabel.text = mgr.isCanOpenBox() ? String(score ?? '-') : '-';
    this.costLabel.text = mgr.isCanOpenBox() ? String(gold ?? '-') : '-';
  }
  private refreshRewards(): void {
    // Undefined when no row is marked as a big reward or that row is empty; the cell is hidden
    // then.
    const best = LuckyBoxNewCfg.ins().getSuperReward();
    show(!!best, this.superItem);
    if (best) initRewardItem1(this.superItem, best.itemId, best.count);
    show(false, this.superItem.nameLabel);
    show(!!best?.isReached, this.superGotImg);
    // The order depends on what was reached, as reached rewards move behind those ahead, so the
    // whole list is replaced.
    this.rewards.replaceAll(LuckyBoxNewCfg.ins().getCommonRewards());
  }

  /**
   * Takes the place on the page, from 0 on. On the page that begins with 7, place 2 is box 9.
   */
  private open(place: number): void {
    const box = this.mgr.getBoxInfos()[place]!;
    // Both cases end without a tip: an open box has nothing more to give, and a second tap during
    // the opening must not send a second request.
    if (box.isOpen || this.playback.busy) return;
    // Asked before the count, so during the announcement the player reads that the boxes are not
    // open yet.
    if (!this.mgr.isRealOpen()) return SN.AMTK('lucky_box_not_yet');
    if (!this.mgr.isCanOpenBox()) return SN.AMTK('lucky_box_all_open');
    const { attrType, gold } = this.mgr.getCost();
    // getCost has already found enough points here, and exactly enough will do: 30 points pay a
    // price of 30. Otherwise payGold decides whether the request is sent.
    if (attrType === AttrType_LuckyBoxPoints) this.send(place, box.index);
    else payGold(gold, () => this.send(place, box.index));
  }
  /**
   * Needs both numbers: the place finds the image under the clip, and the index tells the server
   * which box is meant over all pages.
   */
  private send(place: number, index: number): void {
    const ask = { activityId: Activity_KaifuLuckyBoxNew, param1: index, param2: 1 };
    this.playback.send(NetMsg_ACTIVITY_onTreasureAward, ask, {
      ...clipOver(this, this.mcGrp, this.boxImgList[place]!, CLIP, OPENS),
      // The prizes shown are those of the server's reply, not of the table.
      gains: ({ itemList }) => showPrizes(itemList),
    });
  }
}
