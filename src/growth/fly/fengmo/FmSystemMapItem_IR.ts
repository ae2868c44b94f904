/*
 * Draws one hunyu of the catalogue and opens its tip on a tap. The row's data is the catalogue id
 * alone, and name, quality and icon are all looked up from it.
 */
import { BagCfg } from '../../../common/item/BagCfg';
import { draw } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import { getQualityColorLCBG } from '../../../common/uiQuality';
import { Panel_FmSystemHunyuTipUI } from '../../../ids/panels';
import { ItemRenderer, type Label } from '../../../platform/ui/controls';
import { TalismanUtil } from '../../tianming/talisman/TalismanUtil';
import { FmSystemCfg } from './FmSystemCfg';
import { gradeText } from './hunyuTexts';

/** A hunyu of the catalogue. */
export class FmSystemMapItem_IR extends ItemRenderer<number> {
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare qualityLabel: Label;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // Passes `mapId` and no bag id, so the tip reads the catalogue and shows no dress button. The
    // id is read at the tap, so a row that has been given other data opens the right hunyu.
    this.itemComp.iconImg.aett(() => openPanel(Panel_FmSystemHunyuTipUI, { mapId: this.data }));
  }
  override dataChanged(): void {
    const cfg = FmSystemCfg.ins();
    const quality = cfg.getMapQualityById(this.data);
    // Frame and grade come from the same quality, so they agree.
    draw(this.itemComp, { frame: TalismanUtil.quality2StrImgName(quality), icon: BagCfg.ins().getItemIconUrl(cfg.getMapIconById(this.data)) });
    this.nameLabel.text = cfg.getHunyuNameById(this.data);
    this.qualityLabel.text = gradeText(quality);
    this.nameLabel.textColor = this.qualityLabel.textColor = getQualityColorLCBG(quality);
  }
}
