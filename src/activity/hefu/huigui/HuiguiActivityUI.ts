/*
 * Fills in the common activity hub for returning players: its skin, title picture, icon list and
 * the activities to show. The base class does the work and asks these overrides for the parts. The
 * activities come from KaifuActivityMgr at each call, so the list follows what is running at that
 * time.
 */
import { Activity_HuiguiBuffActivity_10004, Activity_HuiguiBuffActivity_10005 } from '../../../ids/activities';
import { Panel_HuiguiActivityUI } from '../../../ids/panels';
import type { Scroller } from '../../../platform/ui/controls';
import { CommonActivityHubUI } from '../../base/CommonActivityHubUI';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { RankBaseTitleItem_IR } from '../../base/RankBaseTitleItem_IR';

export class HuiguiActivityTitleItem_IR extends RankBaseTitleItem_IR {}

/** The activities for players who have come back after a long time. */
export class HuiguiActivityUI extends CommonActivityHubUI {
  declare huiguiScroller: Scroller;
  /**
   * The icon list goes by another name in this skin, and `iconScroller` hands it to the base
   * class. The type `never` keeps code from assigning a scroller to this name.
   */
  declare activityScroller: never;
  protected readonly hub = Panel_HuiguiActivityUI;

  override get pskinName(): string {
    return 'huiguiActivityUISkin';
  }
  protected getTitleImg(): string {
    return 'huiguihuodong';
  }
  protected override get iconScroller(): Scroller {
    return this.huiguiScroller;
  }
  protected override getBtnListItemIR(): new () => HuiguiActivityTitleItem_IR {
    return HuiguiActivityTitleItem_IR;
  }
  /** The two bonus periods share a page. */
  protected getActivityIds(): number[] {
    const running = KaifuActivityMgr.ins().getHuiguiActivityIds();
    // The second bonus period is dropped only while the first runs too. With both running, one
    // icon remains, that of 10004; with 10005 alone, its own icon stays, so the shared page can
    // still be reached.
    return running.filter((id) => id !== Activity_HuiguiBuffActivity_10005 || !running.includes(Activity_HuiguiBuffActivity_10004));
  }
  protected override paramOf(): number {
    // Opened without data, the hub gets 0 as its parameter.
    return this.data?.param1 ?? 0;
  }
}
