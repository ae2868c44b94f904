import { PER_DIFFICULTY } from '../../../battle/FightTypeCfg';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const STAGES = 'tasuilingxiao_guanqia';
const BOX_COSTS = 'tasuilingxiao_bost_cost';
const REVIVALS = 'tasuilingxiao_revive_cost';

/** Kinds of stages, by what waits on them. */
export const Stage_Monster = 1;
export const Stage_Box = 2;
export const Stage_Buff = 3;
export const Stage_Player = 4;
export const Stage_Recovery = 5;

export const DIFFICULTIES = [1, 2, 3] as const;
/** The columns of a stage begin with its difficulty. */
const column = (difficulty: number): string => (difficulty === 1 ? 'easy' : difficulty === 2 ? 'middle' : 'hard');

/** Monsters can be met in three strengths. */
export const fightParam = (stage: number, difficulty: number): number => PER_DIFFICULTY * difficulty + stage;

/** The tower above the clouds. Its stages are numbered from 1. */
export class TSLXCfg extends TableCfg {
  static ins = single(() => new TSLXCfg());

  getAllGuanqiaIds(): number[] {
    return this.ids(STAGES);
  }
  /** The number of stages is the last one. */
  getMaxGuanqiaId(): number {
    return this.getAllGuanqiaIds().length;
  }
  getGuanqiaType(stage: number): number {
    return this.col(STAGES, stage, 'type', 0);
  }
  getGuanqiaName(stage: number): string {
    return this.col(STAGES, stage, 'guanqia_name', '');
  }
  getDesc(stage: number): string {
    return this.col(STAGES, stage, 'desc', '');
  }
  getMonsterId(stage: number): number {
    return this.col(STAGES, stage, 'monster_id', 0);
  }
  /** How many rounds its fights last at most. */
  getRound(stage: number): number {
    return this.col(STAGES, stage, 'round', 0);
  }
  getRewardBoxId(stage: number): number {
    return this.col(STAGES, stage, 'guanqia_content', 0);
  }
  getGuanqiaId(stage: number, difficulty: number): number {
    return this.col(STAGES, stage, `${column(difficulty)}_guanqia_id`, 0);
  }
  getGuanqiaReward(stage: number, difficulty: number): RewardList {
    return this.col<RewardList>(STAGES, stage, `${column(difficulty)}_reward`, []);
  }
  getFirstReward(stage: number): RewardList {
    return this.col<RewardList>(STAGES, stage, 'first_kill_reward', []);
  }

  /** Gold for the n-th opening of a stage's box; one that no row tells is free. */
  getRewardBoxCost(times: number, stage: number): number {
    const id = this.ids(BOX_COSTS).find((row) => {
      const [from, to] = this.col<readonly [number, number]>(BOX_COSTS, row, 'range', [0, -1]);
      return this.col(BOX_COSTS, row, 'times', 0) === times && from <= stage && stage <= to;
    });
    return id === undefined ? 0 : this.col(BOX_COSTS, id, 'cost', 0);
  }
  getRewardBoxMaxOpenTimes(): number {
    return this.col(BOX_COSTS, this.ids(BOX_COSTS).at(-1) ?? 0, 'times', 0);
  }
  getBoxDisplayRewards(boxId: number): RewardList {
    return this.col<RewardList>('tasuilingxiao_box', boxId, 'display_reward', []);
  }
  /** The price of a buff in stars; `undefined` for one that is not for sale. */
  getBuffCost(buffId: number): number | undefined {
    return this.col<number>('tasuilingxiao_buff_price', buffId, 'star_num');
  }
  /** Gold for the n-th reset; without a row there is none. */
  getResetCost(count: number): number | undefined {
    return this.col<number>('tasuilingxiao_resetguanqia', count, 'cost');
  }
  /** Gold for the n-th revival; after the last row they cost the same. */
  getReviveCost(count: number): number | undefined {
    return this.col<number>(REVIVALS, Math.min(count, this.getMaxReviveCount()), 'cost');
  }
  getMaxReviveCount(): number {
    return this.ids(REVIVALS).at(-1) ?? 0;
  }
}
