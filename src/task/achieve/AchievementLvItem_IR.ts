/*
 * Draws one kind in the list of kinds, with a larger name and a selection image when sel is set.
 * The dot is looked up in dataChanged, so the owner has to supply the data again when dots change.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { AchievementCfg } from './AchievementCfg';

export interface AchievementType {
  id: number;
  sel: boolean;
}

/** A kind of achievements. */
export class AchievementLvItem_IR extends ItemRenderer<AchievementType> {
  declare nameLabel: Label;
  declare selImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    this.nameLabel.text = AchievementCfg.ins().getAchievementName(id);
    this.nameLabel.size = sel ? 24 : 22;
    this.selImg.visible = sel;
    this.dotImg.visible = DotUtil.isAchievementDotActive(id);
  }
}
