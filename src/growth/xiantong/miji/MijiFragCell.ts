/*
 * Draws one fragment of a book with held against needed, and lets the plus sign move while some
 * are lacking. The count is read from the bag at each call, so the cell has to be drawn again
 * after the bag changes.
 */
import { show } from '../../../common/item/cellParts';
import type { ItemParts } from '../../../common/item/records';
import * as UIUtil from '../../../common/UIUtil';
import { Tween } from '../../../platform/Tween';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { XianTongBagMgr } from '../XianTongBagMgr';

/** Half the side of the plus sign. */
const PLUS = 22;

/** A fragment of a book: how many the player has, or that it can be fought for. */
export class MijiFragCell extends Component implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare cntLabel: Label;
  declare addImg: Image;
  declare dotImg: Image;
  itemId = 0;

  showFrag(itemId: number, need: number, canFight: boolean): void {
    const held = XianTongBagMgr.ins().getItemCountByItemId(itemId);
    const isThere = held >= need;
    this.itemId = itemId;
    UIUtil.initBagItem2ById(this, itemId);
    UIUtil.setGrey(this.iconImg, !isThere);
    this.cntLabel.text = `${held}/${need}`;
    this.cntLabel.textColor = isThere ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    show(!isThere, this.addImg);
    // Both must hold: with 2 of 5 the plus sign shows, but the dot waits until a fight is
    // possible.
    show(!isThere && canFight, this.dotImg);
    // A reused cell may still be moving from its last fragment, so the tween is stopped here and
    // never started twice.
    if (isThere) Tween.removeTweens(this.addImg);
    else if (!Tween.isTweening(this.addImg)) UIUtil.playScalingEff(this.addImg, 0, 0, PLUS, PLUS, 0.85, 500);
  }
}
