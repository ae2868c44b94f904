import { Button, type Image, type Label } from '../../platform/ui/controls';

/** Something that runs for a time, with what is left of it. */
export class TownIcon extends Button {
  declare timeImg?: Image;
  declare timeLabel?: Label;

  constructor() {
    super();
    this.skinName = 'townIconSkin';
  }
}
