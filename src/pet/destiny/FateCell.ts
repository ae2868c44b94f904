import { Component, type Image, type Label } from '../../platform/ui/controls';
import { ChangeFateCfg } from './ChangeFateCfg';

/** One of the four fates, or the super fate, which has no attributes of its own. */
export class FateCell extends Component {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare attrLabel1?: Label;
  declare attrLabel2?: Label;

  init(id: number): void {
    this.iconImg.source = ChangeFateCfg.ins().getIcon(id);
    this.nameLabel.text = ChangeFateCfg.ins().getName(id);
  }
}
