/*
 * Cuts the texture into a grid and gives each particle the rectangle that belongs to its age.
 * Setting rows or columns rebuilds the list of rectangles; `initParticle` chooses the first frame
 * and `effectParticle` counts on from there, forward or backward.
 */
import { randInRange } from '../math/random';
import type { PSRect } from '../math/values';
import type { PSParticle } from '../PSParticle';
import { PSAffector } from './PSAffector';

/** Shows the parts of the texture one after the other, row by row. */
export class PSAffectorTexAnim extends PSAffector {
  /** Seconds a frame. */
  #timeStep = 0.2;
  #rows = 1;
  #columns = 1;
  #cycle = false;
  #forward = true;
  #startFrame = 0;
  #randomStart = false;
  /** Left, top, right, bottom as shares of the texture. */
  #frames: readonly PSRect[] = [[0, 0, 1, 1]];

  setTimeStep(seconds: number): void {
    this.#timeStep = seconds;
  }
  setRow(count: number): void {
    this.#rows = count || 1;
    this.#cut();
  }
  setCol(count: number): void {
    this.#columns = count || 1;
    this.#cut();
  }
  #cut(): void {
    const rows = this.#rows;
    const columns = this.#columns;
    // In a grid of 2 by 2, index 2 is row 1, column 0: [0, 0.5, 0.5, 1].
    this.#frames = Array.from({ length: rows * columns }, (_, i) => {
      const row = Math.floor(i / columns);
      const column = i % columns;
      return [column / columns, row / rows, (column + 1) / columns, (row + 1) / rows];
    });
  }
  /** Otherwise it stops at its last frame. */
  setCycle(flag: boolean): void {
    this.#cycle = flag;
  }
  setForward(flag: boolean): void {
    this.#forward = flag;
  }
  setStartFrame(frame: number): void {
    this.#startFrame = frame;
  }
  setRandomStart(flag: boolean): void {
    this.#randomStart = flag;
  }

  override initParticle(particle: PSParticle): void {
    // Must come before the call to the base, which shows the first picture through
    // `effectParticle` and so reads this value.
    particle.startFrame = this.#randomStart ? randInRange(0, this.#frames.length - 1) : this.#startFrame;
    super.initParticle(particle);
  }
  override effectParticle(particle: PSParticle, _dt: number): void {
    const count = this.#frames.length;
    const passed = this.#passedFrames(particle);
    const frame = (particle.startFrame + (this.#forward ? passed : -passed)) % count;
    // The remainder keeps the sign of its left side: one step back from frame 0 of 4 gives -1,
    // which becomes 3.
    const part = this.#frames[frame < 0 ? frame + count : frame];
    if (!part) return;
    particle.left = part[0];
    particle.top = part[1];
    particle.right = part[2];
    particle.bottom = part[3];
  }
  #passedFrames(particle: PSParticle): number {
    const last = this.#frames.length - 1;
    const age = particle.liveForever ? particle.timeLiveCum : particle.totalLive - particle.timeLive;
    const passed = this.#timeStep > 0 ? Math.floor(age / this.#timeStep) : last;
    // Without a cycle it takes at most one step fewer than there are frames, so from frame 2 of 4
    // it shows 2, 3, 0, 1 and stays.
    return this.#cycle ? passed : Math.min(passed, last);
  }
}
