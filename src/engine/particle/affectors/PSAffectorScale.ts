import type { PSDynAttr } from '../PSDynAttr';
import type { PSParticle } from '../PSParticle';
import { PSAffector } from './PSAffector';

/** Lets particles grow or shrink by units a second, or gives them a size for each time of their life. */
export class PSAffectorScale extends PSAffector {
  #x: PSDynAttr | null = null;
  #y: PSDynAttr | null = null;
  #z: PSDynAttr | null = null;
  #size: PSDynAttr | null = null;
  #fixed = false;

  setDynScaleX(scale: PSDynAttr): void {
    this.#x = scale;
  }
  setDynScaleY(scale: PSDynAttr): void {
    this.#y = scale;
  }
  setDynScaleZ(scale: PSDynAttr): void {
    this.#z = scale;
  }
  /** For all three, in place of the others. */
  setDynScaleSize(scale: PSDynAttr): void {
    this.#size = scale;
  }
  /** The values are sizes, not growth. */
  setFixed(flag: boolean): void {
    this.#fixed = flag;
  }

  override effectParticle(particle: PSParticle, dt: number): void {
    const step = Math.min(dt, particle.timeLive);
    const age = particle.timeFactor;
    const value = this.#size?.getValue(age);
    particle.width = this.#scale(particle.width, value ?? this.#x?.getValue(age), step);
    particle.height = this.#scale(particle.height, value ?? this.#y?.getValue(age), step);
    particle.depth = this.#scale(particle.depth, value ?? this.#z?.getValue(age), step);
  }
  #scale(size: number, value: number | undefined, step: number): number {
    const next = value === undefined ? size : this.#fixed ? value : size + value * step;
    return Math.max(next, 0);
  }
}
