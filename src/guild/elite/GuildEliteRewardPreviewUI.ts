/*
 * Previews the contest's rewards in three tabs. The tabs method ties each tab number to its
 * button; showTab translates the number into a kind of display, reads the reward ids of that kind
 * from GuildEliteCfg and passes the finished rows to the base class.
 */
import { type RewardTab, RewardTableUI } from '../../common/event/RewardTableUI';
import { CommonRewardPreviewItem_IR } from '../../common/item/rewardRows';
import type { Button } from '../../platform/ui/controls';
import { Display_Guild, Display_Match, Display_Shop, GuildEliteCfg } from './GuildEliteCfg';

/**
 * Exported because GuildEliteUI opens the panel on this tab.
 */
export const Tab_GuildReward = 69;
const Tab_Match = 70;
const Tab_Shop = 71;
/**
 * Tab 70, for example, leads to Display_Match. A new tab needs an entry here as well as in the
 * tabs method, or showTab would look up undefined.
 */
const displays: Readonly<Record<number, number>> = { [Tab_GuildReward]: Display_Guild, [Tab_Match]: Display_Match, [Tab_Shop]: Display_Shop };

/** What the contest of the guilds' elites gives. */
export class GuildEliteRewardPreviewUI extends RewardTableUI<{ tabType?: number } | void> {
  override readonly pskinName = 'guildEliteRewardPreviewUISkin';
  declare guildBtn: Button;
  declare matchBtn: Button;
  declare shopBtn: Button;

  protected override tabs(): readonly RewardTab[] {
    return [
      [Tab_GuildReward, this.guildBtn, 'bangpaijiangli'],
      [Tab_Match, this.matchBtn, 'cansaijiangli'],
      [Tab_Shop, this.shopBtn, 'shangdianjiangli'],
    ];
  }
  protected override showTab(tabType: number): void {
    const cfg = GuildEliteCfg.ins();
    const rows = cfg.getGuildDisplayRewardIds(displays[tabType]).map((id) => ({
      reward: cfg.getGuildDisplayReward(id),
      rewardDesc: cfg.getGuildDisplayDesc(id),
    }));
    this.showRewards(this.rewardScroller, { rows, ir: CommonRewardPreviewItem_IR, irsn: 'common_reward_preview_item' });
  }
}
