/*
 * Gathers kit parts in one table under the image names by which panels ask for them. Small
 * factories (`tag`, `lamp`, `stripe`, `medal`, `word`) turn colours and texts into parts, so
 * variants of one mark differ in their arguments alone. The marks of equipment and companions are
 * spread in first; an entry below with the same name would replace theirs.
 */
import { companionMarks } from './companionMarks';
import { box, disc, fade, fill, glow, shape, stroke, write } from './draw';
import { equipMarks } from './equipMarks';
import { kit, type KitPart } from './kit';

/**
 * The grid leaves 14 pixels on all four sides: 14 + 92 + 14 = 120 across and 14 + 116 + 14 = 144
 * down. A change of size needs a change of grid.
 */
const tag = (top: string, bottom: string): KitPart => ({
  size: [120, 144],
  grid: [14, 14, 92, 116],
  draw: (pen, w, h) => {
    fill(box(pen, 2, 2, w - 4, h - 4, 10), fade(pen, [0, 0, 0, h], top, bottom));
    stroke(box(pen, 3, 3, w - 6, h - 6, 9), '#d6a94f', 2);
  },
});
const lamp = (light: string, edge: string): KitPart => ({
  size: [36, 36],
  draw: (pen, w) => {
    // The dark disc has radius 17 and the light on it 14, so a ring of 3 pixels stays visible. The
    // glow's centre lies up and left of the middle, as a highlight.
    fill(disc(pen, w / 2, w / 2, w / 2 - 1), edge);
    fill(disc(pen, w / 2, w / 2, w / 2 - 4), glow(pen, w * 0.4, w * 0.35, w / 2, '#ffffff', light));
  },
});

/** A row of a ranking; neighbours have different papers. */
const stripe = (top: string, bottom: string): KitPart => ({
  size: [64, 64],
  grid: [16, 16, 32, 32],
  draw: (pen, w, h) => {
    // The brown box is the border: the paper on it is inset by 1.5 pixels and leaves that much
    // showing.
    fill(box(pen, 0, 0, w, h, 8), '#8d6a3a');
    fill(box(pen, 1.5, 1.5, w - 3, h - 3, 7), fade(pen, [0, 0, 0, h], top, bottom));
  },
});
/** Of the first three places. */
const medal = (place: number, light: string, dark: string): KitPart => ({
  size: [64, 64],
  draw: (pen, w, h) => {
    // Both ribbons come before the disc, which reaches down to 52 and hides their upper ends at
    // 34. The second one mirrors the first by counting x from the right edge.
    fill(shape(pen, [12, 34], [26, 34], [24, h - 2], [17, h - 9], [8, h - 4]), '#b8322a');
    fill(shape(pen, [w - 12, 34], [w - 26, 34], [w - 24, h - 2], [w - 17, h - 9], [w - 8, h - 4]), '#b8322a');
    fill(disc(pen, w / 2, 27, 25), dark);
    fill(disc(pen, w / 2, 27, 21), glow(pen, w * 0.4, 18, 26, '#ffffff', light));
    write(pen, String(place), w / 2, 28, 28, '#5b3208');
  },
});

const word = (text: string, ground: string, letters = 16, size: [number, number] = [66, 28]): KitPart => ({
  size,
  draw: (pen, w, h) => {
    fill(box(pen, 1, 1, w - 2, h - 2, 8), ground);
    write(pen, text, w / 2, h / 2, letters, '#fff3dc');
  },
});
/** Pixels at the right of a button's corner that its badge takes. */
const BADGE = 22;
/** A word for the corner of a button, beside the badge. */
export const cornerWord = (text: string, ground: string): KitPart => ({
  size: [36 + BADGE, 21],
  // The word is drawn into a narrower field: of the 58 pixels it gets 58 - 22 = 36 and centres
  // itself there, leaving the right end empty for the badge. The default size of `word` plays no
  // part, as only its drawing is used.
  draw: (pen, w, h) => word(text, ground, 14).draw(pen, w - BADGE, h),
});

/** Marks that panels put in by code. */
export const marks: Record<string, KitPart> = {
  ...equipMarks,
  ...companionMarks,
  dotImg: kit.red_dot!,
  '86baidi': stripe('#faf2de', '#f0e3c4'),
  '86huangdi': stripe('#f6e6c0', '#ecd49c'),
  '95neirongdi4': stripe('#faf2de', '#f0e3c4'),
  '95neirongdi5': stripe('#f6e6c0', '#ecd49c'),
  '108paihangdi1': stripe('#faf2de', '#f0e3c4'),
  '108paihangdi2': stripe('#f6e6c0', '#ecd49c'),
  '104gaojingyan': word('高经验', '#2f6f9f'),
  '104gaoshouyi': word('高收益', '#d8243c'),
  '150paiming1': medal(1, '#ffcf4a', '#a8741c'),
  '150paiming2': medal(2, '#cfdbe2', '#6f8088'),
  '150paiming3': medal(3, '#eda873', '#8f5228'),
  '75biaoqian010': tag('#f6e6bd', '#d9b877'),
  '75biaoqian011': tag('#f1f2ec', '#cfd3ca'),
  '75dianliang': lamp('#ffb02e', '#7a4a12'),
  '75weidianliang': lamp('#8d928c', '#4a4f4b'),
  '75shiyongzhong': word('使用中', '#2f8f5b', 18, [80, 30]),
  '65kuanghuan': cornerWord('狂欢', '#d8243c'),
};
