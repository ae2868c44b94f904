import { NetTimer } from '../../app/NetTimer';
import { BattlePlayer } from '../../battle/BattlePlayer';

/** Seconds between the search for an opponent and the fight against him, at the most. */
const LONGEST_WAIT = 15;

/** A matched fight is under way: from the search for an opponent to the fight's result. It is over too when no fight has come of it, or when its playback was broken off. */
export class FightFlag {
  private raisedAt = 0;

  get isUp(): boolean {
    if (!this.raisedAt) return false;
    const isPlaying = BattlePlayer.ins().isInBattle() && !BattlePlayer.ins().isInGuajiBattle();
    return isPlaying || NetTimer.ins().getServerTime() - this.raisedAt < LONGEST_WAIT;
  }
  set(isUp: boolean): void {
    this.raisedAt = isUp ? NetTimer.ins().getServerTime() : 0;
  }
}
