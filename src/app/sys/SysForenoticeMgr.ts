import { singleState } from '../../platform/single';
import { FuncMgr } from '../FuncMgr';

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
  /** The function is open and its reward still waits. */
  isCanDraw(funcId: number): boolean {
    return FuncMgr.ins().isFuncOpen(funcId) && !this.isDrawn(funcId);
  }
  clear(): void {
    this.drawn = [];
  }
}
