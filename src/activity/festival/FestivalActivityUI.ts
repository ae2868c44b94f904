/*
 * Fills the common activity hub with the festival's own skin, title, rows and activities. Its tabs
 * come from the running festival activities, less those for which the util finds no tab. A local
 * message can switch the tab from outside, and coming back to one of two rankings asks for fresh
 * data.
 */
import { SN } from '../../boot/SN';
import { LocalMsg_FESTIVAL_SwitchTab, LocalMsg_RankRefresh } from '../../ids/localMessages';
import { NetMsg_FESTIVALSCHOOLOPEN_onKaixueRechargeNty } from '../../ids/netMessages';
import { Panel_FestivalActivityUI } from '../../ids/panels';
import type { Scroller } from '../../platform/ui/controls';
import { ActivityMgr } from '../base/ActivityMgr';
import { CommonActivityHubUI, openChanges } from '../base/CommonActivityHubUI';
import { RankBaseTitleItem_IR } from '../base/RankBaseTitleItem_IR';
import { FestivalActivityUtil } from './FestivalActivityUtil';
import { Tab_CelebrationRank, Tab_WishRank } from './festivalTabs';

export class FestivalActivityTitleItem_IR extends RankBaseTitleItem_IR {}

/** The activities of a festival. */
export class FestivalActivityUI extends CommonActivityHubUI {
  protected override readonly redrawsOn = [...openChanges, NetMsg_FESTIVALSCHOOLOPEN_onKaixueRechargeNty];
  declare kaifuScroller: Scroller;
  /**
   * The list of this hub is kaifuScroller, which iconScroller hands to the base class in place of
   * this one.
   */
  declare activityScroller: never;
  protected readonly hub = Panel_FestivalActivityUI;

  override get pskinName(): string {
    return 'festivalActivityUISkin';
  }
  protected override get iconScroller(): Scroller {
    return this.kaifuScroller;
  }
  protected getTitleImg(): string {
    return 'jierihuodong';
  }
  protected override getBtnListItemIR(): new () => FestivalActivityTitleItem_IR {
    return FestivalActivityTitleItem_IR;
  }
  protected getActivityIds(): number[] {
    // A tab number of 0 counts as false and drops the activity. The method can be passed without
    // its class because it does not use this.
    return ActivityMgr.ins().getFestivalActivityIds().filter(FestivalActivityUtil.getFestivalActivitySubLayerIds);
  }
  protected override paramOf(): number | undefined {
    return this.data?.param1;
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_FESTIVAL_SwitchTab, ({ tabType }) => this.selTab(tabType));
  }
  /** A ranking may have changed since it was last looked at. */
  protected override onTabChange(again: boolean): void {
    // A first visit sends nothing; only a return to one of the two rankings does.
    if (again && [Tab_CelebrationRank, Tab_WishRank].includes(this.tabType)) SN.DLM(LocalMsg_RankRefresh, 0);
  }
}
