/** Faxiang: forms that a role takes after its change of profession. pending: all */
export class FaxiangUtil {
  static getFaxiangTotalFc(): number {
    return 0;
  }
}
