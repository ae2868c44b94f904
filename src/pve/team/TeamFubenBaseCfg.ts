import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { TeamFubenUtil } from './TeamFubenUtil';

/** The stages of the dungeons that are fought in teams, a reader for each fight type. */
export class TeamFubenBaseCfg extends TableCfg {
  protected readonly table: string;
  /** The column with what the first win brings. */
  protected readonly firstPass: string = 'first_pass_reward';

  constructor(readonly fightType: number) {
    super();
    this.table = TeamFubenUtil.fightType2BaseCfg(fightType) ?? '';
  }

  getIds(): number[] {
    return this.ids(this.table);
  }
  getIdsByBigId(bigId: number): number[] {
    return this.getIds().filter((id) => this.getBigId(id) === bigId);
  }
  getBigId(fubenId: number): number {
    return this.col(this.table, fubenId, 'big_id', 0);
  }
  getMonsterId(fubenId: number): number {
    return this.col(this.table, fubenId, 'monster_id', 0);
  }
  /** The level that unlocks the stage: the role's, or its guild's. */
  getUnlockLv(fubenId: number): number {
    return this.col(this.table, fubenId, 'unlock_lv', 0);
  }
  getFirstPassReward(fubenId: number): RewardList {
    return this.col<RewardList>(this.table, fubenId, this.firstPass, []);
  }
  /** The rewards for wins after the first. */
  getDisplayPassReward(fubenId: number): RewardList {
    return this.col<RewardList>(this.table, fubenId, 'display_pass_reward', []);
  }
  /** What may come besides: items, or pieces of the growth lines as [aux type, piece, quality]. */
  getDisplayRandReward(fubenId: number): readonly (readonly number[])[] {
    return this.col<readonly (readonly number[])[]>(this.table, fubenId, 'display_rand_reward', []);
  }
  getAssistReward(fubenId: number): RewardList {
    return this.col<RewardList>(this.table, fubenId, 'assist_reward', []);
  }

  /** The highest dungeon that the level unlocks, else the first. */
  getFubenIdByLv(lv: number): number {
    const ids = this.getIds();
    const beyond = ids.findIndex((id) => this.getUnlockLv(id) > lv);
    return ids.at(beyond < 0 ? -1 : Math.max(beyond - 1, 0)) ?? 0;
  }
}
