/*
 * Turns an artifact id into the look of a list entry, which the base class draws. One entry type
 * serves two lists: the flag in the data switches level and badge between artifact and engraving,
 * while icon, name and quality stay the same.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { SN } from '../../../boot/SN';
import { IconItem_IR, type IconLook } from '../../../common/growth/IconItem_IR';
import { getQualityBaseImg, getQualityColorLCBG, getQualityImg } from '../../../common/uiQuality';
import { Dot_Keyin, Dot_Shengqi } from './dotKinds';
import { ShengqiCfg } from './ShengqiCfg';
import { ShengqiMgr } from './ShengqiMgr';

interface Choice {
  id: number;
  sel: boolean;
  /** The list is about engravings: with their levels and badges. */
  isKenyin: boolean;
}

/** An artifact to choose from the list. */
export class ShengqiItem_IR extends IconItem_IR<Choice> {
  /**
   * Builds the row data in the shape that look expects.
   */
  static toAuxScrollerItemData(id: number, sel: boolean, isKenyin: boolean): Choice {
    return { id, sel, isKenyin };
  }
  protected look({ id, sel, isKenyin }: Choice): IconLook {
    const cfg = ShengqiCfg.ins();
    const mgr = ShengqiMgr.ins();
    const quality = cfg.getShengqiQuality(id);
    const active = mgr.isShengqiActive(id);
    // The activity check below is shared by both modes: an inactive artifact is grey and has no
    // level text, even in the engraving list.
    const lv = isKenyin ? mgr.getKeyinLv(id) : mgr.getShengqiLv(id);
    return {
      icon: cfg.getShengqiIconUrl(id),
      grey: !active,
      frame: getQualityImg(quality),
      base: getQualityBaseImg(quality),
      name: cfg.getShengqiName(id),
      nameColor: getQualityColorLCBG(quality),
      level: active ? lv + SN.GS('ji') : '',
      sel,
      lit: DotUtil.isShengqiDotActive(id, isKenyin ? Dot_Keyin : Dot_Shengqi),
    };
  }
}
