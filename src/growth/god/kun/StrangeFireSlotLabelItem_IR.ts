/*
 * Writes one attribute as a single rich-text line, its name in one colour and its value after a
 * plus sign in another; the entries come from the list that StrangeFireSlotItem_IR builds.
 */
import { attrName, toAttrValStr } from '../../../common/uiFormat';
import { fontTag } from '../../../common/uiRichText';
import { ItemRenderer, type Label } from '../../../platform/ui/controls';

const NAME_COLOUR = '6a3705';
const VALUE_COLOUR = '0b9f00';

/** One attribute of a worn fire. */
export class StrangeFireSlotLabelItem_IR extends ItemRenderer<{ attrType: number; attrVal: number }> {
  declare attrLabel: Label;

  override dataChanged(): void {
    const { attrType, attrVal } = this.data;
    this.attrLabel.htmlText = fontTag(NAME_COLOUR, `${attrName(attrType)}:`) + fontTag(VALUE_COLOUR, `+${toAttrValStr(attrType, attrVal)}`);
  }
}
