/*
 * Draws one row of a strip of packs from its entry: the picture tells whether the row is chosen,
 * and the name and the recommendation mark are looked up by pack and activity together.
 */
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { CommonGiftCfg } from '../../shop/gift/CommonGiftCfg';

export interface GradeEntry {
  id: number;
  /** 1 for the row whose pack is shown. */
  sel: number;
  activityId: number;
}

/** A pack to choose from. */
export class CommonGiftItem_IR extends ItemRenderer<GradeEntry> {
  declare tabImg: Image;
  declare nameLabel: Label;
  declare recommendImg: Image;

  override dataChanged(): void {
    this.tabImg.source = this.data.sel === 1 ? '60anniu051' : '60anniu050';
    this.nameLabel.text = this.getName();
    this.recommendImg.visible = this.isRecommended();
  }
  /**
   * A subclass whose packs come from another table overrides this and `isRecommended`;
   * `dataChanged` then stays as it is.
   */
  protected getName(): string {
    return CommonGiftCfg.ins().getBtnDesc(this.data.id, this.data.activityId);
  }
  protected isRecommended(): boolean {
    return CommonGiftCfg.ins().getRecommendImgVisible(this.data.id, this.data.activityId);
  }
}
