/*
 * Fits the common activity hub to the week's activities. The overrides supply the skin, title
 * image, tab renderer and activity ids, and the base class does the rest.
 */
import { Panel_WeekActivityUI } from '../../../ids/panels';
import type { Scroller } from '../../../platform/ui/controls';
import { ActivityMgr } from '../../base/ActivityMgr';
import { CommonActivityHubUI } from '../../base/CommonActivityHubUI';
import { RankBaseTitleItem_IR } from '../../base/RankBaseTitleItem_IR';

export class WeekActivityTitleItem_IR extends RankBaseTitleItem_IR {}

/** Activities that last a week or a weekend. */
export class WeekActivityUI extends CommonActivityHubUI {
  declare actScroller: Scroller;
  declare activityScroller: never;
  protected readonly hub = Panel_WeekActivityUI;

  override get pskinName(): string {
    return 'weekActivityUISkin';
  }
  /**
   * This skin calls its icon list actScroller, so the base class is led to it here;
   * activityScroller is typed never to keep it from being used.
   */
  protected override get iconScroller(): Scroller {
    return this.actScroller;
  }
  protected getTitleImg(): string {
    return 'zhoumohuodong';
  }
  protected override getBtnListItemIR(): new () => WeekActivityTitleItem_IR {
    return WeekActivityTitleItem_IR;
  }
  protected getActivityIds(): number[] {
    return ActivityMgr.ins().getWeekActivityIds();
  }
}
