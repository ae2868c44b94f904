/*
 * Lays out a town on the courses it is given and paints the ground for it. The constructor fixes
 * the centre; after that nothing is stored, and places, tests and paintings are computed anew from
 * `land`. Water is drawn, tested and kept free of houses by way of `riverX`, so a change to that
 * curve moves them all together. `paintRiver` has to come before `paintBridge`, or the water would
 * cover the deck.
 */
import { cauldron, house, lantern, stall, well } from './buildings';
import { at, disc, fade, fill, type Pen, shape, stroke } from './draw';
import type { Kind } from './plants';

/** Where the roads and the water of a map run, in map pixels. */
export interface Courses {
  width: number;
  height: number;
  /** Of the road from side to side, and of the one from top to bottom. */
  roadY(x: number): number;
  roadX(y: number): number;
}
export interface Placed extends Kind {
  x: number;
  y: number;
  size: number;
}
const SQUARE = { rx: 300, ry: 170 };
const RIVER = 62;
/** Half the bridge along the river. */
const BRIDGE = 58;

/** A town about the crossing of the roads, with a river behind it that only a bridge crosses. */
export class Town {
  readonly x: number;
  readonly y: number;

  constructor(private readonly land: Courses) {
    // The order matters: y is read from the road at the x just found, so the centre lies exactly
    // on the road from side to side.
    this.x = land.roadX(land.height * 0.48);
    this.y = land.roadY(this.x);
  }

  *things(): Generator<Placed> {
    const { x, y, land } = this;
    yield { x, y: y + 10, size: 1, ...cauldron };
    for (const [dx, dy, hue] of [
      [-210, -70, 4],
      [205, -62, 200],
      [-196, 118, 130],
      [200, 124, 36],
    ] as const)
      yield { x: x + dx, y: y + dy, size: 1, ...stall(hue) };
    yield { x: x + 330, y: y + 206, size: 1, ...well };
    yield* this.houses();
    for (let along = 240; along < land.width - 200; along += 320)
      if (!this.isWet(along, land.roadY(along), 40) && Math.abs(along - x) > SQUARE.rx)
        yield { x: along, y: land.roadY(along) - 46, size: 1, ...lantern };
  }
  /** In rows on both sides of the road. */
  private *houses(): Generator<Placed> {
    const { land } = this;
    let count = 0;
    for (let along = 170; along < land.width - 130; along += 236) {
      const far = Math.abs(along - this.x);
      for (const side of [-1, 1]) {
        // The range is 220 wide and the houses are 236 apart, so each flank of the square gets at
        // most one inn.
        const inn = far > 200 && far < 420 && side < 0;
        const gap = side < 0 ? 96 : 232;
        // Beside the square the rows step back: 96 + 150 = 246 above the road, 232 + 110 = 342
        // below it.
        const y = land.roadY(along) + side * gap + (far < SQUARE.rx + 60 ? side * (side < 0 ? 150 : 110) : 0);
        // Skipped before `count` goes up, so the four hues keep their order across the gaps.
        if (Math.abs(along - land.roadX(y)) < 150 || this.isWet(along, y, 130)) continue;
        yield { x: along, y, size: 1, ...house([205, 172, 350, 222][count++ % 4]!, inn ? 76 : 60, inn ? 2 : 1) };
      }
    }
  }

  riverX(y: number): number {
    return this.land.width * 0.82 + Math.sin(y / 210) * 90;
  }
  isWet(x: number, y: number, margin = 0): boolean {
    return Math.abs(x - this.riverX(y)) < RIVER + margin;
  }
  isBridge(x: number, y: number): boolean {
    // Looks at y alone and holds along the whole road, so it means the bridge just where `isWet`
    // holds too.
    return Math.abs(y - this.land.roadY(x)) < BRIDGE - 14;
  }
  /** Nothing grows here. */
  isBuilt(x: number, y: number): boolean {
    return Math.hypot((x - this.x) / (SQUARE.rx + 60), (y - this.y) / (SQUARE.ry + 60)) < 1 || this.isWet(x, y, 60);
  }

  paintRiver(pen: Pen): void {
    // Starts 32 above the map and ends at least 32 below it, which keeps the line's ends out of
    // sight: a height of 1000 gives 35 points from -32 to 1056.
    const course = (dx: number): number[][] =>
      Array.from({ length: Math.ceil(this.land.height / 32) + 3 }, (_, i) => [this.riverX(i * 32 - 32) + dx, i * 32 - 32]);
    const along = (dx: number, colour: string, width: number): void => {
      const [start, ...rest] = course(dx);
      stroke(shape(pen, start as [number, number], ...rest), colour, width);
    };
    pen.lineJoin = 'round';
    // From wide to narrow, 146, 124, 90 and 40, so that each stroke leaves a rim of the one
    // before.
    along(0, '#8d7a52', 2 * RIVER + 22);
    along(0, '#3f8aa0', 2 * RIVER);
    along(-6, '#58a6b8', 2 * RIVER - 34);
    along(-10, '#7cc3cd', 2 * RIVER - 84);
    for (let y = 20; y < this.land.height; y += 74)
      stroke(shape(pen, [this.riverX(y) - 34, y], [this.riverX(y) - 16, y - 6, this.riverX(y) + 4, y]), 'rgba(255, 255, 255, 0.45)', 2);
  }
  /** Over the road, so it comes after it. */
  paintBridge(pen: Pen): void {
    // River and road each need the other's coordinate, so this starts from the river's mean x and
    // takes one step.
    const x = this.riverX(this.land.roadY(this.land.width * 0.82));
    const y = this.land.roadY(x);
    const reach = RIVER + 26;
    at(pen, x, y, () => {
      pen.fillStyle = fade(pen, [0, -BRIDGE, 0, BRIDGE], '#b98552', '#946138');
      pen.fillRect(-reach, -BRIDGE + 8, 2 * reach, 2 * BRIDGE - 16);
      for (let plank = -reach; plank <= reach; plank += 15)
        stroke(shape(pen, [plank, -BRIDGE + 8], [plank, BRIDGE - 8]), 'rgba(60, 34, 18, 0.45)', 2);
      for (const side of [-1, 1]) {
        const rail = side * (BRIDGE - 8);
        stroke(shape(pen, [-reach, rail - 22], [0, rail - 36, reach, rail - 22]), '#b43a2e', 6);
        for (let post = -reach; post <= reach; post += reach / 3) stroke(shape(pen, [post, rail], [post, rail - 30]), '#8e2c22', 6);
      }
    });
  }
  paintSquare(pen: Pen): void {
    pave(pen, { ...SQUARE, x: this.x, y: this.y });
  }
}

/** An oval of paving stones. */
export function pave(pen: Pen, { x, y, rx, ry }: { x: number; y: number; rx: number; ry: number }): void {
  const joint = 'rgba(90, 78, 52, 0.28)';
  fill(disc(pen, x, y, rx + 12, ry + 10), '#8e8468');
  fill(disc(pen, x, y, rx, ry), '#cfc4a4');
  // The clip lasts until `restore`; without the pair, whatever is painted later would be cut to
  // this oval.
  pen.save();
  disc(pen, x, y, rx, ry);
  pen.clip();
  for (let row = 0, top = y - ry; top < y + ry; top += 22, row++) {
    stroke(shape(pen, [x - rx, top], [x + rx, top]), joint, 1.5);
    for (let left = x - rx + (row % 2) * 24; left < x + rx; left += 48) stroke(shape(pen, [left, top], [left, top + 22]), joint, 1.5);
  }
  pen.restore();
  for (const share of [0.72, 0.42]) stroke(disc(pen, x, y, rx * share, ry * share), 'rgba(214, 169, 79, 0.7)', 4);
}
