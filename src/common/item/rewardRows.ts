import { ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { rankColor } from '../uiColors';
import type { RewardList } from './records';
import { rewardStrip } from './rewardStrip';

/** What a step or place gives. */
interface RewardDescEntry {
  reward: RewardList;
  rewardDesc: string;
  /** The place, counted from 1. */
  index?: number;
}

/** A line of rewards under a description. */
export class CommonRewardPreviewItem_IR extends ItemRenderer<RewardDescEntry> {
  declare rewardDesLabel: Label;
  declare rewardScr: Scroller;

  override dataChanged(): void {
    this.rewardDesLabel.text = this.data.rewardDesc;
    rewardStrip(this.rewardScr, this.data.reward, { irsn: 'reward_rareitem02', gap: 6 });
  }
}

/** The same for the places of a ranking. */
export class CommonRewardRankItem_IR extends CommonRewardPreviewItem_IR {
  override dataChanged(): void {
    super.dataChanged();
    this.rewardDesLabel.textColor = rankColor(this.data.index ?? 0);
  }
}
