import { SN } from '../../boot/SN';
import { type AttrPair, fcOfMerged } from '../../common/growth/fcSums';
import * as UIUtil from '../../common/UIUtil';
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
    const attrText = ([attrType, value]: AttrPair = [0, 0]): string =>
      attrType ? `${UIUtil.attrName(attrType)}:  ${UIUtil.toAttrValStr(attrType, value)}` : '';
    const lines: [Label, string, number][] = [
      [this.titleLabel, caption, CAPTION],
      [this.fcLabel, `${SN.GS('fc')}:  ${fcOfMerged(bonus)}`, FC],
      [this.attrLabel1, attrText(bonus[0]), ATTR],
      [this.attrLabel2, attrText(bonus[1]), ATTR],
    ];
    for (const [label, text, colour] of lines) {
      label.text = text;
      label.textColor = reached ? colour : MISSED;
    }
  }
}
