/*
 * Turns each particle about an axis through the centre by speed times step. Position and direction
 * are changed in place by the same quaternion, so the way it flies turns along with the place
 * where it is.
 */
import { RAD } from '../../../platform/math';
import * as PSQuaternionUtil from '../math/PSQuaternionUtil';
import * as PSVec3Util from '../math/PSVec3Util';
import { PSQuaternionFtry } from '../math/valueFactories';
import type { PSVec3 } from '../math/values';
import { calcDynAttr, type PSDynAttr } from '../PSDynAttr';
import type { PSParticle } from '../PSParticle';
import { PSAffector } from './PSAffector';

/** Rotates positions and directions about an axis. */
export class PSAffectorVortex extends PSAffector {
  static readonly DEF_ATTR = { SPEED: 90 };
  readonly #center: PSVec3 = [0, 0, 0];
  /** A unit vector; this one looks at the player. */
  readonly #axis: PSVec3 = [0, 0, 1];
  #speed: PSDynAttr | null = null;

  setCenter(center: Readonly<PSVec3>): void {
    PSVec3Util.copy(center, this.#center);
  }
  setAxis(axis: Readonly<PSVec3>): void {
    PSVec3Util.normalize(PSVec3Util.copy(axis, this.#axis));
  }
  /** Degrees a second. */
  setDynSpeed(speed: PSDynAttr): void {
    this.#speed = speed;
  }

  override effectParticle({ position, direction, timeFactor }: PSParticle, dt: number): void {
    const angle = calcDynAttr(this.#speed, timeFactor, PSAffectorVortex.DEF_ATTR.SPEED) * dt * RAD;
    const turn = PSQuaternionUtil.rotationAxis2Quaternion(this.#axis, angle, PSQuaternionFtry.ins().create(0, 0, 0, 1));
    // The quaternion turns about the origin, so the centre is taken off first and added back
    // after. With the centre at [10, 0, 0], a quarter turn takes [20, 0, 0] to [10, 10, 0]. The
    // direction needs no such shift, as it has no place.
    PSVec3Util.sub(position, this.#center, position);
    PSQuaternionUtil.quaternionMultiplyVec3(turn, position, position);
    PSVec3Util.add(position, this.#center, position);
    PSQuaternionUtil.quaternionMultiplyVec3(turn, direction, direction);
    PSQuaternionFtry.ins().release(turn);
  }
}
