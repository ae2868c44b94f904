import { XunBaoBaseUI } from '../../../activity/base/draw/XunBaoBaseUI';
import { TreasureUtil } from '../../../activity/base/treasure/TreasureUtil';
import type { ItemCell } from '../../../common/item/ItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { Activity_KaifuFengmoTreasure } from '../../../ids/activities';
import { FengmoTreasureCfg } from './FengmoTreasureCfg';

/** The treasure hunt of fengmo, with thirteen prizes to look at. */
export class FengmoTreasureUI extends XunBaoBaseUI {
  declare rewardItem1: ItemCell;
  declare rewardItem2: ItemCell;
  declare rewardItem3: ItemCell;
  declare rewardItem4: ItemCell;
  declare rewardItem5: ItemCell;
  declare rewardItem6: ItemCell;
  declare rewardItem7: ItemCell;
  declare rewardItem8: ItemCell;
  declare rewardItem9: ItemCell;
  declare rewardItem10: ItemCell;
  declare rewardItem11: ItemCell;
  declare rewardItem12: ItemCell;
  declare rewardItem13: ItemCell;

  protected readonly cfg = FengmoTreasureCfg.ins();

  constructor() {
    super({ activityId: Activity_KaifuFengmoTreasure });
  }
  protected override getSkinName(): string {
    return 'fengmoTreasureUISkin';
  }
  protected getDescKey(): string {
    return 'fengmo_xunbao_desc';
  }
  protected override initRewardScroller(): void {
    TreasureUtil.initRewardPreviewList(this.numbered(this.rewardItem1), this.cfg.getPreviewReward(this.planId), (cell, { itemId }) =>
      cell.iconImg.aett(() => loadCommonItemTip(itemId)),
    );
  }
}
