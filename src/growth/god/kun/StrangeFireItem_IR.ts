import { BagMgr } from '../../../common/item/BagMgr';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { drawFire } from './FireCell';

/** A strange fire of the bag. */
export class StrangeFireItem_IR extends ItemRenderer<number> {
  declare iconImg: Image;
  declare bgImg: Image;
  declare lvLabel: Label;
  declare nameLabel: Label;
  declare countLabel: Label;

  override dataChanged(): void {
    drawFire(this, this.data);
    this.countLabel.text = String(BagMgr.ins().getItemCountByItemId(this.data));
  }
}
