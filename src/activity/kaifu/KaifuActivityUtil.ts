/** The hub of the server’s opening. pending: its activities */
export class KaifuActivityUtil {
  /** Whether it has anything to show. */
  static checkKaifuActivityOpen(): boolean {
    return false;
  }
}
