import type { SceneNode } from '../../platform/SceneNode';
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

interface IconParts {
  baseImg?: Image;
  iconImg: Image;
  bgImg?: Image;
  nameLabel?: Label;
  lvLabel?: Label;
  /** The frame of the chosen one has one of two names. */
  selImg?: Image;
  focusImg?: Image;
  dotImg: Image;
}
/** The same in a cell that stands in a skin. */
export function showIcon(cell: SceneNode & IconParts, look: IconLook): void {
  draw(cell, look);
  write(cell.lvLabel, look.level ?? '');
  setGrey(cell.iconImg, !!look.grey);
  show(look.sel, cell.selImg, cell.focusImg);
  show(look.lit, cell.dotImg);
}

/** A thing to choose from a list: a framed icon with name, level and badge. A subclass says where they come from. */
export abstract class IconItem_IR<Data> extends ItemRenderer<Data> implements IconParts {
  declare baseImg?: Image;
  declare iconImg: Image;
  declare bgImg?: Image;
  declare nameLabel?: Label;
  declare lvLabel?: Label;
  declare selImg?: Image;
  declare focusImg?: Image;
  declare dotImg: Image;

  protected abstract look(data: Data): IconLook;

  override dataChanged(): void {
    showIcon(this, this.look(this.data));
  }
}
