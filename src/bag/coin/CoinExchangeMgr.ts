import { singleState } from '../../platform/single';

/** How often the player has exchanged coins today. */
export class CoinExchangeMgr {
  static ins = singleState(() => new CoinExchangeMgr());
  private times = 0;

  init(times: number): void {
    this.times = times;
  }
  getTimes(): number {
    return this.times;
  }
  clear(): void {
    this.times = 0;
  }
}
