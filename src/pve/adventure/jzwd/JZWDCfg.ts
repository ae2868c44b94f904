import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const FLOORS = 'jzwd_daguanqia';
const STAGES = 'jzwd_guanqia';

/** The tower of the nine provinces: floors, and the stages of each. Stages are numbered through all floors. */
export class JZWDCfg extends TableCfg {
  static ins = single(() => new JZWDCfg());

  getBigGuanqiaIds(): number[] {
    return this.ids(FLOORS);
  }
  getBigGuanqiaName(floor: number): string {
    return this.col(FLOORS, floor, 'name', '');
  }
  getBigGuanqiaReward(floor: number): RewardList {
    return this.col<RewardList>(FLOORS, floor, 'reward', []);
  }
  getBigGuanqiaBgImgUrl(floor: number): string {
    return this.image('jiuzhouwendao', floor);
  }

  getGuanqiaIds(floor: number): number[] {
    return this.ids(STAGES).filter((stage) => this.getBigId(stage) === floor);
  }
  /** The last stage of a floor; 0 for a floor without stages. */
  getLastGuanqiaId(floor: number): number {
    return this.getGuanqiaIds(floor).at(-1) ?? 0;
  }
  getBigId(stage: number): number {
    return this.col(STAGES, stage, 'big_id', 0);
  }
  getGuanqiaName(stage: number): string {
    return this.col(STAGES, stage, 'guanqia_name', '');
  }
  /** The model on a stage; 0 where the holder of the floor stands. */
  getModelId(stage: number): number {
    return this.col(STAGES, stage, 'model_id', 0);
  }
  getMinGuanqiaId(): number {
    return this.ids(STAGES)[0] ?? 0;
  }
  getMaxGuanqiaId(): number {
    return this.ids(STAGES).at(-1) ?? 0;
  }
}
