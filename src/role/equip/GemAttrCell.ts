import { SN } from '../../boot/SN';
import { attrName } from '../../common/uiFormat';
import { Component, type Image, type Label } from '../../platform/ui/controls';

const WHITE = 0xffffff;
const VALUE = 0x0cfd0c;

/** One of the four gems of a slot. */
export class GemAttrCell extends Component {
  declare gemImg: Image;
  declare nameLabel: Label;
  declare valLabel: Label;

  /** Shows an attribute; without a value the gem is not set yet. */
  show(attrType: number, value: number | undefined): void {
    this.gemImg.source = value === undefined ? '107baoshi4' : '107baoshi3';
    this.nameLabel.text = attrName(attrType) + SN.GS('equip_gem');
    this.nameLabel.textColor = WHITE;
    this.valLabel.text = value === undefined ? SN.GS('equip_gem_not_active') : `+${value}`;
    this.valLabel.textColor = value === undefined ? WHITE : VALUE;
  }
}
