/*
 * Draws the marks of a fight by code: words before numbers, bars and bubbles, skill names and the
 * ground to fight on. The exported table takes in everything from `battleHud` first, so a name
 * repeated here would replace the one from there. `skillName` looks up its text in the sample
 * tables, while `arena` builds a flat round floor and presses it into an ellipse.
 */
import { sampleTables } from '../data/tables';
import { at, box, colours, disc, type Drawing, fade, fill, glow, type Pen, shape, stroke, write } from './draw';
import { battleHud } from './battleHud';
import type { KitPart } from './kit';

/** A word before a number. */
const word = (text: string, top: string, bottom: string, width = 58): KitPart => ({
  size: [width, 46],
  // The width is handed on with the text, so a word's picture and the room for its letters change
  // together.
  draw: (pen, w, h) => write(pen, text, w / 2, h / 2, 28, fade(pen, [0, -14, 0, 14], top, bottom), '#2a1410', w),
});

/** Over a fighter's head. Square, so that even a tenth of it is seen. */
const bar = (top: string, bottom: string): KitPart => ({
  size: [51, 9],
  draw: (pen, w, h) => fill(box(pen, 0, 0, w, h), fade(pen, [0, 0, 0, h], top, bottom)),
});

/**
 * Shared by the bubble and its tail, so that both look like one surface where they meet.
 */
const BUBBLE = '#fff7e2';

/** What fights put in by code. */
export const battleMarks: Record<string, KitPart> = {
  ...battleHud,
  '09baoji': word('暴击', '#fff6a8', '#ff5a1c'),
  '09shanbi': word('闪避', '#ffffff', '#8fc4ff', 56),
  '09xixue': word('吸血', '#ffe0e0', '#d8243c'),
  '09hunji': word('魂击', '#f3e0ff', '#9a4fe0'),
  '09xian': word('仙', '#e0fbff', '#2f9ad0', 30),
  '09mo': word('魔', '#e8d8ff', '#7a3fd0', 46),
  '09wanjiamingzidi': {
    size: [107, 23],
    draw: (pen, w, h) =>
      fill(box(pen, 0, 0, w, h, 11), fade(pen, [0, 0, w, 0], 'rgba(20, 16, 24, 0)', 'rgba(20, 16, 24, 0.6)', 'rgba(20, 16, 24, 0)')),
  },
  '09jinengdi': {
    size: [170, 44],
    // Leaves 5 free above and below, so of the 44 only 34 are painted.
    draw: (pen, w, h) =>
      fill(box(pen, 0, 5, w, h - 10, 6), fade(pen, [0, 0, w, 0], 'rgba(120, 20, 16, 0)', 'rgba(120, 20, 16, 0.85)', 'rgba(120, 20, 16, 0)')),
  },
  battle_bar: { size: [53, 11], draw: (pen, w, h) => fill(box(pen, 0, 0, w, h, 2), 'rgba(10, 14, 16, 0.85)') },
  battle_bar_hp: bar('#ff8a70', '#c42c24'),
  battle_bar_shield: bar('#b6e6ff', '#3f8ed8'),
  battle_bubble: {
    size: [48, 40],
    grid: [18, 16, 12, 8],
    draw: (pen, w, h) => stroke(fill(box(pen, 1, 1, w - 2, h - 2, 14), BUBBLE), colours.goldDeep, 2),
  },
  battle_bubble_tail: {
    size: [22, 14],
    // The path is left open at the top: the outline follows the two slopes, and no line parts the
    // tail from its bubble.
    draw: (pen, w, h) => stroke(fill(shape(pen, [1, 0], [w / 2, h - 2], [w - 1, 0]), BUBBLE), colours.goldDeep, 2),
  },
  Black: { size: [3, 3], grid: [1, 1, 1, 1], draw: (pen, w, h) => fill(box(pen, 0, 0, w, h), '#000000') },
};

/** The name of the skill whose row asks for this picture. */
export const skillName =
  (picture: string): Drawing =>
  (pen, w, h) => {
    // The tables are read and searched at each drawing, not when the function is made. The first
    // row with this `battlename` gives the name; with no such row the text is empty.
    const rows = Object.values(sampleTables()).flatMap((table) => Object.values(table)) as { battlename?: string; name?: string }[];
    const name = rows.find((row) => row.battlename === picture)?.name ?? '';
    write(pen, name, w / 2, h / 2, 26, fade(pen, [0, -13, 0, 13], '#fffbe0', '#ffd76a'), '#2a1410', w);
  };

/**
 * Only the inner numbers of an rgba colour, so that each use can choose its own alpha.
 */
const GILT = '236, 214, 150';
/** One of the eight signs around the ring: three strokes, each whole or broken. */
function trigram(pen: Pen, sign: number): void {
  // Each of the lowest three bits is one stroke, whole if set. Sign 5 is 101 in binary: the first
  // and third are whole and the second is broken, with a gap of 8. The strokes begin at 196, 209
  // and 222, between the rings at 164 and 262.
  for (const line of [0, 1, 2]) {
    const x = 196 + line * 13;
    const halves =
      (sign >> line) & 1
        ? [[-26, 52]]
        : [
            [-26, 22],
            [4, 22],
          ];
    for (const [y = 0, length = 0] of halves) fill(box(pen, x, y, 7, length, 2), `rgba(${GILT}, 0.3)`);
  }
}
function floor(pen: Pen): void {
  fill(disc(pen, 0, 0, 292), glow(pen, 0, 0, 292, '#5d8088', '#46666f', '#2c444d'));
  for (let i = 0; i < 8; i++) {
    at(pen, 0, 0, () => trigram(pen, i), (i * Math.PI) / 4);
    // Half a step further than the signs, so the joints run between them, at 22.5 degrees, 67.5
    // and so on.
    at(pen, 0, 0, () => stroke(shape(pen, [96, 0], [262, 0]), 'rgba(16, 30, 36, 0.4)', 2), ((i + 0.5) * Math.PI) / 4);
  }
  for (const radius of [96, 164]) stroke(disc(pen, 0, 0, radius), 'rgba(16, 30, 36, 0.4)', 2);
  stroke(disc(pen, 0, 0, 84), `rgba(${GILT}, 0.35)`, 3);
  stroke(disc(pen, 0, 0, 262), `rgba(${GILT}, 0.5)`, 3);
  stroke(disc(pen, 0, 0, 290), `rgba(${GILT}, 0.8)`, 5);
}
/** Where a battle takes place: a round terrace of stone. */
export const arena: Drawing = (pen, width, height) => {
  // The dark disc has the floor's size but lies 18 lower, so its lower rim shows as the edge of
  // the stone. It has to come first.
  at(pen, width / 2, height / 2 + 9, () => fill(disc(pen, 0, 0, 292), '#16252b'), 0, 1, 0.585);
  // Everything on the floor is drawn as true circles and pressed once, so signs, rings and joints
  // stay in one perspective. The terrace takes up 584 by about 360.
  at(pen, width / 2, height / 2 - 9, () => floor(pen), 0, 1, 0.585);
};
