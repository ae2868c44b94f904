/*
 * Fills in what RechargeTab leaves open for the festival's streak of recharges: the activity, its
 * goals, the skins, the row class and the amount paid. The goals come from festivalStreak, the
 * amount from RechargeMgr. The skin follows the plan that runs, while the banner is found by the
 * activity alone.
 */
import { Activity_FestivalContinuousRecharge } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import type { Image } from '../../../platform/ui/controls';
import { RechargeMgr } from '../../../shop/recharge/RechargeMgr';
import { ContinuousRechargeItem_IR } from '../../kaifu/ContinuousRechargeItem_IR';
import { RechargeTab } from '../../kaifu/RechargeTab';
import { FestivalActivityUtil } from '../FestivalActivityUtil';
import { festivalStreak } from './rechargeLines';

/**
 * Behaves just as its base does; getItemIR hands it to the page as the class of its rows.
 */
export class FestivalContinuousRechargeItem_IR extends ContinuousRechargeItem_IR {}

/** Rewards for recharging on several days of a festival in a row. */
export class SubFestivalContinuousRchgUI extends RechargeTab {
  declare bannerImg: Image;
  protected readonly activityId = Activity_FestivalContinuousRecharge;
  protected readonly line = festivalStreak;
  /**
   * Recharge notices belong here beside the activity's own messages, since getRecharged changes
   * with a payment.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_RECHARGE_RechargeRmbNty,
    Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGiftNty,
    Net.NetMsg_ACTIVITY_ActivityGet,
    Net.NetMsg_ACTIVITY_Nty30186,
  ];

  protected override getSkinName(): string {
    return FestivalActivityUtil.getSkin(this.activityId, this.activity.plan());
  }
  protected override getItemIR(): new () => FestivalContinuousRechargeItem_IR {
    return FestivalContinuousRechargeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'continuousrecharge_item01';
  }
  /** What was recharged today, in yuan. */
  protected getRecharged(): number {
    return RechargeMgr.ins().getDailyRmb();
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bannerImg.source = FestivalActivityUtil.getBgImgUrlByActivityId(this.activityId);
  }
}
