/*
 * Gives typed access to the family's config tables: stage goals, ranking places and recharge
 * goals. The goal table reads its own columns, while the other two only pass a table name and
 * activity id to a shared base class.
 */
import type { RewardList } from '../../../../common/item/records';
import { TableCfg } from '../../../../common/TableCfg';
import { Activity_KaifuShenqiRank, Activity_KaifuShenqiRecharge } from '../../../../ids/activities';
import { single } from '../../../../platform/single';
import { PlaceTable, RechargeTable } from '../FamilyTable';

const UP = 'kaifu_shenqi_upgrade';

/** Rewards for the stages of all divine artifacts together. */
export class ShenqiUpCfg extends TableCfg {
  static ins = single(() => new ShenqiUpCfg());
  getShenqiUpIds = (): number[] => this.ids(UP);
  getShenqiReward = (id: number): RewardList => this.col(UP, id, 'reward', []);
  /**
   * Has no fallback, unlike the reward and description columns, so callers must expect undefined
   * here; a default of 0 would make such a goal look reached.
   */
  getShenqiLevel = (id: number): number | undefined => this.col(UP, id, 'level');
  getShenqiDescStr = (id: number): string => this.col(UP, id, 'descStr', '');
}
export class ShenqiRankCfg extends PlaceTable {
  static ins = single(() => new ShenqiRankCfg('kaifu_shenqi_rank', [Activity_KaifuShenqiRank], { always: true }));
}
export class ShenqiRechargeCfg extends RechargeTable {
  static ins = single(() => new ShenqiRechargeCfg('kaifu_shenqi_recharge', [Activity_KaifuShenqiRecharge], { always: true }));
}
