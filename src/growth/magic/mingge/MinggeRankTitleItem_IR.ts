import { ActivityListCfg } from '../../../activity/base/ActivityListCfg';
import { MinggeRankUtil } from '../../../activity/kaifu/themes/MinggeRankUtil';
import { DotMgr } from '../../../app/dot/DotMgr';
import { show } from '../../../common/item/cellParts';
import * as Act from '../../../ids/activities';
import { withProps } from '../../../platform/withProps';
import { type Image, ItemRenderer } from '../../../platform/ui/controls';

/** Activities whose icons fill the tab. */
const LARGE = new Set([Act.Activity_KaifuMinggeSevenStar, Act.Activity_KaifuMinggeShop, Act.Activity_KaifuMinggeRank, Act.Activity_KaifuMinggeUp]);

/** The tab of an activity around mingge. */
export class MinggeRankTitleItem_IR extends ItemRenderer<{ id: number; sel: boolean; activityId: number }> {
  declare bgImg: Image;
  declare iconImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel, activityId } = this.data;
    const [x, y] = LARGE.has(activityId) ? [6, 6] : [8, 13];
    this.iconImg.source = ActivityListCfg.ins().getIconUrl(activityId);
    withProps(this.iconImg, { x, y });
    show(sel, this.bgImg);
    show(DotMgr.ins().isDotActive(MinggeRankUtil.subLayerId2DotType(id)), this.dotImg);
  }
}
