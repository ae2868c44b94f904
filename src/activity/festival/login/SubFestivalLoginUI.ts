/*
 * Supplies the festival login page with its particulars, namely the goals, skin, row class and
 * banner, and leaves the rest to FestivalClaimTab.
 */
import { Activity_FestivalLogin } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onHolidayTotalLoginNty } from '../../../ids/netMessages';
import { FestivalClaimTab, FestivalRow_IR } from '../FestivalClaimTab';
import { FestivalLoginCfg } from './FestivalLoginCfg';
import { loginDays } from './loginDays';

export class FestivalLoginItem_IR extends FestivalRow_IR {}

/** For logging in on several days of a festival. */
export class SubFestivalLoginUI extends FestivalClaimTab {
  protected readonly festivalId = Activity_FestivalLogin;
  protected readonly line = loginDays;
  /**
   * Besides the answer to a claim, the server's login notice redraws the page, because the goals
   * depend on the number of days logged in.
   */
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onHolidayTotalLoginNty];

  protected override get activityId(): number {
    return this.festivalId;
  }
  protected override getSkinName(): string {
    return 'subFestivalLoginUISkin';
  }
  protected override getItemIR(): new () => FestivalLoginItem_IR {
    return FestivalLoginItem_IR;
  }
  /**
   * The banner is named in the config table of the login rewards, by plan, and doesn't come from
   * pictureOf.
   */
  protected override getBannerUrl(): string {
    return FestivalLoginCfg.ins().getBgImgUrlByPlanId(this.activity.plan());
  }
}
