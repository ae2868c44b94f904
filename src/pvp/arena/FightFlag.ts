import { NetTimer } from '../../app/NetTimer';
import { BattlePlayer } from '../../battle/BattlePlayer';

/** Seconds between the search for an opponent and the fight against him, at the most. */
const LONGEST_WAIT = 15;

/** A matched fight is under way, from the search for an opponent to the result. Without a battle it ends by itself: none has come of the search, or its playback was broken off. */
export class FightFlag {
  private raisedAt = 0;

  get isUp(): boolean {
    const isPlaying = BattlePlayer.ins().isInBattle() && !BattlePlayer.ins().isInGuajiBattle();
    if (!isPlaying && NetTimer.ins().getServerTime() - this.raisedAt > LONGEST_WAIT) this.raisedAt = 0;
    return this.raisedAt > 0;
  }
  set(isUp: boolean): void {
    this.raisedAt = isUp ? NetTimer.ins().getServerTime() : 0;
  }
}
