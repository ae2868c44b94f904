/*
 * Shows what a call brought as a list in a tiled grid, with a sound on opening. The item list that
 * came with the panel's data serves twice: initCommon fills the grid from it, and on closing the
 * same list goes to the reward notice.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import type { ItemRecord } from '../../../common/item/records';
import { onRewardList2Notify } from '../../../common/item/uiItemTip';
import { GainedItem_IR } from '../../../common/reward/GainedItem_IR';
import { Sound_RewardPanel } from '../../../ids/sounds';
import { ArrayCollection, type Button, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';

const GRID = { requestedColumnCount: 5, horizontalGap: 8, verticalGap: 6, paddingLeft: 6 };

/** Who and what has answered a call. The names float up when it closes. */
export class XiantongZhaolingResultUI extends PanelUILayer<{ type: number; itemList: readonly ItemRecord[] }> {
  readonly pskinName = 'xiantongZhaolingResultUISkin';
  declare bgComp?: BgComp;
  declare itemScroller: Scroller;
  declare exitBtn: Button;

  protected override initCommon(): void {
    const { itemList } = this.data;
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.exitBtn, true);
    // The collection gets its own copy, because itemList is read-only and is still needed by the
    // close handler below.
    this.bindList(this.itemScroller, {
      dp: new ArrayCollection([...itemList]),
      ir: GainedItem_IR,
      irsn: 'reward_item25',
      layout: new TileLayout(GRID),
    });
    SN.playEffect(Sound_RewardPanel);
    this.onClose(() => onRewardList2Notify(itemList));
  }
}
