import { singleState } from '../../platform/single';

/** Ghost catching. pending: all but its tick */
export class LilianZhuoguiMgr {
  static ins = singleState(() => new LilianZhuoguiMgr());
  clear(): void {}
  update_1s(_dt: number): void {}
}
