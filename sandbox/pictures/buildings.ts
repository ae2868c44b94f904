/*
 * Draws buildings and street furniture as vector pictures: a Kind joins measures with a draw
 * function that paints around (0, 0) on the ground, with negative y going up. Parts are painted
 * from back to front, because later paint covers earlier paint. The roof, the walls and the
 * hanging lantern are shared helpers, reused at other sizes by scaling the pen. Such scaling
 * belongs inside at(), whose save and restore keep it away from the parts that follow.
 */
import { at, box, colours, disc, fade, fill, glow, hsl, type Pen, shape, stroke } from './draw';
import { type Kind, shadow } from './plants';

const WOOD = '#6b3a28';
const { gold, goldLight } = colours;

/** A curved roof; `y` is its lower edge. */
function roof(pen: Pen, y: number, reach: number, height: number, hue: number): void {
  // The tile lines below repeat the factor 0.56, so that the outermost one runs from the eave to
  // the corner of the ridge; change both together. A reach of 96 gives a ridge from -53.76 to
  // 53.76.
  const flat = reach * 0.56;
  const top = y - height;
  shape(pen, [-reach, y + 4], [-reach * 0.74, y - 8, -flat, top], [flat, top], [reach * 0.74, y - 8, reach, y + 4]).closePath();
  fill(pen, fade(pen, [0, top, 0, y], hsl(hue, 34, 44), hsl(hue, 38, 21)));
  pen.save();
  // The outline is still the current path after the fill, so it becomes the clip. Without it the
  // straight outer tile lines would leave the inward curve of the sides.
  pen.clip();
  for (let x = -reach; x <= reach; x += 11) stroke(shape(pen, [x * 0.56, top], [x, y + 4]), 'rgba(10, 16, 24, 0.22)', 2);
  pen.restore();
  stroke(shape(pen, [-reach, y + 4], [0, y - 5, reach, y + 4]), gold, 3);
  stroke(shape(pen, [-flat - 6, top - 1], [flat + 6, top - 1]), gold, 6);
  for (const side of [-1, 1]) stroke(shape(pen, [side * reach, y + 4], [side * (reach + 8), y - 2, side * (reach + 7), y - 10]), gold, 3);
}
function lanternAt(pen: Pen, x: number, y: number, size = 1): void {
  at(pen, x, y, () => {
    pen.scale(size, size);
    fill(disc(pen, 0, 0, 17), glow(pen, 0, 0, 17, 'rgba(255, 214, 120, 0.55)', 'rgba(255, 190, 90, 0)'));
    fill(disc(pen, 0, 0, 8, 7), fade(pen, [-8, 0, 8, 0], '#b82e20', '#f4644a', '#a8261a'));
    for (const edge of [-7, 5]) {
      pen.fillStyle = gold;
      pen.fillRect(-4, edge, 8, 2);
    }
    stroke(shape(pen, [0, 7], [0, 14]), gold, 1.5);
  });
}

function walls(pen: Pen, reach: number, height: number): void {
  pen.fillStyle = '#a8a598';
  pen.fillRect(-reach - 6, -8, 2 * reach + 12, 10);
  fill(box(pen, -reach, -height, 2 * reach, height - 6), fade(pen, [0, -height, 0, 0], '#d9c59a', '#f2e4c2'));
  pen.fillStyle = WOOD;
  // Each x is the left edge of a post 7 wide, hence the - 7 on the right, which mirrors the left
  // half.
  for (const x of [-reach, -reach * 0.4, reach * 0.4 - 7, reach - 7]) pen.fillRect(x, -height, 7, height - 6);
  pen.fillRect(-reach, -height, 2 * reach, 6);
  // With a reach of 66 a window spans about 34 to 58, between the posts at 19 to 26 and 59 to 66.
  for (const side of [-1, 1]) lattice(pen, side * reach * 0.7, -height * 0.58, reach * 0.36, height * 0.4);
  fill(box(pen, -reach * 0.3, -height * 0.72, reach * 0.6, height * 0.72 - 6), '#4a241b');
  stroke(shape(pen, [0, -height * 0.72], [0, -6]), '#8a5236', 2);
}
function lattice(pen: Pen, x: number, y: number, width: number, height: number): void {
  fill(box(pen, x - width / 2, y - height / 2, width, height), '#ffe7a6');
  // Four lines each way, the borders included, make three by three panes; x and y are the middle
  // of the window.
  for (let i = 0; i <= 3; i++) {
    stroke(shape(pen, [x - width / 2 + (i * width) / 3, y - height / 2], [x - width / 2 + (i * width) / 3, y + height / 2]), WOOD, 2);
    stroke(shape(pen, [x - width / 2, y - height / 2 + (i * height) / 3], [x + width / 2, y - height / 2 + (i * height) / 3]), WOOD, 2);
  }
}

/** A home; with a second floor an inn. */
export const house = (hue: number, reach = 66, floors = 1): Kind => ({
  solid: reach + 24,
  tall: 62 + 50 * floors,
  wide: reach + 34,
  draw: (pen) => {
    shadow(pen, reach * 1.4);
    walls(pen, reach, 64);
    roof(pen, -60, reach + 30, 44, hue);
    if (floors > 1) {
      // The upper floor is the same drawing, shrunk and lifted. Its ridge lies at -98 - 0.62 * 96,
      // about -158, while `tall` is 162 for two floors.
      at(pen, 0, -98, () => {
        pen.scale(0.72, 0.62);
        walls(pen, reach, 52);
        roof(pen, -48, reach + 28, 48, hue);
      });
    }
    for (const side of [-1, 1]) lanternAt(pen, side * reach * 0.36, -44, 0.9);
  },
});

/** Goods under a striped awning. */
export const stall = (hue: number): Kind => ({
  solid: 46,
  tall: 84,
  wide: 50,
  draw: (pen) => {
    shadow(pen, 56);
    pen.fillStyle = WOOD;
    for (const x of [-44, 40]) pen.fillRect(x, -66, 5, 66);
    fill(box(pen, -46, -30, 92, 28, 3), fade(pen, [0, -30, 0, 0], '#b07a48', '#7a4c2c'));
    for (let i = 0; i < 6; i++) fill(disc(pen, -34 + i * 14, -34, 6.5), hsl(hue + i * 55, 72, 62));
    for (let i = 0; i < 6; i++) {
      // Strips are 16 wide at the top and 17 at the hem, so the awning flares from 48 to 51 on
      // each side. Strip 0 ends at -34 below, just where strip 1 begins.
      shape(pen, [-48 + i * 16, -82], [-32 + i * 16, -82], [-34 + i * 17, -56], [-42 + i * 17, -50, -51 + i * 17, -56]).closePath();
      fill(pen, i % 2 ? '#fff3dc' : hsl(hue, 62, 50));
    }
    stroke(shape(pen, [-50, -82], [50, -82]), WOOD, 4);
  },
});

export const lantern: Kind = {
  solid: 12,
  draw: (pen) => {
    shadow(pen, 14);
    stroke(shape(pen, [0, 0], [0, -78]), WOOD, 5);
    stroke(shape(pen, [-2, -76], [16, -80], [22, -72]), WOOD, 3.5);
    lanternAt(pen, 21, -60, 1.15);
  },
};

/** The bronze vessel in the middle of the square. */
export const cauldron: Kind = {
  solid: 74,
  tall: 96,
  wide: 50,
  draw: (pen) => {
    fill(disc(pen, 0, 0, 84, 40), '#8f8d80');
    fill(disc(pen, 0, -7, 82, 38), '#c9c6b6');
    fill(disc(pen, 0, -14, 64, 28), '#a9a698');
    fill(disc(pen, 0, -20, 62, 27), '#dedac8');
    const bronze = fade(pen, [-36, 0, 36, 0], '#3f4a30', '#a9a35c', '#4a4a2a');
    // The legs come before the body, which hides their upper ends.
    for (const x of [-24, 0, 24]) stroke(shape(pen, [x * 0.8, -44], [x, -20]), '#55552f', 9);
    shape(pen, [-38, -78], [-42, -34, 0, -34], [42, -34, 38, -78]).closePath();
    stroke(fill(pen, bronze), '#2c2c18', 2);
    stroke(fill(disc(pen, 0, -78, 39, 10), '#2a2416'), gold, 3);
    for (const side of [-1, 1]) stroke(shape(pen, [side * 34, -80], [side * 50, -86, side * 44, -62]), '#7a7a40', 6);
    for (const [x, height] of [
      [-10, 26],
      [0, 34],
      [11, 24],
    ] as const) {
      stroke(shape(pen, [x, -78], [x, -78 - height]), '#c8743c', 2.5);
      fill(disc(pen, x, -80 - height, 3), goldLight);
    }
    fill(disc(pen, 4, -132, 26, 18), 'rgba(240, 240, 245, 0.22)');
    fill(disc(pen, -10, -154, 18, 12), 'rgba(240, 240, 245, 0.14)');
  },
};

export const well: Kind = {
  solid: 34,
  tall: 80,
  wide: 40,
  draw: (pen) => {
    shadow(pen, 40);
    fill(disc(pen, 0, -4, 32, 16), '#8a887c');
    fill(disc(pen, 0, -20, 32, 15), '#bdbaab');
    fill(disc(pen, 0, -20, 23, 10), '#1d3a44');
    pen.fillStyle = WOOD;
    for (const x of [-30, 25]) pen.fillRect(x, -72, 5, 56);
    at(pen, 0, -66, () => {
      // Halves the roof's reach of 84 to 42; its line widths shrink as well.
      pen.scale(0.5, 0.5);
      roof(pen, 0, 84, 34, 24);
    });
  },
};
