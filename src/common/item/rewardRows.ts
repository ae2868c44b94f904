import { ArrayCollection, ItemRenderer, type Label, List, type Scroller } from '../../platform/ui/controls';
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
    const list = new List<RewardEntry>();
    list.irsn = 'reward_rareitem02';
    list.ir = CommonRewardItem1_IR;
    list.layout = new HorizontalLayout({ gap: 6 });
    list.dp = this.rewards;
    this.rewardScr.viewport = list;
    this.rewardScr.scrollPolicyV = 'off';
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
