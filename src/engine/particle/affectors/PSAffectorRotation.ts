import { calcDynAttr, type PSDynAttr, PSDynAttrType } from '../PSDynAttr';
import type { PSParticle } from '../PSParticle';
import { PSAffector } from './PSAffector';

/** Turns particles. Angles in degrees, speeds in degrees a second. */
export class PSAffectorRotation extends PSAffector {
  #startAngle: PSDynAttr | null = null;
  #speed: PSDynAttr | null = null;
  #fixedSpeed = 0;

  setDynStartAngle(angle: PSDynAttr): void {
    this.#startAngle = angle;
  }
  setDynSpeed(speed: PSDynAttr): void {
    this.#speed = speed;
    if (speed.getType() !== PSDynAttrType.CURVED) this.#fixedSpeed = speed.getValue(0);
  }

  override initParticle(particle: PSParticle): void {
    particle.angle = calcDynAttr(this.#startAngle, particle.timeFactor, 0);
    if (this.#speed?.getType() === PSDynAttrType.RANDOM) particle.rotationRandomValue = this.#speed.getValue(particle.timeFactor);
  }

  override effectParticle(particle: PSParticle, dt: number): void {
    const curve = this.#speed?.getType() === PSDynAttrType.CURVED ? this.#speed : null;
    const speed = curve ? curve.getValue(particle.timeFactor) : this.#steadySpeed(particle);
    const least = Math.min(curve ? curve.getMinValue() : speed, 0) * particle.totalLive;
    const most = Math.max(curve ? curve.getMaxValue() : speed, 0) * particle.totalLive;
    const [min, max] = [this.#startAngle?.getMinValue() ?? 0, this.#startAngle?.getMaxValue() ?? 0];
    particle.angle = hold(particle.angle + speed * dt, min + least, max + most, particle.liveForever);
  }
  #steadySpeed(particle: PSParticle): number {
    return this.#speed?.getType() === PSDynAttrType.RANDOM ? particle.rotationRandomValue : this.#fixedSpeed;
  }
}

/** Within what a life can reach: there a mortal particle stops, another one begins its round anew. */
function hold(angle: number, min: number, max: number, liveForever: boolean): number {
  const low = angle < min ? (liveForever ? wrap(angle, min) : min) : angle;
  return low > max ? (liveForever ? wrap(low, max) : max) : low;
}
function wrap(angle: number, bound: number): number {
  const whole = Math.floor(bound);
  return whole ? Math.floor(angle) % whole : bound;
}
