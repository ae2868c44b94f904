import * as UIUtil from '../../../common/uiEffect';
import { Component, type Group, type Image, type Label } from '../../../platform/ui/controls';

const RIGHT_PART = 'UI_149';

export interface StarSlot {
  /** The name of the part that lies there; none for an empty position. */
  name: string;
  sel: boolean;
  /** The part is the one that the position needs. */
  right: boolean;
}

/** A position of a star. */
export class StarSlotCell extends Component {
  declare partImg: Image;
  declare selImg: Image;
  declare nameLabel: Label;
  declare nameBgImg: Image;
  declare particleGrp: Group;

  protected override onUIComplete(): void {
    this.selImg.touchEnabled = false;
  }
  show({ name, sel, right }: StarSlot): void {
    this.partImg.source = name ? '209xingxing' : '209xingxing1';
    this.selImg.visible = sel;
    this.nameLabel.text = name;
    this.nameBgImg.visible = !!name;
    if (!right) UIUtil.removeParticleFromGrp(this.particleGrp, RIGHT_PART);
    else if (!UIUtil.hasParticleInGrp(this.particleGrp, RIGHT_PART)) UIUtil.addParticleToGrp(this.particleGrp, RIGHT_PART, 0, 0, RIGHT_PART);
  }
}
