import { single } from '../../platform/single';
import { StageTowerCfg } from '../StageTowerCfg';

/** The eighty-one trials. */
export class EightyOneCfg extends StageTowerCfg {
  static ins = single(() => new EightyOneCfg());
  protected readonly stages = 'eightyone';
  protected override readonly boxes = 'eightyone_award';
  protected override readonly boxReward = 'display_reward';

  getMaxGuanqiaId(): number {
    return this.getMaxId();
  }
  getFcRecommd(stage: number): number {
    return this.col(this.stages, stage, 'recommend_fc', 0);
  }
  /** The item that a stage has on show; after the last stage, that of the last one. */
  override getDisplayItemId(stage: number): number {
    return super.getDisplayItemId(Math.min(stage, this.getMaxId()));
  }
  getMaxAwardId(): number {
    return this.getAllAwardId().at(-1) ?? 0;
  }
}
