import { NetTimer } from '../app/NetTimer';
import { GlobalUtil } from './GlobalUtil';

interface ChallengeInfo {
  currentAvaiableCount: number;
  challengeCount?: number;
  challengeBuy: number;
  /** All that were ever made: some shops ask for it. */
  count: number;
  /** Server second after which the next one comes back. */
  recoveryTick: number;
}
interface Recovery {
  /** Keys of the global table: how many can come back, and the minutes between two. */
  max: string;
  minutes: string;
  /** One has come back: the local message that panels wait for. */
  regained: () => void;
}

/** The challenges that a role has left of one kind, 0 before the server has told. A manager extends it or keeps one. */
export class ChallengePool {
  private challenges?: ChallengeInfo;

  /** Without a recovery they come back with the server's word alone. */
  constructor(private readonly recovery?: Recovery) {}

  clear(): void {
    this.challenges = undefined;
  }
  setChallengeInfo(info: Readonly<ChallengeInfo> | undefined): void {
    this.challenges = info && { ...info };
  }

  getCurrentAvaiableCount(): number {
    return this.challenges?.currentAvaiableCount ?? 0;
  }
  setCurrentAvaiableCount(count: number): void {
    if (this.challenges) this.challenges.currentAvaiableCount = count;
  }
  getChallengeCount(): number {
    return this.challenges?.challengeCount ?? 0;
  }
  /** Bought today. */
  getChallengeBuy(): number {
    return this.challenges?.challengeBuy ?? 0;
  }
  setChallengeBuy(count: number): void {
    if (this.challenges) this.challenges.challengeBuy = count;
  }
  getTotalChallengeCount(): number {
    return this.challenges?.count ?? 0;
  }
  getRecoveryTick(): number {
    return this.challenges?.recoveryTick ?? 0;
  }
  setRecoveryTick(tick: number): void {
    if (this.challenges) this.challenges.recoveryTick = tick;
  }

  /** The client's own estimate, one a second at most; the next push corrects it. */
  update_1s(_dt: number): void {
    if (!this.challenges || !this.recovery) return;
    const { max, minutes, regained } = this.recovery;
    const now = NetTimer.ins().getServerTime();
    if (this.getCurrentAvaiableCount() >= GlobalUtil.ins().getValue(max) || now <= this.getRecoveryTick()) return;
    this.challenges.currentAvaiableCount++;
    this.challenges.recoveryTick = now + 60 * GlobalUtil.ins().getValue(minutes);
    regained();
  }
}
