/*
 * Reads the achievement tables: the types, the single achievements with target and reward, and the
 * gifts for collecting and for quick claims. Most getters read one column by id and fall back to a
 * default. Only the way from a type to its achievements needs an index, which is built by going
 * once through the reward table.
 */
import { fromTables } from '../../common/cnfRows';
import { SN } from '../../boot/SN';
import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TYPE = 'achievement_type';
const REWARD = 'achievement_reward';
const COLLECT = 'achievement_collect_reward';
const QUICK = 'achievement_quick_reward';

/** Achievements by their types. The id alone tells which one is meant. */
export class AchievementCfg extends TableCfg {
  static ins = single(() => new AchievementCfg());
  private readonly idsByType = fromTables(() => {
    const idsByType = new Map<number, number[]>();
    for (const id of this.ids(REWARD)) {
      // Made a number because a Map tells 3 from '3', and getIdsByType asks with a number.
      const type = Number(SN.CNFVAL(REWARD, id, 'type'));
      // Ids keep the order of the table: if 11 and then 12 have type 3, the entry for 3 becomes
      // [11, 12].
      idsByType.set(type, [...(idsByType.get(type) ?? []), id]);
    }
    return idsByType;
  });

  /** Sorts them before anybody asks. */
  init(): void {
    this.idsByType();
  }
  /**
   * A type without achievements gives an empty list, so callers can loop without a check.
   */
  getIdsByType = (type: number): readonly number[] => this.idsByType().get(type) ?? [];

  getAchievementTypes = (): number[] => this.ids(TYPE);
  getAchievementName = (type: number): string => this.col(TYPE, type, 'name', '');
  getAchievementSkipId = (type: number): number => this.col(TYPE, type, 'skip_id', 0);

  getAchievementItemId = (_type: number, id: number): number => this.col(REWARD, id, 'item_id', 0);
  /** How often it has to be done; without a row it is never reached. */
  getAchievementFinishCnt = (_type: number, id: number): number => this.col(REWARD, id, 'finish_cnt', Infinity);
  getAchievementReward = (_type: number, id: number): RewardList => this.col(REWARD, id, 'reward', []);
  getAchievementDesc = (_type: number, id: number): string => this.col(REWARD, id, 'desc', '');

  getCollectionGiftIds = (): number[] => this.ids(COLLECT);
  getCollectionReward = (id: number): RewardList => this.col(COLLECT, id, 'reward', []);
  getQuickGiftIds = (): number[] => this.ids(QUICK);
  getQuickReward = (id: number): RewardList => this.col(QUICK, id, 'reward', []);
}
