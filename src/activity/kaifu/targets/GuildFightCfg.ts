import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'kaifu_guildwar_activity_tast';

/** Tasks of the guild fights of the server's opening. */
export class GuildFightCfg extends TableCfg {
  static ins = single(() => new GuildFightCfg());
  /** All rows, which hold in each plan. */
  getAllIds = (_plan?: number): number[] => this.ids(TABLE);
  getType = (id: number): number => this.col(TABLE, id, 'type', 0);
  getCond = (id: number): number => this.col(TABLE, id, 'cond', 0);
  getDescStr = (id: number): string => this.col(TABLE, id, 'descStr', '');
  getReward = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
  getSkipId = (id: number): number => this.col(TABLE, id, 'skip_id', 0);
}
