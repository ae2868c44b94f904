import { at, box, disc, type Drawing, fade, fill, glow, stroke, write } from './draw';
import { battleHud } from './battleHud';
import type { KitPart } from './kit';

/** A word before a number. */
const word = (text: string, top: string, bottom: string, width = 58): KitPart => ({
  size: [width, 46],
  draw: (pen, w, h) => write(pen, text, w / 2, h / 2, 28, fade(pen, [0, -14, 0, 14], top, bottom), '#2a1410', w),
});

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
    size: [190, 50],
    draw: (pen, w, h) =>
      fill(box(pen, 0, 5, w, h - 10, 6), fade(pen, [0, 0, w, 0], 'rgba(120, 20, 16, 0)', 'rgba(120, 20, 16, 0.85)', 'rgba(120, 20, 16, 0)')),
  },
  Black: { size: [3, 3], grid: [1, 1, 1, 1], draw: (pen, w, h) => fill(box(pen, 0, 0, w, h), '#000000') },
};

/** Where a battle takes place: a ring of stone in the mist. */
export const arena: Drawing = (pen, width, height) =>
  at(
    pen,
    width / 2,
    height / 2,
    () => {
      fill(disc(pen, 0, 0, 290), glow(pen, 0, 0, 290, 'rgba(150, 190, 200, 0.75)', 'rgba(80, 110, 130, 0.55)', 'rgba(40, 60, 80, 0)'));
      for (const [radius, alpha] of [
        [250, 0.35],
        [238, 0.6],
        [120, 0.4],
      ] as const)
        stroke(disc(pen, 0, 0, radius), `rgba(236, 214, 150, ${alpha})`, 3);
      for (let i = 0; i < 8; i++) at(pen, 0, 0, () => stroke(box(pen, 170, -14, 28, 28, 4), 'rgba(236, 214, 150, 0.45)', 3), (i * Math.PI) / 4);
    },
    0,
    1,
    0.6,
  );
