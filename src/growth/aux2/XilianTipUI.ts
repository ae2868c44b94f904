import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { Image, Label } from '../../platform/ui/controls';

/** How often the skills of a companion were rerolled. */
export abstract class XilianTipUI extends PanelUILayer<{ xilianCnt: number }> {
  declare bkImg: Image;
  declare cntLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this.bkImg);
    this.cntLabel.text = this.data.xilianCnt + SN.GS('ci');
  }
}
