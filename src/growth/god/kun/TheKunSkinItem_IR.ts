/*
 * Draws one illusion in a list of choices, with icon, name and frames coloured by its quality.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import * as UIUtil from '../../../common/uiQuality';
import { Dot_IllusionActive, Dot_IllusionLevel } from './dotKinds';
import { type KunChoice, KunChoice_IR } from './KunChoice_IR';
import { TheKunCfg } from './TheKunCfg';

/** An illusion of a kun. */
export class TheKunSkinItem_IR extends KunChoice_IR<KunChoice & { kunId: number }> {
  /**
   * `id` is the illusion, while the kun comes from the item's data, as the badge is keyed by both.
   * It lights when the illusion can be activated or raised.
   */
  protected look(id: number): ReturnType<KunChoice_IR['look']> {
    const cfg = TheKunCfg.ins();
    const quality = TheKunCfg.ins().getKunSkinQuality(id);
    return {
      icon: cfg.getKunSkinIconUrl(id),
      frame: UIUtil.getQualityImg(quality),
      base: UIUtil.getQualityBaseImg(quality),
      name: cfg.getKunSkinName(id),
      nameColor: UIUtil.getQualityColorLCBG(quality),
      lit: [Dot_IllusionActive, Dot_IllusionLevel].some((kind) => DotUtil.isHuaKunDotActive(this.data.kunId, kind, id)),
    };
  }
}
