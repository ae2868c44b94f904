/*
 * Draws one seal from its type: background, icon, level and badge. The level is read at the moment
 * of the call, so `draw` has to run again after a change.
 */
import { show } from '../../../common/item/cellParts';
import { SN } from '../../../boot/SN';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { backgroundOf, iconOf } from './looks';
import { ShenyinMgr } from './ShenyinMgr';
import { canRaiseShenyin } from './steps';

/** One seal around the one that the player looks at. */
export class ShenyinCell extends Component {
  declare bgImg: Image;
  declare iconImg: Image;
  declare lvLabel: Label;
  declare dotImg: Image;

  draw(type: number): void {
    const lv = ShenyinMgr.ins().getShenyinLv(type);
    this.bgImg.source = backgroundOf(type);
    // Level 0 is an inactive seal, which shows its background without an icon.
    this.iconImg.source = lv ? iconOf(type) : '';
    this.lvLabel.text = lv ? `LV.${lv}` : SN.GS('equip_inactive');
    show(canRaiseShenyin(type), this.dotImg);
  }
}
