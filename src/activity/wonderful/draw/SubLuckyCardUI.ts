/*
 * Lays out twelve cards, each shown face up once the manager holds an id above 0 for its place,
 * and covered by its back until then. A tap on a back runs turn, which sends the place to the
 * server and gives the playback an animation that narrows the back before the card is drawn. The
 * server's notification goes to the playback as well, which was built with refresh as its
 * callback. Lists here count places from 0, while the manager and the message count them from 1.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import * as Net from '../../../ids/netMessages';
import type { TweenOf } from '../../../platform/Tween';
import { ArrayCollection, type Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { act, type ActivityHandle } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { Playback } from '../../base/draw/Playback';
import { LuckyCardCfg } from './LuckyCardCfg';
import { LuckyCardItem_IR } from './LuckyCardItem_IR';
import { LuckyCardMgr } from './LuckyCardMgr';

/** Milliseconds in which a card turns over. */
const TURNS = 250;

/** Twelve cards that lie face down. Spending gold earns a look at one of them, at a festival too. */
export class SubLuckyCardUI extends PanelUILayer<TabData | void> {
  readonly pskinName = 'subLuckyCardUISkin';
  declare cardCompList: Parts<ItemCell, 12>;
  /** The backs that cover the cards. */
  declare backImgList: Parts<Image, 12>;
  /** The prize that everybody hopes for. */
  declare superComp: ItemCell;
  declare rewardScroller: Scroller;
  declare goldLabel: Label;
  declare leftCountLabel: Label;
  declare nextLabel: Label;
  declare timeTickLabel: Label;
  private readonly prizes = new ArrayCollection<number>();
  private readonly playback = new Playback(this, () => this.refresh());
  private turning?: TweenOf<Image>;

  private get activity(): ActivityHandle {
    // Worked out at each read, and the manager's id steps in when the panel was opened without
    // data or with an empty activityId.
    return act(this.data?.activityId || LuckyCardMgr.ins().getActivityId());
  }

  protected override initCommon(): void {
    this.backImgList.forEach((back, i) => this.bindTap(back, () => this.turn(i)));
    // The id is looked up at the tap, not when the handler is bound, so the tip follows the card
    // that lies there by then.
    this.cardCompList.forEach((card, i) => card.iconImg.aett(() => this.showTip(LuckyCardMgr.ins().getId(i + 1))));
    this.superComp.iconImg.aett(() => this.showTip(this.superId ?? 0));
    const layout = new HorizontalLayout({ gap: 8 });
    this.bindList(this.rewardScroller, { dp: this.prizes, ir: LuckyCardItem_IR, irsn: 'lucky_card_item', layout });
  }
  private showTip(id: number): void {
    // An id of 0 stands for a card still face down or a missing top prize, and neither has a tip.
    if (id > 0) loadCommonItemTip(LuckyCardCfg.ins().getItemId(id));
  }
  private get superId(): number | undefined {
    return LuckyCardCfg.ins().getSuperItemId(this.activity.plan(), this.activity.id);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_WONDERFULACTIVITY_onWonderfulLuckyDrawNty, () => this.playback.redraw());
  }

  protected override refresh(): void {
    const { plan, id, endTime } = this.activity;
    this.cardCompList.forEach((_card, i) => this.showCard(i));
    this.prizes.replaceAll(LuckyCardCfg.ins().getIdsByPlan(plan(), id));
    // Without a top prize the cell is hidden, and it must not be filled, as there is no id to look
    // up.
    show(this.superId !== undefined, this.superComp);
    if (this.superId !== undefined) this.showReward(this.superComp, this.superId);
    this.refreshCounts(plan());
    this.countdown(this.timeTickLabel, endTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
  }
  private refreshCounts(plan: number): void {
    const cfg = LuckyCardCfg.ins();
    const mgr = LuckyCardMgr.ins();
    const earned = mgr.getTotalCount();
    // The gold at which one more draw is due, less the gold counted so far: with a mark of 500 and
    // 420 counted, 80 is missing.
    const missing = cfg.getGold(plan, earned + 1) - mgr.getGold();
    this.goldLabel.text = String(mgr.getGold());
    this.leftCountLabel.text = `${mgr.getLeftCount()}/${cfg.getMaxCount(plan)}`;
    // Blank once the total has reached the maximum, since no further mark exists, and also when
    // nothing is missing.
    this.nextLabel.text = earned < cfg.getMaxCount(plan) && missing > 0 ? StrUtil.ins().getParamStr('lucky_card_next', missing) : '';
  }
  private showReward(cell: ItemCell, id: number): void {
    initRewardItem1(cell, LuckyCardCfg.ins().getItemId(id), LuckyCardCfg.ins().getItemCount(id));
    // Cleared after the cell is filled, so that no name from the filling is left under the card.
    cell.nameLabel.text = '';
  }
  private showCard(index: number): void {
    const card = this.cardCompList[index]!;
    const back = this.backImgList[index]!;
    const id = LuckyCardMgr.ins().getId(index + 1);
    show(id > 0, card);
    show(id <= 0, back);
    // A finished turn leaves the back at scaleX 0; without this reset it would have no width when
    // it is next shown.
    back.scaleX = 1;
    if (id > 0) this.showReward(card, id);
  }

  private turn(index: number): void {
    // One draw at a time: a second tap during a running one would overwrite the tween kept in
    // turning.
    if (this.playback.busy) return;
    if (LuckyCardMgr.ins().getLeftCount() <= 0) return SN.AMTK('at_count_not_enough');
    const play = (_reply: unknown, done: () => void): void => {
      const turned = (): void => {
        // The face comes from the manager and not from the reply; done follows only when the card
        // is drawn.
        this.showCard(index);
        done();
      };
      this.turning = this.tween(this.backImgList[index]!).to({ scaleX: 0 }, TURNS).call(turned);
    };
    // The fourth back has index 3 and is sent as pos 4. The stop callback ends the tween if the
    // playback is broken off.
    this.playback.send(Net.NetMsg_WONDERFULACTIVITY_WonderfulLuckyDraw, { pos: index + 1 }, { play, stop: () => this.turning?.stop() });
  }
}
