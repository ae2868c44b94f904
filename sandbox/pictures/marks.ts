import { box, disc, fade, fill, glow, stroke, write } from './draw';
import { equipMarks } from './equipMarks';
import { kit, type KitPart } from './kit';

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
    fill(disc(pen, w / 2, w / 2, w / 2 - 1), edge);
    fill(disc(pen, w / 2, w / 2, w / 2 - 4), glow(pen, w * 0.4, w * 0.35, w / 2, '#ffffff', light));
  },
});

/** Marks that panels put in by code. */
export const marks: Record<string, KitPart> = {
  ...equipMarks,
  dotImg: kit.red_dot!,
  '75biaoqian010': tag('#f6e6bd', '#d9b877'),
  '75biaoqian011': tag('#f1f2ec', '#cfd3ca'),
  '75dianliang': lamp('#ffb02e', '#7a4a12'),
  '75weidianliang': lamp('#8d928c', '#4a4f4b'),
  '75shiyongzhong': {
    size: [80, 30],
    draw: (pen, w, h) => {
      fill(box(pen, 1, 1, w - 2, h - 2, 8), '#2f8f5b');
      write(pen, '使用中', w / 2, h / 2, 18, '#fff3dc');
    },
  },
  '65kuanghuan': {
    size: [56, 26],
    draw: (pen, w, h) => {
      fill(box(pen, 1, 1, w - 2, h - 2, 8), '#d8243c');
      write(pen, '狂欢', w / 2, h / 2, 16, '#fff3dc');
    },
  },
};
