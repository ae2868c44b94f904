import { singleState } from '../../../platform/single';

/** The player's album. pending: nearly all */
export class TujianMgr {
  static ins = singleState(() => new TujianMgr());

  clear(): void {}
  isTujianActive(_cardId: number): boolean {
    return false;
  }
  getStar(_cardId: number): number {
    return 0;
  }
  getCurFc(cardId: number): number {
    return this.getFcByStar(cardId, this.getStar(cardId));
  }
  getFcByStar(_cardId: number, _star: number): number {
    return 0;
  }
}
