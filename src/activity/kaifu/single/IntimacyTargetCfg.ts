/*
 * Reads the steps of the intimacy rewards from one table, by row id. A row without a level gives
 * undefined, while a missing reward or text falls back to an empty one, so callers have to handle
 * only the level.
 */
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'partner_qinmidu_mubiao';

/** Rewards for the intimacy with all partners together. */
export class IntimacyTargetCfg extends TableCfg {
  static ins = single(() => new IntimacyTargetCfg());
  getAllIds = (): number[] => this.ids(TABLE);
  getLevel = (id: number): number | undefined => this.col(TABLE, id, 'level');
  getReward = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
  getDescStr = (id: number): string => this.col(TABLE, id, 'descStr', '');
}
