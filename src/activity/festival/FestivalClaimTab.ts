import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import type { ClaimEntry, GoalLine } from '../../common/claim/GoalLine';
import type { Image, ItemRenderer } from '../../platform/ui/controls';
import type { TabData } from '../base/activityTabs';
import { ClaimTab } from '../base/ClaimTab';
import { FestivalActivityUtil } from './FestivalActivityUtil';

/** A reward of a festival, in four cells. */
export class FestivalRow_IR<Line extends GoalLine = GoalLine> extends ClaimRow_IR<Line> {
  protected override readonly opensPacks = true;
}

/** A page of a festival with rewards for goals; the wonderful activities show some of these pages for activities of their own. */
export abstract class FestivalClaimTab extends ClaimTab<TabData | void> {
  declare bannerImg: Image;
  /** The festival's, when the page is opened for none in particular. */
  protected abstract readonly festivalId: number;
  protected get activityId(): number {
    return this.data?.activityId || this.festivalId;
  }
  protected override getSkinName(): string {
    return FestivalActivityUtil.getSkin(this.activityId, this.activity.plan());
  }
  protected override getItemIR(): new () => ItemRenderer<ClaimEntry> {
    return FestivalRow_IR;
  }
  protected override getItemSkinName(): string {
    return 'festival_act_item';
  }
  protected getBannerUrl(): string {
    return FestivalActivityUtil.getBgImgUrlByActivityId(this.activityId);
  }
  protected override refresh(): void {
    super.refresh();
    this.bannerImg.source = this.getBannerUrl();
  }
}
