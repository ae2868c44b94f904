/*
 * Moves a particle by the piece of the curve that it covers in one step, added to its position, so
 * that its start and its other movements are kept.
 */
import * as PSVec3Util from '../math/PSVec3Util';
import { PSVec3Ftry } from '../math/valueFactories';
import type { PSVec3 } from '../math/values';
import type { PSParticle } from '../PSParticle';
import { PSSimpleSpline } from '../PSSimpleSpline';
import { PSAffector } from './PSAffector';

/** Leads particles along a curve in the course of their life, from wherever they began. */
export class PSAffectorSpline extends PSAffector {
  #spline = new PSSimpleSpline();

  setPoints(points: readonly Readonly<PSVec3>[]): void {
    this.#spline = new PSSimpleSpline();
    for (const point of points) this.#spline.addPoint(point);
  }

  override effectParticle({ position, timeFactor, totalLive }: PSParticle, dt: number): void {
    if (!dt) return;
    const vectors = PSVec3Ftry.ins();
    const now = vectors.create(0, 0, 0);
    const before = vectors.create(0, 0, 0);
    this.#spline.interpolate(timeFactor, now);
    // A step of 0.5 s in a life of 2 s looks back a quarter of that life; the 0 keeps a first step
    // from reaching back before the curve.
    this.#spline.interpolate(Math.max(timeFactor - dt / totalLive, 0), before);
    PSVec3Util.add(position, PSVec3Util.sub(now, before, now), position);
    vectors.release(before);
    vectors.release(now);
  }
}
