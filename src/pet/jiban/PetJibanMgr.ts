import { singleState } from '../../platform/single';

/** The bonds of pets. pending: all but which ones are active */
export class PetJibanMgr {
  static ins = singleState(() => new PetJibanMgr());
  private activeIds = new Set<number>();

  clear(): void {
    this.activeIds = new Set();
  }
  initActiveIds(ids: readonly number[]): void {
    this.activeIds = new Set(ids);
  }
  isActive(jibanId: number): boolean {
    return this.activeIds.has(jibanId);
  }
}
