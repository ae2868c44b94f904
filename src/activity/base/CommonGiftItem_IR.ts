import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { CommonGiftCfg } from '../../shop/gift/CommonGiftCfg';

export interface GradeEntry {
  id: number;
  /** 1: its pack is shown. */
  sel: number;
  activityId: number;
}

/** A pack to choose from. */
export class CommonGiftItem_IR extends ItemRenderer<GradeEntry> {
  declare tabImg: Image;
  declare nameLabel: Label;
  declare recommendImg: Image;

  override dataChanged(): void {
    const { id, sel, activityId } = this.data;
    this.tabImg.source = sel === 1 ? '60anniu051' : '60anniu050';
    this.nameLabel.text = CommonGiftCfg.ins().getBtnDesc(id, activityId);
    this.recommendImg.visible = CommonGiftCfg.ins().getRecommendImgVisible(id, activityId);
  }
}
