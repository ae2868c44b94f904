/*
 * Leads the player by recharging towards a system that unlocks at the last step, with a reward box
 * at every step before and at it. The manager holds the recharged sum, the claimed ids and the
 * mark of a bought unlock; the table supplies the steps. initCommon() places the boxes once, and
 * refresh() redraws sums, bar, boxes and button after each message in redrawsOn. Claims go out as
 * a request with the row id, from a box or from the button, and the panel changes when the
 * server's answer or push arrives.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { RewardAuxItem_IR_Particle } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { askWhile, type Question } from '../../../common/tip/confirm';
import { Activity_KaifuMagicLimitTimeUnlock } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_HEFUACTIVITY_onTotalReChargeNty } from '../../../ids/netMessages';
import { Panel_Recharge } from '../../../ids/panels';
import { type Button, Component, type Image, type Label, type Parts, type ProgressBar, type Scroller } from '../../../platform/ui/controls';
import { payRecharge } from '../../../shop/pay';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { segmentValue } from '../../base/progress';
import { MagicLimitTimeUnlockCfg } from './MagicLimitTimeUnlockCfg';
import { MagicLimitTimeUnlockMgr } from './MagicLimitTimeUnlockMgr';

/** The gold that also unlocks the system at once, and its price in yuan. */
const UNLOCK_PRODUCT = 8;
/**
 * Kept as text because it only fills the messages; the purchase itself goes by UNLOCK_PRODUCT, so
 * the two constants must be changed together.
 */
const UNLOCK_PRICE = '1588';
/** A box stands so far left of its mark on the bar. */
const BOX_SHIFT = 40;
/**
 * Spread into each entry of the reward strip, next to its data.
 */
const SPARKLE = { reward_effect: 114, reward_effect_scale: 0.85 };

/** What so much money brings. */
export class UnlockBoxCell extends Component {
  declare rewardItem: ItemCell;
  declare moneyLabel: Label;
  declare gotImg: Image;
}

/** Recharging unlocks a system ahead of time, with a box at each step of the way. */
export class MagicLimitTimeUnlockUI extends PanelUILayer {
  readonly pskinName = 'magicLimitTimeUnlockUISkin';
  protected override readonly redrawsOn = [NetMsg_HEFUACTIVITY_onTotalReChargeNty, NetMsg_ACTIVITY_ActivityGet];
  declare bgComp?: BgComp;
  declare rmbLabel: Label;
  declare powerLabel: Label;
  declare timeTickLabel: Label;
  declare rechargeBar: ProgressBar;
  declare boxList: Parts<UnlockBoxCell>;
  declare rewardScroller: Scroller;
  declare unlockBtn: Button;
  declare canGetImg: Image;
  declare gotImg: Image;
  /**
   * Read once when the panel is created. Box number i belongs to ids[i] for the panel's whole
   * life, which the tap handlers from initBoxes() rely on.
   */
  private readonly ids = MagicLimitTimeUnlockCfg.ins().getIds();

  private get mgr(): MagicLimitTimeUnlockMgr {
    return MagicLimitTimeUnlockMgr.ins();
  }
  protected override initCommon(): void {
    // The label ignores the bar's own value, since that is a position worked out by segmentValue
    // or the full bar after a purchase, and shows the sum really recharged.
    this.rechargeBar.labelFunction = (_filled, last) => `${this.mgr.getRmb()}/${last}`;
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_KaifuMagicLimitTimeUnlock));
    this.bindTap(this.unlockBtn, () => this.unlock());
    this.initBoxes();
  }
  /**
   * Places the boxes at equal distances, whatever the money between the steps. With 4 steps on a
   * bar 400 wide the marks lie at 100, 200, 300 and 400, and the first box stands at x + 100 - 40
   * = x + 60. Handlers and dots are added here and not in refresh(), which runs again and again.
   */
  private initBoxes(): void {
    const { x, width } = this.rechargeBar;
    this.boxList.forEach((box, i) => {
      const id = this.ids[i];
      // The skin may have more boxes than the plan has steps; the spare ones are hidden and get no
      // handler.
      show(id !== undefined, box);
      if (id === undefined) return;
      box.x = x + (width * (i + 1)) / this.ids.length - BOX_SHIFT;
      box.rewardItem.iconImg.aett(() => this.openBox(id));
      this.addDotImg(box);
    });
  }

  protected override refresh(): void {
    this.rmbLabel.text = this.mgr.getRmb() + SN.GS('yuan');
    this.powerLabel.text = String(this.mgr.getPower());
    this.refreshBar();
    // Skips the spare boxes, for which ids[i] is undefined.
    this.boxList.forEach((box, i) => this.ids[i] && this.refreshBox(box, this.ids[i]));
    const rewards = this.mgr.getLastReward().map((data) => ({ data, ...SPARKLE }));
    rewardStrip(this.rewardScroller, rewards, { irsn: 'reward_auxitem06', ir: RewardAuxItem_IR_Particle, columns: 3, gap: 12 });
    this.refreshUnlock();
    this.countdown(this.timeTickLabel, () => act(Activity_KaifuMagicLimitTimeUnlock).endTime(), toCountDownTimeStr_Long);
  }
  /**
   * Sets the maximum before the value, which is measured against it. Without a plan the maximum is
   * 0.
   */
  private refreshBar(): void {
    this.rechargeBar.maximum = this.mgr.getLastMoney() ?? 0;
    // A step without a price counts as out of reach, the same rule as in the manager's isPaid().
    const steps = this.ids.map((id) => MagicLimitTimeUnlockCfg.ins().getMoney(id) ?? Infinity);
    // A bought unlock fills the bar even if nothing was recharged: with a last step of 98 and a
    // sum of 0 the value is still 98.
    this.rechargeBar.value = this.isUnlocked() ? this.rechargeBar.maximum : segmentValue(this.mgr.getRmb(), steps, this.rechargeBar.maximum);
  }
  private refreshBox(box: UnlockBoxCell, id: number): void {
    const cfg = MagicLimitTimeUnlockCfg.ins();
    // A box has room for one item, so just the first reward of the row is drawn.
    const [reward] = cfg.getReward(id);
    if (reward) initRewardItem1(box.rewardItem, reward[0], reward[1]);
    show(false, box.rewardItem.nameLabel);
    show(this.mgr.isInRewards(id), box.gotImg);
    box.moneyLabel.text = (cfg.getMoney(id) ?? 0) + SN.GS('yuan');
    this.switchDotImg(box, this.mgr.isDot(id));
  }
  /**
   * Three states: a claimed last step shows gotImg and no button; an unlocked one shows the button
   * with the claim text and canGetImg; otherwise the button offers the unlock.
   */
  private refreshUnlock(): void {
    const got = this.mgr.isInRewards(this.mgr.getLastId());
    this.unlockBtn.label = SN.GS(this.isUnlocked() ? 'get_great_gift' : 'free_unlock');
    show(!got, this.unlockBtn);
    show(got, this.gotImg);
    show(!got && this.isUnlocked(), this.canGetImg);
  }

  /** Claims the reward of a box; if that can't be done yet, shows it. */
  private openBox(id: number): void {
    // Boxes go by the money alone. A bought unlock is claimed through the button, so a tap on an
    // unpaid box shows its item even then.
    if (this.mgr.isPaid(id) && !this.mgr.isInRewards(id)) return this.claim(id);
    const [reward] = MagicLimitTimeUnlockCfg.ins().getReward(id);
    if (reward) loadCommonItemTip(reward[0]);
  }
  /**
   * Shared by boxes and button. requestOnce keeps a second tap from sending the claim again while
   * the first is unanswered.
   */
  private claim(cfgId: number): void {
    this.requestOnce(NetMsg_ACTIVITY_ActivityGet, { activityId: Activity_KaifuMagicLimitTimeUnlock, cfgId });
  }
  /**
   * True once the unlock was bought or the sum reaches the last step; either way is enough to
   * claim the last row.
   */
  private isUnlocked(): boolean {
    return this.mgr.getSpecialMark() || this.mgr.isAllCanGet();
  }
  private unlock(): void {
    // Without a plan there is no last step: the claim would go out with id 0 and the offer would
    // print undefined as its price.
    if (this.mgr.getLastMoney() === undefined) return;
    if (this.isUnlocked()) this.claim(this.mgr.getLastId());
    else askWhile(this, () => this.offer());
  }
  /** Offers to buy the system now, or to recharge up to the last step. */
  private offer(): Question | void {
    const last = String(this.mgr.getLastMoney());
    // Gives no question once the unlock is reached or the activity is over, as there is nothing
    // left to sell then.
    if (this.isUnlocked() || !act(Activity_KaifuMagicLimitTimeUnlock).isOpen()) return;
    return {
      msg: SN.GS('magic_limit_time_unlock_tip').replaceAll('PARAM1', UNLOCK_PRICE).replaceAll('PARAM2', last),
      confirmStr: `${SN.GS('kaifu_recharge_rmb').replace('NUM', UNLOCK_PRICE)}\n${SN.GS('right_away_unlock')}`,
      cancelStr: SN.GS('common_total_recharge_rmb_desc').replace('NUM', `\n${last}`) + SN.GS('system_jiesuo'),
      confirmFunc: () => payRecharge(UNLOCK_PRODUCT),
      // Declining is a choice of its own here: it leads to the recharge panel, where the last step
      // can be reached by paying in parts.
      cancelFunc: () => openPanel(Panel_Recharge),
    };
  }
}
