import { refuse } from '../../../sandbox/server/handlers';
import { seconds } from '../../../sandbox/server/state';
import { globals } from '../../../sandbox/server/tables';

interface Rules {
  /** Keys of the global constants: how many come back, and the minutes between two. */
  max: string;
  minutes: string;
}

/** The challenges that a role has left of one kind. */
export class Challenges {
  private readonly info: { currentAvaiableCount: number; challengeCount: number; challengeBuy: number; count: number; recoveryTick: number };

  constructor(private readonly rules: Rules) {
    this.info = { currentAvaiableCount: globals[rules.max]!, challengeCount: 0, challengeBuy: 0, count: 0, recoveryTick: 0 };
  }
  private get interval(): number {
    return 60 * globals[this.rules.minutes]!;
  }
  /** The challenges as they are sent, with those that have come back meanwhile. */
  get now(): Challenges['info'] {
    while (this.info.currentAvaiableCount < globals[this.rules.max]! && seconds() > this.info.recoveryTick) {
      this.info.currentAvaiableCount++;
      this.info.recoveryTick += this.interval;
    }
    return this.info;
  }
  spend(): void {
    const { now } = this;
    if (!now.currentAvaiableCount) refuse('tries');
    if (now.currentAvaiableCount >= globals[this.rules.max]!) now.recoveryTick = seconds() + this.interval;
    now.currentAvaiableCount--;
    now.challengeCount++;
    now.count++;
  }
  buy(allowed: number, count = 1): void {
    if (this.now.challengeBuy >= allowed) refuse('tries');
    this.now.challengeBuy++;
    this.now.currentAvaiableCount += count;
  }
  /** All have come back, and as many as each day can be bought again. */
  renew(): void {
    const { currentAvaiableCount } = this.now;
    const full = Math.max(currentAvaiableCount, globals[this.rules.max]!);
    Object.assign(this.info, { currentAvaiableCount: full, challengeCount: 0, challengeBuy: 0, count: 0 });
  }
}
