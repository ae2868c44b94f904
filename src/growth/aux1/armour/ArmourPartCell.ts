/*
 * A cell that leaves its whole look to showIcon, and makes its background, selection and dot
 * images ignore touches so that they cannot take a tap meant for the icon.
 */
import { type IconLook, showIcon } from '../../../common/growth/IconItem_IR';
import { Component, type Image, type Label } from '../../../platform/ui/controls';

/** A part of armour on the tabs that raise it. */
export class ArmourPartCell extends Component {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare selImg: Image;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    for (const part of [this.bgImg, this.selImg, this.dotImg]) part.touchEnabled = false;
  }
  show(look: IconLook): void {
    showIcon(this, look);
  }
}
