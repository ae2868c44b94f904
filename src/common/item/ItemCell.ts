import { Component, type Group, type Image, type Label } from '../../platform/ui/controls';
import type { ItemParts } from './records';

/** The small square in which every panel shows items, rewards and equipment. */
export class ItemCell extends Component implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare lvLabel?: Label;
  declare lvLabel2?: Label;
  declare gotImg?: Image;

  constructor() {
    super();
    this.skinName = 'itemCellSkin';
  }
}
