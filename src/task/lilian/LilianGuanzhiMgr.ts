import { singleState } from '../../platform/single';

/** The office ranks of the daily practice. pending: all but the salary */
export class LilianGuanzhiMgr {
  static ins = singleState(() => new LilianGuanzhiMgr());
  /** The salary can be drawn. */
  getGuanzhiRwdFlag(): boolean {
    return false;
  }
  clear(): void {}
}
