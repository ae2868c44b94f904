import { singleState } from '../../platform/single';

const nothing = () => ({ times: 0, buyCount: 0 });

/** The tower of the nine provinces. pending: all but its challenges */
export class JZWDMgr {
  static ins = singleState(() => new JZWDMgr());
  private info = nothing();

  clear(): void {
    this.info = nothing();
  }
  /** Challenges left today. */
  getTimes(): number {
    return this.info.times;
  }
  setTimes(times: number): void {
    this.info.times = times;
  }
  getBuyCount(): number {
    return this.info.buyCount;
  }
  setBuyCount(count: number): void {
    this.info.buyCount = count;
  }
}
