/*
 * Gives the common hub what is particular to this family: panel id, skin, title image, row class
 * and the ids to show. The ids are asked from HappyActivityUtil on each call, so an activity that
 * has ended drops out the next time the hub asks.
 */
import { Panel_HappyActivityUI } from '../../../ids/panels';
import type { Scroller } from '../../../platform/ui/controls';
import { CommonActivityHubUI } from '../../base/CommonActivityHubUI';
import { RankBaseTitleItem_IR } from '../../base/RankBaseTitleItem_IR';
import { HappyActivityUtil } from './HappyActivityUtil';

export class HappyActivityTitleItem_IR extends RankBaseTitleItem_IR {}

/** Short activities of the server's opening: growth, a challenge, two shops and recharging. */
export class HappyActivityUI extends CommonActivityHubUI {
  declare happyScroller: Scroller;
  declare activityScroller: never;
  protected readonly hub = Panel_HappyActivityUI;

  override get pskinName(): string {
    return 'happyActivityUISkin';
  }
  /**
   * This skin's scroller is happyScroller, so the hub has to be pointed at it here.
   */
  protected override get iconScroller(): Scroller {
    return this.happyScroller;
  }
  protected getTitleImg(): string {
    return 'huanlehuodong';
  }
  protected override getBtnListItemIR(): new () => HappyActivityTitleItem_IR {
    return HappyActivityTitleItem_IR;
  }
  protected getActivityIds(): number[] {
    return HappyActivityUtil.getActivityIds();
  }
}
