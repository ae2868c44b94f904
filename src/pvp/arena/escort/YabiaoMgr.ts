import { singleState } from '../../../platform/single';

/** Escorts. pending: all */
export class YabiaoMgr {
  static ins = singleState(() => new YabiaoMgr());
  private isDoubleTime = false;
  clear(): void {
    this.isDoubleTime = false;
  }
  /** 0 while the reward of the last escort is untaken. */
  getIsAward(): number {
    return 0;
  }
  getCanDrawReward(): boolean {
    return false;
  }
  /** Escorts earn twice as much now. */
  getIsDoubleTime(): boolean {
    return this.isDoubleTime;
  }
  setIsDoubleTime(flag: boolean): void {
    this.isDoubleTime = flag;
  }
  /** The role has escorts left today. */
  getCanConvoy(): boolean {
    return false;
  }
  getIsShowDoubleConvoyBtn(): boolean {
    return false;
  }
  getIsShowBeiLanjieBtn(): boolean {
    return false;
  }
  /** The escort was robbed. */
  getIsBeiLanjie(): boolean {
    return false;
  }
}
