import { show } from '../../../common/item/cellParts';
import { attrName, checkAttrTypeProportion } from '../../../common/uiFormat';
import { fontTag } from '../../../common/uiRichText';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';

export interface AttrRow {
  attrType: number;
  attrVal: number;
  /** What stands between name and value; a plus if left out. */
  connector?: string;
  hasBg?: boolean;
  /** A text, as markup, that is shown in place of the attribute. */
  otherStr?: string;
}

/** One attribute in a list. */
export class AttrItem04_IR extends ItemRenderer<AttrRow> {
  declare bgImg?: Image;
  declare attrTypeLabel: Label;
  declare attrValLabel: Label;
  declare otherLabel?: Label;

  override dataChanged(): void {
    const { attrType, attrVal, connector = '+', hasBg = false, otherStr } = this.data;
    show(hasBg, this.bgImg);
    show(!!otherStr, this.otherLabel);
    show(!otherStr, this.attrTypeLabel, this.attrValLabel);
    if (otherStr && this.otherLabel) this.otherLabel.htmlText = otherStr;
    if (otherStr) return;
    const value = checkAttrTypeProportion(attrType) ? `${Math.round(attrVal)}%` : attrVal;
    this.attrTypeLabel.text = attrName(attrType);
    this.attrValLabel.htmlText = fontTag(GREEN_COLOR1_STR, connector + value);
  }
}
