/*
 * Turns the id and the selection flag of a destiny into the look that its icon cell is drawn with.
 * Quality chooses frame, base and name colour together, while activation decides the greying.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { IconItem_IR, type IconLook } from '../../common/growth/IconItem_IR';
import { getQualityBaseImg, getQualityColorDCBG, getQualityImg } from '../../common/uiQuality';
import { Dot_Destiny } from './dotKinds';
import { PetDestinyCfg } from './PetDestinyCfg';
import { PetDestinyMgr } from './PetDestinyMgr';

/** A destiny in the strip of all. */
export class PetDestinyItem_IR extends IconItem_IR<{ id: number; sel: boolean }> {
  protected look({ id, sel }: { id: number; sel: boolean }): IconLook {
    const cfg = PetDestinyCfg.ins();
    const quality = PetDestinyCfg.ins().getQuality(id);
    const active = PetDestinyMgr.ins().isPetDestinyActive(id);
    // The badge state is read at the moment of the call, so a changed badge shows once the look is
    // built again.
    return {
      icon: cfg.getIcon(id),
      grey: !active,
      frame: getQualityImg(quality),
      base: getQualityBaseImg(quality),
      name: cfg.getName(id),
      nameColor: getQualityColorDCBG(quality),
      sel,
      lit: DotUtil.isPetDestinyDotActive(id, Dot_Destiny),
    };
  }
}
