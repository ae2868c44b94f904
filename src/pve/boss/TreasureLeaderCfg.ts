import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';
import { unlockedAndNext } from '../unlockedAndNext';

const TABLE = 'treasure_leader';
/** The limit of a boss that only holders of a month card fight without a fee. */
export const TreasureLimit_MoonCard = 1;

/** Bosses that leave a treasure, which opens some time later. */
export class TreasureLeaderCfg extends TableCfg {
  static ins = single(() => new TreasureLeaderCfg());

  getAllBossIds = (): number[] => this.ids(TABLE);
  getDisplayBossIds = (): number[] => unlockedAndNext(this.getAllBossIds(), this.getUnlockLv);
  getName = (id: number): string => this.col(TABLE, id, 'name', '');
  getLimitType = (id: number): number => this.col(TABLE, id, 'limit_type', 0);
  getMonsterId = (id: number): number => this.col(TABLE, id, 'monster_id', 0);
  getUnlockLv = (id: number): number => this.col(TABLE, id, 'unlock_lv', 0);
  getSweepLv = (id: number): number => this.col(TABLE, id, 'sweep_lv', 0);
  /** The VIP level that the boss asks for. */
  getVipLv = (id: number): number => this.col(TABLE, id, 'vip_lv', 0);
  /** What a fight costs: the currency, and the amount, of which 0 is free. */
  getChallengeCostType = (id: number): number => this.cost(id)[0] ?? 0;
  getChallengeCostVal = (id: number): number => this.cost(id)[1] ?? 0;
  /** Seconds until the treasure opens. */
  getUnlockTime = (id: number): number => this.col(TABLE, id, 'unlock_time', 0);
  /** The gold that opens the boss at once. */
  getOpenCost = (id: number): number | undefined => this.col(TABLE, id, 'open_cost');
  getChallengeDisplayReward = (id: number): RewardList => this.col<RewardList>(TABLE, id, 'challenge_display_reward', []);
  getTreasureDisplayReward = (id: number): RewardList => this.col<RewardList>(TABLE, id, 'treasure_display_reward', []);

  private cost(id: number): readonly number[] {
    return this.col<readonly number[]>(TABLE, id, 'challenge_cost', []);
  }
}
