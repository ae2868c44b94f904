import { single } from '../platform/single';

/** Which features are unlocked. pending: the table and the server's overrides */
export class FuncMgr {
  static ins = single(() => new FuncMgr());
  isFuncOpen(_funcId: number): boolean {
    return true;
  }
}

export class FuncUtil {
  /** The same, and tells the player why not. */
  static checkFuncOpen(funcId: number): boolean {
    return FuncMgr.ins().isFuncOpen(funcId);
  }
}
