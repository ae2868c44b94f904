/*
 * Shows today's thanksgiving reward together with the sum recharged so far. The line supplies at
 * most one row, and the sum comes from ThanksGivingRechargeMgr. Two things redraw the panel: the
 * server's push and the local message that follows a successful claim.
 */
import { Activity_FestivalThanksGivingRecharge } from '../../../ids/activities';
import { LocalMsg_THANKSGIVING_EveryDayRechargeDrawn } from '../../../ids/localMessages';
import { NetMsg_THANKSGIVINGRECHARGE_onThanksGivingRechargeNty } from '../../../ids/netMessages';
import { RechargeTab } from '../../kaifu/RechargeTab';
import { thanksGivingRecharge } from './giftLines';
import { ThanksGivingRechargeMgr } from './ThanksGivingRechargeMgr';

/** What recharging brings today, at thanksgiving. */
export class ThanksGivingRechargeUI extends RechargeTab {
  /**
   * The reply to a claim changes the manager without a push, so without this entry the claimed row
   * would not be redrawn by that reply.
   */
  protected override readonly redrawsOnLocal = [LocalMsg_THANKSGIVING_EveryDayRechargeDrawn];
  protected readonly activityId = Activity_FestivalThanksGivingRecharge;
  protected readonly line = thanksGivingRecharge;
  protected override readonly redrawsOn = [NetMsg_THANKSGIVINGRECHARGE_onThanksGivingRechargeNty];

  protected override getSkinName(): string {
    return 'thanksGivingRechargeUISkin';
  }
  protected getRecharged(): number {
    return ThanksGivingRechargeMgr.ins().getRechargeMoney();
  }
}
