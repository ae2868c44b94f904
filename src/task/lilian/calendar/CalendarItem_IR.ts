/*
 * Draws the rows of the calendar's two activity lists. A row holds just an activity id; when that
 * changes it reads texts and limits from the config and the count done from the manager, then
 * chooses which button to show. A tap follows the activity's skip id to the layer where it is
 * played. The entry for sharing differs: it has its own button and a dot that goes out when it is
 * tapped.
 */
import { DotMgr } from '../../../app/dot/DotMgr';
import { PanelRow } from '../../../app/PanelRow';
import { SysFuncSkipCfg } from '../../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SN } from '../../../boot/SN';
import { weekdayNames } from '../../../common/dateTexts';
import { setGrey } from '../../../common/uiTouch';
import { Badge } from '../../../ids/badges';
import { LocalMsg_MARKETING_ShareDotClosed } from '../../../ids/localMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { MarketingActivityMgr } from '../../../shop/marketing/MarketingActivityMgr';
import { ActivityCalendarCfg } from './ActivityCalendarCfg';
import { ActivityCalendarMgr } from './ActivityCalendarMgr';
import { SHARE_ENTRY } from './calendarLists';

const cfg = ActivityCalendarCfg.ins;
/** The mark of each kind of day activity. */
const badges: Readonly<Record<number, string | undefined>> = { 2: '104gaojingyan', 3: '104gaoshouyi' };

/** An activity of the calendar, by its id. */
abstract class CalendarItem_IR extends PanelRow<number> {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare expLabel: Label;
  declare goBtn: Button;
  declare finishBtn: Button;

  /**
   * Fills both progress labels and returns the count, so the caller can compare it with the limit.
   * Done 2 times of 3 at 10 points each, the row reads "2/3" and "20/30".
   */
  protected showProgress(limit: number, exp: number): number {
    const done = ActivityCalendarMgr.ins().getActivityTimes(this.data);
    this.cntLabel.text = `${done}/${limit}`;
    this.expLabel.text = `${done * exp}/${limit * exp}`;
    return done;
  }
}
const follow = (skipId: number): void => SysFuncSkipUtil.sysFuncSkipToUILayer(SysFuncSkipCfg.ins().getType(skipId));

/** It can be done the whole day. */
export class ActivityCalendarDayItem_IR extends CalendarItem_IR {
  declare typeImg: Image;
  declare shareBtn: Button;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    // One handler serves the three buttons, and it reads the id at the moment of the tap, so a row
    // that was given another activity leads to the right place.
    for (const button of [this.goBtn, this.finishBtn, this.shareBtn]) this.bindTap(button, () => this.go(), false);
  }
  override dataChanged(): void {
    const id = this.data;
    this.iconImg.source = cfg().getDayActivityIconUrl(id);
    this.nameLabel.text = cfg().getDayActivityName(id);
    const badge = badges[cfg().getDayActivityType(id)];
    // A type without an entry in badges, such as the default 0, hides the mark and leaves its
    // picture alone.
    this.typeImg.visible = !!badge;
    if (badge) this.typeImg.source = badge;
    const limit = cfg().getDayActivityActiveTimes(id);
    this.showButton(this.showProgress(limit, cfg().getDayActivityActiveExp(id)) >= limit);
  }
  private showButton(isDone: boolean): void {
    const marketing = MarketingActivityMgr.ins();
    const isShare = this.data === SHARE_ENTRY;
    const isDrawn = marketing.isDrawShareGift();
    // The share entry counts as finished only when its gift is drawn too. Shared but with the gift
    // still waiting, it keeps the share button, where the gift can be reached.
    const shown: SceneNode = isDone && (!isShare || isDrawn) ? this.finishBtn : isShare ? this.shareBtn : this.goBtn;
    for (const button of [this.goBtn, this.finishBtn, this.shareBtn]) button.visible = button === shown;
    // A finished activity can still be opened through this button, except for the share entry,
    // whose finish button takes no touch.
    this.finishBtn.touchEnabled = !isShare;
    const giftWaits = isDone || (marketing.isShare() && !isDrawn) || marketing.isShowShareDot();
    // The dot belongs to the share button alone; on other rows it stays hidden even if a gift
    // waits.
    this.dotImg.visible = shown === this.shareBtn && giftWaits;
  }
  private go(): void {
    if (this.data === SHARE_ENTRY) {
      DotMgr.ins().closeDotForever(Badge.ActivityCalendarShare);
      // The flag must be cleared before the message goes out: the calendar panel redraws on it,
      // and showButton would otherwise read the old flag and light the dot again.
      MarketingActivityMgr.ins().setIsShowShareDot(false);
      SN.DLM(LocalMsg_MARKETING_ShareDotClosed);
    }
    follow(cfg().getDayActivitySkipId(this.data));
  }
}

/** It has its hours. */
export class ActivityCalendarTimeItem_IR extends CalendarItem_IR {
  declare timeLabel: Label;
  declare dayLabel: Label;
  declare openImg: Image;

  protected override onUIComplete(): void {
    for (const button of [this.goBtn, this.finishBtn]) this.bindTap(button, () => follow(cfg().getTimeActivitySkipId(this.data)));
  }
  override dataChanged(): void {
    const id = this.data;
    this.iconImg.source = cfg().getTimeActivityIconUrl(id);
    this.nameLabel.text = cfg().getTimeActivityName(id);
    this.timeLabel.text = `${cfg().getTimeActivityStartTime(id)}-${cfg().getTimeActivityEndTime(id)}`;
    this.dayLabel.text = weekdays(cfg().getTimeActivityOpenDays(id));
    const limit = cfg().getTimeActivityActiveTimes(id);
    const isDone = this.showProgress(limit, cfg().getTimeActivityActiveExp(id)) >= limit;
    const isOpen = ActivityCalendarMgr.ins().isTimeActivityOpen(id);
    this.openImg.visible = isOpen;
    // Exactly one of the two buttons shows, by the count alone; being open or not only decides the
    // grey below.
    this.goBtn.visible = !isDone;
    this.finishBtn.visible = isDone;
    setGrey(this.goBtn, !isOpen);
  }
}
/** "周一,三,五"; here Sunday is 0, and alone it is every day. */
function weekdays(days: readonly number[]): string {
  if (days.length === 1 && days[0] === 0) return SN.GS('activitycalendar_everyday');
  // Sunday is 0 in the table but goes to weekdayNames as 7, so [1, 0] is passed on as [1, 7].
  return weekdayNames(days.map((day) => day || 7)).join(',');
}
