import { bindList } from '../../platform/ui/bindList';
import { ArrayCollection, ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout } from '../../platform/ui/layouts';
import { rankColor } from '../uiColors';
import type { RewardList } from './records';
import { CommonRewardItem1_IR, type RewardEntry } from './rewardCells';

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
  private readonly rewards = new ArrayCollection<RewardEntry>();

  protected override onUIComplete(): void {
    bindList(this.rewardScr, { dp: this.rewards, ir: CommonRewardItem1_IR, irsn: 'reward_rareitem02', layout: new HorizontalLayout({ gap: 6 }) });
  }
  override dataChanged(): void {
    this.rewardDesLabel.text = this.data.rewardDesc;
    this.rewards.replaceAll([...this.data.reward]);
  }
}

/** The same for the places of a ranking. */
export class CommonRewardRankItem_IR extends CommonRewardPreviewItem_IR {
  override dataChanged(): void {
    super.dataChanged();
    this.rewardDesLabel.textColor = rankColor(this.data.index ?? 0);
  }
}
