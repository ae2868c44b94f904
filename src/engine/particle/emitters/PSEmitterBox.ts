/*
 * Spreads starting points evenly through a box that may be turned. The setters keep size and axes
 * and work out the three half extents again at once, so that starting a particle takes only three
 * random shares and some additions.
 */
import * as PSVec3Util from '../math/PSVec3Util';
import { randInRangeFloat } from '../math/random';
import type { PSVec3 } from '../math/values';
import type { PSParticle } from '../PSParticle';
import { PSEmitter } from './PSEmitter';

/** Anywhere in a box around its place. */
export class PSEmitterBox extends PSEmitter {
  readonly #size: PSVec3 = [0, 0, 0];
  /**
   * This and `#up` are used at the length they are given, so unit vectors at right angles keep the
   * box true to its size.
   */
  readonly #direction: PSVec3 = [0, 0, 1];
  readonly #up: PSVec3 = [0, 1, 0];
  /** From the middle to the sides. */
  readonly #ranges: readonly PSVec3[] = [
    [0, 0, 0],
    [0, 0, 0],
    [0, 0, 0],
  ];

  getEmitterType(): string {
    return 'Box';
  }
  setBoxSize([width, height, depth]: Readonly<PSVec3>): void {
    PSVec3Util.set(this.#size, width, height, depth);
    this.#measure();
  }
  setBoxWidth(width: number): void {
    this.setBoxSize([width, this.#size[1], this.#size[2]]);
  }
  setBoxHeight(height: number): void {
    this.setBoxSize([this.#size[0], height, this.#size[2]]);
  }
  setBoxDepth(depth: number): void {
    this.setBoxSize([this.#size[0], this.#size[1], depth]);
  }
  setBoxDir(direction: Readonly<PSVec3>): void {
    PSVec3Util.copy(direction, this.#direction);
    this.#measure();
  }
  setBoxUp(up: Readonly<PSVec3>): void {
    PSVec3Util.copy(up, this.#up);
    this.#measure();
  }
  #measure(): void {
    const [width, height, depth] = this.#size;
    const [x, y, z] = this.#ranges;
    // The width runs across the other two axes. With the default axes a size of [10, 20, 40] gives
    // [5, 0, 0], [0, 10, 0] and [0, 0, 20].
    PSVec3Util.multiply(PSVec3Util.cross(this.#up, this.#direction, x), width / 2, x);
    PSVec3Util.multiply(this.#up, height / 2, y);
    PSVec3Util.multiply(this.#direction, depth / 2, z);
  }

  override initParticlePos(particle: PSParticle): void {
    super.initParticlePos(particle);
    const { position } = particle;
    for (let side = 0; side < 3; side++) {
      // One share for a whole side, not for each coordinate, keeps the point inside a turned box.
      const share = randInRangeFloat(-1, 1);
      for (let i = 0; i < 3; i++) position[i] += this.#ranges[side][i] * share;
    }
  }
}
