import type { Point } from '../../platform/NodeLook';
import { MapTile } from './MapTile';

/** Ways to the eight squares around one; those across a corner are longer. */
const steps = [
  [1, 0, 1],
  [-1, 0, 1],
  [0, 1, 1],
  [0, -1, 1],
  [1, 1, Math.SQRT2],
  [1, -1, Math.SQRT2],
  [-1, 1, Math.SQRT2],
  [-1, -1, Math.SQRT2],
] as const;

/** Adds the corners of a way around what blocks, in map pixels. To a place that cannot be reached it leads as near as possible. */
export function findRoute(map: MapTile, fromX: number, fromY: number, toX: number, toY: number, way: number[]): void {
  if (isLineFree(map, fromX, fromY, toX, toY)) {
    way.push(toX, toY);
    return;
  }
  const { world2tile, tile2World } = MapTile;
  const tx = world2tile(toX);
  const ty = world2tile(toY);
  const squares = search(map, world2tile(fromX), world2tile(fromY), tx, ty);
  if (squares.length < 2) return;
  const points = squares.map(([x, y]): Point => ({ x: tile2World(x), y: tile2World(y) }));
  const [lastX, lastY] = squares.at(-1)!;
  if (lastX === tx && lastY === ty) points.push({ x: toX, y: toY });
  for (const { x, y } of corners(map, { x: fromX, y: fromY }, points)) way.push(x, y);
}

/** Tests every square that the line enters; the map's own line of sight passes over the corners of what blocks. */
function isLineFree(map: MapTile, fromX: number, fromY: number, toX: number, toY: number): boolean {
  const { world2tile, TILE_SIZE } = MapTile;
  const stepX = toX < fromX ? -1 : 1;
  const stepY = toY < fromY ? -1 : 1;
  const endX = world2tile(toX);
  const endY = world2tile(toY);
  let x = world2tile(fromX);
  let y = world2tile(fromY);
  while (x !== endX || y !== endY) {
    // at which share of its length the line leaves this column, and this row
    const leavesColumn = x === endX ? Infinity : ((x + Math.max(stepX, 0)) * TILE_SIZE - fromX) / (toX - fromX);
    const leavesRow = y === endY ? Infinity : ((y + Math.max(stepY, 0)) * TILE_SIZE - fromY) / (toY - fromY);
    if (leavesColumn < leavesRow) x += stepX;
    else y += stepY;
    if (map.isBlockTile(x, y)) return false;
  }
  return true;
}

/** Before the first square. */
const NONE = -1;
type Square = readonly [x: number, y: number];

/** A* over the grid: the squares from the start to the goal, or to the nearest that can be reached. */
function search(map: MapTile, fromX: number, fromY: number, toX: number, toY: number): Square[] {
  const { tile_width: width, tile_height: height } = map;
  const rest = (x: number, y: number): number => Math.hypot(x - toX, y - toY);
  const start = fromY * width + fromX;
  const length = new Float64Array(width * height).fill(Infinity);
  const before = new Int32Array(width * height).fill(NONE);
  length[start] = 0;
  const open = new Heap();
  open.push(start, rest(fromX, fromY));
  let nearest = start;
  let nearestRest = rest(fromX, fromY);
  const least = restOfFree(map, toX, toY);
  for (let at = open.pop(); at !== undefined && nearestRest > least; at = open.pop()) {
    const x = at % width;
    const y = Math.floor(at / width);
    for (const [dx, dy, far] of steps) {
      const nx = x + dx;
      const ny = y + dy;
      if (nx < 0 || ny < 0 || nx >= width || ny >= height) continue;
      const next = ny * width + nx;
      const soFar = length[at] + far;
      if (soFar >= length[next]) continue;
      if (map.isBlockTile(nx, ny) || map.isBlockTile(nx, y) || map.isBlockTile(x, ny)) continue;
      length[next] = soFar;
      before[next] = at;
      const left = rest(nx, ny);
      open.push(next, soFar + left);
      if (left < nearestRest) {
        nearest = next;
        nearestRest = left;
      }
    }
  }
  const squares: Square[] = [];
  for (let at = nearest; at !== NONE; at = before[at]) squares.push([at % width, Math.floor(at / width)]);
  return squares.reverse();
}

/** From the goal to the nearest free square, in squares: no way can end nearer, so that a tap on a roof does not search the whole map. */
function restOfFree(map: MapTile, toX: number, toY: number): number {
  const { tile_width: width, tile_height: height } = map;
  let least = Infinity;
  for (let ring = 0; ring < least && ring < Math.max(width, height); ring++)
    for (let y = Math.max(toY - ring, 0); y <= Math.min(toY + ring, height - 1); y++) {
      const step = Math.abs(y - toY) === ring ? 1 : 2 * ring;
      for (let x = toX - ring; x <= toX + ring; x += step)
        if (x >= 0 && x < width && !map.isBlockTile(x, y)) least = Math.min(least, Math.hypot(x - toX, y - toY));
    }
  return least === Infinity ? 0 : least;
}

/** Leaves out every point that can be passed in a straight line. */
function* corners(map: MapTile, start: Point, points: readonly Point[]): Generator<Point> {
  let from = start;
  for (let i = 1; i < points.length; i++) {
    if (isLineFree(map, from.x, from.y, points[i].x, points[i].y)) continue;
    from = points[i - 1];
    yield from;
  }
  yield points.at(-1)!;
}

/** Gives back the square with the smallest value first. */
class Heap {
  readonly #squares: number[] = [];
  readonly #values: number[] = [];

  push(square: number, value: number): void {
    let at = this.#values.length;
    while (at > 0) {
      const parent = (at - 1) >> 1;
      if (this.#values[parent] <= value) break;
      this.#move(parent, at);
      at = parent;
    }
    this.#put(at, square, value);
  }
  pop(): number | undefined {
    const first = this.#squares[0];
    const square = this.#squares.pop();
    const value = this.#values.pop();
    const count = this.#values.length;
    if (!count) return first;
    let at = 0;
    for (let child = 1; child < count; child = 2 * at + 1) {
      if (child + 1 < count && this.#values[child + 1] < this.#values[child]) child++;
      if (this.#values[child] >= value!) break;
      this.#move(child, at);
      at = child;
    }
    this.#put(at, square!, value!);
    return first;
  }
  #move(from: number, to: number): void {
    this.#put(to, this.#squares[from], this.#values[from]);
  }
  #put(at: number, square: number, value: number): void {
    this.#squares[at] = square;
    this.#values[at] = value;
  }
}
