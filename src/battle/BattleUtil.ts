/** The clips of monsters begin with these. */
const modelWords: Readonly<Record<number, string>> = { 1: 'pet', 2: 'partner', 3: 'player' };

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
  /** By the monster's model type. */
  static battleObjModelType2Str(modelType: number): string {
    return modelWords[modelType] ?? '';
  }
}
