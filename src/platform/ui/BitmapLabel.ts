import { type BitmapFont, loadBitmapFont } from '../text/BitmapFont';
import { Widget } from './Widget';

/** A sign in its place on the label. */
export interface PlacedGlyph {
  sign: string;
  x: number;
}

/** Digits and signs from a sheet. */
export class BitmapLabel extends Widget {
  #text = '';
  #font = '';
  #glyphs: BitmapFont | undefined;
  #letterSpacing = 0;
  #textAlign: 'left' | 'center' | 'right' = 'left';

  get text(): string {
    return this.#text;
  }
  set text(value: string) {
    this.#text = String(value ?? '');
    this.#changed();
  }
  /** The resource's name, as "font_baoji_fnt". */
  get font(): string {
    return this.#font;
  }
  set font(value: string) {
    this.#font = value;
    this.#glyphs = undefined;
    loadBitmapFont(value, (glyphs) => {
      if (value !== this.#font) return;
      this.#glyphs = glyphs;
      this.#changed();
    });
  }
  /** Undefined while it loads. */
  get glyphs(): BitmapFont | undefined {
    return this.#glyphs;
  }
  get letterSpacing(): number {
    return this.#letterSpacing;
  }
  set letterSpacing(value: number) {
    this.#letterSpacing = value;
    this.#changed();
  }
  get textAlign(): 'left' | 'center' | 'right' {
    return this.#textAlign;
  }
  set textAlign(value: 'left' | 'center' | 'right') {
    this.#textAlign = value;
    this.#changed();
  }

  get textWidth(): number {
    const signs = Array.from(this.#text);
    return signs.reduce((sum, sign) => sum + this.#widthOf(sign), 0) + Math.max(signs.length - 1, 0) * this.#letterSpacing;
  }
  get textHeight(): number {
    return this.#text ? (this.#glyphs?.height ?? EMPTY_GLYPH) : 0;
  }
  override get measuredWidth(): number {
    return this.textWidth;
  }
  override get measuredHeight(): number {
    return this.textHeight;
  }
  place(): PlacedGlyph[] {
    let x = (this.width - this.textWidth) * { left: 0, center: 0.5, right: 1 }[this.#textAlign];
    return Array.from(this.#text, (sign) => {
      const placed = { sign, x };
      x += this.#widthOf(sign) + this.#letterSpacing;
      return placed;
    });
  }

  #widthOf(sign: string): number {
    return this.#glyphs ? (this.#glyphs.textures.get(sign)?.sourceWidth ?? 0) : EMPTY_GLYPH;
  }
  #changed(): void {
    this.sizeChanged();
    this.contentChanged();
  }
  protected override hitsSelf(x: number, y: number): boolean {
    return this.hasInside(x, y);
  }
}

/** What a sign takes while its font is not there. */
const EMPTY_GLYPH = 20;
