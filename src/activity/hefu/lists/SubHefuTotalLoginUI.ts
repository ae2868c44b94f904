/*
 * Serves two log-in activities with one page. The id is settled while the page is constructed, and
 * from it follow the goal line, the scoring, the layout and the time text, so nothing here may
 * change it later.
 */
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { show } from '../../../common/item/cellParts';
import { Activity_HefuTotalLogin } from '../../../ids/activities';
import {
  NetMsg_ACTIVITY_ActivityGet,
  NetMsg_HEFUACTIVITY_onHefuFandorDailyLoginNty,
  NetMsg_HEFUACTIVITY_onHefuTotalLoginNty,
} from '../../../ids/netMessages';
import type { Group, Label } from '../../../platform/ui/controls';
import { HefuLoginUtil } from '../HefuLoginUtil';
import { HefuScorePage } from '../HefuGoalPage';
import { hefuLogin } from './hefuLines';

export class HefuTotalLoginItem_IR extends ClaimRow_IR {}

/** Rewards for days with a log-in: of one activity or the other, whichever the page is made for. */
export class SubHefuTotalLoginUI extends HefuScorePage {
  declare descGrp: Group;
  /** The caption of the time. */
  declare timeNameLabel: Label;
  protected readonly look = { skin: 'subHefuTotalLoginUISkin', row: HefuTotalLoginItem_IR, rowSkin: 'hefu_totallogin_item01' };
  protected readonly activityId = this.data?.activityId || Activity_HefuTotalLogin;
  /**
   * Has to stay below activityId: fields are set from top to bottom, and further up the id would
   * still be undefined.
   */
  protected readonly line = hefuLogin(this.activityId);
  protected override readonly redrawsOn = [
    NetMsg_ACTIVITY_ActivityGet,
    NetMsg_HEFUACTIVITY_onHefuTotalLoginNty,
    NetMsg_HEFUACTIVITY_onHefuFandorDailyLoginNty,
  ];

  protected get rulesKey(): string {
    return `hefu_total_login_desc${this.activity.plan()}`;
  }
  /**
   * Only the total log-in raises the score; the daily one is claimed without asking for the rank
   * again.
   */
  protected override get scores(): boolean {
    return this.activityId === Activity_HefuTotalLogin;
  }
  protected override initCommon(): void {
    super.initCommon();
    // The group and the scroller height go together: the tests expect 432 with the group shown and
    // 458 without it.
    show(HefuLoginUtil.isShowDescGrp(this.activityId), this.descGrp);
    this.rewardScroller.height = HefuLoginUtil.getScrollerHeight(this.activityId);
    this.timeNameLabel.text = `${SN.GS(HefuLoginUtil.getTimeNameStr(this.activityId))}:`;
  }
  protected override getTimeText(): string {
    return HefuLoginUtil.getTimeTickStr(this.activityId);
  }
}
