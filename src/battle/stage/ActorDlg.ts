/*
 * Shows a line of speech on a skinned background whose size follows the text. Text and skin may
 * arrive in either order: setMsg stores the text, onUIComplete stores the skin's own measures, and
 * both call refresh, which does nothing until those measures exist.
 */
import { type Image, Component, type Label } from '../../platform/ui/controls';

/** A speech bubble. It sizes itself to its text, which may come before its skin. */
export class ActorDlg extends Component {
  static readonly MAX_WIDTH = 250;
  static readonly LINE_HEIGHT = 20;
  static readonly SPACE_X = 20;
  static readonly SPACE_Y = 20;
  /** Signs of one line. */
  static readonly MAX_LINE_BYTE = 12;
  declare msgLabel: Label;
  declare bgImg: Image;
  private msg = '';
  /** As the skin has made them. */
  private first: { labelX: number; bgHeight: number } | null = null;

  constructor() {
    super();
    this.skinName = 'actorDlgSkin';
    this.anchorOffsetX = 150;
    this.anchorOffsetY = 110;
    this.touchEnabled = this.touchChildren = false;
  }
  protected override onUIComplete(): void {
    this.first = { labelX: this.msgLabel.x, bgHeight: this.bgImg.height };
    this.refresh();
  }

  setMsg(text: string): void {
    this.msg = text;
    this.refresh();
  }
  /** Both parts grow upwards. */
  private refresh(): void {
    if (!this.first) return;
    const { MAX_WIDTH, LINE_HEIGHT, SPACE_X, SPACE_Y, MAX_LINE_BYTE } = ActorDlg;
    const { msgLabel: label, bgImg: bg, first } = this;
    const long = this.msg.length > MAX_LINE_BYTE;
    // Drops the width of the previous text, so that textWidth is measured without its wrapping. A
    // short text 60 wide then gets x = (250 - 60) / 2 = 95 and width 60 + 40 = 100, with the
    // background from 75 and 140 wide.
    label.width = NaN;
    label.text = this.msg;
    label.x = long ? first.labelX : (MAX_WIDTH - label.textWidth) / 2;
    label.width = long ? MAX_WIDTH : label.textWidth + 2 * SPACE_X;
    label.height = label.anchorOffsetY = long ? 2 * LINE_HEIGHT : LINE_HEIGHT;
    bg.height = bg.anchorOffsetY = long ? label.height + 2 * SPACE_Y : first.bgHeight;
    bg.x = label.x - SPACE_X;
    bg.width = label.width + 2 * SPACE_X;
  }
}
