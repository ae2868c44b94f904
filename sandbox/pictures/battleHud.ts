/*
 * Draws what lies over a battle: result ribbons, stars, a boss mask, a skip sign, a name plate and
 * speed badges. Fixed pictures stand in a table by name; `speedBadge` makes its drawing from a
 * name, and `bossWords` fills whatever size it gets. Symmetrical shapes are written for the right
 * half and drawn twice, the second time mirrored. Later layers cover the inner ends of earlier
 * ones, so the order of the calls matters.
 */
import { at, box, colours, disc, type Drawing, fade, fill, glow, type Pen, shape, stroke, write } from './draw';
import type { KitPart } from './kit';

const { gold, goldDeep, goldLight } = colours;

/** A ribbon with folded ends, and two big letters on it. */
const banner = (text: string, [light, dark, fold]: readonly [string, string, string], [top, bottom]: readonly [string, string]): KitPart => ({
  size: [560, 168],
  draw: (pen, w, h) => {
    const middle = h * 0.56;
    // Two digits of alpha are added to the colour as text, so `top` has to be a hex colour of six
    // digits.
    at(pen, w / 2, middle, () => fill(disc(pen, 0, 0, 270), glow(pen, 0, 0, 270, `${top}88`, `${top}22`, `${top}00`)), 0, 1, 0.3);
    // The ends come before the ribbon, which reaches 200 from the middle and so covers their first
    // 30. The side of -1 mirrors them to the left.
    for (const side of [-1, 1])
      at(
        pen,
        w / 2,
        middle,
        () => {
          fill(shape(pen, [170, -14], [268, -26], [246, 12], [270, 46], [170, 50], [170, -14]), fold);
          fill(shape(pen, [170, 50], [196, 40], [196, 20], [170, 30]), 'rgba(0, 0, 0, 0.45)');
        },
        0,
        side,
        1,
      );
    fill(
      shape(
        pen,
        [w / 2 - 200, middle - 34],
        [w / 2, middle - 50, w / 2 + 200, middle - 34],
        [w / 2 + 200, middle + 36],
        [w / 2, middle + 20, w / 2 - 200, middle + 36],
      ),
      fade(pen, [0, middle - 40, 0, middle + 36], light, dark),
    );
    for (const dy of [-26, 26])
      stroke(shape(pen, [w / 2 - 196, middle + dy], [w / 2, middle + dy - 16, w / 2 + 196, middle + dy]), `${goldLight}aa`, 2);
    // Made for exactly two letters, whose middles lie 56 to the left and right; a third would pull
    // the row off centre.
    Array.from(text).forEach((letter, i) =>
      write(pen, letter, w / 2 + (i - 0.5) * 112, middle - 12, 92, fade(pen, [0, -44, 0, 44], top, bottom), '#2a1208'),
    );
  },
});

/** Two arrows that hurry on. */
const hurry = (pen: Pen, w: number, h: number): void => {
  // Measures are shares of the given size, because this is drawn at 40 by 36 for the skip sign and
  // at 24 by 14 in a speed badge. The first arrow ends at 0.54, just under the start of the
  // second.
  for (const x of [w * 0.2, w * 0.52])
    fill(shape(pen, [x, h * 0.2], [x + w * 0.34, h / 2], [x, h * 0.8]), fade(pen, [0, 0, 0, h], '#fffbe6', goldLight));
};

/** The mask of whoever has to be beaten. */
const mask = (pen: Pen, w: number, h: number): void => {
  const m = w / 2;
  fill(disc(pen, m, h / 2, m - 1), fade(pen, [0, 0, 0, h], goldLight, gold, goldDeep));
  fill(disc(pen, m, h / 2, m - 5), glow(pen, m, h / 2, m, '#a8322a', '#3a0d12'));
  // Half a face is drawn twice, mirrored by the side of -1; the mouth crosses the middle and so
  // follows separately.
  for (const side of [-1, 1])
    at(
      pen,
      m,
      h / 2,
      () => {
        fill(shape(pen, [8, -14], [22, -22, 24, -36], [36, -18, 22, -2]), '#f1e4c3');
        fill(shape(pen, [4, -4], [14, -12, 22, -8], [18, 2, 5, 2]), '#ffd83d');
        fill(shape(pen, [6, 14], [9, 26], [13, 13]), '#fff7e0');
      },
      0,
      side,
      1,
    );
  stroke(shape(pen, [m - 15, h / 2 + 14], [m, h / 2 + 20, m + 15, h / 2 + 14]), '#f1e4c3', 3);
};

const star = (on: boolean): KitPart => ({
  size: [36, 36],
  draw: (pen, w) => {
    // Ten corners, 36 degrees apart, lie by turns 17 and 7 from the middle. Turning back by a
    // quarter puts the first one straight up, at 18, 2.
    const [first, ...points] = Array.from({ length: 10 }, (_, i): [number, number] => {
      const turn = (i * Math.PI) / 5 - Math.PI / 2;
      const reach = i % 2 ? 7 : 17;
      return [w / 2 + Math.cos(turn) * reach, w / 2 + 1 + Math.sin(turn) * reach];
    });
    // A fill closes the shape by itself, but the stroke would leave out the last edge.
    shape(pen, first!, ...points).closePath();
    fill(pen, on ? fade(pen, [0, 0, 0, w], '#fff8c8', '#f08a1c') : 'rgba(20, 30, 32, 0.75)');
    stroke(pen, on ? goldDeep : '#8c9a96', 1.5);
  },
});

/** How fast it plays. */
const speeds: Record<string, string> = { yibeisu: '1', erbeisu: '2', sanbeisu: '3', sibeisu: '4' };
/**
 * Shadow, gold rim and green face are discs of falling radius. At a width of 60 they measure 29,
 * 27 and 24, so the rim is 3 wide.
 */
export const speedBadge =
  (name: string): Drawing =>
  (pen, w, h) => {
    fill(disc(pen, w / 2, h / 2 + 1, w / 2 - 1), 'rgba(0, 0, 0, 0.4)');
    fill(disc(pen, w / 2, h / 2, w / 2 - 3), fade(pen, [0, 0, 0, h], goldLight, gold, goldDeep));
    fill(disc(pen, w / 2, h / 2, w / 2 - 6), fade(pen, [0, 0, 0, h], '#3f8a76', '#0f302d'));
    // A name that is not in the table leaves the × without a number.
    write(pen, `×${speeds[name] ?? ''}`, w / 2, h / 2 - 4, 27, fade(pen, [0, -13, 0, 13], '#fffdf0', '#ffdf8c'), 'rgba(12, 20, 16, 0.8)');
    at(pen, w / 2 - 12, h - 24, () => hurry(pen, 24, 14));
  };

/** Before the fight against a boss. */
export const bossWords: Drawing = (pen, w, h) => {
  // A round glow as wide as the picture, pressed to 0.28 of its height: at 600 wide it is 168
  // high.
  at(
    pen,
    w / 2,
    h / 2,
    () => fill(disc(pen, 0, 0, w / 2), glow(pen, 0, 0, w / 2, 'rgba(160, 24, 16, 0.85)', 'rgba(120, 16, 12, 0.35)', 'rgba(80, 8, 8, 0)')),
    0,
    1,
    0.28,
  );
  write(pen, '首领将至', w / 2, h / 2, 72, fade(pen, [0, -34, 0, 34], '#fffbe0', '#ff9a3a', '#d8321c'), '#2a0808', w * 0.9);
};

/** What lies over a battle, and ends it. */
export const battleHud: Record<string, KitPart> = {
  battle_win: banner('胜利', ['#d8473c', '#7c1a16', '#5a120f'], ['#fffbe0', '#ffb93a']),
  battle_lose: banner('失败', ['#56677a', '#232f3c', '#18212b'], ['#f4f8fc', '#8fa4b8']),
  battle_end: banner('结束', ['#2f8c78', '#12433c', '#0c2f2a'], ['#fffbe0', '#ffcf6a']),
  battle_escape: banner('逃脱', ['#56677a', '#232f3c', '#18212b'], ['#f4f8fc', '#8fa4b8']),
  battle_boss: { size: [72, 72], draw: mask },
  battle_skip: { size: [40, 36], draw: hurry },
  battle_plate: {
    size: [120, 34],
    grid: [50, 4, 20, 26],
    draw: (pen, w, h) => {
      fill(
        box(pen, 0, 2, w, h - 4),
        fade(pen, [0, 0, w, 0], 'rgba(8, 18, 20, 0)', 'rgba(8, 18, 20, 0.78)', 'rgba(8, 18, 20, 0.78)', 'rgba(8, 18, 20, 0)'),
      );
      // On a height of 34 the lines begin at 2 and 31. Both ends are the same gold with an alpha
      // of 0, so they vanish without a change of hue.
      for (const y of [2, h - 3]) fill(box(pen, 0, y, w, 1.5), fade(pen, [0, 0, w, 0], `${gold}00`, gold, `${gold}00`));
    },
  },
  '02tiaozhanxingji': star(true),
  '02tiaozhanxingji1': star(false),
};
