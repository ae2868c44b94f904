import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'lilianteam_new';

/** The reward of the team routine, by the level of the role. */
export class LilianTeamCfg extends TableCfg {
  static ins = single(() => new LilianTeamCfg());
  /** The waves that have to be won. */
  getRing = (lv: number): number | undefined => this.col(TABLE, lv, 'ring');
  getExpByLv = (lv: number): number => this.col(TABLE, lv, 'exp', 0);
  getReward = (lv: number): RewardList => this.col<RewardList>(TABLE, lv, 'reward', []);
}
