import { singleState } from '../../../platform/single';

/** The formations. pending: all but what badges ask */
export class ShenyinMgr {
  static ins = singleState(() => new ShenyinMgr());
  getZhenqiLv(_shenyinId: number): number {
    return 0;
  }
  getZhenqiStage(_shenyinId: number): number {
    return 0;
  }
  clear(): void {}
}
