/** The numbers in the names of the pieces' pictures, lit and unlit. */
const pieces = [
  [16, 0],
  [17, 1],
  [18, 2],
  [19, 5],
  [20, 6],
  [21, 3],
  [22, 4],
  [24, 11],
  [27, 7],
  [26, 14],
  [25, 15],
  [23, 13],
  [28, 8],
  [29, 12],
  [30, 9],
  [31, 10],
] as const;

/** The picture of a piece, from position 1 on; nothing outside of the picture. */
export function puzzleImg(position: number, lit: boolean): string {
  const piece = pieces[position - 1];
  return piece ? `137pingtu${piece[lit ? 0 : 1]}` : '';
}
