import { singleState } from '../../../platform/single';
import { PowerOfFateCfg } from './PowerOfFateCfg';

/** What the player's mingge has gained while the power of fate runs. */
export class PowerOfFateMgr {
  static ins = singleState(() => new PowerOfFateMgr());
  private receivedRewards: readonly number[] = [];
  private minggeFighting = 0;

  clear(): void {
    this.initPowerOfFateInfo([], 0);
  }
  initPowerOfFateInfo(receivedRewards: readonly number[], minggeFighting: number): void {
    this.receivedRewards = receivedRewards;
    this.minggeFighting = minggeFighting;
  }
  /** The fighting capacity of the mingge. */
  getMingGeFighting = (): number => this.minggeFighting;
  /** The reward is taken. */
  isHasGiftDraw = (id: number): boolean => this.receivedRewards.includes(id);
  isGetAllPowerOfFateGift = (): boolean => PowerOfFateCfg.ins().getAllIds().every(this.isHasGiftDraw);
}
