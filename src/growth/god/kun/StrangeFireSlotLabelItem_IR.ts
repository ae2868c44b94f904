import { attrLine } from '../../../common/growth/attrLines';
import { fontTag } from '../../../common/uiRichText';
import { ItemRenderer, type Label } from '../../../platform/ui/controls';

const NAME_COLOUR = '6a3705';
const VALUE_COLOUR = '0b9f00';

/** One attribute of a worn fire. */
export class StrangeFireSlotLabelItem_IR extends ItemRenderer<{ attrType: number; attrVal: number }> {
  declare attrLabel: Label;

  override dataChanged(): void {
    const { attrType, attrVal } = this.data;
    const [name, value] = attrLine([attrType, attrVal], { sep: ':' }).split(':');
    this.attrLabel.htmlText = fontTag(NAME_COLOUR, `${name}:`) + fontTag(VALUE_COLOUR, `+${value}`);
  }
}
