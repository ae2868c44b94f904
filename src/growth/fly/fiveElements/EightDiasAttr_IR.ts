/*
 * Draws one row of the attribute list in `EightDiasUI`, with name and value joined by a plus sign
 * in a single HTML text.
 */
import { attrLine } from '../../../common/growth/attrLines';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { ItemRenderer, type Label } from '../../../platform/ui/controls';

/** What the diagrams give of one attribute. */
export class EightDiasAttr_IR extends ItemRenderer<{ attrType: number; attrVal: number }> {
  declare attrNameLabel: Label;
  declare attrValLabel?: Label;

  override dataChanged(): void {
    const { attrType, attrVal } = this.data;
    this.attrNameLabel.htmlText = attrLine([attrType, attrVal], { sep: '+', colour: GREEN_COLOR1_STR });
    // The value is already in the joined text, so a skin with its own value label would show it
    // twice.
    if (this.attrValLabel) this.attrValLabel.visible = false;
  }
}
