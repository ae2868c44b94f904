import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'aux_upgrade_reward';

/** What the stages of the growth lines are rewarded with. */
export class AuxUpGradeRewardCfg extends TableCfg {
  static ins = single(() => new AuxUpGradeRewardCfg());

  getIds(auxType: number): number[] {
    return this.ids(TABLE).filter((id) => this.col(TABLE, id, 'type') === auxType);
  }
  /** The stage that earns the reward. */
  getLv(id: number): number | undefined {
    return this.col(TABLE, id, 'stage');
  }
  /** The gold that triples the reward. */
  getGoldCost(id: number): number | undefined {
    return this.col(TABLE, id, 'gold');
  }
  getReward(id: number): RewardList {
    return this.col(TABLE, id, 'reward', []);
  }
}
