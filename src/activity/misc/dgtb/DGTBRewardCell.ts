/*
 * Shows the reward for one layer in a small cell: the item with its count, the layer to reach, and
 * a mark for taken or ready.
 */
import type { ClaimState } from '../../../common/claim/GoalLine';
import { show } from '../../../common/item/cellParts';
import type { ItemParts } from '../../../common/item/records';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { DGTBCfg } from './DGTBCfg';

/** What reaching a layer brings. */
export class DGTBRewardCell extends Component implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare cntLabel: Label;
  declare drawImg: Image;
  declare dotImg: Image;
  declare layerLabel: Label;

  showReward(id: number, state: ClaimState): void {
    // The cell has room for one item, so the first entry of the list stands for the reward; an
    // empty list gives item 0 with a count of 1.
    const [itemId = 0, count = 1] = DGTBCfg.ins().getReward(id)[0] ?? [];
    initRewardItem1(this, itemId, count);
    this.layerLabel.text = String(DGTBCfg.ins().getPassCnt(id) ?? '');
    show(state === 'taken', this.drawImg);
    show(state === 'ready', this.dotImg);
  }
}
