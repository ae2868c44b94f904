/*
 * Fits the shared treasure hunt panel to fengmo by supplying the activity, skin, description key
 * and config, and fills the preview prizes of the current plan.
 */
import type { Parts } from '../../../platform/ui/controls';
import { XunBaoBaseUI } from '../../../activity/base/draw/XunBaoBaseUI';
import { TreasureUtil } from '../../../activity/base/treasure/TreasureUtil';
import type { ItemCell } from '../../../common/item/ItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { Activity_KaifuFengmoTreasure } from '../../../ids/activities';
import { FengmoTreasureCfg } from './FengmoTreasureCfg';

/** The treasure hunt of fengmo, with thirteen prizes to look at. */
export class FengmoTreasureUI extends XunBaoBaseUI {
  declare rewardItemList: Parts<ItemCell, 13>;

  /**
   * Assigned only after the base constructor has returned, so code run by that constructor can't
   * use it.
   */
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
    // The callback ties a cell to the item it was given, so its tip shows that prize.
    TreasureUtil.initRewardPreviewList(this.rewardItemList, this.cfg.getPreviewReward(this.planId), (cell, { itemId }) =>
      cell.iconImg.aett(() => loadCommonItemTip(itemId)),
    );
  }
}
