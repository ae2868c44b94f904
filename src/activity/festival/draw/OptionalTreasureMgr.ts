import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { PerActivity } from '../../base/PerActivity';
import { OptionalTreasureCfg } from './OptionalTreasureCfg';

type Choice = Messages['KaixueZixuanLottryNty'];

/** The prizes that the player has chosen for a draw. */
export class OptionalTreasureMgr {
  static ins = singleState(() => new OptionalTreasureMgr());
  private readonly choices = new PerActivity((): Choice => ({ actId: 0, lottryTypes: [], haveFirstTen: false }));

  clear(): void {
    this.choices.clear();
  }
  initData(choice: Choice): void {
    this.choices.set(choice.actId, choice);
  }
  getTypes = (activityId: number): readonly number[] => this.choices.get(activityId).lottryTypes;
  /** The chosen type of a quality; the first one until the player has chosen, 0 for a quality without types. */
  getChosenType(quality: number, activityId: number): number {
    const types = OptionalTreasureCfg.ins().getTypesByQuality(quality, activityId);
    return this.getTypes(activityId).find((type) => types.includes(type)) ?? types[0] ?? 0;
  }
  /** The first ten draws at once were made, and brought their extra prize. */
  isFirstTreasure = (activityId: number): boolean => this.choices.get(activityId).haveFirstTen;
}
