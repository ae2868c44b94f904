/*
 * Shows one attribute of a list as a single line, its value set off by a full-width colon and a
 * green colour, each time the row gets data.
 */
import { attrLine } from '../../common/growth/attrLines';
import { GREEN_COLOR1_STR } from '../../common/uiColors';
import { ItemRenderer, type Label } from '../../platform/ui/controls';
import type { AttrVal } from '../aux2/attrVals';

/** One attribute in a list. */
export class xiantongAttrItem_IR extends ItemRenderer<AttrVal> {
  declare attrLabel: Label;

  override dataChanged(): void {
    this.attrLabel.htmlText = attrLine([this.data.attrType, this.data.attrVal], { sep: '：', colour: GREEN_COLOR1_STR });
  }
}
