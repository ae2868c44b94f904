/*
 * Holds the plain building blocks of the user interface, each as a size, a drawing and, where it
 * may be stretched, the rectangle that gives way. Small factories make the families: buttons,
 * panels, tabs, round marks, tick boxes. Layers go from back to front, often a gold box with a
 * smaller one set into it, so the visible edge is what the inner one leaves uncovered. Gradients
 * are made inside the drawings, because they need the pen and the height that are known only then.
 */
import { at, box, colours, disc, type Drawing, fade, fill, glow, type Gradient, type Pen, qualities, shape, stroke, write } from './draw';

/** One picture of the kit: its size, how it is drawn, and the part that stretches. */
export interface KitPart {
  size: [number, number];
  /**
   * Left, top, width and height of the part that may be stretched. What lies outside it keeps its
   * size, so corners and ornaments have to fit there.
   */
  grid?: [number, number, number, number];
  draw: Drawing;
}
const { jadeDeep, jade, jadeLight, goldDeep, gold, goldLight, paper, paperDark, ink, red } = colours;
const goldEdge = (pen: Pen, height: number): Gradient => fade(pen, [0, 0, 0, height], goldLight, gold, goldDeep);

/** Everything but the edges stretches. */
const stretching = (width: number, height: number, edge: number, draw: Drawing): KitPart => ({
  size: [width, height],
  grid: [edge, edge, width - 2 * edge, height - 2 * edge],
  draw,
});

const button = (light: string, dark: string, pressed = false, edge = goldEdge): KitPart =>
  stretching(120, 52, 20, (pen, w, h) => {
    // The shadow ends at h - 1 and the gold at h - 4, so three units of shadow show at the foot.
    fill(box(pen, 1, 3, w - 2, h - 4, 12), 'rgba(0, 0, 0, 0.35)');
    fill(box(pen, 1, 1, w - 2, h - 5, 12), edge(pen, h));
    // Pressed, the face turns its gradient upside down and loses the shine, which makes it look
    // sunk in.
    fill(box(pen, 4, 4, w - 8, h - 11, 9), pressed ? fade(pen, [0, 0, 0, h], dark, light) : fade(pen, [0, 0, 0, h], light, dark));
    if (!pressed) fill(box(pen, 7, 6, w - 14, (h - 14) / 2, 7), 'rgba(255, 255, 255, 0.16)');
  });

const panel = (size: number, edge: number, back: string[], line = 3): KitPart =>
  stretching(size, size, edge, (pen, w, h) => {
    fill(box(pen, 0, 0, w, h, 10), goldEdge(pen, h));
    fill(box(pen, line, line, w - 2 * line, h - 2 * line, 8), fade(pen, [0, 0, 0, h], ...back));
  });

/** The frame of a window: a gold edge with a small cloud in each corner. */
const window = stretching(128, 128, 44, (pen, w, h) => {
  fill(box(pen, 0, 0, w, h, 14), goldEdge(pen, h));
  fill(box(pen, 4, 4, w - 8, h - 8, 11), fade(pen, [0, 0, 0, h], jade, jadeDeep));
  stroke(box(pen, 9, 9, w - 18, h - 18, 8), 'rgba(214, 169, 79, 0.55)', 1.5);
  // Flips turn one drawing into four: `corner` uses positive coordinates, and a scale of -1 makes
  // it run inwards from the right or the lower side.
  for (const [x, y, flipX, flipY] of [
    [0, 0, 1, 1],
    [w, 0, -1, 1],
    [0, h, 1, -1],
    [w, h, -1, -1],
  ] as const)
    at(pen, x, y, () => corner(pen), 0, flipX, flipY);
});
/**
 * Has to stay within 44 units of the corner, the edge that `window` keeps unstretched. Its
 * farthest points lie at 40, and the round caps add 1 there.
 */
function corner(pen: Pen): void {
  pen.lineCap = 'round';
  stroke(shape(pen, [10, 38], [10, 16, 26, 12], [36, 10, 34, 20], [30, 27, 23, 22]), gold, 3);
  stroke(shape(pen, [18, 40], [16, 26, 30, 24], [42, 22, 40, 12]), goldDeep, 2);
}

const parchment = stretching(96, 96, 24, (pen, w, h) => {
  fill(box(pen, 0, 0, w, h, 8), '#8d6a3a');
  fill(box(pen, 2, 2, w - 4, h - 4, 7), fade(pen, [0, 0, 0, h], paper, paperDark));
  stroke(box(pen, 7, 7, w - 14, h - 14, 4), 'rgba(141, 106, 58, 0.45)', 1.5);
});

/** The plaque that a title stands on. */
const title: KitPart = {
  size: [280, 60],
  grid: [110, 10, 60, 40],
  // The pointed ends and the studs lie within the 110 units kept at each side, as 110 + 60 + 110 =
  // 280, so a longer title stretches only the plain middle.
  draw: (pen, w, h) => {
    fill(shape(pen, [6, h / 2], [40, 6], [w - 40, 6], [w - 6, h / 2], [w - 40, h - 6], [40, h - 6], [6, h / 2]), goldEdge(pen, h));
    fill(
      shape(pen, [14, h / 2], [43, 10], [w - 43, 10], [w - 14, h / 2], [w - 43, h - 10], [43, h - 10], [14, h / 2]),
      fade(pen, [0, 0, 0, h], red, '#6e1d18'),
    );
    for (const x of [30, w - 30]) fill(disc(pen, x, h / 2, 5), goldLight);
  },
};

/** The frame around an item, by quality. */
const cell = (colour: string): KitPart =>
  stretching(84, 84, 14, (pen, w, h) => {
    fill(box(pen, 0, 0, w, h, 9), goldEdge(pen, h));
    fill(box(pen, 2.5, 2.5, w - 5, h - 5, 7), colour);
    fill(box(pen, 5, 5, w - 10, h - 10, 5), '#1a2422');
    // Two hex digits are appended for opacity, about 80, 33 and 13 percent, so `colour` has to be
    // written as # and six digits.
    fill(box(pen, 5, 5, w - 10, h - 10, 5), glow(pen, w / 2, h * 0.55, w * 0.62, `${colour}cc`, `${colour}55`, `${colour}22`));
  });

const bar = (...stops: string[]): KitPart =>
  stretching(40, 20, 9, (pen, w, h) => {
    fill(box(pen, 0, 0, w, h, 10), fade(pen, [0, 0, 0, h], ...stops));
    fill(box(pen, 4, 3, w - 8, 5, 3), 'rgba(255, 255, 255, 0.35)');
  });
const barBack = stretching(44, 24, 11, (pen, w, h) => {
  fill(box(pen, 0, 0, w, h, 12), goldEdge(pen, h));
  fill(box(pen, 2, 2, w - 4, h - 4, 10), '#101a19');
});

/** Gold is for buttons that act, so no tab is. */
const tab = (line: number, ...back: string[]): KitPart =>
  stretching(110, 50, 18, (pen, w, h) => {
    // Both boxes run past the lower edge, this one by 14 units, more than its radius of 12. The
    // lower corners thus fall outside the picture and the tab stands open at its foot.
    fill(box(pen, 0, 0, w, h + 14, 12), goldEdge(pen, h));
    fill(box(pen, line, line, w - 2 * line, h + 14, 13 - line), fade(pen, [0, 0, 0, h], ...back));
  });

const round = (size: number, colour: [string, string], mark: (pen: Pen, middle: number) => void): KitPart => ({
  size: [size, size],
  draw: (pen, w) => {
    const middle = w / 2;
    fill(disc(pen, middle, middle + 1, middle - 1), 'rgba(0, 0, 0, 0.35)');
    fill(disc(pen, middle, middle, middle - 2), goldEdge(pen, w));
    fill(disc(pen, middle, middle, middle - 5), fade(pen, [0, 0, 0, w], ...colour));
    // Set before `mark` is called, so that strokes drawn there get round ends and joints.
    pen.lineCap = 'round';
    pen.lineJoin = 'round';
    mark(pen, middle);
  },
});
const cross = (pen: Pen, m: number): void => {
  const d = m * 0.32;
  stroke(shape(pen, [m - d, m - d], [m + d, m + d]), goldLight, m / 5);
  stroke(shape(pen, [m + d, m - d], [m - d, m + d]), goldLight, m / 5);
};
/** Pressed askew onto what is over and done with. */
const stamp = (text: string): KitPart => ({
  size: [88, 60],
  draw: (pen, w, h) =>
    at(
      pen,
      w / 2,
      h / 2,
      () => {
        // Turned by 0.2, the box of 76 by 36 reaches some 41 units sideways and 25 up, plus 1.5
        // for the line, and so fits into 88 by 60.
        stroke(box(pen, -38, -18, 76, 36, 6), '#c8402f', 3);
        write(pen, text, 0, 1, 20, '#c8402f');
      },
      -0.2,
    ),
});
/**
 * Points left when not turned. With y running down a positive turn is clockwise, so a quarter turn
 * makes it point up.
 */
const arrow = (turn: number): KitPart =>
  round(44, [jadeLight, jadeDeep], (pen, m) => at(pen, m, m, () => stroke(shape(pen, [4, -9], [-6, 0], [4, 9]), goldLight, 5), turn));
const sign = (text: string): KitPart => round(40, [jadeLight, jadeDeep], (pen, m) => write(pen, text, m, m + 1, 24, goldLight));

const square = (on: boolean, radius: number): KitPart => ({
  size: [32, 32],
  draw: (pen, w, h) => {
    fill(box(pen, 1, 1, w - 2, h - 2, radius), goldEdge(pen, h));
    fill(box(pen, 4, 4, w - 8, h - 8, radius - 2), '#14201f');
    // The radius tells the two kinds apart: above 10 it is a radio button with a dot, otherwise a
    // box with a tick.
    if (on && radius > 10) fill(disc(pen, w / 2, h / 2, 7), goldLight);
    else if (on) stroke(shape(pen, [8, 16], [14, 22], [25, 8]), '#8fe07c', 5);
  },
});

const star = (on: boolean): KitPart => ({
  size: [30, 30],
  draw: (pen, w) => {
    // Ten points from the top round, reaching 14 for the tips and 6 for the notches between. The
    // one unit down evens out the margins, as the top tip is 14 from the middle but the two feet
    // only 11.3 below it.
    const points = Array.from({ length: 10 }, (_, i) => {
      const turn = (i * Math.PI) / 5 - Math.PI / 2;
      const reach = i % 2 ? 6 : 14;
      return [w / 2 + Math.cos(turn) * reach, w / 2 + 1 + Math.sin(turn) * reach];
    });
    // Closing joins the last notch to the top tip; without it the outline would lack that side.
    shape(pen, points[0] as [number, number], ...points.slice(1)).closePath();
    fill(pen, on ? fade(pen, [0, 0, 0, w], '#fff2b0', '#e89a1c') : '#3d4a48');
    stroke(pen, on ? goldDeep : '#1c2625', 1.5);
  },
});

/** The plain parts that skins are made of: sheet "ui/common". */
export const kit: Record<string, KitPart> = {
  window,
  parchment,
  title,
  tip: panel(64, 16, ['rgba(12, 26, 25, 0.96)', 'rgba(24, 48, 45, 0.96)'], 2),
  inset: stretching(48, 48, 12, (pen, w, h) => {
    fill(box(pen, 0, 0, w, h, 7), 'rgba(5, 14, 14, 0.55)');
    // Inset by half the line's width, so that its outer side meets the picture's edge and is not
    // cut off.
    stroke(box(pen, 0.75, 0.75, w - 1.5, h - 1.5, 7), 'rgba(214, 169, 79, 0.4)', 1.5);
  }),
  /** `inset` lets the green window through; on parchment it is this one. */
  niche: panel(48, 12, ['#12302d', '#1f4a44'], 1.5),
  /** So faint that a page with little on it is no empty wall. */
  emblem: {
    size: [320, 320],
    draw: (pen, w) => {
      pen.translate(w / 2, w / 2);
      for (const reach of [0.97, 0.9]) stroke(disc(pen, 0, 0, (w / 2) * reach), 'rgba(214, 169, 79, 0.12)', 2);
      for (let i = 0; i < 16; i++) {
        const length = i % 2 ? w * 0.27 : w * 0.42;
        stroke(shape(pen, [0, 0], [length * 0.4, -length * 0.5, 0, -length], [-length * 0.4, -length * 0.5, 0, 0]), 'rgba(214, 169, 79, 0.12)', 2);
        // Sixteen turns of an eighth of pi make one full turn, so the rotation ends where it
        // began. The move to the middle stays in force, so the caller has to put the pen's state
        // back.
        pen.rotate(Math.PI / 8);
      }
    },
  },
  /** Somebody may stand there. */
  slot_free: {
    size: [84, 84],
    draw: (pen, w) => {
      fill(disc(pen, w / 2, 32, 12), 'rgba(240, 225, 180, 0.4)');
      fill(shape(pen, [17, 70], [17, 48, 67, 48, 67, 70]), 'rgba(240, 225, 180, 0.4)');
    },
  },
  /** Something may lie there. */
  slot_vacant: { size: [70, 70], draw: (pen, w, h) => write(pen, '空位', w / 2, h / 2, 20, 'rgba(240, 225, 180, 0.6)') },
  row: panel(64, 16, ['#2a6257', '#194039'], 1.5),
  input: panel(48, 12, ['#0b1817', '#152a28'], 1.5),
  btn_gold: button('#f2cf74', '#b3792a'),
  btn_gold_down: button('#e0b858', '#9c6620', true),
  btn_jade: button('#4a9f86', '#1b5249'),
  btn_jade_down: button('#479680', '#184a42', true),
  btn_red: button('#e27458', '#94281f'),
  btn_red_down: button('#cc6049', '#7c1f18', true),
  /** Without any colour, so that a button which is shown grey and one that is disabled look the same. */
  btn_gray: button('#8e8e8e', '#545454', false, (pen, h) => fade(pen, [0, 0, 0, h], '#d2d2d2', '#a6a6a6', '#6c6c6c')),
  tab_off: tab(3, jadeLight, jade),
  /** The chosen one, under light letters; under dark ones it is `tab_page`. */
  tab_on: tab(5, '#8fd6ba', '#3d8f78'),
  tab_page: tab(4, '#fbf1d6', paper, paperDark),
  close: round(48, ['#d4573f', '#7e211a'], cross),
  back: round(52, [jadeLight, jadeDeep], (pen, m) => {
    stroke(shape(pen, [m - 10, m - 5], [m + 6, m - 5], [m + 18, m + 6, m - 2, m + 10]), goldLight, 4.5);
    stroke(shape(pen, [m - 4, m - 12], [m - 11, m - 5], [m - 4, m + 2]), goldLight, 4.5);
  }),
  help: sign('?'),
  plus: sign('+'),
  minus: sign('−'),
  arrow_left: arrow(0),
  arrow_up: arrow(Math.PI / 2),
  arrow_right: arrow(Math.PI),
  arrow_down: arrow(-Math.PI / 2),
  bar_back: barBack,
  bar_green: bar('#a4e887', '#3f9a4a'),
  bar_gold: bar('#ffe48a', '#d08a20'),
  bar_red: bar('#ff9a80', '#b42c24'),
  bar_blue: bar('#96d8ff', '#2f78c0'),
  thumb: round(36, [goldLight, gold], () => {}),
  check_off: square(false, 7),
  check_on: square(true, 7),
  radio_off: square(false, 15),
  radio_on: square(true, 15),
  star_on: star(true),
  star_off: star(false),
  red_dot: {
    size: [22, 22],
    draw: (pen, w) => {
      fill(disc(pen, w / 2, w / 2, w / 2 - 1), '#fff3dc');
      fill(disc(pen, w / 2, w / 2, w / 2 - 3), glow(pen, w * 0.4, w * 0.35, w / 2, '#ff8a72', '#d81e14'));
    },
  },
  upgrade: {
    size: [26, 28],
    draw: (pen, w, h) => {
      shape(pen, [w / 2, 1], [w - 1, h / 2], [w * 0.7, h / 2], [w * 0.7, h - 2], [w * 0.3, h - 2], [w * 0.3, h / 2], [1, h / 2]).closePath();
      fill(pen, fade(pen, [0, 0, 0, h], '#d8ff9c', '#36a82c'));
      stroke(pen, '#154c12', 1.5);
    },
  },
  lock: {
    size: [34, 40],
    draw: (pen, w, h) => {
      // Comes before the body, which starts at 17 and so covers the ends of the bow at 20.
      stroke(shape(pen, [9, 20], [9, 2, 25, 2, 25, 20]), gold, 4);
      fill(box(pen, 3, 17, w - 6, h - 20, 5), goldEdge(pen, h));
      fill(disc(pen, w / 2, 26, 4), ink);
    },
  },
  /** For a few words at the edge of a card; they leave the tail free, the last 8 units. */
  flag: {
    size: [64, 28],
    grid: [8, 4, 40, 20],
    draw: (pen, w, h) => {
      fill(shape(pen, [0, 0], [w, 0], [w - 8, h / 2], [w, h], [0, h]), fade(pen, [0, 0, 0, h], '#c8442e', '#8c1d15'));
      // Ends 6 units early to stay clear of the notch, which has cut at most 2 units deep at the
      // height of this line.
      fill(box(pen, 0, 2, w - 6, 1.5, 0), 'rgba(255, 231, 168, 0.7)');
      fill(box(pen, 0, h - 3.5, w - 6, 1.5, 0), 'rgba(255, 231, 168, 0.7)');
    },
  },
  line: {
    size: [200, 4],
    grid: [80, 1, 40, 2],
    // Only the middle 40 units stretch, so the fading ends keep their 80 each.
    draw: (pen, w, h) => fill(box(pen, 0, 0, w, h), fade(pen, [0, 0, w, 0], '#d6a94f00', gold, '#d6a94f00')),
  },
  /** Under whoever stands on a map. */
  shadow: {
    size: [72, 28],
    draw: (pen, w, h) => {
      // Squashes the circle and its glow alike: 28 / 72 makes the radius of 36 into 14 upright,
      // and the middle at w / 2 lands at h / 2.
      pen.scale(1, h / w);
      fill(disc(pen, w / 2, w / 2, w / 2), glow(pen, w / 2, w / 2, w / 2, 'rgba(12, 18, 10, 0.5)', 'rgba(12, 18, 10, 0.34)', 'rgba(12, 18, 10, 0)'));
    },
  },
  done: stamp('已领取'),
  bought: stamp('已购买'),
  sent: stamp('已赠送'),
  ...Object.fromEntries(qualities.map((colour, i) => [`cell_${i}`, cell(colour)])),
};
