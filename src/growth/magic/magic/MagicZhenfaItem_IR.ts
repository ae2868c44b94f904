/*
 * Turns a formation id and its selected state into the look that the shared icon cell draws. A
 * single quality value decides the frame, the base and the colour of the name, so these agree. The
 * lit mark follows the formation's own dot.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { IconItem_IR, type IconLook } from '../../../common/growth/IconItem_IR';
import { getQualityBaseImg, getQualityColorLCBG, getQualityImg } from '../../../common/uiQuality';
import { Dot_Zhenfa } from './dotKinds';
import { MagicCfg } from './MagicCfg';

interface Choice {
  id: number;
  sel: boolean;
}

/** A formation to choose from the list. */
export class MagicZhenfaItem_IR extends IconItem_IR<Choice> {
  protected look({ id, sel }: Choice): IconLook {
    const cfg = MagicCfg.ins();
    const quality = cfg.getMagicZhenfaQuality(id);
    return {
      icon: cfg.getMagicZhenfaIconUrl(id),
      frame: getQualityImg(quality),
      base: getQualityBaseImg(quality),
      name: cfg.getMagicZhenfaName(id),
      nameColor: getQualityColorLCBG(quality),
      sel,
      lit: DotUtil.isMagicDotActive(id, Dot_Zhenfa),
    };
  }
}
