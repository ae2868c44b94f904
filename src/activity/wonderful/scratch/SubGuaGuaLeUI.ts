/*
 * Draws the board from GuaGuaLeMgr and turns taps on covers into scratches. A tap goes to scratch,
 * which sends the request through playback; uncover then fades the cover, and showPrizes lists the
 * gain in a panel of its own. Cards are numbered from 1 in the manager and the messages but from 0
 * in the part lists, so 1 is added or taken off at each crossing. A full board stays in view until
 * the prize panel has gone; then startNewBoard empties the manager and a redraw covers the cards
 * again.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { listPrizes } from '../../base/draw/listPrizes';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Badge } from '../../../ids/badges';
import { LocalMsg_TREASURE_RewardPanelClosed } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Panel_TreasureGetRewardUI } from '../../../ids/panels';
import type { TweenOf } from '../../../platform/Tween';
import type { Image, Label, Parts, Scroller } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import { Playback } from '../../base/draw/Playback';
import { GuaGuaLeCfg } from './GuaGuaLeCfg';
import { GuaGuaLeMgr } from './GuaGuaLeMgr';

/** Milliseconds in which the cover comes off. */
const SCRATCHES = 500;
/** Pixels from the count to its badge. */
const DOT_GAP = 26;

/** Nine covered cards; spending gold earns scratches. */
export class SubGuaGuaLeUI extends PanelUILayer {
  readonly pskinName = 'subGuaGuaLeUISkin';
  declare cardCompList: Parts<ItemCell>;
  declare coverImgList: Parts<Image>;
  declare bigRewardScroller: Scroller;
  declare consumeLabel: Label;
  declare leftCountLabel: Label;
  declare cardNumLabel: Label;
  declare timeTickLabel: Label;
  /**
   * Messages ask this for a redraw instead of calling refresh themselves, and its busy flag keeps
   * back further taps and the change of boards while a scratch is under way.
   */
  private readonly playback = new Playback(this, () => this.refresh());
  /**
   * The latest fade, kept so that stop can halt it; unset until a first card is uncovered.
   */
  private scratching?: TweenOf<Image>;

  private get mgr(): GuaGuaLeMgr {
    return GuaGuaLeMgr.ins();
  }

  protected override initCommon(): void {
    this.coverImgList.forEach((cover, i) => this.bindTap(cover, () => this.scratch(i + 1)));
    // The prize is looked up at the tap, not when the handler is bound, because the same cell
    // holds another prize on the next board.
    this.cardCompList.forEach((card, i) => card.iconImg.aett(() => loadCommonItemTip(GuaGuaLeCfg.ins().getItemById(this.mgr.getCfgIdByIdx(i + 1)))));
    this.startNewBoard();
  }
  /** Lays out a new board, after all cards of the former one have been seen. */
  private startNewBoard(): void {
    // Empties only the manager's record, and only when the board is full. The covers return with
    // the next refresh, so whoever calls this while the page is showing must redraw afterwards.
    if (this.mgr.isMaxCardsReward()) this.mgr.clearCards();
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_GUAGUALE_onGuagualeNty, () => this.playback.redraw());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_TREASURE_RewardPanelClosed, () => {
      // The board is emptied before the redraw, which reads the same record; the other way round
      // the old prizes would stay in view.
      this.startNewBoard();
      this.playback.redraw();
    });
  }
  protected override regDots(): void {
    this.regDot(Badge.GuaGuaLeDraw, this.leftCountLabel, DOT_GAP);
  }

  protected override refresh(): void {
    const { mgr } = this;
    this.coverImgList.forEach((_cover, i) => this.showCard(i));
    this.consumeLabel.text = String(mgr.getCosumeVal());
    // The difference can be negative when more scratches are used than the gold accounts for: 3
    // earned and 5 used give -2, shown as 0.
    this.leftCountLabel.text = String(Math.max(mgr.getLeftTimes(), 0));
    // The badge hangs on the count label, so it is placed again once the new text is in.
    this.repositionDots();
    this.cardNumLabel.text = String(mgr.getPersonCardNum());
    rewardStrip(this.bigRewardScroller, mgr.getBigReward(), { irsn: 'reward_auxitem08', ir: RewardAuxItem_IR, gap: 8 });
    this.countdown(
      this.timeTickLabel,
      () => act(mgr.getActivityId()).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  private showCard(index: number): void {
    const card = this.cardCompList[index]!;
    const cover = this.coverImgList[index]!;
    const id = this.mgr.getCfgIdByIdx(index + 1);
    show(id > 0, card);
    show(!id, cover);
    // uncover leaves the cover at alpha 0; without this reset it would be visible but transparent
    // on the next board.
    cover.alpha = 1;
    if (id) this.drawReward(card, id);
  }
  private drawReward(card: ItemCell, id: number): void {
    const cfg = GuaGuaLeCfg.ins();
    const icon = GuaGuaLeCfg.ins().getPicIconById(id);
    initRewardItem1(card, cfg.getItemById(id), cfg.getItemCountById(id));
    // Comes after initRewardItem1 so that the icon of the reward record wins. A record without one
    // gives 0 and keeps the picture set by that call.
    if (icon) card.iconImg.source = `resource/image/item/${icon}.png`;
    card.nameLabel.text = '';
  }

  /**
   * `idx` counts from 1. A tap during a running scratch is dropped silently; one without scratches
   * left gets a message, and neither sends a request.
   */
  private scratch(idx: number): void {
    if (this.playback.busy) return;
    if (this.mgr.getLeftTimes() <= 0) return SN.AMTK('at_count_not_enough');
    this.playback.send(
      Net.NetMsg_GUAGUALE_Guaguale,
      { idx },
      {
        play: (_reply, done) => this.uncover(idx, done),
        stop: () => this.scratching?.stop(),
        // After a tap on card 9, a reply that names cards 1 to 9 yields one prize, that of card 9.
        gains: ({ cards }) => this.showPrizes(cards.filter(({ ck }) => ck === idx)),
      },
    );
  }
  /**
   * Takes the prize from the manager, not from the reply, so setData must have run before this.
   */
  private uncover(idx: number, done: () => void): void {
    const card = this.cardCompList[idx - 1]!;
    const cover = this.coverImgList[idx - 1]!;
    const id = this.mgr.getCfgIdByIdx(idx);
    // Without a known prize there is nothing to fade, but `done` must still be called to end the
    // playback.
    if (!id) return done();
    // The prize is drawn while the cover still hides it, so the fade reveals a finished card.
    show(true, card);
    this.drawReward(card, id);
    this.scratching = this.tween(cover)
      .to({ alpha: 0 }, SCRATCHES)
      .call(() => {
        // Hides the faded cover for good and brings the counts up to date before the playback is
        // told that it has ended.
        this.refresh();
        done();
      });
  }
  /** The answer may name cards that were uncovered before; they have been won already. */
  private showPrizes(cards: readonly { cv: number }[]): void {
    const cfg = GuaGuaLeCfg.ins();
    const gainTipsNty = cards.map(({ cv }) => ({ itemId: cfg.getItemById(cv), count: cfg.getItemCountById(cv) }));
    listPrizes(Panel_TreasureGetRewardUI, { activityId: this.mgr.getActivityId(), gainTipsNty });
  }
  /** The list of the prizes does not tell every way in which it closes. */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // Stands in for the panel-closed message when none comes. Waiting for both the playback and
    // the panel keeps the last prize in view; once a new board is laid the full-board test fails,
    // so later ticks do nothing.
    if (this.playback.busy || !this.mgr.isMaxCardsReward() || UILayerMgr.ins().getUILayer(Panel_TreasureGetRewardUI)) return;
    this.startNewBoard();
    this.refresh();
  }
}
