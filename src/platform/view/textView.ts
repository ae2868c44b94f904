import { Texture } from 'pixi.js';
import { faceTexture } from '../text/faces';
import type { Piece } from '../text/layout';
import { type Font, measuring, WIDE } from '../text/measure';
import { single } from '../single';
import type { BitmapLabel } from '../ui/BitmapLabel';
import type { Label, PlacedLine } from '../ui/Label';
import { TextInput } from '../ui/TextInput';
import { Glyphs } from './glyphs';
import type { Painter } from './painters';
import type { Quads } from './Quads';
import { tintOf } from './rectView';
import { sharpness } from './sharpness';
import { gpuTexture } from './textures';

const text = single(() => ({ glyphs: new Glyphs(sharpness().pixels), labels: new Set<Label>() }));

/** The signs for the sharpness that the screen has now. */
function glyphs(): Glyphs {
  const known = text().glyphs;
  if (known.scale === sharpness().pixels) return known;
  known.free();
  const sharp = (text().glyphs = new Glyphs(sharpness().pixels));
  sharp.onRenew = () => text().labels.forEach((label) => label.contentChanged());
  return sharp;
}
/** What labels have drawn since the last frame reaches the graphics card. */
export const uploadText = (): void => text().glyphs.upload();

/** Signs that come and go, such as digits, are drawn one by one; other words stay whole unless they are endless. */
const signs = new RegExp(`[${WIDE}\\d:/%+.-]|[^${WIDE}\\d:/%+.-]{1,16}`, 'gu');
const toPixel = (at: number): number => Math.round(at * sharpness().pixels) / sharpness().pixels;

export const textPainter: Painter<Label> = {
  paint(label, view) {
    text().labels.add(label);
    if (label instanceof TextInput && label.focused) return; // the page's own input element shows it
    const lines = label.placeLines();
    const own: Font = { size: label.size, bold: label.bold, italic: label.italic, fontFamily: label.fontFamily };
    // all outlines first: that of a sign must not cover the one before it
    eachPiece(lines, (piece, x, middle) => {
      const stroke = piece.style?.stroke ?? label.stroke;
      if (stroke) draw(view, piece, own, x, middle, tintOf(piece.style?.strokeColor ?? label.strokeColor), stroke);
    });
    eachPiece(lines, (piece, x, middle) => {
      const { facesrc, underline = label.underline, textColor = label.textColor } = piece.style ?? {};
      if (facesrc !== undefined) return drawFace(view, facesrc, label.faceFrame, x, middle, piece.size);
      draw(view, piece, own, x, middle, tintOf(textColor));
      if (underline)
        view.draw(
          Texture.WHITE,
          x,
          toPixel(middle + piece.size * 0.55),
          piece.width,
          Math.max(toPixel(piece.size / 20), 1 / sharpness().pixels),
        ).tint = tintOf(textColor);
    });
  },
  free(label) {
    text().labels.delete(label);
  },
};

function eachPiece(lines: readonly PlacedLine[], run: (piece: Piece, x: number, middle: number) => void): void {
  for (const { line, x, y } of lines) for (const piece of line.pieces) run(piece, x + piece.x, y + line.height - piece.size / 2);
}

function draw(view: Quads, { text: words, style }: Piece, own: Font, x: number, middle: number, tint: number, stroke = 0): void {
  const font = style ? { ...own, ...style } : own;
  const known = glyphs();
  let at = x;
  for (const sign of words.match(signs) ?? []) {
    if (sign.trim()) {
      const glyph = known.get(sign, font, stroke);
      view.draw(glyph.texture, toPixel(at) + glyph.x, toPixel(middle) + glyph.y, glyph.width, glyph.height).tint = tint;
    }
    at += measuring.width(sign, font);
  }
}

function drawFace(view: Quads, name: string, frame: number, x: number, middle: number, size: number): void {
  const texture = faceTexture(name, frame);
  if (texture) view.draw(gpuTexture(texture), x, middle - size / 2, size, size);
}

export const bitmapTextPainter: Painter<BitmapLabel> = {
  paint(label, view) {
    for (const { sign, x } of label.place()) {
      const texture = label.glyphs?.textures.get(sign);
      if (texture) view.draw(gpuTexture(texture), x + texture.offsetX, texture.offsetY);
    }
  },
};
