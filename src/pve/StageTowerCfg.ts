import type { RewardList } from '../common/item/records';
import { TableCfg } from '../common/TableCfg';

/** The tables of a tower: its stages, numbered from 1, and perhaps the boxes that open with the stages passed. */
export abstract class StageTowerCfg extends TableCfg {
  protected abstract readonly stages: string;
  protected readonly boxes: string = '';
  /** The column with what a box holds. */
  protected readonly boxReward: string = 'reward';

  getAllBossId(): number[] {
    return this.ids(this.stages);
  }
  getMaxId(): number {
    return this.getAllBossId().at(-1) ?? 0;
  }
  /** The stage of the fight, -1 where none is named. */
  getGuanqiaId(stage: number): number {
    return this.col(this.stages, stage, 'guanqia_id', 0) || -1;
  }
  getMonsterId(stage: number): number {
    return this.col(this.stages, stage, 'monster_id', 0);
  }
  getGuanqiaName(stage: number): string {
    return this.col(this.stages, stage, 'guanqia_name', '');
  }
  /** Two lines about the item that the stage shows. */
  getWriting(stage: number): string {
    return this.col(this.stages, stage, 'writing', '');
  }
  getWriting2(stage: number): string {
    return this.col(this.stages, stage, 'writing2', '');
  }
  /** The item that a stage has on show; 0 for none. */
  getDisplayItemId(stage: number): number {
    return this.col(this.stages, stage, 'item_id', 0) || 0;
  }

  getAllAwardId(): number[] {
    return this.boxes ? this.ids(this.boxes) : [];
  }
  /** The stage that must be passed; 0 for box 0, which stands for none. */
  getAwardCondition(boxId: number): number {
    return this.col(this.boxes, boxId, 'condition', 0);
  }
  getAward(boxId: number): RewardList {
    return this.col<RewardList>(this.boxes, boxId, this.boxReward, []);
  }
  /** The last box that is reached with this stage passed, 0 for none. */
  getAwardIdByMaxGuanqia(stage: number): number {
    const boxIds = this.getAllAwardId();
    const beyond = boxIds.find((boxId) => this.getAwardCondition(boxId) > stage);
    return beyond === undefined ? (boxIds.at(-1) ?? 0) : beyond - 1;
  }
}
