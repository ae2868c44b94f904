/*
 * Looks up the dragon king's stages and treasure maps in two config tables. A stage names its map,
 * not the reverse, so the stages of a map are found by filtering all of them.
 */
import type { RewardList } from '../../common/item/records';
import { single } from '../../platform/single';
import { StageTowerCfg } from '../StageTowerCfg';

const MAPS = 'longwang_baotu';
const starColumns = ['star6', 'star12', 'star18'];

/** The dragon king's stages and treasure maps. */
export class LongWangCfg extends StageTowerCfg {
  static ins = single(() => new LongWangCfg());
  protected readonly stages = 'longwang';

  getBaotuId(stage: number): number {
    return this.col(this.stages, stage, 'baotu_id', 0);
  }
  getDisplayReward(stage: number): RewardList {
    return this.col<RewardList>(this.stages, stage, 'display_reward', []);
  }
  getDisplayFirstReward(stage: number): RewardList {
    return this.col<RewardList>(this.stages, stage, 'display_first_reward', []);
  }
  /** Stages whose first pass brings more than one thing. */
  getAllDisplayIds(): number[] {
    // A stage with a single first-pass reward is left out; one with two is kept.
    return this.getAllBossId().filter((stage) => this.getDisplayFirstReward(stage).length > 1);
  }
  getBaotuItemIds(mapId: number): number[] {
    return this.getAllBossId().filter((stage) => this.getBaotuId(stage) === mapId);
  }

  getBaotuLength(): number {
    return this.ids(MAPS).length;
  }
  getBaotuName(mapId: number): string {
    return this.col(MAPS, mapId, 'baotu_name', '');
  }
  getChallengeLv(mapId: number): number {
    return this.col(MAPS, mapId, 'lv', 0);
  }
  /** What is in the box at 6, 12 or 18 stars, by its number from 1. */
  getStarReward(mapId: number, box: number): RewardList | undefined {
    // Box 1 reads index 0, star6, and box 3 reads star18; 0 or 4 finds no column and gives
    // undefined.
    const column = starColumns[box - 1];
    return column ? this.col<RewardList>(MAPS, mapId, column) : undefined;
  }
  /**
   * Arrow fields keep this bound, so the three can be passed on as plain functions.
   */
  getStar6Reward = (mapId: number): RewardList | undefined => this.getStarReward(mapId, 1);
  getStar12Reward = (mapId: number): RewardList | undefined => this.getStarReward(mapId, 2);
  getStar18Reward = (mapId: number): RewardList | undefined => this.getStarReward(mapId, 3);
}
