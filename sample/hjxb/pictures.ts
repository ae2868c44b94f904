import { at, box, colours, type Drawing, fade, fill, shape, stroke } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

const { gold, goldLight, ink } = colours;

const keyMetals: Record<string, [light: string, dark: string]> = { 6001: ['#ffffff', '#8fa3b8'], 6002: ['#f3d8ff', '#8a4fd0'] };
/** The keys of the treasure hunt: of silver, of the gods, and the golden one that opens every chest. */
const chestKey =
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

export const families: Family[] = [[/^image\/item\/600[123]\b/, 76, 76, chestKey]];

/** Round a role's small figure on the map; its tip points to the place. */
const pin: KitPart = {
  size: [64, 81],
  draw: (pen, w) => {
    stroke(fill(shape(pen, [w / 2 - 12, 58], [w / 2, 76], [w / 2 + 12, 58]), gold), ink, 3);
    stroke(fill(box(pen, 3, 3, w - 6, 58), goldLight), ink, 4);
  },
};
export const parts = { '180touxiangdikuang': pin };
export const words = { huanjingxunbao01: '幻境宝箱', huanjingxunbao02: '神秘宝箱', huanjingxunbao03: '至尊宝箱' };
