import { sortBy } from '../../../common/lists/sortBy';
import type { Scroller } from '../../../platform/ui/controls';
import { ActivityListCfg } from '../../base/ActivityListCfg';
import type { OpenTab } from '../../base/activityTabs';
import { CommonActivityHubUI, type HubData } from '../../base/CommonActivityHubUI';
import { RankBaseTitleItem_IR } from '../../base/RankBaseTitleItem_IR';
import { type RankFamily, runningIn, tabTypeOf } from './RankFamily';

interface FamilyData extends HubData {
  /** The activity whose tab is shown first. */
  activityId?: number;
}

/** The panel of a family: an icon for each of its activities that runs. */
export abstract class RankFamilyUI extends CommonActivityHubUI<FamilyData | void> {
  declare actScroller: Scroller;
  declare activityScroller: never;
  protected abstract readonly family: RankFamily;
  protected readonly titleItem: new () => RankBaseTitleItem_IR = RankBaseTitleItem_IR;

  override get pskinName(): string {
    return 'commonRankActivityUISkin';
  }
  protected get hub(): number {
    return this.family.hub;
  }
  protected getTitleImg(): string {
    return this.family.title;
  }
  protected override getBtnListItemIR(): new () => RankBaseTitleItem_IR {
    return this.titleItem;
  }
  protected override get iconScroller(): Scroller {
    return this.actScroller;
  }
  protected getActivityIds(): number[] {
    return runningIn(this.family);
  }
  /** Activities without an order of their own stand as the family has them. */
  protected override getOpenActivitys(): OpenTab[] {
    const tabs = sortBy(super.getOpenActivitys(), ({ activityId }) => this.family.actIds.indexOf(activityId));
    return sortBy(tabs, ({ activityId }) => ActivityListCfg.ins().getActivityOrder(activityId));
  }
  protected override askedTab(): number {
    return tabTypeOf(this.family, this.data?.activityId ?? 0);
  }
}
