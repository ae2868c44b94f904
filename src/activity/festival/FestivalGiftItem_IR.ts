/*
 * Draws one pack as a tab, taking its caption and mark from the table by id.
 */
import { PanelRow } from '../../app/PanelRow';
import type { Image, Label } from '../../platform/ui/controls';
import { FestivalGiftCfg } from './FestivalGiftCfg';

/** A pack of a festival to choose from. */
export class FestivalGiftItem_IR extends PanelRow<{ id: number; sel: boolean }> {
  declare tabImg: Image;
  declare nameLabel: Label;
  declare recommendImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    // The choice is part of the row's data, so the picture changes only when the row is given its
    // data again.
    this.tabImg.source = sel ? '60anniu051' : '60anniu050';
    this.nameLabel.text = FestivalGiftCfg.ins().getBtnDesc(id);
    this.recommendImg.visible = FestivalGiftCfg.ins().getRecommendImgVisible(id);
  }
}
