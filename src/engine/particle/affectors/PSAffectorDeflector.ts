import * as PSVec3Util from '../math/PSVec3Util';
import type { PSVec3 } from '../math/values';
import { calcDynAttr, type PSDynAttr } from '../PSDynAttr';
import type { PSParticle } from '../PSParticle';
import { PSAffector } from './PSAffector';

const NEARLY_0 = 0.000001;

/** A plane from which particles bounce. */
export class PSAffectorDeflector extends PSAffector {
  static readonly DEF_ATTR = { BOUNCE: 1 };
  readonly #point: PSVec3 = [0, 0, 0];
  /** A unit vector. */
  readonly #normal: PSVec3 = [0, -1, 0];
  #bounce: PSDynAttr | null = null;

  setPlanePoint(point: Readonly<PSVec3>): void {
    PSVec3Util.copy(point, this.#point);
  }
  setPlaneNormal(normal: Readonly<PSVec3>): void {
    PSVec3Util.normalize(PSVec3Util.copy(normal, this.#normal));
  }
  /** The share of its speed that a particle keeps. */
  setDynBounce(bounce: PSDynAttr): void {
    this.#bounce = bounce;
  }

  override effectParticle(particle: PSParticle, dt: number): void {
    const normal = this.#normal;
    const { position, direction } = particle;
    const approach = PSVec3Util.dot(normal, direction) * dt;
    const distance = PSVec3Util.dot(normal, position) - PSVec3Util.dot(normal, this.#point);
    if (approach >= -NEARLY_0 || distance + approach >= NEARLY_0) return;
    if (!this.#meetPlane(position, direction[0] * dt, direction[1] * dt)) return;
    const back = 2 * PSVec3Util.dot(direction, normal);
    const bounce = calcDynAttr(this.#bounce, particle.timeFactor, PSAffectorDeflector.DEF_ATTR.BOUNCE);
    for (let i = 0; i < 3; i++) direction[i] = (direction[i] - normal[i] * back) * bounce;
  }
  /** Moves the particle along its way to the plane, as both are seen on the screen; not when the way runs beside it. */
  #meetPlane(position: PSVec3, dx: number, dy: number): boolean {
    const [nx, ny] = this.#normal;
    const det = -dy * ny - nx * dx;
    if (Math.abs(det) < NEARLY_0) return false;
    const plane = nx * this.#point[0] + ny * this.#point[1];
    const way = -dy * position[0] + dx * position[1];
    PSVec3Util.set(position, (ny * way - dx * plane) / det, (-dy * plane - nx * way) / det, position[2]);
    return true;
  }
}
