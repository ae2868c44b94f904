/*
 * Shows the boss rewards from the tables under two tabs, without asking the server. One tab lists
 * the rewards by place; the other lists three fixed rows, each a text with its rewards.
 */
import { SN } from '../../boot/SN';
import { type RewardTab, RewardTableUI } from '../../common/event/RewardTableUI';
import type { Button } from '../../platform/ui/controls';
import { GuildBossCfg } from './GuildBossCfg';
import { GuildBossRankRewardItem_IR, GuildBossRankRewardPreviewItem_IR } from './guildBossRows';

const Tab_Preview = 66;
const Tab_Rank = 67;

/** What the guild boss brings: to all, and to the best. */
export class GuildBossRewardDetailUI extends RewardTableUI<{ tabType?: number } | void> {
  override readonly pskinName = 'guildBossRewardDetailUISkin';
  declare rewardDetailBtn: Button;
  declare rankRewardBtn: Button;

  protected override tabs(): readonly RewardTab[] {
    return [
      [Tab_Preview, this.rewardDetailBtn, 'jiangliyulan'],
      [Tab_Rank, this.rankRewardBtn, 'paimingjiangli'],
    ];
  }
  protected showTab(tabType: number): void {
    const cfg = GuildBossCfg.ins();
    // Only 67 leads to the places; any other number falls through to the preview.
    if (tabType === Tab_Rank) {
      // These rows are bare ids, without the closing row of the table, whereas the preview rows
      // carry their text and rewards with them.
      const rows = cfg.getPersonalRankRewardIds();
      return this.showRewards(this.rewardScroller, { rows, ir: GuildBossRankRewardItem_IR, irsn: 'guildboss_rankreward_item' });
    }
    // The order here is the order on screen: the guild's reward, the last hit, attending.
    const rows = [
      { desc: SN.GS('guildboss_reward_desc'), rewards: cfg.getGuildReward() },
      { desc: SN.GS('guildboss_lasthit_reward_desc'), rewards: cfg.getLastHitReward() },
      { desc: SN.GS('guildboss_attend_reward_desc'), rewards: cfg.getAttendReward() },
    ];
    this.showRewards(this.rewardScroller, { rows, ir: GuildBossRankRewardPreviewItem_IR, irsn: 'guildboss_rewardpreview_item', gap: 1 });
  }
}
