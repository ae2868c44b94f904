import { single } from '../platform/single';

/** Plays a recorded battle. pending: the playback */
export class BattlePlayer {
  static ins = single(() => new BattlePlayer());
  update(_dt: number): void {}
  isInBattle(): boolean {
    return false;
  }
  isInGuajiBattle(): boolean {
    return false;
  }
  enterBattle(_record: unknown): void {}
}
