import { attrName } from '../../../common/uiFormat';
import { Component, type Label } from '../../../platform/ui/controls';
import type { AttrVal } from '../attrVals';

/** An attribute that a soul gives; hidden where it has none. */
export class YinghunAttrCell extends Component {
  declare attrLabel: Label;

  /** `instead`: a text in place of the attribute. */
  showAttr(attr: AttrVal | undefined, instead = ''): void {
    this.visible = !!attr;
    if (attr) this.attrLabel.text = instead || `${attrName(attr.attrType)}+${attr.attrVal}`;
  }
}
