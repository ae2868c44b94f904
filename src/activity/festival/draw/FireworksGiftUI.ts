/*
 * Draws the player's fireworks counts and the gift list, and sends the request that fires one. The
 * panel keeps no counts itself: the push named in redrawsOn is stored in FireworksGiftMgr, and
 * refresh reads it from there, with the plan's figures from FireworksGiftCfg. Firing passes a
 * guard on the fireworks left and then makes a request whose callback sets off the burst in
 * FireworkSky. That sky is built at the start of initCommon, before the button is bound that needs
 * it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { NetMsg_FIREWORKSGIFT_Fireworks, NetMsg_FIREWORKSGIFT_onFireworksNty } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Group, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { leaveWith } from '../../base/leaveWith';
import { FireworkSky } from './FireworkSky';
import { FireworksGiftCfg } from './FireworksGiftCfg';
import { FireworksGiftItem_IR } from './FireworksGiftItem_IR';
import { FireworksGiftMgr } from './FireworksGiftMgr';
import { fireworksGifts } from './fireworksGifts';
import { fireworks, FireworksGiftUtil } from './FireworksGiftUtil';

/** Fires the fireworks that the player has earned by spending gold. */
export class FireworksGiftUI extends PanelUILayer {
  readonly pskinName = 'fireworksGiftUISkin';
  protected override readonly redrawsOn = [NetMsg_FIREWORKSGIFT_onFireworksNty];
  declare bgComp: BgComp;
  declare timeTickLabel: Label;
  /** What earns fireworks, and what the next one still takes. */
  declare introLabel: Label;
  declare needLabel: Label;
  declare fireGrp: Group;
  declare fireBtn: Button;
  /** How many fireworks are left, were fired and were earned. */
  declare leftLabel: Label;
  declare firedLabel: Label;
  declare earnedLabel: Label;
  /** What a firework may bring. */
  declare luckScroller: Scroller;
  declare giftScroller: Scroller;
  private readonly gifts = new ArrayCollection<FireworksGiftItem_IR['data']>();
  private sky!: FireworkSky;

  protected override initCommon(): void {
    this.sky = new FireworkSky(this, this.fireGrp);
    this.bindFrame(this.bgComp);
    leaveWith(this, fireworks());
    this.bindTap(this.fireBtn, () => this.fire());
    this.addDotImg(this.fireBtn);
    this.bindList(this.giftScroller, {
      dp: this.gifts,
      ir: FireworksGiftItem_IR,
      irsn: 'fireworks_gift_item',
      layout: new HorizontalLayout({ gap: 10 }),
    });
    this.countdown(this.timeTickLabel, FireworksGiftUtil.getEndTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
  }
  protected override refresh(): void {
    const mgr = FireworksGiftMgr.ins();
    // The id goes to the gift cells and the plan selects the config figures; both are read anew at
    // each refresh.
    const [activityId, plan] = FireworksGiftUtil.getActPlanId();
    this.introLabel.text = FireworksGiftUtil.getTipStrIntro();
    this.needLabel.text = FireworksGiftUtil.getFireNumTipStr(plan);
    // Held at 0 from below: 3 earned and 5 fired would give -2, and 0 is shown. The dot needs no
    // such limit, as it only asks for more than 0.
    this.leftLabel.text = String(Math.max(mgr.getLeftFireTimes(), 0));
    this.switchDotImg(this.fireBtn, mgr.getLeftFireTimes() > 0);
    this.firedLabel.text = String(mgr.getFireTimes());
    this.earnedLabel.text = `${mgr.getCanFireTimes()}/${FireworksGiftCfg.ins().getMaxCount(plan)}`;
    const luck = FireworksGiftCfg.ins().getAllLuckReward(plan).flat();
    rewardStrip(this.luckScroller, luck, { irsn: 'reward_auxitem06', ir: RewardAuxItem_IR, gap: 8 });
    // New objects are made each time, so the cells are handed fresh data even when the ids have
    // not changed.
    this.gifts.replaceAll(fireworksGifts.ids().map((id, index) => ({ id, index, activityId })));
  }
  private fire(): void {
    if (FireworksGiftMgr.ins().getLeftFireTimes() <= 0) return SN.AMTK('at_count_not_enough');
    // The burst is handed over as a callback, so a tap that the count above turns away sets off
    // nothing.
    this.requestOnce(NetMsg_FIREWORKSGIFT_Fireworks, undefined, () => this.sky.burst());
  }
}
