/*
 * Starts particles on a line relative to the emitter's place. In random mode each takes a share of
 * the whole line; otherwise a running point moves on by the increment and goes back to the start
 * once it has reached the end. That point outlives single particles, so `reset` and a new start
 * point rewind it.
 */
import * as PSVec3Util from '../math/PSVec3Util';
import type { PSVec3 } from '../math/values';
import { randInRangeFloat } from '../math/random';
import type { PSParticle } from '../PSParticle';
import { PSEmitter } from './PSEmitter';

/** Along a line, at random or step by step from its start. */
export class PSEmitterLine extends PSEmitter {
  readonly #start: PSVec3 = [0, 0, 0];
  /** From the start to the end. */
  readonly #line: PSVec3 = [0, 0, 0];
  readonly #unit: PSVec3 = [0, 0, 0];
  /** Where the latest particle began, when they come step by step. */
  readonly #latest: PSVec3 = [0, 0, 0];
  #randomized = true;
  #increment = 0.5;

  getEmitterType(): string {
    return 'Line';
  }
  setStartPoint(point: Readonly<PSVec3>): void {
    PSVec3Util.copy(point, this.#start);
    this.#toStart();
  }
  setLineDir(line: Readonly<PSVec3>): void {
    // The length counts here, as it sets where the line ends; the steps use the unit vector.
    PSVec3Util.copy(line, this.#line);
    PSVec3Util.normalize(PSVec3Util.copy(line, this.#unit));
  }
  setRandomized(flag: boolean): void {
    this.#randomized = flag;
  }
  setIncrement(step: number): void {
    this.#increment = step;
  }
  #toStart(): void {
    PSVec3Util.copy(this.#start, this.#latest);
  }

  override reset(): void {
    super.reset();
    this.#toStart();
  }

  override initParticlePos(particle: PSParticle): void {
    super.initParticlePos(particle);
    const { position } = particle;
    if (this.#randomized) {
      const share = randInRangeFloat(0, 1);
      for (let i = 0; i < 3; i++) position[i] += this.#start[i] + this.#line[i] * share;
    } else {
      // The step comes first, so no particle begins on the start itself: from 1 with 0.5 they
      // begin at 1.5, 2 and, on a line of length 1, at 1.5 again.
      for (let i = 0; i < 3; i++) this.#latest[i] += this.#unit[i] * this.#increment;
      PSVec3Util.add(position, this.#latest, position);
      if (this.#isAtEnd()) this.#toStart();
    }
  }
  /** On the end or beyond it. */
  #isAtEnd(): boolean {
    let along = 0;
    let away = 0;
    for (let i = 0; i < 3; i++) {
      const distance = this.#latest[i] - this.#start[i] - this.#line[i];
      along += this.#unit[i] * distance;
      away = Math.max(away, Math.abs(distance));
    }
    // Exactly on the end `along` is 0, so `away` has to tell that case.
    return !away || along > 0;
  }
}
