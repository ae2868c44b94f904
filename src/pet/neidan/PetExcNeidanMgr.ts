import { singleState } from '../../platform/single';

/** pending: all but the look */
export class PetExcNeidanMgr {
  static ins = singleState(() => new PetExcNeidanMgr());
  /** 0 for a pet that has none inset. */
  getExcNeidanId(_petId: number): number {
    return 0;
  }
  clear(): void {}
}
