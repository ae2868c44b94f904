/*
 * Turns an avatar's id into the look of one list entry, combining fixed data from FlyHuashenCfg
 * with the present state from FlyHuashenMgr.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { IconItem_IR, type IconLook } from '../../../common/growth/IconItem_IR';
import { show } from '../../../common/item/cellParts';
import { getQualityBaseImg, getQualityColorLCBG, getQualityImg } from '../../../common/uiQuality';
import type { Image } from '../../../platform/ui/controls';
import { Dot_HuashenAll } from './dotKinds';
import { FlyHuashenCfg } from './FlyHuashenCfg';
import { FlyHuashenMgr } from './FlyHuashenMgr';

/** An avatar to choose from the list. */
export class HuashenItem_IR extends IconItem_IR<{ id: number; sel: boolean }> {
  /** Marks the avatar whose look is worn. */
  declare dressImg: Image;

  protected override look({ id, sel }: { id: number; sel: boolean }): IconLook {
    const cfg = FlyHuashenCfg.ins();
    const mgr = FlyHuashenMgr.ins();
    const quality = cfg.getHuashenQuality(id);
    // Decides both the grey icon and the level text, so an inactive avatar shows no "Lv.0".
    const active = mgr.isHuashenActive(id);
    return {
      icon: cfg.getHuashenIconUrl(id),
      grey: !active,
      frame: getQualityImg(quality),
      base: getQualityBaseImg(quality),
      name: cfg.getHuashenName(id),
      nameColor: getQualityColorLCBG(quality),
      level: active ? `Lv.${mgr.getHuashenLv(id)}` : '',
      sel,
      lit: DotUtil.isHuashenDotActive(id, Dot_HuashenAll),
    };
  }
  /**
   * The mark for the worn look is not part of IconLook, so it is set here after the base has drawn
   * the rest. Entries can be given other data, so it is switched both on and off.
   */
  override dataChanged(): void {
    super.dataChanged();
    show(FlyHuashenMgr.ins().hasHuashenFutiDress(this.data.id), this.dressImg);
  }
}
