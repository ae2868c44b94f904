/*
 * Draws the visible particles of a unit as textured rectangles, one bitmap node for each. A
 * drawing first brings texture and filter up to date, then walks the unit's live particles and
 * gives each a source area, a size, a colour and a matrix. The nodes are reused by position in the
 * list, so commands of the last drawing must have been cleared by `reset` before.
 */
import { BitmapNode } from '../../platform/display/renderNodes';
import { RAD } from '../../platform/math';
import type { Matrix2D } from '../../platform/Matrix2D';
import type { Texture } from '../../platform/res/Texture';
import * as PSVec3Util from './math/PSVec3Util';
import { ParticleType, type PSParticle } from './PSParticle';
import { MAT_TYPE, PSRenderer } from './PSRenderer';

/** On which side of the particle its picture lies. */
export enum BillboardOrigin {
  TOP_LEFT = 0,
  TOP_CENTER = 1,
  TOP_RIGHT = 2,
  CENTER_LEFT = 3,
  CENTER = 4,
  CENTER_RIGHT = 5,
  BOTTOM_LEFT = 6,
  BOTTOM_CENTER = 7,
  BOTTOM_RIGHT = 8,
}
export enum BillboardType {
  POINT = 0,
  ORIENTED_COMMON = 1,
  /** Its top points where the particle flies; all others look like `POINT`. */
  ORIENTED_SELF = 2,
  PERPENDICULAR_COMMON = 3,
  PERPENDICULAR_SELF = 4,
}

const LIGHTER_IN = 3;
const NORMAL = 0;

/** A picture for each particle, all with the same texture. */
export class PSRendererBillboard extends PSRenderer {
  #type = BillboardType.POINT;
  /** Where the particle lies in its picture, as shares of the size. */
  #originX = 0.5;
  #originY = 0.5;

  setBillboardType(type: BillboardType): void {
    this.#type = type;
  }
  setOriginType(origin: BillboardOrigin): void {
    const known = BillboardOrigin[origin] ? origin : BillboardOrigin.CENTER;
    // Relies on the enum counting row by row, three to a row. `TOP_LEFT` (0) gives 1 and 1: the
    // particle lies at the picture's bottom right corner, so the picture is up and left of it.
    // `BOTTOM_RIGHT` (8) gives 0 and 0.
    this.#originX = 1 - (known % 3) / 2;
    this.#originY = 1 - Math.floor(known / 3) / 2;
  }

  override render(): void {
    this.updateTexture();
    this.updateFilter();
    const image = this.texture?.texture;
    // Still null while the picture loads; the unit then shows nothing and tries again at the next
    // drawing.
    if (!image) return;
    this.node.blendMode = this.matType === MAT_TYPE.NORMAL ? LIGHTER_IN : NORMAL;
    this.node.matrix = this.unit.matrix;
    let used = 0;
    for (const particle of this.unit.getActiveParticleList()) {
      if (!particle.width || !particle.height || particle.type !== ParticleType.Visual) continue;
      if (used === this.node.nodes.length) this.node.addNode(new BitmapNode());
      this.#draw(particle, image, this.node.nodes[used++] as BitmapNode);
    }
  }
  #draw(particle: PSParticle, image: Texture, node: BitmapNode): void {
    const { sourceWidth, sourceHeight } = image;
    const { left, top, color } = particle;
    node.image = image;
    node.imageWidth = sourceWidth;
    node.imageHeight = sourceHeight;
    const command = node.addCommand();
    // Shares become pixels: with a source 256 wide, `left` 0.25 and `right` 0.5 take 64 pixels
    // from x 64 on.
    command[0] = left * sourceWidth;
    command[1] = top * sourceHeight;
    command[2] = (particle.right - left) * sourceWidth;
    command[3] = (particle.bottom - top) * sourceHeight;
    command[6] = particle.width;
    command[7] = particle.height;
    node.red = color[0];
    node.green = color[1];
    node.blue = color[2];
    node.alpha = color[3];
    node.matrix = this.calcParticleMatrix(particle);
    node.filter = this.filter;
  }

  /** From the picture's space, whose y points down, to the unit's on the screen. */
  calcParticleMatrix({ position, direction, angle, scale, width, height, matrix }: PSParticle): Matrix2D {
    // where the top of the picture points, y up
    let x = 0;
    let y = 1;
    // A particle that stands still has no direction, so it stays upright and the division by zero
    // is avoided.
    const speed = this.#type === BillboardType.ORIENTED_SELF ? PSVec3Util.len(direction) : 0;
    if (speed) {
      x = direction[0] / speed;
      y = direction[1] / speed;
    }
    if (angle) {
      // Positive angles turn anticlockwise on the screen: 90 turns a top that pointed up to the
      // left.
      const sin = Math.sin(angle * RAD);
      const cos = Math.cos(angle * RAD);
      const before = x;
      x = cos * before - sin * y;
      y = sin * before + cos * y;
    }
    const a = y * scale;
    const b = x * scale;
    const left = width * this.#originX;
    const up = height * this.#originY;
    matrix.a = matrix.d = a;
    matrix.b = b;
    matrix.c = -b;
    // Shifts the picture so that its origin lands on the particle. Size 64 by 64, centred,
    // unturned, at (10, 20): `tx` is 10 - 32 = -22 and `ty` is -20 - 32 = -52, so the picture's
    // point (32, 32) falls on (10, -20).
    matrix.tx = position[0] - left * a + up * b;
    matrix.ty = -position[1] - left * b - up * a;
    return matrix;
  }
}
