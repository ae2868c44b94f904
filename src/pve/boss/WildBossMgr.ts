import { singleState } from '../../platform/single';

/** The wild bosses. pending: all but its tick */
export class WildBossMgr {
  static ins = singleState(() => new WildBossMgr());
  clear(): void {}
  update_1s(_dt: number): void {}
}
