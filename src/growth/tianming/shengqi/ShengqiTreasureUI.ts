/*
 * Sets up the shared treasure hunt panel for the holy artifacts: its activity, skin, description,
 * prize preview and log. The prizes come from ShengqiTreasureCfg for the current plan, while the
 * log is asked from the server on each refresh and fills the bound list when the reply arrives.
 */
import { XunBaoBaseUI } from '../../../activity/base/draw/XunBaoBaseUI';
import { showTopPrize } from '../../../activity/base/draw/topPrize';
import { TreasureLogItem_IR } from '../../../activity/base/treasure/TreasureLogItem_IR';
import { TreasureUtil } from '../../../activity/base/treasure/TreasureUtil';
import type { ItemCell } from '../../../common/item/ItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { Activity_KaifuShengqiTreasure } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { NetMsg_ACTIVITY_TreasureInfo } from '../../../ids/netMessages';
import { ArrayCollection, type Parts, type Scroller } from '../../../platform/ui/controls';
import { ShengqiTreasureCfg } from './ShengqiTreasureCfg';

/** The treasure hunt for holy artifacts, with fourteen prizes to look at and what others drew. */
export class ShengqiTreasureUI extends XunBaoBaseUI {
  declare rewardItemList: Parts<ItemCell>;
  declare logScroller: Scroller;
  protected readonly cfg = ShengqiTreasureCfg.ins();
  private readonly log = new ArrayCollection<Messages['TreasureLogEntry']>();

  constructor() {
    super({ activityId: Activity_KaifuShengqiTreasure });
  }
  protected override getSkinName(): string {
    return 'shengqiTreasureUISkin';
  }
  protected getDescKey(): string {
    return 'shengqi_xunbao_desc';
  }
  protected override initRewardScroller(): void {
    // One list feeds both the top prize and the preview cells, so the two belong to the same plan.
    const prizes = this.cfg.getPreviewReward(this.planId);
    showTopPrize(
      this.topItem,
      prizes.map(({ itemId, count }) => [itemId, count]),
    );
    TreasureUtil.initRewardPreviewList(this.rewardItemList, prizes, (cell, { itemId }) => cell.iconImg.aett(() => loadCommonItemTip(itemId)));
    // The list is bound once to the collection; later replies change its content and need no new
    // binding.
    this.bindList(this.logScroller, { dp: this.log, ir: TreasureLogItem_IR, irsn: 'treasurelog_item' });
    this.logScroller.scrollPolicyH = 'off';
  }
  protected override refresh(): void {
    super.refresh();
    // The reply replaces the whole log, so repeated refreshes add no duplicate entries. The
    // entries are copied into a new array, which keeps the collection apart from the reply's own
    // list.
    this.requestOnce(NetMsg_ACTIVITY_TreasureInfo, { activityId: this.activityId }, ({ record }) => this.log.replaceAll([...record]));
  }
}
