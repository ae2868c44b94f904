import { singleState } from '../../../platform/single';

/** A place for one talisman; an empty one has the id 0. */
export interface TalismanLib {
  id: number;
  itemId: number;
  lv: number;
  engulfLv: number;
}

/** The worn talismans. pending: all but what badges ask */
export class TalismanMgr {
  static ins = singleState(() => new TalismanMgr());
  getLibs(): readonly TalismanLib[] {
    return [];
  }
  getTalismanTushiItemId(): number {
    return 0;
  }
  clear(): void {}
}
