import { Texture } from 'pixi.js';
import { faceTexture } from '../text/faces';
import type { Piece } from '../text/layout';
import { type Font, measuring } from '../text/measure';
import { single } from '../single';
import type { BitmapLabel } from '../ui/BitmapLabel';
import type { Label, PlacedLine } from '../ui/Label';
import { Glyphs, signsOf } from './glyphs';
import type { Painter } from './painters';
import type { Quads } from './Quads';
import { tintOf } from './rectView';
import { sharpness } from './sharpness';
import { gpuTexture } from './textures';

const text = single(() => ({ glyphs: newGlyphs(), labels: new Set<Label>() }));

function newGlyphs(): Glyphs {
  return new Glyphs(sharpness().pixels, () => text().labels.forEach((label) => label.contentChanged()));
}
/** The signs for the sharpness that the screen has now. */
function glyphs(): Glyphs {
  const known = text().glyphs;
  if (known.scale === sharpness().pixels) return known;
  known.free();
  return (text().glyphs = newGlyphs());
}
/** What labels have drawn since the last frame reaches the graphics card. */
export const uploadText = (): void => text().glyphs.upload();

const toPixel = (at: number): number => Math.round(at * sharpness().pixels) / sharpness().pixels;

export const textPainter: Painter<Label> = {
  paint(label, view) {
    text().labels.add(label);
    const lines = label.placeLines();
    // all outlines first: that of a sign must not cover the one before it
    eachPiece(lines, (piece, x, middle) => {
      const stroke = piece.style?.stroke ?? label.stroke;
      if (stroke) draw(view, piece, label, x, middle, tintOf(piece.style?.strokeColor ?? label.strokeColor), stroke);
    });
    eachPiece(lines, (piece, x, middle) => {
      const { facesrc, underline = label.underline, textColor = label.textColor } = piece.style ?? {};
      if (facesrc !== undefined) return drawFace(view, facesrc, label.faceFrame, x, middle, piece.size);
      draw(view, piece, label, x, middle, tintOf(textColor));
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

function draw(view: Quads, { text: words, style }: Piece, label: Label, x: number, middle: number, tint: number, stroke = 0): void {
  const font: Font = { size: label.size, bold: label.bold, italic: label.italic, fontFamily: label.fontFamily, ...style };
  const known = glyphs();
  let at = x;
  for (const sign of label.drawnWhole ? [words] : signsOf(words)) {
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
