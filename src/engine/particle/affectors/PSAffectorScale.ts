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
    const before = this.#fixed ? 0 : 1;
    const step = this.#fixed ? 1 : Math.min(dt, particle.timeLive);
    const age = particle.timeFactor;
    const size = this.#size;
    if (size) {
      const change = size.getValue(age) * step;
      particle.width = particle.width * before + change;
      particle.height = particle.height * before + change;
      particle.depth = particle.depth * before + change;
    } else {
      if (this.#x) particle.width = particle.width * before + this.#x.getValue(age) * step;
      if (this.#y) particle.height = particle.height * before + this.#y.getValue(age) * step;
      if (this.#z) particle.depth = particle.depth * before + this.#z.getValue(age) * step;
    }
    if (particle.width < 0) particle.width = 0;
    if (particle.height < 0) particle.height = 0;
    if (particle.depth < 0) particle.depth = 0;
  }
}
