/*
 * Builds the panel for one day's packs on top of CommonGiftUI: rows and pictures come from
 * HefuFandorGiftCfg, the bought packs from HefuFandorGiftMgr. A purchase goes out as an
 * ActivityGet request, while the list of bought packs changes with the server's own message. The
 * reply and that message both end in `refresh`, which closes the panel once nothing of today is
 * left.
 */
import { BagCfg } from '../../../common/item/BagCfg';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { showcase } from '../../../common/model/showcase';
import { setImageAndAnchor } from '../../../common/uiLayout';
import {
  NetMsg_ACTIVITY_ActivityGet,
  NetMsg_ACTIVITY_onActivityTimeChangeNty,
  NetMsg_HEFUACTIVITY_onHefuFandorGiftNty,
} from '../../../ids/netMessages';
import type { Button, Image } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { CommonGiftItem_IR } from '../../base/CommonGiftItem_IR';
import { CommonGiftUI } from '../../base/CommonGiftUI';
import { planOf } from '../../base/ActivityTimes';
import { HefuFandorGiftCfg } from './HefuFandorGiftCfg';
import { HefuFandorGiftMgr } from './HefuFandorGiftMgr';

const cfg = (): HefuFandorGiftCfg => HefuFandorGiftCfg.ins();

export class HefuFandorGiftItem_IR extends CommonGiftItem_IR {
  override dataChanged(): void {
    super.dataChanged();
    this.nameLabel.text = cfg().getName(this.data.id);
    this.recommendImg.visible = false;
  }
}

/** The packs of the channels after a merge of servers, other ones each day. */
export class HefuFandorGiftUI extends CommonGiftUI {
  /** Some skins have it in place of `purchaseBtn`. */
  declare rechargeBtn?: Button;
  declare bkImg: Image;
  protected override readonly tab = HefuFandorGiftItem_IR;

  /**
   * The recharge button wins where the skin has one, so code that goes through this getter works
   * with both kinds of skin.
   */
  protected override get buyBtn(): Button {
    return this.rechargeBtn ?? this.purchaseBtn;
  }
  protected override bindLeaving(): void {
    super.bindLeaving();
    this.closesOnTap(this.bkImg, false);
  }
  /**
   * Title and description go by the plan of the activity, not by the selected pack, so they are
   * set here once. Both parts are optional in a skin.
   */
  protected override initDetailGrp(): void {
    super.initDetailGrp();
    const plan = planOf(this.activityId);
    if (this.titleImg) setImageAndAnchor(this.titleImg, cfg().getTitleImgUrl(plan), 0.5, 0.5);
    if (this.descImg) withProps(this.descImg, { source: cfg().getDescImgUrl(plan), visible: true });
  }
  protected override regNetMsgHdlrs(): void {
    // Either message can change what is left today: the first brings the bought packs, the second
    // can move the day or the plan.
    for (const id of [NetMsg_HEFUACTIVITY_onHefuFandorGiftNty, NetMsg_ACTIVITY_onActivityTimeChangeNty]) this.addNetMsgHdlr(id, () => this.refresh());
  }
  protected override refresh(): void {
    if (HefuFandorGiftMgr.ins().isInTodayGift()) this.after(0, () => this.close()); // it may be opening just now
    else super.refresh();
  }

  protected override refreshRewardScroller(): void {
    rewardStrip(this.rewardScroller, cfg().getReward(this.gradeIdSel), { irsn: 'reward_item13', gap: 13 });
  }
  protected override refreshMcGrp(): void {
    this.releaseMcGrp();
    const id = this.gradeIdSel;
    const { showImg, mcGrp, particleGrp } = this;
    const itemId = cfg().getShowImg(id);
    const particle = cfg().getShowParticle(id);
    const image = itemId ? BagCfg.ins().getItemIconUrl(itemId) : '';
    // The prefix is added to a name that exists; an empty one stays empty, so that no bare 'UI_'
    // is asked for.
    const exhibit = { image, particle: particle ? `UI_${particle}` : '', model: cfg().getShowModel(id) };
    showcase({ image: showImg, model: mcGrp, particle: particleGrp }, exhibit);
    const place = showImg?.parent;
    if (!image || !showImg || !place) return;
    // With the anchor in the middle, x and y name the picture's centre: in a parent of 200 by 100
    // it goes to 100, 50.
    setImageAndAnchor(showImg, image, 0.5, 0.5);
    withProps(showImg, { x: place.width / 2, y: place.height / 2 });
  }
  protected override isBought(id: number): boolean {
    return HefuFandorGiftMgr.ins().isInGift(id);
  }
  protected override onPurchaseBtnTab(): void {
    this.buySelected();
  }
  /**
   * `answered` is passed for both outcomes, so the caller is told in either case; `granted` also
   * redraws, as the pack may have been the last of the day.
   */
  protected override askFor(cfgId: number, answered: () => void): void {
    const granted = (): void => {
      answered();
      this.refresh();
    };
    this.requestMsg(NetMsg_ACTIVITY_ActivityGet, { activityId: this.activityId, cfgId }, granted, answered);
  }
}
