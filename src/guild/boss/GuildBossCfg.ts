/*
 * Reads the guild boss tables: rewards by place, for the guild, for the last hit and for
 * attending, and the monster of each boss level. Column lookups pass a default, an empty list, an
 * empty text or 0.
 */
import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const PERSONAL = 'guildboss_rankreward';
const GUILD = 'guildboss_guildreward';
const AWARDS = 'guildboss_award';
const STAGES = 'guildboss_guanqia';
const OF_GUILD = 1;

/** What the guild boss brings. Each row for places bears the last of them; one more row closes the table and is not listed. */
export class GuildBossCfg extends TableCfg {
  static ins = single(() => new GuildBossCfg());
  static readonly LAST_HIT = 100;
  static readonly ATTEND = 101;

  /**
   * Relies on the table's ids coming in ascending order, since the last one is taken as the
   * closing row. Ids 1, 2, 3 and 9 give 1, 2 and 3.
   */
  getPersonalRankRewardIds = (): number[] => this.ids(PERSONAL).filter((id) => id < this.getMaxRankId());
  /**
   * An empty table gives 0, and so no places at all.
   */
  getMaxRankId = (): number => this.ids(PERSONAL).at(-1) ?? 0;
  getPersonalRankRewardById = (id: number): RewardList => this.col<RewardList>(PERSONAL, id, 'reward', []);
  getPersonalRankRewardDescById = (id: number): string => this.col(PERSONAL, id, 'reward_desc', '');

  getGuildReward = (): RewardList => this.col<RewardList>(GUILD, OF_GUILD, 'reward', []);
  getLastHitReward = (): RewardList => this.award(GuildBossCfg.LAST_HIT);
  getAttendReward = (): RewardList => this.award(GuildBossCfg.ATTEND);
  private award = (id: number): RewardList => this.col<RewardList>(AWARDS, id, 'reward', []);

  getGuanqiaMonsterId = (bossLv: number): number => this.col(STAGES, bossLv, 'monster_id', 0);
}
