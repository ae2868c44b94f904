import { singleState } from '../../platform/single';

/** A gift a day that is paid with money, for new roles in mini-games. pending: all */
export class RechargeDirectlyMgr {
  static ins = singleState(() => new RechargeDirectlyMgr());
  clear(): void {}
  checkCanShow(): boolean {
    return false;
  }
}
