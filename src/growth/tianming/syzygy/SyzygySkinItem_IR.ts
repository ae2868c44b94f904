/*
 * Draws one skin in the list of a beast's skins. The selection arrives in the row's data, while
 * the dot is asked for at drawing time, so the list has to be rebuilt when dots change.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { draw, show } from '../../../common/item/cellParts';
import { picture } from '../../../common/picture';
import { getQualityBaseImg, getQualityColorLCBG, getQualityImg } from '../../../common/uiQuality';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { Dot_Skin } from './dotKinds';
import { Quality_Purple, SyzygyCfg } from './SyzygyCfg';

/** A skin of a beast. */
export class SyzygySkinItem_IR extends ItemRenderer<{ id: number; hetiId: number; sel: boolean }> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare focusImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, hetiId, sel } = this.data;
    // Every skin gets the purple frame, base and name colour; no quality is read from the config.
    draw(this, {
      icon: picture('auxicon', SyzygyCfg.ins().getSkinIconBySkinId(id)),
      name: SyzygyCfg.ins().getSkinNameBySkinId(id),
      frame: getQualityImg(Quality_Purple),
      base: getQualityBaseImg(Quality_Purple),
      nameColor: getQualityColorLCBG(Quality_Purple),
    });
    show(sel, this.focusImg);
    show(DotUtil.isHetiDotActive(hetiId, Dot_Skin, id), this.dotImg);
  }
}
