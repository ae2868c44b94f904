import type { RewardList } from '../item/records';
import type { ScoreRewardCfg } from '../ScoreRewardCfg';

/** The rewards for a score that rises during an event, taken one after the other. Manager, overlay and badge ask the same one. */
export class ScoreLadder {
  score = 0;
  /** The last reward that was taken, 0 for none. */
  curAwardId = 0;

  constructor(private readonly cfg: ScoreRewardCfg) {}

  /** With each push of the score. */
  set({ score, curAwardedId }: { score: number; curAwardedId: number }): void {
    this.score = score;
    this.curAwardId = curAwardedId;
  }
  get allTaken(): boolean {
    return this.curAwardId >= this.cfg.getMaxScoreRewardId();
  }
  /** The reward to take next; the last one once all are taken. */
  get next(): { id: number; score: number; reward: RewardList } {
    const id = Math.min(this.curAwardId + 1, this.cfg.getMaxScoreRewardId());
    return { id, score: this.cfg.getScore(id), reward: this.cfg.getScoreReward(id) };
  }
  get canTake(): boolean {
    return !this.allTaken && this.score >= this.next.score;
  }
}
