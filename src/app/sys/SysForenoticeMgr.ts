import { singleState } from '../../platform/single';
import { FuncMgr } from '../FuncMgr';

/** Whose forenotice rewards have been drawn, by function id. */
export class SysForenoticeMgr {
  static ins = singleState(() => new SysForenoticeMgr());
  private ids: readonly number[] = [];

  initData(ids: readonly number[]): void {
    this.ids = ids;
  }
  isGot(funcId: number): boolean {
    return this.ids.includes(funcId);
  }
  /** The function is open and its reward still waits. */
  isCanDraw(funcId: number): boolean {
    return FuncMgr.ins().isFuncOpen(funcId) && !this.isGot(funcId);
  }
  clear(): void {
    this.ids = [];
  }
}
