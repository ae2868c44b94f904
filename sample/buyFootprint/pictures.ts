/*
 * Two small drawings made with the pen, listed by picture name together with their size.
 */
import { at, box, disc, fade, fill, shape, stroke, write } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';

/** The ground before it is dug up, and the mark on treasures that were found. */
export const parts: Record<string, KitPart> = {
  footprint_ground: {
    size: [100, 100],
    draw: (pen, w, h) => {
      stroke(fill(box(pen, 2, 2, w - 4, h - 4, 12), fade(pen, [0, 0, 0, h], '#b98d55', '#7c5529')), '#3d2814', 3);
      for (const [x, y, turn] of [
        [36, 62, -0.3],
        [64, 42, 0.25],
      ] as const)
        at(
          pen,
          x,
          y,
          () => {
            fill(disc(pen, 0, 6, 8, 11), 'rgba(50, 30, 12, 0.6)');
            // The outer toes, 8 from the middle, get y = -6.3 and the inner ones, at 3, get y =
            // -8, which bends the row into an arc.
            for (const toe of [-8, -3, 3, 8]) fill(disc(pen, toe, -9 + Math.abs(toe) / 3, 2.6), 'rgba(50, 30, 12, 0.6)');
          },
          turn,
        );
    },
  },
  '204biaoqian': {
    size: [54, 26],
    draw: (pen, w, h) => {
      // The lower left corner lies 10 further in, so the left edge slants; the text moves 4 to the
      // right to stay centred.
      stroke(fill(shape(pen, [0, 0], [w, 0], [w, h], [10, h], [0, 0]), '#c8402f'), '#5c140c', 1.5);
      write(pen, '已得', w / 2 + 4, h / 2, 16, '#fff3dc');
    },
  },
};
