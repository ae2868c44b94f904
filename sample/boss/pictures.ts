import { box, fill, stroke, write } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';

/** What has become of somebody, in a frame; over a figure it needs a ground. */
export const stamp = (text: string, colour: string, ground = 'transparent'): KitPart => ({
  size: [120, 52],
  draw: (pen, w, h) => {
    stroke(fill(box(pen, 3, 3, w - 6, h - 6, 8), ground), colour, 3);
    write(pen, text, w / 2, h / 2, 26, colour);
  },
});
export const parts: Record<string, KitPart> = {
  '20yishuaxin': stamp('已刷新', '#2c8a34'),
  '142beijisha': stamp('被击杀', '#b43a2e'),
  '142yitaopao': stamp('已逃跑', '#7d6a55'),
};
