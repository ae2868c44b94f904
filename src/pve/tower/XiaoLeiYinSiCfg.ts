import type { RewardList } from '../../common/item/records';
import { single } from '../../platform/single';
import { StageTowerCfg } from '../StageTowerCfg';

/** The temple. */
export class XiaoLeiYinSiCfg extends StageTowerCfg {
  static ins = single(() => new XiaoLeiYinSiCfg());
  protected readonly stages = 'xiaoleiyinsi';

  getDisplayReward(layer: number): RewardList {
    return this.col<RewardList>(this.stages, layer, 'display_reward', []);
  }
  getRecommendFc(layer: number): number {
    return this.col(this.stages, layer, 'recommend_fc', 0);
  }
}
