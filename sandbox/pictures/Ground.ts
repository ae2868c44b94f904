import { at, dice, disc, draw, fade, fill, hsl, type Pen, pick, shape, stroke } from './draw';
import { pine } from './scenery';

const CELL = 112;
/** Map pixels around a piece in which things may reach into it. */
const REACH = 170;
const ROAD = 74;
const COLLISION_TILE = 32;

interface Thing {
  x: number;
  y: number;
  size: number;
  /** Within this many pixels nobody can stand. */
  solid: number;
  draw(pen: Pen, size: number): void;
}

/** The land of one map: meadows, roads, ponds, trees and a few houses, the same at every call. */
export class Ground {
  readonly #things: Thing[];
  readonly #hue: number;

  constructor(
    readonly id: number,
    readonly width: number,
    readonly height: number,
  ) {
    const roll = dice(`map${id}`);
    this.#hue = id === 1 ? 96 : 52 + roll() * 60;
    this.#things = [...this.#scatter(roll)].sort((a, b) => a.y - b.y);
  }

  /** A part of the map, `scale` times its size. */
  picture(left: number, top: number, width: number, height: number, scale = 1): Buffer {
    return draw(width * scale, height * scale, (pen) => at(pen, 0, 0, () => this.#paint(pen, left, top, width, height), 0, scale)).toBuffer(
      'image/jpeg',
      82,
    );
  }

  /** Cells of 32 bits, row by row: 3 where nobody can walk and nothing is put. */
  tiles(): Uint8Array {
    const [columns, rows] = [Math.ceil(this.width / COLLISION_TILE), Math.ceil(this.height / COLLISION_TILE)];
    const cells = new Uint32Array(columns * rows);
    const block = (left: number, top: number, right: number, bottom: number, fits: (x: number, y: number) => boolean): void => {
      for (let row = Math.max(0, Math.floor(top / COLLISION_TILE)); row < Math.min(rows, bottom / COLLISION_TILE); row++)
        for (let column = Math.max(0, Math.floor(left / COLLISION_TILE)); column < Math.min(columns, right / COLLISION_TILE); column++)
          if (fits((column + 0.5) * COLLISION_TILE, (row + 0.5) * COLLISION_TILE)) cells[row * columns + column] = 3;
    };
    block(0, 0, this.width, this.height, (x, y) => x < 48 || y < 96 || x > this.width - 48 || y > this.height - 32);
    for (const { x, y, solid } of this.#things)
      block(x - solid, y - solid, x + solid, y + solid, (atX, atY) => Math.hypot(x - atX, (y - atY) * 1.5) < solid);
    return new Uint8Array(cells.buffer);
  }

  /** How far a point lies from the next road. */
  #fromRoad(x: number, y: number): number {
    const across = Math.abs(y - this.height * 0.52 - Math.sin(x / 330 + this.id) * 150);
    const along = Math.abs(x - this.width * 0.45 - Math.sin(y / 260 + this.id) * 120);
    return Math.min(across, along);
  }

  *#scatter(roll: () => number): Generator<Thing> {
    for (let row = 0; row * CELL < this.height; row++)
      for (let column = 0; column * CELL < this.width; column++) {
        const [x, y] = [(column + 0.15 + roll() * 0.7) * CELL, (row + 0.15 + roll() * 0.7) * CELL];
        const [chance, size] = [roll(), 0.8 + roll() * 0.5];
        const distance = this.#fromRoad(x, y);
        if (distance > ROAD * 0.75) yield { x, y, size, ...pickThing(chance, distance, roll) };
      }
  }

  #paint(pen: Pen, left: number, top: number, width: number, height: number): void {
    const hue = this.#hue;
    pen.fillStyle = hsl(hue, 32, 46);
    pen.fillRect(0, 0, width, height);
    pen.translate(-left, -top);
    this.#patches(pen, left, top, width, height);
    this.#roads(pen);
    const near = this.#things.filter(({ x, y }) => x > left - REACH && x < left + width + REACH && y > top - REACH && y < top + height + REACH);
    for (const { x, y, size, draw: paint } of near) at(pen, x, y, () => paint(pen, size), 0, size);
  }

  /** Lighter and darker grass, placed by the map's own grid, so that pieces meet. */
  #patches(pen: Pen, left: number, top: number, width: number, height: number): void {
    const step = 64;
    for (let row = Math.floor((top - REACH) / step); row * step < top + height + REACH; row++)
      for (let column = Math.floor((left - REACH) / step); column * step < left + width + REACH; column++) {
        const roll = dice(`${this.id}:${column}:${row}`);
        const [x, y] = [(column + roll()) * step, (row + roll()) * step];
        fill(disc(pen, x, y, 40 + roll() * 60, 22 + roll() * 30), hsl(this.#hue + roll() * 24 - 12, 34, 38 + roll() * 18, 0.22));
        const [bladeX, bladeY] = [x + roll() * 40, y + roll() * 40];
        stroke(
          shape(pen, [bladeX - 4, bladeY], [bladeX - 6, bladeY - 8], [bladeX, bladeY], [bladeX + 2, bladeY - 10], [bladeX + 4, bladeY]),
          hsl(this.#hue, 42, 30, 0.7),
          1.5,
        );
      }
  }

  #roads(pen: Pen): void {
    const across = Array.from({ length: Math.ceil(this.width / 40) + 2 }, (_, i) => [
      i * 40 - 40,
      this.height * 0.52 + Math.sin((i * 40 - 40) / 330 + this.id) * 150,
    ]);
    const along = Array.from({ length: Math.ceil(this.height / 40) + 2 }, (_, i) => [
      this.width * 0.45 + Math.sin((i * 40 - 40) / 260 + this.id) * 120,
      i * 40 - 40,
    ]);
    pen.lineJoin = 'round';
    for (const [colour, width] of [
      ['rgba(74, 60, 34, 0.35)', ROAD + 14],
      ['#b59b6a', ROAD],
      ['#c9b182', ROAD - 22],
    ] as const)
      for (const points of [across, along]) stroke(shape(pen, points[0] as [number, number], ...points.slice(1)), colour, width);
  }
}

type Kind = Pick<Thing, 'solid' | 'draw'>;
function pickThing(chance: number, fromRoad: number, roll: () => number): Kind {
  const hue = roll() * 60;
  if (fromRoad > 190 && chance < 0.05) return { solid: 92, draw: (pen) => house(pen, hue) };
  if (fromRoad > 170 && chance < 0.12) return { solid: 78, draw: pond };
  if (chance < 0.5) return { solid: 26, draw: (pen) => tree(pen, hue) };
  if (chance < 0.62) return { solid: 26, draw: (pen) => (shadow(pen, 30), pine(pen, 0, 0, 1.25, 130 + hue / 2)) };
  if (chance < 0.74) return { solid: 30, draw: rock };
  const petal = pick(roll, ['#f6e27a', '#f2a6c0', '#ffffff', '#b9a2ee']);
  return { solid: 0, draw: (pen) => flowers(pen, petal) };
}

const shadow = (pen: Pen, reach: number): Pen => fill(disc(pen, 4, 0, reach, reach * 0.36), 'rgba(20, 30, 15, 0.3)');

function tree(pen: Pen, hue: number): void {
  shadow(pen, 40);
  fill(shape(pen, [-8, 2], [-4, -40], [5, -40], [9, 2]), '#5a412c');
  const blossom = hue > 48;
  const [dark, light] = blossom ? ['#c46f8c', '#f7c3d0'] : [hsl(90 + hue, 40, 27), hsl(80 + hue, 45, 48)];
  for (const [x, y, size] of [
    [-24, -52, 25],
    [24, -50, 25],
    [0, -72, 32],
    [2, -46, 27],
  ] as const)
    fill(disc(pen, x, y, size, size * 0.86), fade(pen, [x, y - size, x, y + size], light, dark));
}
function rock(pen: Pen): void {
  shadow(pen, 32);
  shape(pen, [-28, 2], [-22, -18], [-6, -30], [14, -24], [28, -4], [24, 6], [-20, 8]).closePath();
  stroke(fill(pen, fade(pen, [0, -30, 0, 8], '#b9bcb2', '#6c7068')), 'rgba(40, 44, 40, 0.6)', 1.5);
  fill(shape(pen, [-6, -30], [14, -24], [4, -12], [-14, -14]), 'rgba(255, 255, 255, 0.25)');
}
function flowers(pen: Pen, petal: string): void {
  for (const [x, y] of [
    [-18, 0],
    [-4, -8],
    [10, 2],
    [20, -6],
  ] as const) {
    for (let i = 0; i < 5; i++) fill(disc(pen, x + Math.cos(i * 1.26) * 3.4, y + Math.sin(i * 1.26) * 3, 2.6), petal);
    fill(disc(pen, x, y, 2), '#d98a1c');
  }
}
function pond(pen: Pen): void {
  fill(disc(pen, 0, 0, 74, 44), '#8d7a52');
  fill(disc(pen, 0, 2, 66, 37), fade(pen, [0, -36, 0, 40], '#3c7f96', '#8ecbd4'));
  for (const [x, y, reach] of [
    [-20, -6, 22],
    [16, 10, 26],
  ] as const)
    stroke(disc(pen, x, y, reach, reach * 0.28), 'rgba(255, 255, 255, 0.35)', 1.5);
  for (const [x, y] of [
    [-34, 10],
    [30, -12],
  ] as const) {
    fill(disc(pen, x, y, 10, 6), '#4f9a4c');
    fill(disc(pen, x + 2, y - 4, 4.5), '#f2a6c0');
  }
}
function house(pen: Pen, hue: number): void {
  shadow(pen, 92);
  pen.fillStyle = '#ead9b4';
  pen.fillRect(-62, -62, 124, 62);
  pen.fillStyle = '#6b3a28';
  for (const x of [-62, -22, 16, 54]) pen.fillRect(x, -62, 8, 62);
  pen.fillRect(-12, -40, 26, 40);
  shape(pen, [-92, -50], [-66, -62, -50, -104], [50, -104], [66, -62, 92, -50]).closePath();
  stroke(fill(pen, fade(pen, [0, -104, 0, -50], hsl(170 + hue, 32, 42), hsl(170 + hue, 36, 20))), '#d6a94f', 2.5);
  stroke(shape(pen, [-52, -106], [52, -106]), '#d6a94f', 6);
}
