import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { PerActivity } from '../../base/PerActivity';

type Choice = Messages['KaixueZixuanLottryNty'];

/** The prizes that the player has chosen for a draw. pending: who reads them */
export class OptionalTreasureMgr {
  static ins = singleState(() => new OptionalTreasureMgr());
  private readonly choices = new PerActivity((): Choice => ({ actId: 0, lottryTypes: [], haveFirstTen: false }));

  clear(): void {
    this.choices.clear();
  }
  initData(choice: Choice): void {
    this.choices.set(choice.actId, choice);
  }
}
