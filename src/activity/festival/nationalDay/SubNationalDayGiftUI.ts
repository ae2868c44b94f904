/*
 * Shows the gift pack for today with its rewards, their effects and the old and new price. getGift
 * puts the pack together from giftOfToday and the columns for the server's open day, and
 * showRewards fills the row of rewards. initCommon has to run before showRewards, as it binds the
 * list, makes the arrows and notes where the scroller stands.
 */
import { RewardAuxItem_IR_Particle, type RewardEffectEntry } from '../../../common/item/rewardCells';
import type { RewardList } from '../../../common/item/records';
import { bindArrows, type PreAndNextBtn } from '../../../common/lists/PreAndNextBtn';
import { centerHorzRewardScroller } from '../../../common/uiLayout';
import { Activity_FestivalNationalDayGift } from '../../../ids/activities';
import { ArrayCollection, type Button, type Group, type Image, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { type Gift, GiftTab } from '../GiftTab';
import { NationalDayGiftCfg } from './NationalDayGiftCfg';
import { giftOfToday } from './nationalGift';

const PARTICLE_SCALE = 0.85;
const ROW = { visible: 7, width: 83, gap: 5 };
/** By how much the strike line is longer than the old price. */
const STRIKE_WIDER = 20;

/** The pack of the day. */
export class SubNationalDayGiftUI extends GiftTab {
  readonly pskinName = 'NationalDayGiftUISkin';
  readonly activityId = this.data?.activityId ?? Activity_FestivalNationalDayGift;
  declare rewardScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare oldPriceGrp: Group;
  declare oldPriceLine: Image;
  private readonly rewards = new ArrayCollection<RewardEffectEntry>();
  private arrows!: PreAndNextBtn;
  private rewardsX = 0;

  protected override initCommon(): void {
    super.initCommon();
    const layout = new HorizontalLayout({ gap: ROW.gap });
    this.bindList(this.rewardScroller, { dp: this.rewards, ir: RewardAuxItem_IR_Particle, irsn: 'reward_auxitem06', layout });
    this.arrows = bindArrows(this, this.preBtn, this.nextBtn, this.rewardScroller);
    // Noted before any centring, so that showRewards starts from the same place each time and
    // shifts don't add up.
    this.rewardsX = this.rewardScroller.x;
  }
  private get serverDay(): number {
    return KaifuActivityMgr.ins().getOpenServerDays();
  }
  protected getGift(): Gift | undefined {
    const cfg = NationalDayGiftCfg.ins();
    const day = this.serverDay;
    const today = giftOfToday(this.activityId);
    const prices = { oldPrice: cfg.getOldPrice(day), price: cfg.getNewPrice(day), rechargeId: cfg.getRechargeId(day) };
    // No pack today gives undefined; otherwise the later columns override fields of the same name
    // from giftOfToday.
    return today && { ...today, ...prices, reward: cfg.getRewards(day), desc: cfg.getDesc(day) };
  }
  protected showRewards(reward: RewardList): void {
    const particles = NationalDayGiftCfg.ins().getParticle(this.serverDay);
    // Effects pair with rewards by position; a reward beyond the end of the particle list gets
    // none.
    this.rewards.source = reward.map((data, i) => ({ data, reward_effect: particles[i], reward_effect_scale: PARTICLE_SCALE }));
    centerHorzRewardScroller(this.rewardScroller, this.rewardsX, reward.length, ROW.visible, ROW.width, ROW.gap);
    // Lays out the new cells now, so that the arrows are judged by the new content.
    this.rewardScroller.validateNow();
    this.arrows.refreshPreAndNextBtn();
  }
  protected override refresh(): void {
    super.refresh();
    this.oldPriceLine.visible = this.oldGrp.visible;
    this.oldPriceGrp.validateNow();
    // The group was just laid out, so its width fits the current price: 60 makes a line of 80.
    this.oldPriceLine.width = this.oldPriceGrp.width + STRIKE_WIDER;
  }
}
