/*
 * Shows one attribute of a book as name, value, bar and latest gain, or an empty place. A caller
 * picks `showAttr` or `showNothing`; each sets everything that the other changes, so a cell can be
 * used again in either state.
 */
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { Component, type Label, type ProgressBar } from '../../../platform/ui/controls';
import type { AttrVal } from '../../aux2/attrVals';
import { FiveLineBookCfg } from './FiveLineBookCfg';

/** One attribute of a worn book, and how far it has been cultivated. */
export class FiveLineBookAttrCell extends Component {
  declare nameLabel: Label;
  declare attrLabel: Label;
  declare valLabel: Label;
  /** What the last cultivation added. */
  declare addLabel: Label;
  declare attrBar: ProgressBar;

  showNothing(): void {
    for (const label of [this.nameLabel, this.attrLabel, this.valLabel]) label.text = '';
    show(false, this.addLabel, this.attrBar);
  }
  /**
   * `line` chooses the name and the maximum, since both differ between element lines for the same
   * attribute type.
   */
  showAttr({ attrType, attrVal }: AttrVal, line: number, gain: number): void {
    const cfg = FiveLineBookCfg.ins();
    this.nameLabel.text = cfg.getNameByChildId(attrType, line);
    this.attrLabel.text = `${SN.GS(`attr_type_${attrType}`)}:`;
    this.valLabel.text = String(attrVal);
    this.addLabel.text = `+${gain}`;
    this.attrBar.maximum = cfg.getAttrMaxValByChildId(attrType, line);
    this.attrBar.value = attrVal;
    // The gain is written in any case but shown when above zero, so "+0" is never seen.
    show(gain > 0, this.addLabel);
    show(true, this.attrBar);
  }
}
