import { single } from '../../platform/single';

/** Ghost catching. pending: all but its tick */
export class LilianZhuoguiMgr {
  static ins = single(() => new LilianZhuoguiMgr());
  update_1s(_dt: number): void {}
}
