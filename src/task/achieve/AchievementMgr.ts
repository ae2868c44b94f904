import { singleState } from '../../platform/single';

/** Achievements. pending: all */
export class AchievementMgr {
  static ins = singleState(() => new AchievementMgr());
  clear(): void {}
  hasDrawQuickReward(_rewardId: number): boolean {
    return true;
  }
}
