import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { draw, show, write } from '../item/cellParts';
import { setGrey } from '../uiTouch';

export interface IconLook {
  icon: string;
  /** Not active yet. */
  grey?: boolean;
  frame?: string;
  base?: string;
  name?: string;
  nameColor?: number;
  /** Empty while there is no level. */
  level?: string;
  /** It is the one that the panel shows. */
  sel: boolean;
  /** It has a badge. */
  lit: boolean;
}

/** A thing to choose from a list: a framed icon with name, level and badge. A subclass says where they come from. */
export abstract class IconItem_IR<Data> extends ItemRenderer<Data> {
  declare baseImg?: Image;
  declare iconImg: Image;
  declare bgImg?: Image;
  declare nameLabel?: Label;
  declare lvLabel?: Label;
  declare selImg: Image;
  declare dotImg: Image;

  protected abstract look(data: Data): IconLook;

  override dataChanged(): void {
    const look = this.look(this.data);
    draw(this, look);
    write(this.lvLabel, look.level ?? '');
    setGrey(this.iconImg, !!look.grey);
    show(look.sel, this.selImg);
    show(look.lit, this.dotImg);
  }
}
