import * as PSVec3Util from '../math/PSVec3Util';
import { randInRangeFloat } from '../math/random';
import { PSVec3Ftry } from '../math/valueFactories';
import type { PSParticle } from '../PSParticle';
import { PSAffector } from './PSAffector';

/** A spring that pulls particles back to somewhere around the middle of the unit. */
export class PSAffectorElasticity extends PSAffector {
  #distanceFactor = 0.0075;
  #reverseLimit = 32;
  #timeStart = 0.4;
  #reverseFactor = 0.95;
  #offsetRadius = 48;

  /** How much the pull grows with the square of the distance. */
  setDistanceFactor(factor: number): void {
    this.#distanceFactor = factor;
  }
  /** Particles that move outward faster than this are damped. */
  setReverseLimit(speed: number): void {
    this.#reverseLimit = speed;
  }
  setReverseFactor(factor: number): void {
    this.#reverseFactor = factor;
  }
  /** Seconds of its life in which a particle is free. */
  setTimeStart(seconds: number): void {
    this.#timeStart = seconds;
  }
  setOffsetRadius(radius: number): void {
    this.#offsetRadius = radius;
  }

  override effectParticle(particle: PSParticle, dt: number): void {
    if (particle.totalLive - particle.timeLive < this.#timeStart) return;
    const { position, direction } = particle;
    const pull = PSVec3Ftry.ins().create(0, 0, 0);
    for (let i = 0; i < 3; i++) pull[i] = randInRangeFloat(-1, 1) * this.#offsetRadius - position[i];
    const distance = PSVec3Util.len(pull);
    PSVec3Util.normalize(pull);
    if (PSVec3Util.len(direction) > this.#reverseLimit && PSVec3Util.dot(direction, pull) <= 0)
      PSVec3Util.multiply(direction, this.#reverseFactor, direction);
    const strength = this.#distanceFactor * distance * distance * dt;
    PSVec3Util.add(direction, PSVec3Util.multiply(pull, strength, pull), direction);
    PSVec3Ftry.ins().release(pull);
  }
}
