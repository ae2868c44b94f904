import { Component } from '../../platform/ui/Component';
import type { Group } from '../../platform/ui/Group';
import type { Image } from '../../platform/ui/Image';
import type { Label } from '../../platform/ui/Label';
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
}
