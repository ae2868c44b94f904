/*
 * Computes points on a cubic Hermite curve that passes through each given point. Adding a point
 * recalculates the tangents, and `interpolate` picks the segment for a share of the way and blends
 * its two ends with their tangents. Segments count equally, however long they are.
 */
import * as PSMatrix4Util from './math/PSMatrix4Util';
import * as PSVec3Util from './math/PSVec3Util';
import { PSMatrix4Ftry, PSVec4Ftry } from './math/valueFactories';
import type { PSVec3 } from './math/values';

const HERMITE = [2, -2, 1, 1, -3, 3, -2, -1, 0, 0, 1, 0, 1, 0, 0, 0];

/** A smooth curve through points. */
export class PSSimpleSpline {
  readonly #points: PSVec3[] = [];
  #tangents: PSVec3[] = [];

  addPoint(point: Readonly<PSVec3>): void {
    this.#points.push(PSVec3Util.copy(point));
    // All are renewed, since a new last point changes its neighbour's tangent and may close or
    // open the curve.
    if (this.#points.length > 1) this.#tangents = this.#points.map((_, i) => this.#tangent(i));
  }
  getNumPoints(): number {
    return this.#points.length;
  }
  /** Half the way between the neighbours; at the ends of an open curve the point is its own neighbour. */
  #tangent(i: number): PSVec3 {
    const points = this.#points;
    const last = points.length - 1;
    const isClosed = PSVec3Util.equal(points[0], points[last]);
    const before = points[i - 1] ?? points[isClosed ? last - 1 : 0];
    const after = points[i + 1] ?? points[isClosed ? 1 : last];
    const tangent = PSVec3Util.sub(after, before, [0, 0, 0]);
    return PSVec3Util.multiply(tangent, 0.5, tangent);
  }

  /** Writes the point at a share of the whole way. */
  interpolate(t: number, out: PSVec3): void {
    const way = t * (this.#points.length - 1);
    const start = Math.floor(way);
    const from = this.#points[start];
    const to = this.#points[start + 1];
    // Exactly on a point, or with none after it, no blending is needed; this also serves a curve
    // of one point, which has no tangents. With no points or a negative `t`, `out` stays as it
    // was.
    if (from && (!to || way === start)) PSVec3Util.copy(from, out);
    else if (from && to) this.#interpolate(start, way - start, out);
  }
  #interpolate(start: number, part: number, out: PSVec3): void {
    const points = this.#points;
    const tangents = this.#tangents;
    const weights = PSVec4Ftry.ins().create(part ** 3, part ** 2, part, 1);
    const rows = PSMatrix4Ftry.ins().create();
    for (let i = 0; i < 3; i++) {
      rows[i] = points[start][i];
      rows[4 + i] = points[start + 1][i];
      rows[8 + i] = tangents[start][i];
      rows[12 + i] = tangents[start + 1][i];
    }
    // Halfway the weights are 0.5, 0.5, 0.125 and -0.125. For x values 0, 10, 40 the first
    // tangents are 5 and 20, so `t` = 0.25 gives 5 + 0.625 - 2.5 = 3.125.
    PSMatrix4Util.transformVec4(rows, PSMatrix4Util.transformVec4(HERMITE, weights, weights), weights);
    PSVec3Util.set(out, weights[0], weights[1], weights[2]);
    PSMatrix4Ftry.ins().release(rows);
    PSVec4Ftry.ins().release(weights);
  }
}
