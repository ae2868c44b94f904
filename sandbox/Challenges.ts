import { ifRefused, refuse } from './server/handlers';
import { seconds } from './server/state';

/** The challenges that a role has left of one kind. They come back one by one, up to `max`. */
export class Challenges {
  private readonly info: { currentAvaiableCount: number; challengeCount: number; challengeBuy: number; count: number; recoveryTick: number };

  /** `interval`: seconds until one comes back. */
  constructor(
    private readonly max: number,
    private readonly interval: number,
  ) {
    this.info = { currentAvaiableCount: max, challengeCount: 0, challengeBuy: 0, count: 0, recoveryTick: 0 };
  }
  /** The challenges as they are sent, with those that have come back meanwhile. */
  get now(): Challenges['info'] {
    while (this.info.currentAvaiableCount < this.max && seconds() > this.info.recoveryTick) {
      this.info.currentAvaiableCount++;
      this.info.recoveryTick += this.interval;
    }
    return this.info;
  }
  /** Refuses a fight that would be one too many. */
  need(): void {
    if (this.now.currentAvaiableCount < 1) refuse('tries');
  }
  /** A request that is refused after all changes none of this. */
  private keep(): void {
    const before = { ...this.now };
    ifRefused(() => Object.assign(this.info, before));
  }
  spend(): void {
    this.need();
    this.keep();
    if (this.info.currentAvaiableCount >= this.max) this.info.recoveryTick = seconds() + this.interval;
    this.info.currentAvaiableCount--;
    this.info.challengeCount++;
    this.info.count++;
  }
  buy(allowed = Infinity, count = 1): void {
    if (this.now.challengeBuy >= allowed) refuse('tries');
    this.keep();
    this.info.challengeBuy++;
    this.info.currentAvaiableCount += count;
  }
  /** All have come back, and as many as each day can be bought again. What was ever made goes on counting: shops ask for it. */
  renew(): void {
    const currentAvaiableCount = Math.max(this.now.currentAvaiableCount, this.max);
    Object.assign(this.info, { currentAvaiableCount, challengeCount: 0, challengeBuy: 0 });
  }
}
