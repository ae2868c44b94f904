/** pending: the states of the tournament */
export class TXDYUtil {
  static isInEnrollState(): boolean {
    return false;
  }
}
