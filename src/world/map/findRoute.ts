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
  const { world2tile, tile2World } = MapTile;
  const [tx, ty] = [world2tile(toX), world2tile(toY)];
  const squares = search(map, world2tile(fromX), world2tile(fromY), tx, ty);
  if (squares.length < 2) return;
  const last = squares.at(-1)!;
  for (const [x, y] of corners(map, squares)) way.push(tile2World(x), tile2World(y));
  if (last[0] === tx && last[1] === ty) way.splice(-2, 2, toX, toY);
}

type Square = readonly [x: number, y: number];

/** The squares from the start to the goal, or to the nearest that can be reached. */
function search(map: MapTile, fromX: number, fromY: number, toX: number, toY: number): Square[] {
  const { tile_width: width, tile_height: height } = map;
  const rest = (x: number, y: number): number => Math.hypot(x - toX, y - toY);
  const start = fromY * width + fromX;
  const length = new Map([[start, 0]]);
  const before = new Map<number, number>();
  const open = new Heap();
  open.push(start, rest(fromX, fromY));
  let nearest = start;
  let nearestRest = rest(fromX, fromY);
  for (let at = open.pop(); at !== undefined && nearestRest > 0; at = open.pop()) {
    const [x, y] = [at % width, Math.floor(at / width)];
    for (const [dx, dy, far] of steps) {
      const [nx, ny] = [x + dx, y + dy];
      if (nx < 0 || ny < 0 || nx >= width || ny >= height) continue;
      if (map.isBlockTile(nx, ny) || map.isBlockTile(nx, y) || map.isBlockTile(x, ny)) continue;
      const next = ny * width + nx;
      const so = length.get(at)! + far;
      if (so >= (length.get(next) ?? Infinity)) continue;
      length.set(next, so);
      before.set(next, at);
      const left = rest(nx, ny);
      open.push(next, so + left);
      if (left < nearestRest) [nearest, nearestRest] = [next, left];
    }
  }
  const squares: Square[] = [];
  for (let at: number | undefined = nearest; at !== undefined; at = before.get(at)) squares.unshift([at % width, Math.floor(at / width)]);
  return squares;
}

/** Leaves out every square that can be passed in a straight line. */
function* corners(map: MapTile, squares: readonly Square[]): Generator<Square> {
  let from = squares[0];
  for (let i = 2; i < squares.length; i++) {
    if (!map.isBlockBetweenTiles(...from, ...squares[i])) continue;
    from = squares[i - 1];
    yield from;
  }
  yield squares.at(-1)!;
}

/** Gives back the square with the smallest value first. */
class Heap {
  readonly #squares: number[] = [];
  readonly #values: number[] = [];

  push(square: number, value: number): void {
    let at = this.#values.length;
    for (let up; at > 0 && this.#values[(up = (at - 1) >> 1)] > value; at = up) this.#move(up, at);
    this.#put(at, square, value);
  }
  pop(): number | undefined {
    const first = this.#squares[0];
    const [square, value] = [this.#squares.pop(), this.#values.pop()];
    const count = this.#values.length;
    if (!count) return first;
    let at = 0;
    for (let down; (down = 2 * at + 1) < count; at = down) {
      if (down + 1 < count && this.#values[down + 1] < this.#values[down]) down++;
      if (this.#values[down] >= value!) break;
      this.#move(down, at);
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
