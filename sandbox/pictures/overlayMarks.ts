import { at, box, colours, disc, type Drawing, fade, fill, shape, stroke, write } from './draw';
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

/** A tower on the small map of the cross-server fight; the royal city, town 1, has a red roof. */
export const miniTown =
  (town: string): Drawing =>
  (pen, w, h) => {
    stroke(fill(box(pen, w * 0.2, h * 0.5, w * 0.6, h * 0.36), paper), ink, 5);
    stroke(fill(shape(pen, [3, h * 0.54], [w / 2, h * 0.2], [w - 3, h * 0.54], [3, h * 0.54]), town === '1' ? red : colours.jade), ink, 5);
  };
/** Over a border town. */
export const townNumber =
  (name: string): Drawing =>
  (pen, w, h) =>
    write(pen, name.slice(-1), w / 2, h / 2, h * 0.8, '#ffffff', ink);

const keyMetals: Record<string, [light: string, dark: string]> = { 6001: ['#ffffff', '#8fa3b8'], 6002: ['#f3d8ff', '#8a4fd0'] };
/** The keys of the treasure hunt: of silver, of the gods, and the golden one that opens every chest. */
export const chestKey =
  (item: string): Drawing =>
  (pen, w, h) => {
    const outline = (): void => {
      shape(pen, [0, -5], [0, 27], [11, 27]);
      pen.moveTo(0, 16);
      pen.lineTo(9, 16);
      pen.moveTo(11, -17);
      pen.arc(0, -17, 11, 0, Math.PI * 2);
      pen.lineCap = pen.lineJoin = 'round';
      stroke(stroke(pen, ink, 10), fade(pen, [0, -28, 0, 28], ...(keyMetals[item] ?? [goldLight, gold])), 6);
    };
    at(pen, w / 2, h / 2, outline, -0.6);
  };
