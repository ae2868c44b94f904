/** pending: the tip and the way to recharge */
export class VipUtil {
  static openGoldNotEnougthTip(): void {}
}
