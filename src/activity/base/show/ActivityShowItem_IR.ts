/*
 * Draws one tab from an entry's id and its selected flag, which picks between two images.
 */
import { ItemRenderer, type Image, type Label } from '../../../platform/ui/controls';
import { ActivityShowUtil } from './ActivityShowUtil';

/** An entry in the strip of the activity show. */
export class ActivityShowItem_IR extends ItemRenderer<{ id: number; sel: boolean }> {
  declare tabImg: Image;
  declare nameLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    this.nameLabel.text = ActivityShowUtil.getName(this.data.id);
    this.tabImg.source = this.data.sel ? '60anniu041' : '60anniu040';
    // Hidden on each redraw, selected or not; no entry shows a dot.
    this.dotImg.visible = false;
  }
}
