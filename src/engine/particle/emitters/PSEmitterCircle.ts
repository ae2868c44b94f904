import { RAD } from '../../../platform/math';
import * as PSVec3Util from '../math/PSVec3Util';
import { randInRangeFloat } from '../math/random';
import type { PSVec3 } from '../math/values';
import type { PSParticle } from '../PSParticle';
import { PSEmitter } from './PSEmitter';

/** On a ring or a part of it, at random or step by step. Angles in degrees, from the right over the bottom of the screen. */
export class PSEmitterCircle extends PSEmitter {
  #random = true;
  #step = 10;
  #startAngle = 0;
  /** Of the latest particle, when they come step by step. */
  #angle = 0;
  #xRadius = 32;
  #zRadius = 32;
  #xWidth = 1;
  #zWidth = 1;
  #autoDirection = false;
  #fanStart = 0;
  #fanEnd = 360;
  /** From the middle to the latest particle. */
  readonly #point: PSVec3 = [0, 0, 0];

  getEmitterType(): string {
    return 'Circle';
  }
  setRandom(flag: boolean): void {
    this.#random = flag;
  }
  setStep(degrees: number): void {
    this.#step = degrees;
  }
  setXRadius(radius: number): void {
    this.#xRadius = radius;
  }
  setZRadius(radius: number): void {
    this.#zRadius = radius;
  }
  /** How far inside the ring particles may begin. */
  setXWidth(width: number): void {
    this.#xWidth = width;
  }
  setZWidth(width: number): void {
    this.#zWidth = width;
  }
  setCircleAngle(degrees: number): void {
    this.#angle = this.#startAngle = degrees;
  }
  /** Particles fly away from the middle. */
  setAutoDirection(flag: boolean): void {
    this.#autoDirection = flag;
  }
  setFanStartAngle(degrees: number): void {
    this.#fanStart = degrees;
  }
  setFanEndAngle(degrees: number): void {
    this.#fanEnd = degrees;
  }

  override reset(): void {
    super.reset();
    this.#angle = this.#startAngle;
  }

  override initParticlePos(particle: PSParticle): void {
    const angle = (this.#random ? randInRangeFloat(this.#fanStart, this.#fanEnd) : this.#nextAngle()) * RAD;
    const x = (this.#xRadius - this.#inset(this.#xWidth)) * Math.cos(angle);
    const z = (this.#zRadius - this.#inset(this.#zWidth)) * Math.sin(angle);
    PSVec3Util.set(this.#point, x, z, 0);
    PSVec3Util.set(particle.position, this.place[0] + x, this.place[1] - z, this.place[2]);
  }
  #nextAngle(): number {
    this.#angle += this.#step;
    if (this.#angle > 360) this.#angle -= 360;
    return this.#angle;
  }
  #inset(width: number): number {
    return this.#random ? randInRangeFloat(0, width) : 0;
  }

  override initParticleDirection(particle: PSParticle): void {
    if (!this.#autoDirection) return super.initParticleDirection(particle);
    const [x, z] = PSVec3Util.normalize(this.#point);
    PSVec3Util.set(particle.direction, x, -z, 0);
  }
}
