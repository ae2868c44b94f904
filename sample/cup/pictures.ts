/*
 * Draws the small pictures of the cup: bracket lines, round badges, two icons and stamps.
 * Functions such as `elbow`, `round` and `stamp` turn a text, colours or a direction into a part
 * with a size and a `draw` that gets a pen, width and height. `parts` collects them under the
 * names by which they are looked up, and `words` holds wording for further names.
 */
import { box, colours, disc, fade, fill, shape, stroke, write } from '../../sandbox/pictures/draw';
import type { KitPart } from '../../sandbox/pictures/kit';

const { jade, jadeDeep, gold, goldDeep, goldLight, ink, red } = colours;

/** The way of a winner: along one edge and down another, whatever the size. */
function elbow(isUpper: boolean, isRight: boolean, lit: boolean): KitPart {
  // The line is 4 wide, so a centre 2 from the border keeps it whole within the 24 by 24 picture.
  const x = isRight ? 2 : 22;
  const y = isUpper ? 2 : 22;
  return {
    size: [24, 24],
    grid: [8, 8, 8, 8],
    // Runs from the side to the corner and then up or down. Upper left, for example, goes from (0,
    // 2) to (22, 2) to (22, 24).
    draw: (pen, w, h) => stroke(shape(pen, [isRight ? w : 0, y], [x, y], [x, isUpper ? h : 0]), lit ? goldLight : '#5d7a70', 4),
  };
}
const straight = (lit: boolean): KitPart => ({ size: [24, 4], draw: (pen, w, h) => fill(box(pen, 0, 0, w, h), lit ? goldLight : '#5d7a70') });

const round = (text: string, light: string, dark: string): KitPart => ({
  size: [44, 44],
  draw: (pen, w, h) => {
    // A radius of 20 plus half the 3 wide outline makes 21.5, which just fits in half of 44.
    stroke(fill(disc(pen, w / 2, h / 2, 20), fade(pen, [0, 0, 0, h], light, dark)), goldLight, 3);
    // Two characters get the smaller size, so that they fit inside the disc.
    write(pen, text, w / 2, h / 2 + 1, text.length > 1 ? 16 : 22, '#ffffff', ink);
  },
});
const triangle: KitPart = {
  size: [28, 28],
  draw: (pen, w, h) => {
    stroke(fill(disc(pen, w / 2, h / 2, 12), jade), goldLight, 2);
    // The corners average to x = 14, the middle of the disc, so the triangle looks centred though
    // its box is not. The first point is repeated to close the outline.
    fill(shape(pen, [11, 8], [20, 14], [11, 20], [11, 8]), goldLight);
  },
};
const eye: KitPart = {
  size: [28, 28],
  draw: (pen, w, h) => {
    stroke(fill(disc(pen, w / 2, h / 2, 12), red), goldLight, 2);
    // Later shapes cover earlier ones, so the white must come before the pupil.
    fill(disc(pen, w / 2, h / 2, 8, 5), '#ffffff');
    fill(disc(pen, w / 2, h / 2, 3), ink);
  },
};
const stamp = (text: string): KitPart => ({
  size: [120, 64],
  draw: (pen, w, h) => {
    stroke(box(pen, 6, 10, w - 12, h - 20, 8), '#ff7a5c', 4);
    // Four characters at 24 take about 96 of the frame's 108; at 28 they would take 112 and run
    // over it.
    write(pen, text, w / 2, h / 2 + 1, text.length > 3 ? 24 : 28, '#ff7a5c');
  },
});

/**
 * Makes an unlit and a lit version of each line, the latter with `_on` added to its name, as in
 * `cup_line_on`.
 */
const lines = [false, true].flatMap((lit) => {
  const name = (source: string): string => source + (lit ? '_on' : '');
  return [
    [name('cup_line'), straight(lit)],
    [name('cup_upper'), elbow(true, false, lit)],
    [name('cup_lower'), elbow(false, false, lit)],
    [name('cup_upper_right'), elbow(true, true, lit)],
    [name('cup_lower_right'), elbow(false, true, lit)],
  ];
});
export const parts: Record<string, KitPart> = {
  ...Object.fromEntries(lines),
  '148ya1': round('押', gold, goldDeep),
  '148ya2': round('已押', jade, jadeDeep),
  '148jiazhu': round('加注', red, '#6e1d18'),
  '148jiazhu1': round('已加', jade, jadeDeep),
  '148guanzhan': eye,
  '148bofang': triangle,
  '148sheng': round('胜', red, '#6e1d18'),
  '148bai': round('败', '#8a9792', '#3f4a46'),
  '148yiyazhu': stamp('已押注'),
  '148yibaoming': stamp('已报名'),
  '303benjiebazhu': stamp('本届霸主'),
  '303shangjiebazhu': stamp('上届霸主'),
  '303xuweiyidai': stamp('虚位以待'),
  '303tingzhibaoming': stamp('报名已停'),
};
export const words = { diyichang: '第一场', dierchang: '第二场', disanchang: '第三场', diyiju: '第一局', dierju: '第二局', disanju: '第三局' };
