import { show } from '../../../common/item/cellParts';
import { setGrey } from '../../../common/uiTouch';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { XiuchanMgr } from '../xiuchan/XiuchanMgr';
import { XiuchanUtil } from '../xiuchan/XiuchanUtil';
import { canEquip } from './lines';
import { XiuchanFuzhouBagMgr } from './XiuchanFuzhouBagMgr';

/** The frame of a kind of which nothing is worn. */
export const EMPTY = { base: '357daojukuang02', frame: '357daojukuang01' };

/** One kind of talisman with the one that the role wears. */
export class FuzhouSlotCell extends Component {
  declare iconImg: Image;
  declare baseImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  /** The fuzhou level from which on the slot is open. */
  declare condLabel: Label;
  declare dotImg: Image;

  showType(type: number, withDot: boolean): void {
    const itemId = XiuchanFuzhouBagMgr.ins().getItemId(XiuchanMgr.ins().getFuzhouEquipIdByType(type));
    XiuchanUtil.initFuzhouTypeItem(this, type);
    this.baseImg.source = EMPTY.base;
    this.bgImg.source = EMPTY.frame;
    if (itemId) XiuchanUtil.initFuzhouItem(this, itemId, false, undefined, true);
    setGrey(this.iconImg, !itemId);
    show(withDot && canEquip(type), this.dotImg);
  }
}
