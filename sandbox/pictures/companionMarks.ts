/*
 * Builds a table of small marks, looked up by name, from a few factories for words, rings and
 * padlocks. Each entry is a KitPart with a natural size and a draw function that paints from the
 * top left corner. Words paint with the size they were made with, while the round marks work from
 * the width passed to draw and so expect a square.
 */
import { box, disc, fade, fill, type Pen, shape, stroke, write } from './draw';
import type { KitPart } from './kit';

/** A word on a ground of its own. */
const word = (text: string, top: string, bottom: string, w = 24 + 18 * text.length, h = 26): KitPart => ({
  size: [w, h],
  draw: (pen: Pen) => {
    fill(box(pen, 1, 1, w - 2, h - 2, 7), fade(pen, [0, 0, 0, h], top, bottom));
    // The half pixel puts the 1 px line wholly inside the ground: for a width of 26 the ground
    // spans 1 to 25 and the left line covers 1 to 2.
    stroke(box(pen, 1.5, 1.5, w - 3, h - 3, 6.5), 'rgba(255, 243, 220, 0.55)', 1);
    write(pen, text, w / 2, h / 2 + 1, 16, '#fff3dc');
  },
});
/** The round frame of a skill, by its grade. */
const ring = (light: string, dark: string): KitPart => ({
  size: [84, 84],
  draw: (pen, w) => {
    const m = w / 2;
    // At 84 the band covers the radii 34 to 40, and nothing is painted inside it, so what lies
    // beneath shows through.
    stroke(disc(pen, m, m, m - 5), fade(pen, [0, 0, 0, w], light, dark), 6);
    stroke(disc(pen, m, m, m - 2), 'rgba(20, 12, 6, 0.7)', 1.5);
  },
});

/** A round button with a padlock, closed or not. */
const padlock = (ground: string, isOpen = false): KitPart => ({
  size: [50, 50],
  draw: (pen, w) => {
    const m = w / 2;
    stroke(fill(disc(pen, m, m, m - 3), ground), '#d6a94f', 2);
    // Closed, the right end of the shackle reaches y = 25, under the body that is painted next
    // from 24 down. Open, it stops at 19 and leaves a gap of 5.
    stroke(shape(pen, [m - 7, m], [m - 7, 8, m + 7, 8, m + 7, m - (isOpen ? 6 : 0)]), '#fff3dc', 3);
    fill(box(pen, m - 10, m - 1, 20, 15, 3), '#fff3dc');
  },
});

/** What panels put on companions and their skills. */
export const companionMarks: Record<string, KitPart> = {
  '65pinjiebai': ring('#ffffff', '#a9b4b4'),
  '65pinjielv': ring('#a6f58a', '#2f8f3a'),
  '65pinjielan': ring('#9fe2ff', '#2878c8'),
  '65pinjiezi': ring('#efb4ff', '#8a3cc0'),
  '65pinjiecheng': ring('#ffd08a', '#d0701c'),
  '65pinjiehong': ring('#ffab9a', '#c02c20'),
  '65pinjiecai': ring('#9affef', '#d65ae0'),
  '65pinjiehuang': ring('#fff3a8', '#d6a21c'),
  '67chuzhan2': word('战', '#e2602c', '#a02818', 30),
  '67beizhan2': word('备', '#3f92e0', '#1c4f94', 30),
  '67zhudong': word('主', '#e2602c', '#a02818', 26),
  '67beidong': word('被', '#3f92e0', '#1c4f94', 26),
  '67zhengui': word('珍', '#d6a21c', '#8a5a10', 26),
  '67shen': word('神', '#9a5bd0', '#5a2a90', 26),
  '67jipin': word('极品', '#e2602c', '#a02818', 50),
  '67weijihuo': word('未激活', '#7c8a88', '#46524f', 100),
  '75yijihuo': word('已激活', '#3fae6a', '#1f6a3e', 100, 40),
  '67suoding': padlock('#a02818'),
  '67weisuoding': padlock('#2c5450', true),
  /** A place for a skill that is open and empty. */
  '67weixilianjineng': {
    size: [84, 84],
    draw: (pen, w) => {
      stroke(fill(disc(pen, w / 2, w / 2, 36), 'rgba(10, 20, 20, 0.7)'), '#7c8a88', 2);
      write(pen, '?', w / 2, w / 2 + 2, 40, '#7c8a88');
    },
  },
  xian: word('仙', '#9a5bd0', '#5a2a90', 26),
};
