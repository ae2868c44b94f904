/*
 * Draws one position of the formation, taking from ZhenlingCfg whether it is open and from
 * ShenyinMgr which seal stands there. The cell remembers neither, so `draw` must be called again
 * when one of them changes.
 */
import { show } from '../../../common/item/cellParts';
import { setGrey } from '../../../common/uiTouch';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { baseOf, letteringOf } from './looks';
import { ShenyinMgr } from './ShenyinMgr';
import { ShenyinUtil } from './ShenyinUtil';
import { ZhenlingCfg } from './ZhenlingCfg';

/** A position of the formation. */
export class ZhenweiCell extends Component {
  declare bgImg: Image;
  declare iconImg: Image;
  declare nameImg: Image;
  declare numImg: Image;

  /** Another seal can stand there. */
  static isFree(position: number): boolean {
    // Asks whether the game has opened the position, not how many the player has.
    return !!ZhenlingCfg.ins().getZhenweiIsOpen(position) && !ShenyinMgr.ins().getZhenweiType(position);
  }
  draw(position: number): void {
    const isOpen = !!ZhenlingCfg.ins().getZhenweiIsOpen(position);
    const type = ShenyinMgr.ins().getZhenweiType(position);
    this.touchEnabled = this.touchChildren = isOpen;
    // Set in both directions, so that a cell drawn again for an open position loses its grey.
    for (const img of [this.bgImg, this.numImg]) setGrey(img, !isOpen);
    this.numImg.source = letteringOf(`114zhenwei${position}`);
    this.nameImg.source = letteringOf(isOpen ? ShenyinUtil.getZhenweiNameImg(position) : '114weikaifang');
    // The seal's picture and the name exclude each other: type 0 clears the one and shows the
    // other.
    this.iconImg.source = type ? baseOf(type) : '';
    show(!type, this.nameImg);
  }
}

/** What the spirit on a position gives. */
export class ZhenweiAttrCell extends Component {
  declare numImg: Image;
  declare attrValLabel: Label;
}
