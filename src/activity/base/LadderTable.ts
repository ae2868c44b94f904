import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';

/** A ladder of fights; its stages count from 1. */
export class LadderTable extends TableCfg {
  constructor(private readonly table: string) {
    super();
  }
  getAllIds = (): number[] => this.ids(this.table);
  getMaxGuanqia = (): number => this.getAllIds().at(-1) ?? 0;
  getReward = (stage: number): RewardList => this.col(this.table, stage, 'reward', []);
  /** The item that stands for its prize. */
  getShowId = (stage: number): number => this.col(this.table, stage, 'show_id', 0);
  /** The stage that the server fights. */
  getGuanqiaId = (stage: number): number => this.col(this.table, stage, 'guanqia_id', 0);
  getMonsterId = (stage: number): number => this.col(this.table, stage, 'monster_id', 0);
  getWriting1 = (stage: number): string => this.col(this.table, stage, 'writing1', '');
  getWriting2 = (stage: number): string => this.col(this.table, stage, 'writing2', '');
}
