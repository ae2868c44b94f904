/** The hub of limited activities. pending: which of them run */
export class LimitActivityUtil {
  static checkOpen(): boolean {
    return false;
  }
}
