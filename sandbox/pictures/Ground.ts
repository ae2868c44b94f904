/*
 * Builds the land of one map from its number and size, and answers from it with JPEG pieces and
 * with a grid of collision cells. The constructor settles colours, town and a list of things
 * sorted by their feet. Painting and collision read that same list, so what is seen and what
 * blocks agree. Placement draws on one sequence of dice for the map, while the grass has dice of
 * its own for each cell, so the order of rolls is part of the result.
 */
import { at, dice, disc, draw, fill, hsl, type Pen, shape, stroke } from './draw';
import { layCarpet, moods, standing } from './eventLands';
import { wildThing } from './plants';
import { pave, type Placed, Town } from './town';

const CELL = 112;
/** Map pixels around a piece in which things may reach into it. */
const REACH = 200;
const ROAD = 74;
const COLLISION_TILE = 32;
/** What a collision square says: nobody walks here; who stands here is behind something. */
const BLOCK = 1;
/**
 * BLOCK and HIDE are bits and can be joined: 3 is a square that does both.
 */
const HIDE = 2;
const TOWNS = [1];
/** From this number on a map is that of an event, with a paved field in its middle. */
const EVENTS = 1100;
const FIELD = { rx: 520, ry: 400 };
/** Here the field is an island. */
const LAKES = [1113];
/** Map pixels by which what stands around a field moves in on an island. */
const ON_SHORE = 110;

/** The land of one map: meadows, roads, ponds and trees, the same at every call; on some a town. */
export class Ground {
  readonly #things: Placed[];
  readonly #hue: number;
  readonly #saturation: number;
  readonly #town: Town | null;

  constructor(
    readonly id: number,
    readonly width: number,
    readonly height: number,
  ) {
    const roll = dice(`map${id}`);
    const mood = moods[id];
    // Rolls only if neither a mood nor map 1 fixes the hue; a roll of 0.5 gives 82. The scatter
    // goes on with the same dice, so one roll more or fewer here moves the plants.
    this.#hue = mood?.hue ?? (id === 1 ? 96 : 52 + roll() * 60);
    this.#saturation = mood?.saturation ?? 32;
    // The town receives this object half built: number, size and colours are set, the list of
    // things is not.
    this.#town = TOWNS.includes(id) ? new Town(this) : null;
    const inset = this.#isLake ? ON_SHORE : 0;
    const around = mood ? standing(mood, width / 2, height / 2, FIELD.rx - inset, FIELD.ry - inset) : [];
    const built = [...(this.#town?.things() ?? []), ...around];
    // The scatter needs the town to be set already. It runs to its end before the filter, so a
    // plant dropped here does not change the rolls of the others.
    const wild = this.#isLake ? [] : [...this.#scatter(roll)].filter((plant) => built.every((one) => !isNear(plant, one)));
    // Later things are painted over earlier ones, so what stands lower on the map covers what is
    // behind it.
    this.#things = [...built, ...wild].sort((a, b) => a.y - b.y);
  }

  /** A part of the map, `scale` times its size. */
  picture(left: number, top: number, width: number, height: number, scale = 1): Buffer {
    // The four measures are map pixels: 800 by 600 at a scale of 0.5 gives an image of 400 by 300.
    return draw(width * scale, height * scale, (pen) => at(pen, 0, 0, () => this.#paint(pen, left, top, width, height), 0, scale)).toBuffer(
      'image/jpeg',
      82,
    );
  }

  /** Cells of 32 bits, row by row. */
  tiles(): Uint8Array {
    const columns = Math.ceil(this.width / COLLISION_TILE);
    const rows = Math.ceil(this.height / COLLISION_TILE);
    const cells = new Uint32Array(columns * rows);
    // Asks `bits` about the middle of each square in the range and adds the answer by OR, so a
    // later thing never opens a blocked square. From 40 to 100 these are columns 1 to 3, with
    // middles at 48, 80 and 112. The clamping keeps a thing at the edge from writing into another
    // row.
    const mark = (left: number, top: number, right: number, bottom: number, bits: (x: number, y: number) => number): void => {
      for (let row = Math.max(0, Math.floor(top / COLLISION_TILE)); row < Math.min(rows, bottom / COLLISION_TILE); row++)
        for (let column = Math.max(0, Math.floor(left / COLLISION_TILE)); column < Math.min(columns, right / COLLISION_TILE); column++)
          cells[row * columns + column]! |= bits((column + 0.5) * COLLISION_TILE, (row + 0.5) * COLLISION_TILE);
    };
    mark(0, 0, this.width, this.height, (x, y) => {
      // Middles lie at 16, 48, 80 and so on, so this closes one column at the left and three rows
      // at the top.
      const atEdge = x < 48 || y < 96 || x > this.width - 48 || y > this.height - 32;
      // An island can be walked up to 20 short of its rim, an ellipse with half axes of 500 and
      // 380.
      if (this.#isLake) return this.#isField(x, y, -20) ? 0 : BLOCK | HIDE;
      // A bridge opens the river, but not the edge of the map.
      return atEdge || (this.#town?.isWet(x, y, 8) && !this.#town.isBridge(x, y)) ? BLOCK | HIDE : 0;
    });
    for (const { x, y, solid, size, tall = 0, wide = 0 } of this.#things) {
      const middle = y - (wide > 40 ? solid * 0.35 : 0); // one can stand right before a house
      // Height counts one and a half times, so a solid of 60 blocks 60 to each side but only 40 up
      // and down.
      mark(x - solid, y - solid, x + solid, y + solid, (atX, atY) => (Math.hypot(x - atX, (middle - atY) * 1.5) < solid ? BLOCK | HIDE : 0));
      const side = wide * size - COLLISION_TILE / 4;
      // Without `tall` this lies below y, and without `wide` the side is negative; either way no
      // square hides.
      const top = y - tall * size + COLLISION_TILE / 2;
      // squares that only touch its outline are open ground
      mark(x - side, top, x + side, y, (atX, atY) => (Math.abs(atX - x) < side && atY > top && atY < y ? HIDE : 0));
    }
    // A view of the same memory: four bytes a cell, in the byte order of the machine.
    return new Uint8Array(cells.buffer);
  }

  /**
   * On a height of 2000 the road swings around 1040, between 890 and 1190; the number of the map
   * shifts the wave.
   */
  roadY(x: number): number {
    return this.height * 0.52 + Math.sin(x / 330 + this.id) * 150;
  }
  roadX(y: number): number {
    return this.width * 0.45 + Math.sin(y / 260 + this.id) * 120;
  }

  *#scatter(roll: () => number): Generator<Placed> {
    for (let row = 0; row * CELL < this.height; row++)
      for (let column = 0; column * CELL < this.width; column++) {
        const x = (column + 0.15 + roll() * 0.7) * CELL;
        const y = (row + 0.15 + roll() * 0.7) * CELL;
        const chance = roll();
        const size = 0.8 + roll() * 0.5;
        // Measured straight up or down to one road and straight sideways to the other, not along
        // the shortest way.
        const fromRoad = Math.min(Math.abs(y - this.roadY(x)), Math.abs(x - this.roadX(y)));
        const thing = wildThing(chance, fromRoad, roll);
        const below = y - this.roadY(x);
        // A plant below the road must not rise over it: one 100 tall at size 1 has to stand at
        // least 137 below the road's middle.
        const hidesRoad = !!thing.tall && below > 0 && below < thing.tall * size + ROAD / 2;
        // The rolls are spent before this test, so a refused plant leaves the places of the others
        // as they are.
        if (fromRoad > ROAD * 0.75 && !hidesRoad && !this.#town?.isBuilt(x, y) && !this.#isField(x, y, 120)) yield { x, y, size, ...thing };
      }
  }

  get #isLake(): boolean {
    return LAKES.includes(this.id);
  }
  #isField(x: number, y: number, margin: number): boolean {
    return this.id >= EVENTS && Math.hypot((x - this.width / 2) / (FIELD.rx + margin), (y - this.height / 2) / (FIELD.ry + margin)) < 1;
  }

  #paint(pen: Pen, left: number, top: number, width: number, height: number): void {
    pen.fillStyle = hsl(this.#hue, this.#saturation, 46);
    pen.fillRect(0, 0, width, height);
    // The ground colour was laid in the picture's own coordinates; from here on everything is
    // given in those of the map.
    pen.translate(-left, -top);
    this.#patches(pen, left, top, width, height);
    // The order of these calls is the layering: roads go over the river, and the bridge over the
    // roads.
    this.#town?.paintRiver(pen);
    if (!this.#isLake) this.#roads(pen);
    this.#town?.paintBridge(pen);
    this.#town?.paintSquare(pen);
    if (this.id >= EVENTS) pave(pen, { ...FIELD, x: this.width / 2, y: this.height / 2 });
    if (moods[this.id]?.carpet) layCarpet(pen, this.width / 2, this.height / 2, FIELD.ry);
    // Filtering keeps the order by y. Something reaching farther than REACH from its foot would be
    // cut where two pieces meet.
    const near = this.#things.filter(({ x, y }) => x > left - REACH && x < left + width + REACH && y > top - REACH && y < top + height + REACH);
    for (const { x, y, size, draw: paint } of near) at(pen, x, y, () => paint(pen, size), 0, size);
  }

  /** Lighter and darker grass, placed by the map's own grid, so that pieces meet. */
  #patches(pen: Pen, left: number, top: number, width: number, height: number): void {
    const step = 64;
    for (let row = Math.floor((top - REACH) / step); row * step < top + height + REACH; row++)
      for (let column = Math.floor((left - REACH) / step); column * step < left + width + REACH; column++) {
        // One sequence for the whole piece would depend on where the piece begins, and the grass
        // would break at the seams.
        const roll = dice(`${this.id}:${column}:${row}`);
        const x = (column + roll()) * step;
        const y = (row + roll()) * step;
        fill(disc(pen, x, y, 40 + roll() * 60, 22 + roll() * 30), hsl(this.#hue + roll() * 24 - 12, this.#saturation, 38 + roll() * 18, 0.22));
        if (this.#isLake) continue;
        const bladeX = x + roll() * 40;
        const bladeY = y + roll() * 40;
        stroke(
          shape(pen, [bladeX - 4, bladeY], [bladeX - 6, bladeY - 8], [bladeX, bladeY], [bladeX + 2, bladeY - 10], [bladeX + 4, bladeY]),
          hsl(this.#hue, 42, 30, 0.7),
          1.5,
        );
      }
  }

  /**
   * Points come every 40 pixels from -40 on: a length of 1000 gives 28 of them, the last at 1040,
   * so the ends of a road lie outside the map.
   */
  #roads(pen: Pen): void {
    const points = (length: number, at: (i: number) => [number, number]): [number, number][] =>
      Array.from({ length: Math.ceil(length / 40) + 3 }, (_, i) => at(i * 40 - 40));
    const across = points(this.width, (x) => [x, this.roadY(x)]);
    const along = points(this.height, (y) => [this.roadX(y), y]);
    pen.lineJoin = 'round';
    // Both roads get one colour before the next is laid, so at the crossing no dark border runs
    // across the other road.
    for (const [colour, width] of [
      ['rgba(74, 60, 34, 0.35)', ROAD + 14],
      ['#b59b6a', ROAD],
      ['#c9b182', ROAD - 22],
    ] as const)
      for (const [start, ...rest] of [across, along]) stroke(shape(pen, start!, ...rest), colour, width);
  }
}

/**
 * Near also means behind or just before: something 50 wide and 100 tall with its foot at 500 keeps
 * plants out for 84 to each side, from 380 down to 596.
 */
const isNear = (plant: Placed, built: Placed): boolean => {
  const room = (built.wide ?? built.solid) + 34;
  return Math.abs(plant.x - built.x) < room && plant.y > built.y - (built.tall ?? 0) - 20 && plant.y < built.y + 96;
};
