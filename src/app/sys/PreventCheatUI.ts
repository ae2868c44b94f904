import type { Button, Image } from '../../platform/ui/controls';
import { PanelUILayer } from '../PanelUILayer';

/** Warns of fraud; the whole text stands in the skin. */
export class PreventCheatUI extends PanelUILayer {
  readonly pskinName = 'preventCheatUISkin';
  declare bkImg: Image;
  declare closeBtn: Button;
  declare knowBtn: Button;

  protected override initCommon(): void {
    for (const button of [this.closeBtn, this.knowBtn]) this.bindTap(button, () => this.close());
    this.closesOnTap(this.bkImg);
  }
}
