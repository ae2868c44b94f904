import { singleState } from '../../../platform/single';

/** The flash sale. pending: the server’s word on it */
export class SeckillBuyMgr {
  static ins = singleState(() => new SeckillBuyMgr());
  clear(): void {}
  isOpen(): boolean {
    return false;
  }
  /** Something is left of what is sold now. */
  isHasSeckill(): boolean {
    return false;
  }
  getPlanId(): number {
    return 0;
  }
  getCurStage(): number {
    return 0;
  }
  /** 1 before the stage, 2 while it sells, 3 after it. */
  getSeckillStatus(): number {
    return 0;
  }
}
