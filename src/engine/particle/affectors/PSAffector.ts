/*
 * Runs one kind of change over the live particles of a unit. In each step `processParticles` moves
 * the affector's own clock on, checks the share of the cycle in which it works, and hands each
 * fitting particle to `effectParticle`, which does nothing here and is there for subclasses to
 * override. `initParticle` goes through the same method with a step of 0, so overrides must cope
 * with that.
 */
import { clamp } from '../../../platform/math';
import type { PSParticle } from '../PSParticle';
import type { PSUnit } from '../PSUnit';

/** Changes the particles of its unit step by step. */
export class PSAffector {
  #name = '';
  /** When it works, as shares of the cycle. */
  #startTime = 0;
  #endTime = 1;
  /** Seconds into the cycle. */
  #time = 0;
  #enabled = true;
  #oriEnabled = true;
  /** Their particles are left alone. */
  readonly #excluded: string[] = [];
  #excludedIds: Set<number> | null = null;

  constructor(protected readonly unit: PSUnit) {}

  getName(): string {
    return this.#name;
  }
  setName(name: string): void {
    this.#name = name;
  }
  getStartTime(): number {
    return this.#startTime;
  }
  setStartTime(share: number): void {
    this.#startTime = clamp(share, 0, this.#endTime);
  }
  getEndTime(): number {
    return this.#endTime;
  }
  setEndTime(share: number): void {
    this.#endTime = Math.max(Math.min(share, 1), this.#startTime);
  }
  setEnable(flag: boolean): void {
    this.#enabled = flag;
  }
  /** What a reset goes back to. */
  setOriEnable(flag: boolean): void {
    this.#oriEnabled = flag;
  }
  addExcludeEmitter(name: string): void {
    this.#excluded.push(name);
    this.#excludedIds = null;
  }
  getCycleTimeFactor(): number {
    return this.unit.getCycleTimeFactor();
  }
  reset(): void {
    this.#enabled = this.#oriEnabled;
    this.#time = 0;
  }

  processParticles(dt: number): void {
    if (!this.#enabled) return;
    const cycle = this.unit.getCycleTotalTime();
    this.#time = cycle > 0 ? (this.#time + dt) % cycle : 0;
    // Both ends count: a cycle of 4 s and a start of 0.5 give second 2 until the wrap at 4. With a
    // cycle of 0 the time stays 0 and this does not return.
    if (this.#time < this.#startTime * cycle || this.#time > this.#endTime * cycle) return;
    for (const particle of this.unit.getActiveParticleList())
      if (particle.timeLive !== particle.totalLive && this.isFitParticle(particle)) this.effectParticle(particle, dt); // a new one begins with the next step
  }
  isFitParticle({ timeLive, emitter }: PSParticle): boolean {
    return this.#enabled && timeLive > 0 && !(this.#excluded.length && emitter && this.#findExcluded().has(emitter.id));
  }
  /**
   * Names are resolved at the first lookup and the ids kept until another name is added, so the
   * emitters must be in the unit by then. A name without an emitter adds no id.
   */
  #findExcluded(): Set<number> {
    return (this.#excludedIds ??= new Set(this.#excluded.flatMap((name) => this.unit.getEmitterByName(name)?.id ?? [])));
  }

  /** A particle begins. */
  initParticle(particle: PSParticle): void {
    this.effectParticle(particle, 0);
  }
  effectParticle(_particle: PSParticle, _dt: number): void {}
}
