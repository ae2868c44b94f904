/*
 * Draws the pictures and supplies the lettering that team panels look up by name. Parts are drawn
 * by code at the given size, and figures 101 to 104 share the heads of 1 to 4 through the
 * remainder by 100.
 */
import { box, colours, fade, fill, stroke } from '../../sandbox/pictures/draw';
import { stamp } from '../../sandbox/pictures/equipMarks';
import { head } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';

const { gold, goldLight, ink } = colours;

const bossFrame = (edge: string): KitPart => ({
  size: [60, 60],
  grid: [20, 20, 20, 20],
  // The box is inset by 2 on each side, which leaves room for the edge: 60 wide gives a box of 56.
  draw: (pen, w, h) => void stroke(fill(box(pen, 2, 2, w - 4, h - 4, 10), fade(pen, [0, 0, 0, h], '#1c4a46', '#12302e')), edge, 3),
});
/** Roles as small maps show them, by their profession. */
const figures = [1, 2, 3, 4, 5, 6, 7, 8, 101, 102, 103, 104].map((figure): [string, KitPart] => [
  `180huanjingxunbao_${figure}`,
  { size: [54, 54], draw: (pen, w, h) => head(String(figure % 100))(pen, w, h) },
]);
export const parts: Record<string, KitPart> = {
  ...Object.fromEntries(figures),
  /** Around the chosen one. */
  team_focus: {
    size: [60, 60],
    grid: [20, 20, 20, 20],
    // The wider ink stroke has to come first, so that it shows as a dark rim on both sides of the
    // gold one.
    draw: (pen, w, h) => void stroke(stroke(box(pen, 4, 4, w - 8, h - 8, 8), ink, 8), goldLight, 5),
  },
  '293kuangw': bossFrame(gold),
  '293kuangk': bossFrame('#3d6b64'),
  '86yitongguan': stamp('已通关', '#c8402f'),
};
export const words = {
  bossjianglimeishuzi1: '首领奖励',
  xiezhujianglimeishuzi1: '协助奖励',
  yuekajiangli: '月卡',
  liudaolunhui: '六道轮回',
};
