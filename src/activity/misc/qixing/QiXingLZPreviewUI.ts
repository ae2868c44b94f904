import { PreviewBaseUI } from '../../../common/lists/PreviewBaseUI';
import type { RewardEffectEntry } from '../../../common/item/rewardCells';
import { starRewards } from './QiXingStarBox';

/** What a box of the seven stars holds. `tipsTxt` is markup. */
export class QiXingLZPreviewUI extends PreviewBaseUI<{ rewardId: number; plan: number; tipsTxt: string }> {
  protected override initData(): void {
    this.tipsTxt = this.data.tipsTxt;
  }
  protected override getPreviewDatas(): RewardEffectEntry[] {
    return starRewards(this.data.rewardId, this.data.plan, { reward_effect_scale: 1 });
  }
}
