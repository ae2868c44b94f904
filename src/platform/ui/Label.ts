import { Widget } from './Widget';

/** A piece of text with its own look, or a face image. */
export interface TextRun {
  text: string;
  style?: TextStyle;
}
export interface TextStyle {
  textColor?: number;
  strokeColor?: number;
  stroke?: number;
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  size?: number;
  fontFamily?: string;
  href?: string;
  target?: string;
  facesrc?: string;
}

/** Text, plain or in runs. Its measures are right as soon as the text is set, also without a screen. */
export class Label extends Widget {
  text = '';
  textFlow: TextRun[] = [];
  textColor = 0xffffff;
  size = 20;
  bold = false;
  italic = false;
  underline = false;
  stroke = 0;
  strokeColor = 0;
  fontFamily = 'Microsoft YaHei';
  textAlign: 'left' | 'center' | 'right' = 'left';
  verticalAlign: 'top' | 'middle' | 'bottom' = 'top';
  lineSpacing = 0;
  wordWrap = true;

  get textWidth(): number {
    return this.text.length * this.size;
  }
  get textHeight(): number {
    return this.size;
  }
  get numLines(): number {
    return this.text ? 1 : 0;
  }
  /** Width of the first line. */
  get firstLineWidth(): number {
    return this.textWidth;
  }
  setIsPlayFaceAnim(_flag: boolean): void {}
}

/** Digits and signs from a sheet. */
export class BitmapLabel extends Widget {
  text = '';
  font = '';
  letterSpacing = 0;
  textAlign: 'left' | 'center' | 'right' = 'left';
}

/** Text that the player types. */
export class TextInput extends Label {
  prompt = '';
  maxChars = 0;
  displayAsPassword = false;
  restrict = '';
  setFocus(): void {}
}
