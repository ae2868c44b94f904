import { single } from '../../platform/single';

/** How much more a recharge gives. pending: its steps */
export class ThreeTimesRebateCfg {
  static ins = single(() => new ThreeTimesRebateCfg());
  /** The buff that the HUD shows for it. */
  GetBuffId(): number {
    return 5;
  }
}
