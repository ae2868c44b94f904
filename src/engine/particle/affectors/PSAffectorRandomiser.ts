/*
 * Adds a random offset to the first two components of either the direction or the position of a
 * particle. It draws anew in each call, scaled by the unit's default particle size, the step and
 * the range, so a step of 0 moves nothing.
 */
import * as PSVec3Util from '../math/PSVec3Util';
import { randInRangeFloat } from '../math/random';
import type { PSVec3 } from '../math/values';
import type { PSParticle } from '../PSParticle';
import { PSAffector } from './PSAffector';

/** Jitters the positions or the directions of particles. */
export class PSAffectorRandomiser extends PSAffector {
  #randomDirection = true;
  /** In sizes of a particle of the unit; the depth is not seen. */
  readonly #deviation: PSVec3 = [1, 1, 1];
  #range = 100;

  setRandomDirection(flag: boolean): void {
    this.#randomDirection = flag;
  }
  setMaxDeviation(deviation: Readonly<PSVec3>): void {
    PSVec3Util.copy(deviation, this.#deviation);
  }
  setMaxDeviationX(x: number): void {
    this.#deviation[0] = x;
  }
  setMaxDeviationY(y: number): void {
    this.#deviation[1] = y;
  }
  setMaxDeviationZ(z: number): void {
    this.#deviation[2] = z;
  }
  setRandomRange(range: number): void {
    this.#range = range;
  }

  override effectParticle(particle: PSParticle, dt: number): void {
    const [x, y] = this.#deviation;
    const moved = this.#randomDirection ? particle.direction : particle.position;
    // A deviation of 1, a width of 64, a step of 0.1 and a range of 10 give at most 64 either way.
    moved[0] += randInRangeFloat(-x, x) * this.unit.getDefaultWidth() * dt * this.#range;
    moved[1] += randInRangeFloat(-y, y) * this.unit.getDefaultHeight() * dt * this.#range;
  }
}
