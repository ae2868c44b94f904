/*
 * Fills an activity hub with two pages, one on earning points and one on spending them. Both hang
 * on a single activity: while it is open getActivityIds returns its id, and getOpenActivitys pairs
 * that id with each page. When it is closed the list is empty and there are no pages.
 */
import { show } from '../../../common/item/cellParts';
import { Panel_ConsumeRankUI } from '../../../ids/panels';
import type { Scroller } from '../../../platform/ui/controls';
import { type OpenTab, tabByNumber, withDots } from '../../base/activityTabs';
import { CommonActivityHubUI } from '../../base/CommonActivityHubUI';
import { RankBaseTitleItem_IR } from '../../base/RankBaseTitleItem_IR';
import { ConsumeRankMgr } from './ConsumeRankMgr';

export const Tab_ConsumeScore = 561;
export const Tab_ConsumeShop = 562;
/**
 * Keyed by tab number, so a further tab needs an entry here to get an icon.
 */
const icons: Readonly<Record<number, string>> = { [Tab_ConsumeScore]: 'consumerank_score', [Tab_ConsumeShop]: 'consumerank_shop' };

export class ConsumeRankTitleItem_IR extends RankBaseTitleItem_IR {
  override dataChanged(): void {
    show(this.data.sel, this.bgImg);
    // Hidden on each change of data, so these titles show no dot.
    show(false, this.dotImg);
    this.iconImg.source = icons[this.data.id];
  }
}

/** How recharging brings points, and the shop that takes them. */
export class ConsumeRankUI extends CommonActivityHubUI {
  declare actScroller: Scroller;
  declare activityScroller: never;
  protected readonly hub = Panel_ConsumeRankUI;

  override get pskinName(): string {
    return 'consumeRankUISkin';
  }
  /**
   * This skin's icon strip is actScroller, so the hub's accessor is pointed at it.
   */
  protected override get iconScroller(): Scroller {
    return this.actScroller;
  }
  protected getTitleImg(): string {
    return 'haolijifen';
  }
  protected override getBtnListItemIR(): new () => ConsumeRankTitleItem_IR {
    return ConsumeRankTitleItem_IR;
  }
  protected getActivityIds(): number[] {
    return ConsumeRankMgr.ins().isOpen() ? [ConsumeRankMgr.ins().getActivityId()] : [];
  }
  /** The two pages, which one activity fills. */
  protected override getOpenActivitys(): OpenTab[] {
    // Both tabs must be registered under this hub, as the result is used without a check.
    const pages = [Tab_ConsumeScore, Tab_ConsumeShop].map((tab) => tabByNumber(this.hub, tab)!);
    return this.getActivityIds().flatMap((activityId) => pages.map((page) => withDots(page, activityId)));
  }
}
