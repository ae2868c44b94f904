/*
 * Draws one bonus step of a set: its caption, its fc worked out from the attributes, and up to two
 * attribute lines.
 */
import { SN } from '../../boot/SN';
import { fillAttrs } from '../../common/growth/attrLines';
import { type AttrPair, fcOfMerged } from '../../common/growth/fcSums';
import { Component, type Label, type Parts } from '../../platform/ui/controls';

const MISSED = 0x717171;
const CAPTION = 0xc87100;
const FC = 0xff8400;
const ATTR = 0x0b9f00;

/** What a number of active pieces of a set gives. */
export class SuitBonusCell extends Component {
  declare titleLabel: Label;
  declare fcLabel: Label;
  declare attrLabelList: Parts<Label, 2>;

  show(caption: string, bonus: readonly AttrPair[], reached: boolean): void {
    this.titleLabel.text = caption;
    this.fcLabel.text = `${SN.GS('fc')}:  ${fcOfMerged(bonus)}`;
    fillAttrs(this.attrLabelList, bonus, { sep: ':  ' });
    const colours: [Label, number][] = [
      [this.titleLabel, CAPTION],
      [this.fcLabel, FC],
      [this.attrLabelList[0], ATTR],
      [this.attrLabelList[1], ATTR],
    ];
    // Colours are set in both cases, because the cell is reused when another suit is selected. A
    // step not reached turns entirely grey but keeps its text, so the player sees what is still to
    // gain.
    for (const [label, colour] of colours) label.textColor = reached ? colour : MISSED;
  }
}
