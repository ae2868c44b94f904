/*
 * Fits the shared tab for single payments to the merge activity by answering its questions about
 * skin, row class and time text. The banner is chosen once at set-up, whereas the caption and the
 * time are chosen anew at each refresh of the time.
 */
import { SN } from '../../../boot/SN';
import { getActivityOpenDateStr } from '../../../common/dateTexts';
import { toCountDownTimeStr_Detail } from '../../../common/timeTexts';
import { Activity_HefuSingleRecharge } from '../../../ids/activities';
import { NetMsg_HEFUACTIVITY_RewardGet, NetMsg_RECHARGE_RechargeRmbNty } from '../../../ids/netMessages';
import type { Image, Label } from '../../../platform/ui/controls';
import { SingleRechargeRow_IR, SingleRechargeTab } from '../../base/SingleRechargeTab';
import { HefuActivityMgr } from '../HefuActivityMgr';
import { hefuSingleRecharge } from './hefuLines';
import { HefuSingleRechargeCfg } from './HefuSingleRechargeCfg';

/** Under this plan the page tells the dates of the activity in place of a countdown. */
const PLAN_WITH_DATES = 4;

export class HefuSingleRechargeItem_IR extends SingleRechargeRow_IR {
  /** The row's own lettering. */
  declare descImg: Image;

  protected override refresh(): void {
    super.refresh();
    this.descImg.source = HefuSingleRechargeCfg.ins().getDescImgUrl(this.data.id);
  }
}

/** Rewards for single payments. */
export class SubHefuSingleRechargeUI extends SingleRechargeTab {
  /** The ground of the page. */
  declare bannerImg: Image;
  /** The caption of the time. */
  declare timeNameLabel: Label;
  /**
   * An id in the tab's data goes first; without data, or with an id of 0, the standard activity is
   * used.
   */
  protected readonly activityId = this.data?.activityId || Activity_HefuSingleRecharge;
  protected readonly line = hefuSingleRecharge;
  protected override readonly redrawsOn = [NetMsg_RECHARGE_RechargeRmbNty, NetMsg_HEFUACTIVITY_RewardGet];

  protected override getSkinName(): string {
    return 'subHefuSingleRechargeUISkin';
  }
  protected override getItemIR(): new () => HefuSingleRechargeItem_IR {
    return HefuSingleRechargeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'singlerecharge_item';
  }
  /**
   * Both the caption and the time text ask this getter, so a date never stands under the caption
   * of a countdown.
   */
  private get tellsDates(): boolean {
    return HefuActivityMgr.ins().checkHefuLianyaoActivityOpen() || this.activity.plan() === PLAN_WITH_DATES;
  }
  protected override initCommon(): void {
    super.initCommon();
    const ground = HefuSingleRechargeCfg.ins().getBgImgUrl(this.activity.plan());
    // A plan without a picture of its own leaves the banner as it was.
    if (ground) this.bannerImg.source = ground;
  }
  protected override refreshTimeTick(): void {
    this.timeNameLabel.text = `${SN.GS(this.tellsDates ? 'common_activity_time_tick' : 'common_end_time_tick')}：`;
    super.refreshTimeTick();
  }
  protected override getTimeText(seconds: number): string {
    // The dates ignore the seconds. The countdown gets whole ones, so 59.8 is shown as 59.
    return this.tellsDates ? getActivityOpenDateStr(this.activityId) : toCountDownTimeStr_Detail(Math.floor(seconds));
  }
}
