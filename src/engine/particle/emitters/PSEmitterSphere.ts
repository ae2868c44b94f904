/*
 * Starts each particle at a random point of a sphere's surface and can send it outward from there.
 * The unit vector drawn for the position is kept for the direction, so the position has to be set
 * first, as `initParticle` does.
 */
import * as PSVec3Util from '../math/PSVec3Util';
import { randInRangeFloat } from '../math/random';
import type { PSVec3 } from '../math/values';
import type { PSParticle } from '../PSParticle';
import { PSEmitter } from './PSEmitter';

/** On a sphere around its place. */
export class PSEmitterSphere extends PSEmitter {
  #radius = 0;
  #autoDirection = false;
  /** From the middle to the latest particle, of the length 1. */
  readonly #point: PSVec3 = [1, 0, 0];

  getEmitterType(): string {
    return 'Sphere';
  }
  setRadius(radius: number): void {
    this.#radius = radius;
  }
  /** Particles fly away from the middle. */
  setAutoDir(flag: boolean): void {
    this.#autoDirection = flag;
  }

  override initParticlePos(particle: PSParticle): void {
    const point = this.#point;
    for (let i = 0; i < 3; i++) point[i] = randInRangeFloat(-1, 1);
    // Three zeros have no direction to normalize, so the particle goes to the right.
    if (!PSVec3Util.len(point)) point[0] = 1;
    PSVec3Util.normalize(point);
    for (let i = 0; i < 3; i++) particle.position[i] = this.place[i] + point[i] * this.#radius;
  }
  override initParticleDirection(particle: PSParticle): void {
    // The kept vector does not depend on the radius, so particles fly apart even from a radius of
    // 0.
    if (this.#autoDirection) this.spread(this.#point, particle.direction);
    else super.initParticleDirection(particle);
  }
}
