/*
 * Draws one cell of the dice board in one of four states, and fades its content out when the piece
 * takes it. `showContent` sets the whole state afresh, so it may be called at any time, even
 * during a fade that `take` has begun.
 */
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { setRewardAuxItem } from '../../../common/item/uiAuxCell';
import { stageTween } from '../../../common/uiMotion';
import { Tween } from '../../../platform/Tween';
import { Component, type Group, type Image } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';

/** A cell of the illusion. */
export class HJTXCell extends Component {
  declare startImg: Image;
  declare shadowImg: Image;
  /** A question mark. */
  declare unknownGrp: Group;
  declare botCircleImg: Image;
  declare itemComp: ItemCell;

  /** What lies there: a reward, something unknown, the start of the layer, or nothing any more. */
  showContent(content: readonly number[] | 'unknown' | 'start' | undefined): void {
    const { startImg, shadowImg, unknownGrp, itemComp } = this;
    for (const part of [shadowImg, unknownGrp, itemComp]) {
      // A fade may still be running on this part; left alone, it would go on lowering alpha and
      // then hide what is shown here.
      Tween.removeTweens(part);
      part.alpha = 1;
    }
    show(content === 'start', startImg);
    show(content === 'unknown', unknownGrp);
    show(content !== undefined, shadowImg);
    show(typeof content === 'object', itemComp);
    if (typeof content !== 'object') return;
    setRewardAuxItem(itemComp, content);
    show(true, itemComp.cntLabel);
    show(false, itemComp.nameLabel);
  }
  /**
   * Alpha returns to 1 once a part is hidden, so it is opaque when next shown.
   */
  take(ms: number): void {
    for (const part of [this.itemComp, this.shadowImg, this.unknownGrp]) {
      if (!part.visible) continue;
      stageTween(part)
        .to({ alpha: 0 }, ms)
        .call(() => withProps(part, { visible: false, alpha: 1 }));
    }
  }
}
