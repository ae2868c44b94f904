/*
 * Fills the common activity hub with what is particular to the wonderful activities: skin, title,
 * icon list and the ids to show, which WonderfulActivityUtil collects. The base class asks for
 * these through the overrides. A tab can be named by the panel's param1 or, while the panel
 * listens, by a local message.
 */
import { LocalMsg_WONDERFUL_SwitchTab } from '../../ids/localMessages';
import { Panel_WonderfulActivityUI } from '../../ids/panels';
import type { Image, Scroller } from '../../platform/ui/controls';
import { CommonActivityHubUI } from '../base/CommonActivityHubUI';
import { RankBaseTitleItem_IR } from '../base/RankBaseTitleItem_IR';
import { WonderfulActivityUtil } from './WonderfulActivityUtil';
import { Tab_Xiyou } from './wonderfulTabs';

/** The height of the ground behind the pages; the wheel of the xiyou treasure has its buttons below it. */
const GROUND_HEIGHT = 802;
const XIYOU_GROUND_HEIGHT = 782;

export class WonderfulActivityTitleItem_IR extends RankBaseTitleItem_IR {}

/** Activities that come and go all year round. */
export class WonderfulActivityUI extends CommonActivityHubUI {
  declare wonderfulScroller: Scroller;
  /**
   * This skin has its icons in wonderfulScroller, which iconScroller hands to the base; never
   * marks the inherited field as one not to be used here.
   */
  declare activityScroller: never;
  declare bgImg: Image;
  protected readonly hub = Panel_WonderfulActivityUI;

  override get pskinName(): string {
    return 'wonderfulActivityUISkin';
  }
  protected override get iconScroller(): Scroller {
    return this.wonderfulScroller;
  }
  protected getTitleImg(): string {
    return 'jingcaihuodong';
  }
  protected override getBtnListItemIR(): new () => WonderfulActivityTitleItem_IR {
    return WonderfulActivityTitleItem_IR;
  }
  protected getActivityIds(): number[] {
    return WonderfulActivityUtil.getActivityIds();
  }
  protected override paramOf(): number | undefined {
    // Without panel data there is no tab to name, and the result is undefined.
    return this.data?.param1;
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_WONDERFUL_SwitchTab, ({ tabType }) => this.selTab(tabType));
  }
  protected override onTabChange(): void {
    // Set on each change, so leaving the xiyou tab brings the height back from 782 to 802.
    this.bgImg.height = this.tabType === Tab_Xiyou ? XIYOU_GROUND_HEIGHT : GROUND_HEIGHT;
  }
}
