/*
 * Draws a food slot either filled with an item and a count text, or empty with the add sign. Both
 * methods set the sign, so a cell can go from one state to the other and back.
 */
import { BagCfg } from '../../../common/item/BagCfg';
import { draw, show } from '../../../common/item/cellParts';
import { initBagMagicRingItem2 } from '../../../common/item/uiItemCell';
import { Component, type Image, type Label } from '../../../platform/ui/controls';

/** A place for what a ring eats. */
export class RingFoodCell extends Component {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare addImg: Image;
  declare cntLabel: Label;

  showFood(itemId: number, count: number | string): void {
    initBagMagicRingItem2(this, itemId, BagCfg.ins().getItemQuality(itemId));
    this.cntLabel.text = String(count);
    show(false, this.addImg);
  }
  showEmpty(): void {
    draw(this, { icon: '', frame: '65baikuang', base: '65baidi', count: '' });
    show(true, this.addImg);
  }
}
