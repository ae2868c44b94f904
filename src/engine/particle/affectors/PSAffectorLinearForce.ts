/*
 * Adds a constant acceleration to a particle's direction and leaves its position alone.
 */
import * as PSVec3Util from '../math/PSVec3Util';
import type { PSVec3 } from '../math/values';
import type { PSParticle } from '../PSParticle';
import { PSAffector } from './PSAffector';

/** Gravity, or wind. */
export class PSAffectorLinearForce extends PSAffector {
  /** Units a second, each second. */
  readonly #force: PSVec3 = [0, -100, 0];

  setForce(force: Readonly<PSVec3>): void {
    PSVec3Util.copy(force, this.#force);
  }

  /**
   * A force of -50 for 0.1 s adds -5; a step of 0 changes nothing.
   */
  override effectParticle({ direction }: PSParticle, dt: number): void {
    for (let i = 0; i < 3; i++) direction[i] += this.#force[i] * dt;
  }
}
