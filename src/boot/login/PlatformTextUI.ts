import { Clock } from '../../platform/Clock';
import { Ev_Tap } from '../../platform/events';
import { parseMarkup } from '../../platform/text/markup';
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
    const seenFrom = Clock.ins().now + DOUBLE_TAP;
    this.bgImg.on(Ev_Tap, () => {
      if (Clock.ins().now >= seenFrom) this.close(); // not by the second tap of the double one that has opened it
    });
    for (const button of [this.btnConfirm, this.closeBtn]) this.bindTap(button, () => this.close());
    this.askText();
  }
  protected abstract askText(): void;
  /** Markup. */
  protected show(text: string): void {
    if (!this.closed) this.contentLabel.textFlow = parseMarkup(text);
  }
}
