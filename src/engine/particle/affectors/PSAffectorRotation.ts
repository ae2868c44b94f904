/*
 * Turns each particle from a start angle at a speed that is fixed, drawn when the particle begins,
 * or read from a curve at its age. `setDynSpeed` sorts out which of the three applies,
 * `initParticle` sets the angle and the drawn speed, and `effectParticle` adds speed times step
 * and keeps the sum within bounds.
 */
import { calcDynAttr, type PSDynAttr, PSDynAttrType } from '../PSDynAttr';
import type { PSParticle } from '../PSParticle';
import { PSAffector } from './PSAffector';

/** Turns particles. Angles in degrees, speeds in degrees a second. */
export class PSAffectorRotation extends PSAffector {
  #startAngle: PSDynAttr | null = null;
  /** One of these, by the type of the speed. */
  #curve: PSDynAttr | null = null;
  #random: PSDynAttr | null = null;
  #fixedSpeed = 0;

  setDynStartAngle(angle: PSDynAttr): void {
    this.#startAngle = angle;
  }
  setDynSpeed(speed: PSDynAttr): void {
    const type = speed.getType();
    this.#curve = type === PSDynAttrType.CURVED ? speed : null;
    this.#random = type === PSDynAttrType.RANDOM ? speed : null;
    if (!this.#curve) this.#fixedSpeed = speed.getValue(0);
  }

  override initParticle(particle: PSParticle): void {
    particle.angle = calcDynAttr(this.#startAngle, particle.timeFactor, 0);
    if (this.#random) particle.rotationRandomValue = this.#random.getValue(particle.timeFactor);
  }

  override effectParticle(particle: PSParticle, dt: number): void {
    const curve = this.#curve;
    const speed = curve ? curve.getValue(particle.timeFactor) : this.#random ? particle.rotationRandomValue : this.#fixedSpeed;
    // The bounds are the start angles plus the lowest and highest speed over a whole life; the 0
    // keeps the start itself inside. At 90 degrees a second for 2 s from 0 they are 0 and 180, so
    // 215 is held at 180.
    const least = Math.min(curve ? curve.getMinValue() : speed, 0) * particle.totalLive;
    const most = Math.max(curve ? curve.getMaxValue() : speed, 0) * particle.totalLive;
    const min = (this.#startAngle ? this.#startAngle.getMinValue() : 0) + least;
    const max = (this.#startAngle ? this.#startAngle.getMaxValue() : 0) + most;
    const angle = particle.angle + speed * dt;
    particle.angle = angle < min || angle > max ? hold(angle, min, max, particle.liveForever) : angle;
  }
}

/** Within what a life can reach: there a mortal particle stops, another one begins its round anew. */
function hold(angle: number, min: number, max: number, liveForever: boolean): number {
  const low = angle < min ? (liveForever ? wrap(angle, min) : min) : angle;
  return low > max ? (liveForever ? wrap(low, max) : max) : low;
}
/**
 * Drops fractions: 390.5 against a bound of 360 becomes 30. A bound whose whole part is 0 cannot
 * divide, so it is returned as it is.
 */
function wrap(angle: number, bound: number): number {
  const whole = Math.floor(bound);
  return whole ? Math.floor(angle) % whole : bound;
}
