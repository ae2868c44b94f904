import type { RewardList } from '../../../common/item/records';
import { ScoreRewardCfg } from '../../../common/ScoreRewardCfg';
import { single } from '../../../platform/single';

const RANKS = 'huanjing_reward_rank';
const CHESTS = 'huanjing_chest';
const NPCS = 'map_npc';

/** What the HJXB event brings, what its chests hold, and who leads from floor to floor. */
export class HJXBCfg extends ScoreRewardCfg {
  static ins = single(() => new HJXBCfg());
  protected readonly scoreTable = 'huanjing_score_reward';

  /** The reward for coming to the last floor. */
  getTenLayerReward = (id: number): RewardList => this.col<RewardList>('huanjing_reward_ten_layer', id, 'reward', []);
  getRankRewardIds = (): number[] => this.ids(RANKS);
  getRankReward = (id: number): RewardList => this.col<RewardList>(RANKS, id, 'reward', []);
  getRankRewardDesc = (id: number): string => this.col(RANKS, id, 'reward_desc', '');

  getNpcName = (npcId: number): string => this.col(NPCS, npcId, 'name', '');
  /** The first leads one floor down, the second one up. */
  getNpcIds = (): number[] => this.ids(NPCS);

  /** The prizes of a kind of chest. */
  getIdsByBoxId = (boxId: number): number[] => this.ids(CHESTS).filter((id) => this.col(CHESTS, id, 'chest_id') === boxId);
  getItemId = (id: number): number => this.col(CHESTS, id, 'item_id', 0);
  getItemCount = (id: number): number => this.col(CHESTS, id, 'item_count', 0);
}
