import { singleState } from '../../../platform/single';

/** The king fight. pending: all but its tick */
export class KingFightMgr {
  static ins = singleState(() => new KingFightMgr());
  clear(): void {}
  update_1s(_dt: number): void {}
}
