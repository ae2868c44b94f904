/*
 * Draws one line of markup, with or without an icon, centred on a strip that fits it. `refresh`
 * takes the data and `lookOf` turns it into text and picture, so subclasses can feed in their own
 * kind of data. Drawing waits for the skin: data that arrives earlier is kept and drawn by
 * `onUIComplete`.
 */
import { parseMarkup } from '../../platform/text/markup';
import { Component } from '../../platform/ui/Component';
import type { Image, Label } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';

export interface MsgTipData {
  /** Markup. */
  msg: string;
  /** The picture of something gained. */
  icon?: string;
}
const HEIGHT = 54;
const FONT_SIZE = 20;
const ICON_SIZE = 46;

/** One floating line of text on a dark strip. */
export abstract class MsgTipBase<Data> extends Component {
  declare bkImg: Image;
  declare iconImg: Image;
  declare msgLabel: Label;
  private data: Data | null = null;

  constructor() {
    super();
    this.skinName = 'resource/custom_skins/tip/msgTipSkin.exml';
    this.touchEnabled = this.touchChildren = false;
  }

  protected abstract lookOf(data: Data): MsgTipData;

  refresh(data: Data): void {
    this.data = data;
    if (this.skinComplete) this.#draw(data);
  }
  clear(): void {
    if (!this.skinComplete) return;
    this.bkImg.source = this.iconImg.source = '';
    this.msgLabel.textFlow = [];
  }
  protected override onUIComplete(): void {
    if (this.data) this.#draw(this.data);
  }
  #draw(data: Data): void {
    const { msg, icon = '' } = this.lookOf(data);
    const iconSize = icon ? ICON_SIZE : 0;
    // Removes an icon left from the last use, since `_initTip` sets the picture only when there is
    // one.
    this.clear();
    this.bkImg.source = '65huodexiaochuangdi';
    this._initTip(icon, iconSize, iconSize, msg);
  }

  /** Icon and text stand in the middle, and the strip is as wide as the first line needs. */
  protected _initTip(icon: string, iconWidth: number, iconHeight: number, markup: string): void {
    const { bkImg, iconImg, msgLabel } = this;
    const [gap, pad] = icon ? [4, 42] : [0, 30];
    msgLabel.size = FONT_SIZE;
    msgLabel.textFlow = parseMarkup(markup);
    // Measured only after size and text are set; with no lines the width is 0.
    const textWidth = msgLabel.numLines ? msgLabel.firstLineWidth : 0;
    // With a width of 640, an icon of 46 and a first line of 200, `left` is (640 - 200 - 46 - 4) /
    // 2 = 195. The strip is 200 + 46 + 84 + 4 = 334 wide and starts at 153, and the text starts at
    // 245.
    const left = (this.width - textWidth - iconWidth - gap) / 2;
    bkImg.width = textWidth + iconWidth + 2 * pad + gap;
    bkImg.height = HEIGHT;
    bkImg.x = left - pad;
    if (icon) withProps(iconImg, { source: icon, width: iconWidth, height: iconHeight, x: left, y: (HEIGHT - iconHeight) / 2 });
    msgLabel.x = left + (icon ? iconWidth + gap : 0);
    msgLabel.y = (HEIGHT - msgLabel.textHeight) / 2;
  }
}

/** The tip of the login module, which is given its text and picture. */
export class SMsgTip extends MsgTipBase<MsgTipData> {
  static toMsgTipData(text: string): MsgTipData {
    return { msg: text };
  }
  protected lookOf(data: MsgTipData): MsgTipData {
    return data;
  }
}
