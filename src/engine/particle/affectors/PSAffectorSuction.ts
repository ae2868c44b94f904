/*
 * Pulls each particle toward a point by strength times step, added to its position or to its
 * direction. A particle within range is ended instead, unless arrivals stay visible or its age
 * lies outside the window.
 */
import * as PSVec3Util from '../math/PSVec3Util';
import { PSVec3Ftry } from '../math/valueFactories';
import type { PSVec3 } from '../math/values';
import { calcDynAttr, type PSDynAttr } from '../PSDynAttr';
import type { PSParticle } from '../PSParticle';
import { PSAffector } from './PSAffector';

export enum SuctionType {
  /** Changes their directions. */
  DIR = 0,
  /** Moves the particles themselves. */
  POS = 1,
}

/** Draws particles to a point and swallows them there. */
export class PSAffectorSuction extends PSAffector {
  static readonly DEF_ATTR = { SUCTION: 64 };
  static readonly DEF_SUCTION_RANGE = 64;
  readonly #position: PSVec3 = [0, 0, 0];
  #suction: PSDynAttr | null = null;
  #type = SuctionType.POS;
  #collideVisible = false;

  setSuctionPos(position: Readonly<PSVec3>): void {
    PSVec3Util.copy(position, this.#position);
  }
  /** Units a second. */
  setDynSuction(suction: PSDynAttr): void {
    this.#suction = suction;
  }
  setSuctionType(type: SuctionType): void {
    this.#type = type;
  }
  /** Particles that arrive stay visible. */
  setCollideVisible(flag: boolean): void {
    this.#collideVisible = flag;
  }

  override effectParticle(particle: PSParticle, dt: number): void {
    const age = particle.timeFactor;
    const strength = calcDynAttr(this.#suction, age, PSAffectorSuction.DEF_ATTR.SUCTION);
    const way = PSVec3Util.sub(this.#position, particle.position, PSVec3Ftry.ins().create(0, 0, 0));
    const isNear = PSVec3Util.len(way) < PSAffectorSuction.DEF_SUCTION_RANGE;
    // The window, which the base class applies to the cycle, serves here also as shares of the
    // particle's own life: with a start of 0.6, one at age 0.5 is still pulled, not ended. The -1
    // makes `isFitParticle` turn the particle down from then on.
    if (isNear && !this.#collideVisible && age >= this.getStartTime() && age <= this.getEndTime()) particle.timeLive = -1;
    else {
      const moved = this.#type === SuctionType.DIR ? particle.direction : particle.position;
      PSVec3Util.add(moved, PSVec3Util.multiply(PSVec3Util.normalize(way), strength * dt, way), moved);
    }
    PSVec3Ftry.ins().release(way);
  }
}
