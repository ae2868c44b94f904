import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { act } from '../../base/act';

const TABLE = 'kaifu_upgraderank';

/** What the places of the races for the growth lines win. */
export class UpRankCfg extends TableCfg {
  static ins = single(() => new UpRankCfg());

  private tiers(activityId: number): number[] {
    const plan = act(activityId).plan();
    return this.ids(TABLE).filter((id) => this.col(TABLE, id, 'activityId') === activityId && this.col(TABLE, id, 'plan') === plan);
  }
  /** The rows without that of the first place, which is shown apart. */
  getAllIds = (activityId: number): number[] => this.tiers(activityId).filter((id) => !this.getRanking(id).includes(1));
  /** The row of a place; nothing for a place that wins nothing. */
  getId(activityId: number, place: number): number | undefined {
    return this.tiers(activityId).find((id) => {
      const [first = Infinity, last = 0] = this.getRanking(id);
      return first <= place && place <= last;
    });
  }
  /** The first and the last place. */
  getRanking = (id: number): readonly number[] => this.col(TABLE, id, 'ranking', []);
  getReward = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
  getExtraReward = (id: number): RewardList => this.col(TABLE, id, 'extra_reward', []);
  getStage = (id: number): number => this.col(TABLE, id, 'stage', 0);
}
