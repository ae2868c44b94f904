/** pending: what a running battle forbids */
export class BattleUtil {
  /** Whether the player may start a fight or leave for another map now. */
  static checkCanBattle(): boolean {
    return true;
  }
  /** Whether a battle runs that may not be left. */
  static isInBattleCannotBreak(): boolean {
    return false;
  }
}
