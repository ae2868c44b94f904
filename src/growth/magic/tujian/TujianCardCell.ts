import type { TujianCard } from '../../../common/item/uiTujianCell';
import { type Button, Component, type Image, type Label } from '../../../platform/ui/controls';

/** A card that stands in a panel, without what can be done to it in a list. */
export class TujianCardCell extends Component implements TujianCard {
  declare bgImg: Image;
  declare iconImg: Image;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare typeImg: Image;
  declare starImg: Image;
  declare starLabel: Label;
  declare titleImg: Image;
  declare selectImg: Image;
  declare activeBtn: Button;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    for (const part of [this.activeBtn, this.dotImg, this.selectImg]) part.visible = false;
  }
}
