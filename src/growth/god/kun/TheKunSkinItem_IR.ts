import { DotUtil } from '../../../app/dot/DotUtil';
import { draw, show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/uiQuality';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { TheKunCfg } from './TheKunCfg';

/** What badges call an illusion that can be activated, or raised. */
const KINDS = [4, 5];

/** An illusion of a kun. */
export class TheKunSkinItem_IR extends ItemRenderer<{ id: number; kunId: number; sel: boolean }> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare focusImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, kunId, sel } = this.data;
    const [cfg, quality] = [TheKunCfg.ins(), TheKunCfg.ins().getKunSkinQuality(id)];
    draw(this, {
      ...{ icon: cfg.getKunSkinIconUrl(id), frame: UIUtil.getQualityImg(quality), base: UIUtil.getQualityBaseImg(quality) },
      ...{ name: cfg.getKunSkinName(id), nameColor: UIUtil.getQualityColorLCBG(quality) },
    });
    show(sel, this.focusImg);
    show(
      KINDS.some((kind) => DotUtil.isHuaKunDotActive(kunId, kind, id)),
      this.dotImg,
    );
  }
}
