import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TIERS = 'five_times_first_recharge';
const REWARDS = 'five_times_first_recharge_reward';
const TIPS = 'five_times_first_recharge_tips';

/** The offer of five times the first recharge: what it sells, and what comes with it. */
export class FiveTimesRechargeCfg extends TableCfg {
  static ins = single(() => new FiveTimesRechargeCfg());

  getAllIds(): number[] {
    return this.ids(TIERS);
  }
  getRechargeId(id: number): number {
    return this.col(TIERS, id, 'recharge_id', 0);
  }
  isRecommendReward(id: number): boolean {
    return !!this.col(TIERS, id, 'show_icon');
  }

  getRewardIds(): number[] {
    return this.ids(REWARDS);
  }
  getItemId(id: number): number {
    return this.col(REWARDS, id, 'item_id', 0);
  }
  getItemCount(id: number): number {
    return this.col(REWARDS, id, 'num', 0);
  }
  isRareReward(id: number): boolean {
    return !!this.col(REWARDS, id, 'show_icon');
  }
  /** The reward comes with the largest recharge only. */
  isGrade198Reward(id: number): boolean {
    return !!this.col(REWARDS, id, 'max_grade');
  }
  getRewardEffect(id: number): string {
    return this.col(REWARDS, id, 'reward_effect', '');
  }
  getModel(id: number): string {
    return this.col(REWARDS, id, 'model', '');
  }
  getYOffset(id: number): number {
    return this.col(REWARDS, id, 'y_offset', 0);
  }

  /** The HUD mentions the offer at this level. */
  isOpenTips(lv: number): boolean {
    return this.ids(TIPS).some((id) => this.col(TIPS, id, 'level') === lv);
  }
}
