/** Cells are counted from 1 on, row by row. */
export const COLUMN_NUM = 5;
export const LINE_NUM = 7;
export const BORN_POSITION = 1;
/** The door. */
export const END_POSITION = COLUMN_NUM * LINE_NUM;

/** What lies on a cell; the numbers of other finds stand in the table "dgtb_product" alone. */
export const Find_Stone = 1;
export const Find_Monster = 2;
export const Find_BigBox = 4;
/** An ambush: only who steps into it sees it. */
export const Find_Ambush = 8;

/** The directions of a step. */
export const Dir_Right = 1;
export const Dir_Left = 2;
export const Dir_Up = 3;
export const Dir_Down = 4;
const ways: Readonly<Record<number, number>> = { [COLUMN_NUM]: Dir_Down, [-COLUMN_NUM]: Dir_Up, [-1]: Dir_Left };
export const wayTo = (from: number, position: number): number => ways[position - from] ?? Dir_Right;

/** The column and line of a position, counted from 0. */
export function placeOf(position: number): { column: number; line: number } {
  return { column: (position - 1) % COLUMN_NUM, line: Math.floor((position - 1) / COLUMN_NUM) };
}
/** Side by side, or one below the other. */
export function isInRound(from: number, position: number): boolean {
  if (position < BORN_POSITION || position > END_POSITION) return false;
  const a = placeOf(from);
  const b = placeOf(position);
  return Math.abs(a.column - b.column) + Math.abs(a.line - b.line) === 1;
}
