import { single } from '../../platform/single';

/** Achievements. pending: all */
export class AchievementMgr {
  static ins = single(() => new AchievementMgr());
  hasDrawQuickReward(_rewardId: number): boolean {
    return true;
  }
}
