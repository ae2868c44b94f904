/*
 * Draws the hub panel of the limited activities and the icons in its title list. The hub takes its
 * activities, already sorted, from LimitActivityUtil, and an icon works out its remaining time
 * from the manager's end time and the server clock. A change of times is handled here by its kind
 * and not by the general redraw.
 */
import { NetTimer } from '../../../app/NetTimer';
import { show } from '../../../common/item/cellParts';
import { toCountDownActivityIconTimeStr, toTimeHMS } from '../../../common/timeTexts';
import { DAY } from '../../../common/timeUnits';
import { Activity_LimitActivity_11001, Activity_LimitGift } from '../../../ids/activities';
import { Func_LimitActivity } from '../../../ids/functions';
import { NetMsg_LIMITACTIVITY_onActivityLimitTimeChangeNty } from '../../../ids/netMessages';
import { Panel_LimitActivityUI } from '../../../ids/panels';
import type { Image, Label } from '../../../platform/ui/controls';
import { CommonActivityHubUI, openChanges } from '../../base/CommonActivityHubUI';
import { CommonActivityUtil } from '../../base/CommonActivityUtil';
import { LimitActivityMgr } from '../../base/LimitActivityMgr';
import { RankBaseTitleItem_IR } from '../../base/RankBaseTitleItem_IR';
import { LimitActivityUtil } from './LimitActivityUtil';

/** Activities whose icon says how long they last; the daily one starts anew each day. */
const LimitActivityListDisplayTime: readonly number[] = [Activity_LimitActivity_11001, Activity_LimitGift];

export class LimitActivityTitleItem_IR extends RankBaseTitleItem_IR {
  declare timeTickImg: Image;
  declare timeTickLabel: Label;

  override dataChanged(): void {
    super.dataChanged();
    const { activityId } = this.data;
    const isTimed = LimitActivityListDisplayTime.includes(activityId);
    show(isTimed, this.timeTickImg);
    show(isTimed, this.timeTickLabel);
    // Both times are in seconds. The lower bound of 0 keeps the text from going negative once the
    // end has passed, or when the activity is unknown and its end reads as 0.
    const left = Math.max(0, Math.floor(LimitActivityMgr.ins().getActivityEndTime(activityId) - NetTimer.ins().getServerTime()));
    // The test is strict, so exactly one day left already uses the longer form and one second less
    // uses hours, minutes and seconds.
    if (isTimed) this.timeTickLabel.text = left < DAY ? toTimeHMS(left) : toCountDownActivityIconTimeStr(left);
  }
}

/** Activities that the server sets up at any time: rewards for recharging, and packs. */
export class LimitActivityUI extends CommonActivityHubUI {
  protected readonly hub = Panel_LimitActivityUI;
  protected override readonly keepsOrder = true;
  /**
   * The time change is taken out because regNetMsgHdlrs deals with it; left in, a mere update
   * would redraw the whole hub as well.
   */
  protected override readonly redrawsOn = openChanges.filter((id) => id !== NetMsg_LIMITACTIVITY_onActivityLimitTimeChangeNty);

  protected getTitleImg(): string {
    return CommonActivityUtil.getTitleImgByFuncId(Func_LimitActivity);
  }
  protected override getBtnListItemSkin(): string {
    return 'limitactivity_titleitem01';
  }
  protected override getBtnListItemIR(): new () => LimitActivityTitleItem_IR {
    return LimitActivityTitleItem_IR;
  }
  protected getActivityIds(): number[] {
    return LimitActivityUtil.getOpenActivityIds();
  }
  /** An update moves the end of an activity, which its icon follows by itself. When one begins or ends, the hub turns to the first. */
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_LIMITACTIVITY_onActivityLimitTimeChangeNty, ({ opType }) => {
      if (opType === LimitActivityMgr.UPDATE_TYPE_UPDATE) return;
      // Must come before the refresh: 0 names no tab, so the hub falls back to the first one in
      // order. With the old number kept, it would stay on the page it had.
      this.tabType = 0;
      this.refresh();
    });
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // An icon writes its time only in dataChanged, so the list is renewed each second to keep the
    // countdown moving and to pick up a changed end.
    this.replaceSubActivityScroller();
  }
}
