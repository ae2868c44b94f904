/** pending: the states of the overlord event */
export class KfbzUtil {
  static isInEnrollState(): boolean {
    return false;
  }
  static isInSeaBattleState(): boolean {
    return false;
  }
  static isInEliminationGame(): boolean {
    return false;
  }
}
