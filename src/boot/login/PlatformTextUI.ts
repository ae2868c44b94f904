import { parseMarkup } from '../../platform/text/markup';
import { Touches } from '../../platform/Touches';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { PanelBase } from '../PanelBase';
import { DOUBLE_TAP } from '../touch';

/** A window with a long text from the platform. */
export abstract class PlatformTextUI extends PanelBase {
  declare bgImg: Image;
  declare btnConfirm: Button;
  declare closeBtn?: Button;
  declare contentLabel: Label;

  protected override initCommon(): void {
    Touches.ins().restThere(DOUBLE_TAP); // or the second tap of a double one would close it unread
    this.closesOnTap(this.bgImg);
    for (const button of [this.btnConfirm, this.closeBtn]) this.bindTap(button, () => this.close());
    this.askText();
  }
  protected abstract askText(): void;
  /** Markup. */
  protected show(text: string): void {
    if (!this.closed) this.contentLabel.textFlow = parseMarkup(text);
  }
}
