import { RankBaseTitleItem_IR } from '../../../activity/base/RankBaseTitleItem_IR';
import * as Act from '../../../ids/activities';
import { withProps } from '../../../platform/withProps';

/** Activities whose icons fill the tab. */
const LARGE = new Set([Act.Activity_KaifuMinggeSevenStar, Act.Activity_KaifuMinggeShop, Act.Activity_KaifuMinggeRank, Act.Activity_KaifuMinggeUp]);

/** The tab of an activity around mingge. */
export class MinggeRankTitleItem_IR extends RankBaseTitleItem_IR {
  override dataChanged(): void {
    super.dataChanged();
    const [x, y] = LARGE.has(this.data.activityId) ? [6, 6] : [8, 13];
    withProps(this.iconImg, { x, y });
  }
}
