import { singleState } from '../../platform/single';

/** Waves done today, and how many of their rewards were drawn. */
class WaveMgr {
  private state = { wave: 0, rwdIdx: 0 };

  init(wave: number, rwdIdx: number): void {
    this.state = { wave, rwdIdx };
  }
  clear(): void {
    this.init(0, 0);
  }
  getWave(): number {
    return this.state.wave;
  }
  getRewardIndex(): number {
    return this.state.rwdIdx;
  }
}
/** Waves that are fought while the player is idle. */
export class LilianGuajiMgr extends WaveMgr {
  static ins = singleState(() => new LilianGuajiMgr());
}
/** Waves that are fought in a team. */
export class LilianTeamMgr extends WaveMgr {
  static ins = singleState(() => new LilianTeamMgr());
  hasRewardDraw(): boolean {
    return this.getRewardIndex() > 0;
  }
}
