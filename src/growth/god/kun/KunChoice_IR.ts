import { draw, show } from '../../../common/item/cellParts';
import { setGrey } from '../../../common/uiTouch';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';

export interface KunChoice {
  id: number;
  sel: boolean;
}
interface Look {
  icon: string;
  frame: string;
  base?: string;
  name: string;
  nameColor: number;
  grey?: boolean;
  lit: boolean;
}

/** One of the things in a strip: a kun, an illusion, or a kind of fire. */
export abstract class KunChoice_IR<Choice extends KunChoice = KunChoice> extends ItemRenderer<Choice> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare focusImg: Image;
  declare dotImg: Image;

  protected abstract look(id: number): Look;

  override dataChanged(): void {
    const { grey = false, lit, ...drawn } = this.look(this.data.id);
    draw(this, drawn);
    setGrey(this.iconImg, grey);
    show(this.data.sel, this.focusImg);
    show(lit, this.dotImg);
  }
}
