/*
 * Lays out named parts on sprite sheets and records the frame of each. `makers` maps a sheet name
 * to a function that returns its parts; `makeSheet` packs them on the first request and keeps the
 * result in `made`. Packing only computes places, and pixels are drawn when `picture` is called,
 * so the frames can be read without that cost.
 */
import type { Canvas } from '@napi-rs/canvas';
import type { SheetFile } from '../../src/platform/res/readers';
import { barIcons } from './barIcons';
import { battleMarks } from './battleMarks';
import { draw, fade, write } from './draw';
import { faces } from './faces';
import { halls } from './halls';
import { hudIcons } from './hudIcons';
import { itemFrames } from './itemFrames';
import { kit, type KitPart } from './kit';
import { mapMarks } from './mapMarks';
import { marks } from './marks';
import { featureParts } from './ofFeatures';
import { overlayMarks } from './overlayMarks';

/** In pixels. Some phones draw no picture that is higher. */
const WIDTH = 2048;
const MAX_HEIGHT = 4096;
/**
 * Left between neighbours and at the edges, so that scaled drawing does not pick up pixels of the
 * next part.
 */
const GAP = 2;

export interface MadeSheet {
  data: SheetFile;
  picture: () => Buffer;
}

/** Pictures of many sizes in rows on one sheet. */
function pack(file: string, parts: Record<string, KitPart>): MadeSheet {
  const frames: SheetFile['frames'] = {};
  let x = GAP;
  let y = GAP;
  let row = 0;
  let width = 0;
  // Tallest first, so the first part of a row sets its height and the lower ones that follow waste
  // little room.
  for (const [name, { size, grid }] of Object.entries(parts).sort(([, a], [, b]) => b.size[1] - a.size[1])) {
    const [w, h] = size;
    // At x = 2000 a part 60 wide would end at 2060, so it opens a new row below the tallest part
    // of this one.
    if (x + w > WIDTH) {
      x = GAP;
      y = y + row + GAP;
      row = 0;
    }
    frames[name] = { x, y, w, h, ...(grid && { grid }) };
    x += w + GAP;
    width = Math.max(width, x);
    row = Math.max(row, h);
  }
  const height = y + row + GAP;
  // Too many parts fail here, before anything is drawn or cached; they are not split over two
  // sheets.
  if (height > MAX_HEIGHT) throw new Error(`${file} is ${height} pixels high`);
  const sheet = (): Canvas =>
    draw(width, height, (pen) => {
      // Each part gets a canvas of its own size, which cuts off whatever it paints outside its
      // frame.
      for (const [name, { x: left, y: top, w, h }] of Object.entries(frames)) pen.drawImage(draw(w, h, parts[name]!.draw), left, top);
    });
  return { data: { file, frames }, picture: () => sheet().toBuffer('image/png') };
}

const digits = Array.from('0123456789+-.%/:万亿暴击闪避级TCl');
/** Some fonts have whole words behind their letters. */
const fontWords: Record<string, Record<string, string>> = {
  font_dengji_fnt: { ...Object.fromEntries(Array.from('零一二三四五六七八九').entries()), T: '十', C: '级', l: '★' },
};
/** The colours of each digit font from top to bottom, by resource name. */
const fonts: Record<string, [string, string]> = {
  font_putong_fnt: ['#ffffff', '#ffb08a'],
  font_baoji_fnt: ['#fff6a8', '#ff5a1c'],
  font_hunji_fnt: ['#f3e0ff', '#9a4fe0'],
  font_zengyi_fnt: ['#eaffd0', '#3fb04a'],
  xixue_fnt: ['#ffe0e0', '#d8243c'],
  mogong_fnt: ['#e8d8ff', '#7a3fd0'],
  xiangong_fnt: ['#e0fbff', '#2f9ad0'],
  font_dengji_fnt: ['#fff6a8', '#d9812b'],
};
/**
 * The width follows the text shown, not the frame name: in `font_dengji_fnt` the frame `T` shows 十
 * and is 40 wide, while `l` shows ★, which is outside the tested range, and is 23 wide.
 */
const sign = (text: string, [top, bottom]: [string, string]): KitPart => ({
  size: [/[\u2e80-\u9fff]/.test(text) ? 40 : 23, 44],
  draw: (pen, w, h) => write(pen, text, w / 2, h / 2, 36, fade(pen, [0, -18, 0, 18], top, bottom), '#2a1410'),
});

/** What every start loads. Those of features come with the first panel that shows them. */
const commonMakers: Record<string, () => Record<string, KitPart>> = {
  common: () => kit,
  // If two of these sets share a part name, the later one wins.
  items: () => ({ ...itemFrames, ...marks, ...mapMarks, ...overlayMarks, ...battleMarks }),
  hud: () => ({ ...hudIcons, ...barIcons }),
  faces: () => faces,
  town: () => halls,
  ...Object.fromEntries(
    Object.entries(fonts).map(([name, colours]) => [
      name,
      () => Object.fromEntries(digits.map((text) => [text, sign(fontWords[name]?.[text] ?? text, colours)])),
    ]),
  ),
};
/**
 * A feature named like a common sheet would replace its maker.
 */
const makers = { ...commonMakers, ...Object.fromEntries(Object.entries(featureParts).map(([name, parts]) => [name, () => parts])) };
const made = new Map<string, MadeSheet>();

export const sheetNames = Object.keys(makers);
export const commonSheets = Object.keys(commonMakers);
export const fontNames = Object.keys(fonts);
/** Without drawing them. */
export const partNames = (name: string): string[] => Object.keys(makers[name]?.() ?? {});
/**
 * An unknown name gives undefined and leaves the cache as it was.
 */
export function makeSheet(name: string): MadeSheet | undefined {
  const parts = makers[name];
  if (parts && !made.has(name)) made.set(name, pack(`${name}.png`, parts()));
  return made.get(name);
}
