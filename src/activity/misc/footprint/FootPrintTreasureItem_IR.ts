import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { ItemType_AuxEquipPack } from '../../../common/item/itemTypes';
import { setRewardAuxItem } from '../../../common/item/uiAuxCell';
import { stageTween } from '../../../common/uiMotion';
import type { SceneNode } from '../../../platform/SceneNode';
import { Tween } from '../../../platform/Tween';
import { type Group, ItemRenderer } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { FootPrintTreasureCfg } from './FootPrintTreasureCfg';
import { FootPrintTreasureMgr } from './FootPrintTreasureMgr';
import { HalfTurnTime } from './values';

/** A cell of the ground; `id` is the treasure that was dug up there, -1 for none. */
export interface DigCell {
  id: number;
  index: number;
}

export class FootPrintTreasureItem_IR extends ItemRenderer<DigCell> {
  declare itemComp: ItemCell;
  /** The ground over the treasure. */
  declare overturnGrp: Group;

  override dataChanged(): void {
    const { id, index } = this.data;
    const isDug = id > 0;
    this.settle(isDug);
    if (!isDug) return;
    this.showItem(FootPrintTreasureCfg.ins().getShowItemId(id));
    if (!FootPrintTreasureMgr.ins().isAnimate(index)) return;
    FootPrintTreasureMgr.ins().resumeTreasureIndex();
    this.turnOver();
  }
  /** Shows the cell at rest: the item, or the ground over it. */
  private settle(isDug: boolean): void {
    const { itemComp, overturnGrp } = this;
    for (const part of [itemComp, overturnGrp]) Tween.removeTweens(part);
    withProps<SceneNode>(itemComp, { alpha: Number(isDug), scaleX: 1 });
    withProps<SceneNode>(overturnGrp, { visible: !isDug, scaleX: 1 });
  }
  /** A pack of aux equipment shows the piece that it holds, with its name. */
  private showItem(itemId: number): void {
    const isPack = BagCfg.ins().getItemType(itemId) === ItemType_AuxEquipPack;
    setRewardAuxItem(this.itemComp, [itemId, 0]);
    show(false, this.itemComp.cntLabel);
    show(isPack, this.itemComp.nameLabel);
  }
  private turnOver(): void {
    const { itemComp, overturnGrp } = this;
    withProps<SceneNode>(itemComp, { alpha: 0, scaleX: 0 });
    overturnGrp.visible = true;
    stageTween<SceneNode>(overturnGrp)
      .to({ scaleX: 0 }, HalfTurnTime)
      .call(() => {
        overturnGrp.visible = false;
        itemComp.alpha = 1;
        stageTween<SceneNode>(itemComp).to({ scaleX: 1 }, HalfTurnTime);
      });
  }
}
