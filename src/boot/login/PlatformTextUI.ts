/*
 * Gives its subclasses a closable window for marked-up text. Once the buttons are bound,
 * initCommon calls askText, which a subclass implements to fetch the text and hand it to show.
 */
import { parseMarkup } from '../../platform/text/markup';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { PanelBase } from '../PanelBase';

/** A window with a long text from the platform. */
export abstract class PlatformTextUI extends PanelBase {
  declare bgImg: Image;
  declare btnConfirm: Button;
  declare closeBtn?: Button;
  declare contentLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this.bgImg);
    for (const button of [this.btnConfirm, this.closeBtn]) this.bindTap(button, () => this.close());
    this.askText();
  }
  protected abstract askText(): void;
  /** Markup. */
  protected show(text: string): void {
    // The text may arrive after the player has closed the window, and is then dropped.
    if (!this.closed) this.contentLabel.textFlow = parseMarkup(text);
  }
}
