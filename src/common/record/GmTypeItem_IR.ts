/*
 * Draws one tab from its data alone: the id gives the caption by way of a text key, and `sel`
 * picks the pressed picture.
 */
import { SN } from '../../boot/SN';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { GmType2NameStr } from '../words';

/** A tab of the game master's panel. */
export class GmTypeItem_IR extends ItemRenderer<{ id: number; sel: boolean }> {
  declare nameLabel: Label;
  declare tabImg: Image;

  override dataChanged(): void {
    this.nameLabel.text = SN.GS(GmType2NameStr(this.data.id));
    this.tabImg.source = this.data.sel ? 'Anniudengdown' : 'Anniudeng';
  }
}
