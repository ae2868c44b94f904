/*
 * Fills in what SingleRechargeTab leaves open for single payments: the activity, its goals, the
 * skins and the label for the time. The goals are built for the activity that the tab was opened
 * with. The skin follows the running plan, and the banner is found by the activity.
 */
import { SN } from '../../../boot/SN';
import { Activity_FestivalSingleRecharge } from '../../../ids/activities';
import { NetMsg_ACTIVITY_onHolidaySingleRechargeNty, NetMsg_RECHARGE_RechargeRmbNty } from '../../../ids/netMessages';
import type { Image, Label } from '../../../platform/ui/controls';
import { SingleRechargeRow_IR, SingleRechargeTab } from '../../base/SingleRechargeTab';
import { FestivalActivityUtil } from '../FestivalActivityUtil';
import { festivalSingleRecharge } from './rechargeLines';

export class FestivalSingleRechargeItem_IR extends SingleRechargeRow_IR {}

/** Rewards for single payments. */
export class SubFestivalSingleRechargeUI extends SingleRechargeTab {
  declare bannerImg: Image;
  declare leftTimeLabel: Label;
  /**
   * Declared as absent, since this page gives leftTimeLabel as its timeLabel instead.
   */
  declare timeTickLabel?: undefined;
  declare bottomLabel: Label;
  /**
   * Read once, right after the base constructor has run, so data that arrives later does not
   * change the activity.
   */
  protected readonly activityId = this.data?.activityId || Activity_FestivalSingleRecharge;
  /**
   * Has to stay below activityId, because fields are set in the order in which they are written.
   */
  protected readonly line = festivalSingleRecharge(this.activityId);
  protected override readonly redrawsOn = [NetMsg_RECHARGE_RechargeRmbNty, NetMsg_ACTIVITY_onHolidaySingleRechargeNty];

  protected override getSkinName(): string {
    return FestivalActivityUtil.getSkin(this.activityId, this.activity.plan());
  }
  protected override getItemIR(): new () => FestivalSingleRechargeItem_IR {
    return FestivalSingleRechargeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'qixi_singlerecharge_item';
  }
  protected override get timeLabel(): Label {
    return this.leftTimeLabel;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bannerImg.source = FestivalActivityUtil.getBgImgUrlByActivityId(this.activityId);
    this.bottomLabel.htmlText = SN.GS('festival_singlerecharge_intro');
  }
}
