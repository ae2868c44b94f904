/*
 * Shows the ranking of one boss and, on a second tab, the rewards for it. The ranking is drawn at
 * once from what the manager holds and again when the server has answered. The reward tab needs no
 * request, as its rows come from the config.
 */
import { RewardTableUI, type RewardTab } from '../../common/event/RewardTableUI';
import { NetMsg_LINGJIEBOSS_ViewLingjieBossRank } from '../../ids/netMessages';
import type { Button } from '../../platform/ui/controls';
import { LingjieBossCfg } from './LingjieBossCfg';
import { LingjieBossMgr } from './LingjieBossMgr';
import { LingjieBossRankItem_IR, LingjieBossRankRewardItem_IR } from './lingjieBossRows';

const Tab_Rank = 1;
const Tab_Reward = 2;

/** Who has hurt a boss most, and what that is worth. */
export class LingjieBossRankUI extends RewardTableUI<{ bossId: number; tabType?: number }> {
  override readonly pskinName = 'lingjieBossRankUISkin';
  declare rankBtn: Button;
  declare rewardBtn: Button;

  protected override tabs(): readonly RewardTab[] {
    return [
      [Tab_Rank, this.rankBtn, 'paihangbang'],
      [Tab_Reward, this.rewardBtn, 'jiangliyulan'],
    ];
  }
  protected showTab(tabType: number): void {
    if (tabType === Tab_Reward) return this.showBossRewards();
    // The stored ranking may belong to another boss; the list is then empty until the reply comes.
    this.showRanks();
    this.requestMsg(NetMsg_LINGJIEBOSS_ViewLingjieBossRank, { bossId: this.data.bossId }, () => this.showRanks());
  }
  private showRanks(): void {
    const rows = LingjieBossMgr.ins().getViewRankInfos(this.data.bossId);
    // The disabled button marks the ranking as the tab on show. A reply that comes after a change
    // to the rewards must not overwrite them.
    if (!this.rankBtn.enabled) this.showRewards(this.rewardScroller, { rows, ir: LingjieBossRankItem_IR, irsn: 'lingjieboss_rankitem', gap: 0 });
  }
  private showBossRewards(): void {
    const { bossId } = this.data;
    // In these two rows id is the boss, and rank tells them apart; in the rows of places id is the
    // reward row. isRankReward says which meaning holds, as rank starts at 1 in both groups.
    const ofBoss = [1, 2].map((rank) => ({ id: bossId, rank, isRankReward: false }));
    const ofPlaces = LingjieBossCfg.ins()
      .getRankRewardIds()
      .map((id, i) => ({ id, rank: i + 1, isRankReward: true }));
    const rows = [...ofBoss, ...ofPlaces];
    this.showRewards(this.rewardScroller, { rows, ir: LingjieBossRankRewardItem_IR, irsn: 'lingjieboss_rewarditem', gap: 0 });
  }
}
