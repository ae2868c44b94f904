import { at, box, colours, disc, fade, fill, shape, stroke, write } from './draw';
import type { KitPart } from './kit';

const { gold, goldDeep, goldLight, ink, paper, paperDark, red } = colours;

/** A light ground for the dark greens and reds that some texts are written in. */
const card = (edge: string, top: string): KitPart => ({
  size: [48, 48],
  grid: [12, 12, 24, 24],
  draw: (pen, w, h) => void stroke(fill(box(pen, 1.5, 1.5, w - 3, h - 3, 8), fade(pen, [0, 0, 0, h], top, paper)), edge, 3),
});
/** A small arrow in a field that is large enough for a finger; `turn` 0 points right. */
const arrow = (turn: number): KitPart => ({
  size: [60, 60],
  draw: (pen, w, h) => {
    stroke(fill(disc(pen, w / 2, h / 2, 22), 'rgba(8, 24, 24, 0.72)'), gold, 2);
    pen.lineCap = pen.lineJoin = 'round';
    at(pen, w / 2, h / 2, () => stroke(shape(pen, [-4, -10], [6, 0], [-4, 10]), goldLight, 4), turn);
  },
});
const campFlag = (text: string, colour: string): KitPart => ({
  size: [60, 60],
  draw: (pen, w, h) => {
    stroke(fill(disc(pen, w / 2, h / 2, w / 2 - 2), colour), goldLight, 2.5);
    write(pen, text, w / 2, h / 2 + 1, 34, '#ffffff', ink);
  },
});

/** What the overlays of special maps are drawn with. */
export const overlayMarks: Record<string, KitPart> = {
  '158bianchengkuang': card(goldDeep, paperDark),
  '158wangchengkuang': card(red, '#ffd98a'),
  '158ren1': campFlag('人', '#3f86d0'),
  '158xian1': campFlag('仙', '#c8962c'),
  '158mo1': campFlag('魔', '#9a5bd0'),
  /** Dark enough for red text over a light floor. */
  overlay_shade: { size: [48, 48], grid: [16, 16, 16, 16], draw: (pen, w, h) => void fill(box(pen, 0, 0, w, h, 12), 'rgba(8, 24, 24, 0.8)') },
  overlay_plate: card(goldDeep, paper),
  overlay_right: arrow(0),
  overlay_down: arrow(Math.PI / 2),
  overlay_left: arrow(Math.PI),
  overlay_up: arrow(-Math.PI / 2),
  overlay_auto: { size: [44, 30], draw: (pen, w, h) => write(pen, '自动', w / 2, h / 2, 19, '#fff1c9') },
  overlay_map_frame: { size: [32, 32], grid: [8, 8, 16, 16], draw: (pen, w, h) => void stroke(box(pen, 2, 2, w - 4, h - 4, 4), gold, 3) },
  /** Nothing to see; it takes the touches around a small control. */
  overlay_clear: { size: [4, 4], draw: () => {} },
};
