import { SN } from '../../boot/SN';
import { fillAttrs } from '../../common/growth/attrLines';
import { type AttrPair, fcOfMerged } from '../../common/growth/fcSums';
import { Component, type Label } from '../../platform/ui/controls';

const MISSED = 0x717171;
const CAPTION = 0xc87100;
const FC = 0xff8400;
const ATTR = 0x0b9f00;

/** What a number of active pieces of a set gives. */
export class SuitBonusCell extends Component {
  declare titleLabel: Label;
  declare fcLabel: Label;
  declare attrLabel1: Label;
  declare attrLabel2: Label;

  show(caption: string, bonus: readonly AttrPair[], reached: boolean): void {
    this.titleLabel.text = caption;
    this.fcLabel.text = `${SN.GS('fc')}:  ${fcOfMerged(bonus)}`;
    fillAttrs(this.numbered(this.attrLabel1), bonus, { sep: ':  ' });
    const colours: [Label, number][] = [
      [this.titleLabel, CAPTION],
      [this.fcLabel, FC],
      [this.attrLabel1, ATTR],
      [this.attrLabel2, ATTR],
    ];
    for (const [label, colour] of colours) label.textColor = reached ? colour : MISSED;
  }
}
