import { singleState } from '../../../platform/single';

/** The arena. pending: all but its tick */
export class ArenaMgr {
  static ins = singleState(() => new ArenaMgr());
  clear(): void {}
  update_1s(_dt: number): void {}
}
