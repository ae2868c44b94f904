import { NetMsg_GROWUPGIFT_onGrowthGiftNty } from '../../../ids/netMessages';
import { Panel_GrowUpUI } from '../../../ids/panels';
import type { OpenTab } from '../../base/activityTabs';
import { CommonActivityHubUI, openChanges } from '../../base/CommonActivityHubUI';
import { RankBaseTitleItem_IR } from '../../base/RankBaseTitleItem_IR';
import { GrowUpUtil } from './GrowUpUtil';

export class GActivityTitleItem_IR extends RankBaseTitleItem_IR {}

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
    return this.getOpenActivitys().map(({ activityId }) => activityId);
  }
  protected override getOpenActivitys(): OpenTab[] {
    return GrowUpUtil.getOpenTabs();
  }
}
