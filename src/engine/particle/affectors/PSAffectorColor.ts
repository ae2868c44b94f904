/*
 * Scales a particle's colour in place by four factors, each read from its own setting at the
 * particle's age. A channel without a setting counts as 1 and so stays as it is.
 */
import * as PSColor4FUtil from '../math/PSColor4FUtil';
import { PSColor4FFtry } from '../math/valueFactories';
import { calcDynAttr, type PSDynAttr } from '../PSDynAttr';
import type { PSParticle } from '../PSParticle';
import { PSAffector } from './PSAffector';

/** Factors on the colour that the emitter gives a particle at this time of its life. */
export class PSAffectorColor extends PSAffector {
  #red: PSDynAttr | null = null;
  #green: PSDynAttr | null = null;
  #blue: PSDynAttr | null = null;
  #alpha: PSDynAttr | null = null;

  setDynRed(red: PSDynAttr): void {
    this.#red = red;
  }
  setDynGreen(green: PSDynAttr): void {
    this.#green = green;
  }
  setDynBlue(blue: PSDynAttr): void {
    this.#blue = blue;
  }
  setDynAlpha(alpha: PSDynAttr): void {
    this.#alpha = alpha;
  }

  /**
   * The elapsed time plays no part, so the first call with a step of 0 already applies the factors
   * in full. An alpha of 0.5 under a factor of 0.5 becomes 0.25.
   */
  override effectParticle({ color, timeFactor }: PSParticle, _dt: number): void {
    const red = calcDynAttr(this.#red, timeFactor, 1);
    const green = calcDynAttr(this.#green, timeFactor, 1);
    const blue = calcDynAttr(this.#blue, timeFactor, 1);
    const alpha = calcDynAttr(this.#alpha, timeFactor, 1);
    const factors = PSColor4FFtry.ins().create(red, green, blue, alpha);
    PSColor4FUtil.multiply(color, factors, color);
    PSColor4FFtry.ins().release(factors);
  }
}
