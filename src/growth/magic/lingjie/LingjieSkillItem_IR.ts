/*
 * Draws one enchanting effect in a list. The row's data holds an id and a selected flag: the flag
 * picks one of two backgrounds, while the name and the recommended mark are looked up by id.
 */
import { show } from '../../../common/item/cellParts';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { LingjieCfg } from './LingjieCfg';

export interface LingjieEffect {
  id: number;
  sel: boolean;
}

/** An effect that enchanting can bring. */
export class LingjieSkillItem_IR extends ItemRenderer<LingjieEffect> {
  declare selImg: Image;
  declare nameLabel: Label;
  declare recommendImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    this.selImg.source = sel ? '178lingjie_anniu8_01' : '178lingjie_anniu8_02';
    this.nameLabel.text = LingjieCfg.ins().getEffectName(id);
    show(LingjieCfg.ins().getEffectIsRecommend(id), this.recommendImg);
  }
}
