/*
 * Draws one physique cell from a Tizhi record, taking name, icon and quality from XiuchanCfg by
 * id. Level, selection and active state come ready in the record, whereas the badge is asked of
 * DotUtil while drawing. Each call of dataChanged sets all parts anew, so a reused cell shows
 * nothing of its former physique.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { show, write } from '../../../common/item/cellParts';
import { getQualityColorDCBG, getQualityImg2 } from '../../../common/uiQuality';
import { setGrey } from '../../../common/uiTouch';
import { ItemRenderer } from '../../../platform/ui/ItemRenderer';
import type { Image, Label } from '../../../platform/ui/controls';
import { Dot_Tizhi, Dot_TizhiActive, Dot_TizhiLevel } from './dotKinds';
import { XiuchanCfg } from './XiuchanCfg';

export interface Tizhi {
  id: number;
  /** The level of the physique; 0 until it is active. */
  lv: number;
  sel: boolean;
  isActive: boolean;
  order: number;
}

/** A physique to choose. */
export class xcTizhuItem_IR extends ItemRenderer<Tizhi> {
  declare bgImg: Image;
  declare iconImg: Image;
  declare lvLabel: Label;
  declare nameLabel: Label;
  declare frmImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, lv, sel, isActive } = this.data;
    const quality = XiuchanCfg.ins().getTizhiQuality(id);
    this.bgImg.source = sel ? '357tishidi02' : '357tishidi01';
    this.iconImg.source = XiuchanCfg.ins().getTizhiIconUrl(id);
    setGrey(this.iconImg, !isActive);
    // Level 0 is written as an empty text, so an inactive physique shows no number.
    write(this.lvLabel, lv || '');
    write(this.nameLabel, XiuchanCfg.ins().getTizhiName(id));
    this.nameLabel.textColor = getQualityColorDCBG(quality);
    this.frmImg.source = getQualityImg2(quality);
    // One image serves two badge kinds and is lit as soon as either is active.
    show(
      [Dot_TizhiActive, Dot_TizhiLevel].some((kind) => DotUtil.isXiuchanDotActive(Dot_Tizhi, kind, id)),
      this.dotImg,
    );
  }
}
