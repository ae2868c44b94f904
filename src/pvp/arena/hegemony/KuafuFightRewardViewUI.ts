/*
 * Previews the rewards for the final places, on one tab for players and one for camps. The shared
 * table panel gets the tabs from here and calls back with the chosen one, whose rows are then read
 * from KuafuFightCfg.
 */
import { type RewardTab, RewardTableUI } from '../../../common/event/RewardTableUI';
import { CommonRewardPreviewItem_IR } from '../../../common/item/rewardRows';
import type { Button } from '../../../platform/ui/controls';
import { DescRewardRow } from '../../../pve/DescRewardRow';
import { KuafuFightCfg } from './KuafuFightCfg';

const Tab_Personal = 1;
const Tab_Camp = 2;

/** What the places of the players and of the camps win. */
export class KuafuFightRewardViewUI extends RewardTableUI {
  override readonly pskinName = 'kuafuFightRewardViewUISkin';
  declare personalBtn: Button;
  declare campBtn: Button;

  protected override tabs(): readonly RewardTab[] {
    return [
      [Tab_Personal, this.personalBtn, 'kuafufight_personal_reward'],
      [Tab_Camp, this.campBtn, 'kuafufight_camp_reward'],
    ];
  }
  protected override showTab(tabType: number): void {
    const cfg = KuafuFightCfg.ins();
    if (tabType === Tab_Personal) {
      // These rows are bare ids, and the renderer looks up text and reward itself. The config
      // leaves out the last row of the table.
      const rows = cfg.getPersonalRankRewardIds();
      return this.showRewards(this.rewardScroller, { rows, ir: KuafuFightRankRewardItem_IR, irsn: 'kuafufight_rank_reward_item' });
    }
    // The shared preview renderer knows nothing of this table, so its rows carry the reward and
    // the text ready-made.
    const rows = cfg.getCampRankRewardIds().map((id) => ({ reward: cfg.getCampRankReward(id), rewardDesc: cfg.getCampRankRewardDesc(id) }));
    this.showRewards(this.rewardScroller, { rows, ir: CommonRewardPreviewItem_IR, irsn: 'common_reward_preview_item' });
  }
}

/** By the row of the table. */
export class KuafuFightRankRewardItem_IR extends DescRewardRow<number> {
  override dataChanged(): void {
    this.descLabel.text = KuafuFightCfg.ins().getPersonalRankRewardDesc(this.data);
    this.showRewards(KuafuFightCfg.ins().getPersonalRankReward(this.data));
  }
}
