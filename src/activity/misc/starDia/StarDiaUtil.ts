/** Stars in a row of the map, and rows. */
const SIDE = 4;
const steps = [0, 1, 2, 3];
const lines: readonly (readonly number[])[] = [
  ...steps.map((row) => steps.map((i) => row * SIDE + i)),
  ...steps.map((column) => steps.map((i) => i * SIDE + column)),
  steps.map((i) => i * (SIDE + 1)),
  steps.map((i) => (i + 1) * (SIDE - 1)),
];

export class StarDiaUtil {
  /** Complete rows, columns and diagonals, of the indexes of the lit stars. */
  static getLineNum = (lit: readonly number[]): number => lines.filter((line) => StarDiaUtil.checkLine(lit, line)).length;
  static checkLine = (lit: readonly number[], points: readonly number[]): boolean => points.every((point) => lit.includes(point));
  /** The picture of a star; each has its own. */
  static getPointImg = (index: number): string => `232baoshi0${Math.floor(index / SIDE) + 1}${index % SIDE}`;
}
