import { GlobalUtil } from '../../../common/GlobalUtil';
import { singleState } from '../../../platform/single';

/** The calls for xiantong (zhaoling). */
export class XiantongZhaolingMgr {
  static ins = singleState(() => new XiantongZhaolingMgr());
  private _isFree = false;
  private _count = 0;

  clear(): void {
    this._isFree = false;
    this._count = 0;
  }
  /** An advanced call costs nothing now. */
  setIsFree(isFree: boolean): void {
    this._isFree = isFree;
  }
  getIsFree(): boolean {
    return this._isFree;
  }
  /** Ordinary calls that were made, of how many. */
  setCount(count: number): void {
    this._count = count;
  }
  getCount(): number {
    return this._count;
  }
  getMaxCount(): number {
    return GlobalUtil.ins().getValue('xiantong_ordinary_call_count');
  }
}
