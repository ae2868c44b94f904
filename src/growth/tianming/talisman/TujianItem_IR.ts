/*
 * Draws one row of the album from an item id: the name, the quality in words, both in the colour
 * of that quality, and the icon. A tap on the icon opens the tip for that kind of talisman.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import { getQualityColorLCBG } from '../../../common/uiQuality';
import { Panel_FabaoTujianTipUI } from '../../../ids/panels';
import type { Label } from '../../../platform/ui/controls';
import { FabaoTujianTipUI } from './FabaoTujianTipUI';
import { TalismanCfg } from './TalismanCfg';
import type { TalismanIconCell } from './TalismanIconCell';
import { TalismanUtil } from './TalismanUtil';

/** A kind of talisman in the album. */
export class TujianItem_IR extends PanelRow<number> {
  declare nameLabel: Label;
  declare qualityLabel: Label;
  declare fabaoComp: TalismanIconCell;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // Bound once, but data is read at the tap, so a row that has been given another id opens the
    // tip of the one it now shows.
    this.fabaoComp.iconImg.aett(() => openPanel(Panel_FabaoTujianTipUI, FabaoTujianTipUI.getFabaoTipData(this.data)));
  }
  override dataChanged(): void {
    const quality = TalismanCfg.ins().getFabaoQuality(this.data);
    this.nameLabel.text = TalismanCfg.ins().getFabaoName(this.data);
    this.qualityLabel.text = `${SN.GS('jibie')}:${SN.GS(TalismanUtil.quality2Str(quality))}`;
    this.nameLabel.textColor = this.qualityLabel.textColor = getQualityColorLCBG(quality);
    this.fabaoComp.showTalisman(this.data);
  }
}
