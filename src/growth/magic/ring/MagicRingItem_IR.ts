/*
 * Turns a ring's id and selection flag into the look that the shared icon row draws. State comes
 * from MagicMgr and pictures from MagicCfg and the quality helpers; an inactive ring is greyed and
 * has an empty level text.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { SN } from '../../../boot/SN';
import { IconItem_IR, type IconLook } from '../../../common/growth/IconItem_IR';
import { getMagicQualityBaseImg, getMagicRingQualityImg } from '../../../common/uiQuality';
import { MagicCfg } from '../magic/MagicCfg';
import { MagicMgr } from '../magic/MagicMgr';
import { Dot_Ring } from './dotKinds';
import { ringName } from './showRing';

/** A ring to choose from the list. */
export class MagicRingItem_IR extends IconItem_IR<{ id: number; sel: boolean }> {
  protected look({ id, sel }: { id: number; sel: boolean }): IconLook {
    const quality = MagicMgr.ins().getMagicRingQuality(id);
    const active = MagicMgr.ins().isMagicRingActive(id);
    return {
      icon: MagicCfg.ins().getMagicRingIconUrl(id),
      grey: !active,
      frame: getMagicRingQualityImg(quality),
      base: getMagicQualityBaseImg(quality),
      level: active ? MagicMgr.ins().getMagicRingLv(id) + SN.GS('jie') : '',
      sel,
      lit: DotUtil.isMagicDotActive(id, Dot_Ring),
    };
  }
  override dataChanged(): void {
    super.dataChanged();
    // The name is not part of the look, so it is set separately, and skins without a name label
    // are allowed.
    if (this.nameLabel) this.nameLabel.htmlText = ringName(this.data.id);
  }
}
