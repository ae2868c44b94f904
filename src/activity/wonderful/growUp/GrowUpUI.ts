/*
 * Shows the hub panel whose tabs are the open gifts. GrowUpUtil decides which tabs there are; the
 * panel redraws on the shared openChanges and also when the list of growth gifts arrives, because
 * buying a gift or using it up can add or remove a tab.
 */
import { NetMsg_GROWUPGIFT_onGrowthGiftNty } from '../../../ids/netMessages';
import { Panel_GrowUpUI } from '../../../ids/panels';
import { Label } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import type { OpenTab } from '../../base/activityTabs';
import { CommonActivityHubUI, openChanges } from '../../base/CommonActivityHubUI';
import { RankBaseTitleItem_IR } from '../../base/RankBaseTitleItem_IR';
import { GrowUpUtil, Tab_GrowUp } from './GrowUpUtil';

/** The gift's number on the edge of its icon. */
const NUMBER = { x: 66, y: 40, size: 28, bold: true, textColor: 0xffe08a, stroke: 4, touchEnabled: false };

/** Growth gifts share one icon, so they are numbered. */
export class GActivityTitleItem_IR extends RankBaseTitleItem_IR {
  private readonly numberLabel = withProps(new Label(), NUMBER);

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.addChild(this.numberLabel);
  }
  override dataChanged(): void {
    super.dataChanged();
    // Gift tabs follow one another from Tab_GrowUp: an id of 489 gives 1 and 490 gives 2. The
    // seven stars' 488 gives 0 and so gets no number.
    const gift = this.data.id - Tab_GrowUp + 1;
    this.numberLabel.text = gift > 0 ? String(gift) : '';
  }
}

/** Gifts that money buys: those of the seven stars, and growth gifts. */
export class GrowUpUI extends CommonActivityHubUI {
  protected override readonly redrawsOn = [...openChanges, NetMsg_GROWUPGIFT_onGrowthGiftNty];
  protected readonly hub = Panel_GrowUpUI;

  protected getTitleImg(): string {
    return 'chengzhanglibao';
  }
  protected override getBtnListItemIR(): new () => GActivityTitleItem_IR {
    return GActivityTitleItem_IR;
  }
  protected getActivityIds(): number[] {
    // All growth gifts carry the same activity id, so it can stand here more than once.
    return this.getOpenActivitys().map(({ activityId }) => activityId);
  }
  protected override getOpenActivitys(): OpenTab[] {
    return GrowUpUtil.getOpenTabs();
  }
}
