import { UILayerParam } from '../boot/UILayerParam';
import { VectorUtil } from '../engine/VectorUtil';
import { single } from '../platform/single';
import { withProps } from '../platform/withProps';
import type { Side } from './battleRecord';

export interface Point {
  x: number;
  y: number;
}
const COLUMNS = 5;
/** Rows 0 to 2: on the line of the origin, behind it, before it. */
const ROWS = [0, 1, -1];
/** The middle of a row first, then its ends. */
const PLACE_IN_ROW = [2, 1, 3, 0, 4];

/** Where both sides stand, in units of the stage. The battle editor changes it. */
export const standGrid = single(() => ({
  _stand_pos_ori_pos_grp_a: { x: 285, y: 690 },
  _stand_pos_ori_pos_grp_b: { x: 75, y: 525 },
  /** Along a row, and from the front of side 1 to its back. */
  _stand_pos_vec_u: { x: 350, y: -175 },
  _stand_pos_vec_v: { x: 135, y: 120 },
  _stand_pos_vec_v_factor_grp_a: 1,
}));
const cache = single(() => ({ pos: {} as Partial<Record<Side, Point[]>>, dir: {} as Partial<Record<Side, Point>> }));

/** By side and place in the grid, 0 to 14; computed once. */
export function initPos(): Record<Side, Point[]> {
  const { pos } = cache();
  pos[1] ??= placesOf(1);
  pos[2] ??= placesOf(2);
  return pos as Record<Side, Point[]>;
}
/** After a change of the grid's values. */
export function clearPos(): void {
  withProps(cache(), { pos: {}, dir: {} });
}

function placesOf(side: Side): Point[] {
  const grid = standGrid();
  const origin = side === 1 ? grid._stand_pos_ori_pos_grp_a : grid._stand_pos_ori_pos_grp_b;
  const factor = side === 1 ? grid._stand_pos_vec_v_factor_grp_a : -1;
  const u = grid._stand_pos_vec_u;
  const v = grid._stand_pos_vec_v;
  const shift = (UILayerParam.LOGIC_WIDTH - UILayerParam.DEF_LOGIC_WIDTH) / 2;
  return ROWS.flatMap((row) =>
    Array.from({ length: COLUMNS }, (_, column) => ({
      x: origin.x + (column / COLUMNS) * u.x + (row / 3) * v.x * factor + shift,
      y: origin.y + (column / COLUMNS) * u.y + (row / 3) * v.y * factor,
    })),
  );
}

/** The point of a stand position, 1 to 15; a position outside of the grid is the middle of the side. */
export function getPos(side: Side, standPos: number): Point {
  const row = Math.floor((standPos - 1) / COLUMNS);
  return { ...(initPos()[side][row * COLUMNS + PLACE_IN_ROW[(standPos - 1) % COLUMNS]] ?? getCenterPos(side)) };
}
export const getCenterPos = (side: Side): Point => ({ ...initPos()[side][PLACE_IN_ROW[0]] });

/** Towards the other side, of length 1. */
export function getDir(side: Side): Point {
  return (cache().dir[side] ??= towards(getCenterPos(side), getCenterPos(side === 1 ? 2 : 1)));
}
function towards(from: Point, to: Point): Point {
  const [x, y] = VectorUtil.calcDir(from.x, from.y, to.x, to.y);
  return { x, y };
}
/** So far from a point in a direction; against it when below 0. */
export const along = (from: Point, dir: Point, by: number): Point => ({ x: from.x + dir.x * by, y: from.y + dir.y * by });
/** Seconds for the way at that speed, in units a second. */
export const calcTime = (x1: number, y1: number, x2: number, y2: number, speed: number): number => VectorUtil.calcLength(x2 - x1, y2 - y1) / speed;
