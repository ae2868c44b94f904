/*
 * Shows a lottery wheel whose chances are earned by turning another dial. The manager holds what
 * the server pushed last, the config tables hold prizes and thresholds, and each push redraws the
 * labels and the bar. A draw goes through the shared playback: the request is sent, the pointer
 * turns to the newest prize id, and only then is the draw reported as done. The playback also
 * guards against a second draw and holds back the base reward while one is shown.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { bindArrows } from '../../../common/lists/PreAndNextBtn';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import { Panel_DetailDescUI, Panel_SysDescUI } from '../../../ids/panels';
import { Skip_GodTreasure } from '../../../ids/skips';
import type { SceneNode } from '../../../platform/SceneNode';
import type { TweenOf } from '../../../platform/Tween';
import { ArrayCollection, type Button, type Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { draw } from '../../base/draw/draw';
import { Playback } from '../../base/draw/Playback';
import { type DialProgress, GodEquipActivityBar_item_IR } from './GodEquipActivityBar_item_IR';
import { GodEquipLuxuryGiftCfg } from './GodEquipLuxuryGiftCfg';
import { GodEquipLuxuryGiftMgr } from './GodEquipLuxuryGiftMgr';
import { BASE_ITEM } from './values';

/** Degrees: three turns, and the share of each of the eight places. */
const TURNS = 1080;
const SHARE = 45;
/** The speed of the pointer in degrees a second. */
const SPEED = 360;
/** Milliseconds from the standstill of the pointer to the list of the prizes. */
const PAUSE = 300;

/** A wheel of eight prizes. Turning the dial of the god equipment earns the chances for it. */
export class SubGodEquipLuxuryGiftUI extends PanelUILayer<TabData> {
  /**
   * The wheel itself is filled once, in initCommon; only counts, bar, countdown and base reward
   * change in refresh.
   */
  readonly pskinName = 'subGodEquipLuxuryGiftUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_KAIFUACTIVITY_onKaifuGodRankLotteryNty];
  /**
   * The two lists run in parallel: index i of both is the same place on the wheel, and at most one
   * of the pair is visible.
   */
  declare rewardCompList: Parts<ItemCell, 8>;
  declare iconImgList: Parts<Image, 8>;
  declare pointerImg: Image;
  declare baseRewardComp: ItemCell;
  declare barScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  /** Chances that are left, of those that were earned. */
  declare countLabel: Label;
  /** Turns of the dial until the next chance. */
  declare tipLabel: Label;
  declare timeTickLabel: Label;
  declare drawBtn: Button;
  declare descLabel: Label;
  declare detailImg: Image;
  declare godTreasureLabel: Label;
  /**
   * Dial counts at which a further chance is earned, read once for the life of the page; the last
   * one is the full length of the bar.
   */
  private readonly thresholds = GodEquipLuxuryGiftCfg.ins().getAllDialCount();
  private readonly progress = new ArrayCollection<DialProgress>();
  private readonly playback = new Playback(this, () => this.refreshBaseReward());
  /**
   * The running turn of the pointer, kept so that the playback can stop it early.
   */
  private turning?: TweenOf<SceneNode>;

  protected override initCommon(): void {
    this.bindTap(this.drawBtn, () => this.draw(), false);
    this.bindLink(this.descLabel, () => openPanel(Panel_SysDescUI, { key: 'godequip_luxurygift_desc' }), false);
    this.bindTap(this.detailImg, () => openPanel(Panel_DetailDescUI), false);
    this.bindLink(this.godTreasureLabel, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_GodTreasure), false);
    this.baseRewardComp.iconImg.aett(() => UIUtil.loadCommonItemTip(BASE_ITEM));
    UIUtil.addParticleToGrp(this.baseRewardComp, 'UI_114');
    this.initWheel();
    this.initProgress();
  }
  /**
   * Fills the eight places. A position with a rate above 0 is drawn as a bare icon, one without as
   * a full item cell with count and tip; a position that has no reward hides both.
   */
  private initWheel(): void {
    const cfg = GodEquipLuxuryGiftCfg.ins();
    const icons = this.iconImgList;
    // Keyed by position, so the order of the table rows does not matter. Positions count from 1
    // and the part lists from 0, hence i + 1 below.
    const slots = new Map(cfg.getAllRewards().map((slot) => [slot.pos, slot.reward]));
    this.rewardCompList.forEach((cell, i) => {
      const reward = slots.get(i + 1);
      const isPlain = cfg.getRateByPos(i + 1) > 0;
      show(!!reward && !isPlain, cell);
      show(!!reward && isPlain, icons[i]);
      if (reward && isPlain) icons[i]!.source = BagCfg.ins().getItemIconUrl(reward[0]);
      else if (reward) this.showSlot(cell, ...reward);
    });
  }
  private showSlot(cell: ItemCell, itemId: number, count: number): void {
    UIUtil.initRewardItem1(cell, itemId, count);
    // Must follow the filling of the cell, so that whatever that did to the name and the mark,
    // both end up hidden.
    show(false, cell.nameLabel, cell.gotImg);
    for (const part of [cell.iconImg, cell.gotImg]) part?.aett(() => UIUtil.loadCommonItemTip(itemId));
  }
  private initProgress(): void {
    const layout = new HorizontalLayout({ gap: 0 });
    this.bindList(this.barScroller, { dp: this.progress, ir: GodEquipActivityBar_item_IR, irsn: 'godEquip_ActivityBar_item', layout });
    // Without scrolling by hand in either direction, the list is left to the two arrow buttons.
    this.barScroller.scrollPolicyH = this.barScroller.scrollPolicyV = 'off';
    bindArrows(this, this.preBtn, this.nextBtn, this.barScroller);
  }
  protected override regDots(): void {
    this.regDot(Badge.GodEquipLuxuryGift, this.drawBtn);
  }

  /**
   * With thresholds 5, 10 and 20, 12 turns and no draw left, the labels read 0/2 and 8: two
   * thresholds are passed, and the third is 8 turns away. Beyond the last threshold the second
   * label is 0.
   */
  protected override refresh(): void {
    const mgr = GodEquipLuxuryGiftMgr.ins();
    const { thresholds } = this;
    this.countLabel.text = `${mgr.getLaveCount()}/${mgr.getEarned()}`;
    this.tipLabel.text = String(mgr.getNextTreasureToDialCount(thresholds));
    // The bar is a list with a single row that carries all thresholds. An empty table gives it a
    // maximum of 0.
    this.progress.replaceAll([{ maxValue: thresholds.at(-1) ?? 0, curValue: mgr.getGodEquipDialCount(), scaleList: thresholds }]);
    this.countdown(
      this.timeTickLabel,
      () => act(this.data.activityId).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
    // Goes through the playback instead of calling refreshBaseReward directly, because the push
    // for a draw arrives before its pointer has stopped.
    this.playback.redraw();
  }
  /** Shows what the next draw brings beside its prize; a draw that is still shown keeps its own. */
  private refreshBaseReward(): void {
    const cfg = GodEquipLuxuryGiftCfg.ins();
    const step = GodEquipLuxuryGiftMgr.ins().getNextStep();
    const itemId = cfg.getBaseReward(step);
    // A step without a base item hides the cell, which would otherwise go on showing the item of
    // the step before.
    show(itemId > 0, this.baseRewardComp);
    if (itemId) UIUtil.initRewardItem1(this.baseRewardComp, itemId, cfg.getBaseRewardCountById(step));
    show(false, this.baseRewardComp.nameLabel);
  }

  /**
   * Turns a tap away while a draw is still shown, when all prizes are taken, or when no chance is
   * left; only the last two tell the player why.
   */
  private draw(): void {
    if (this.playback.busy) return;
    const mgr = GodEquipLuxuryGiftMgr.ins();
    const missing = mgr.getNextTreasureToDialCount(this.thresholds);
    // Comes before the check for chances: a player may have a chance left and no prize to win, and
    // should then hear that all is taken.
    if (mgr.isInAllReward()) return SN.AMTK('luxurygift_shenzhuang_times_not_enough');
    if (mgr.getLaveCount() <= 0) return SN.AMT(StrUtil.ins().getParamStr('luxurygift_shenzhuang_getcount', missing));
    const ask = { activityId: this.data.activityId, param2: 1 };
    draw(
      this.playback,
      ask,
      (_drawn, done) => this.turn(done),
      () => this.turning?.stop(),
    );
  }
  /** Turns to the prize, which the server has pushed before its answer. */
  private turn(done: () => void): void {
    // The newest id stands last in the pushed list. Without an id or a known position there is
    // nothing to turn to, so the draw ends at once and does not leave the playback busy.
    const position = GodEquipLuxuryGiftCfg.ins().getPosition(GodEquipLuxuryGiftMgr.ins().getCurLotteryRewardId() ?? 0);
    if (!position) return done();
    const { pointerImg } = this;
    // Drops the full turns of the last draw, which look the same on screen. If the pointer kept
    // 1417.5 degrees, a following target such as 1102.5 would lie behind it and the duration would
    // be negative.
    pointerImg.rotation %= 360;
    // Half a place is taken off to stop in the middle of the share: position 8 gives 1080 + 45 *
    // 7.5 = 1417.5 degrees, position 1 gives 1102.5.
    const rotation = TURNS + SHARE * (position - 0.5);
    // The time follows the way that is left, so the speed stays the same: from 0 to 1417.5 takes
    // 3937.5 ms, from 337.5 to 1102.5 takes 2125 ms.
    const ms = ((rotation - pointerImg.rotation) / SPEED) * 1000;
    this.turning = this.tween(pointerImg).to({ rotation }, ms).wait(PAUSE).call(done);
  }
}
