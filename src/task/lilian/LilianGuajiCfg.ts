import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { Item_Exp } from '../../ids/moneyItems';
import { single } from '../../platform/single';

const REWARDS = 'lilianguaji';
const EXP = 'lilianguajiexp';
/** From this level on the rewards are those of the second three rows. */
const HIGH_LEVEL = 120;

/** The rewards of the idle routine: three, each for so many waves. */
export class LilianGuajiCfg extends TableCfg {
  static ins = single(() => new LilianGuajiCfg());
  static readonly MAX_WAVE = 300;

  getMaxRing = (): number => LilianGuajiCfg.MAX_WAVE;
  getMaxIndex = (): number => 3;
  /** Waves for reward 1 to 3; nothing reaches one without a row. */
  getRingByLv = (index: number, lv: number): number | undefined => this.col(REWARDS, this.rowOf(index, lv), 'ring');
  getRewardByLv = (index: number, lv: number): RewardList => this.col<RewardList>(REWARDS, this.rowOf(index, lv), 'reward', []);
  getExpByLv = (index: number, lv: number): number => this.col(EXP, lv, `exp${index > 3 ? index - 3 : index}`, 0);
  getExpAndRewardByLv = (index: number, lv: number): RewardList => [[Item_Exp, this.getExpByLv(index, lv)], ...this.getRewardByLv(index, lv)];
  private rowOf = (index: number, lv: number): number => (lv < HIGH_LEVEL ? index : index + 3);
}
