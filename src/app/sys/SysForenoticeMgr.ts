import { singleState } from '../../platform/single';

/** Whose forenotice rewards have been drawn, by function id. pending: the next function to announce */
export class SysForenoticeMgr {
  static ins = singleState(() => new SysForenoticeMgr());
  private drawn: readonly number[] = [];

  initData(funcIds: readonly number[]): void {
    this.drawn = funcIds;
  }
  isDrawn(funcId: number): boolean {
    return this.drawn.includes(funcId);
  }
  clear(): void {
    this.drawn = [];
  }
}
