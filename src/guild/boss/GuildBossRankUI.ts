/*
 * Shows two damage rankings, of players and of guilds, under two tabs. Turning to a tab draws what
 * GuildBossMgr holds, then asks the server and draws the reply. Both paths end in showRanks, which
 * drops rows meant for the tab that is not in front.
 */
import { type RewardTab, RewardTableUI } from '../../common/event/RewardTableUI';
import { NetMsg_GUILDBOSS_ViewGuildBossGuildRank, NetMsg_GUILDBOSS_ViewGuildBossPersonalRank } from '../../ids/netMessages';
import type { Messages } from '../../ids/messages';
import type { Button } from '../../platform/ui/controls';
import { GuildBossMgr } from './GuildBossMgr';
import { GuildBossRankItem_IR } from './guildBossRows';

const Tab_Personal = 1;
const Tab_Guild = 2;

/** Who has hurt the guild boss most. Within the event the last ranking is shown until the new one comes. */
export class GuildBossRankUI extends RewardTableUI {
  override readonly pskinName = 'guildBossRankUISkin';
  declare personalBtn: Button;
  declare guildBtn: Button;
  private ranking = Tab_Personal;

  protected override tabs(): readonly RewardTab[] {
    return [
      [Tab_Personal, this.personalBtn, 'paihangbang'],
      [Tab_Guild, this.guildBtn, 'paihangbang'],
    ];
  }
  protected showTab(tabType: number): void {
    // Must be set before any rows are shown, because showRanks compares against it.
    this.ranking = tabType;
    if (tabType === Tab_Guild) {
      this.showGuilds(GuildBossMgr.ins().getGuildRanks());
      // The reply goes straight to the list and is not kept in the manager.
      this.requestMsg(NetMsg_GUILDBOSS_ViewGuildBossGuildRank, undefined, ({ ranks }) => this.showGuilds(ranks));
    } else {
      this.showRanks(Tab_Personal, GuildBossMgr.ins().getPersonalRanks());
      this.requestMsg(NetMsg_GUILDBOSS_ViewGuildBossPersonalRank, undefined, ({ ranks }) => this.showRanks(Tab_Personal, ranks));
    }
  }
  private showGuilds(ranks: readonly Messages['GuildBossGuildRank'][]): void {
    // Renames guildName to name, so that guilds and players share one row type.
    const rows = ranks.map(({ rank, guildName: name, hurt }) => ({ rank, name, hurt }));
    this.showRanks(Tab_Guild, rows);
  }
  /** The player may have turned to the other one meanwhile. */
  private showRanks(tabType: number, rows: readonly { rank: number; name: string; hurt: number }[]): void {
    // If the player turns from tab 1 to tab 2 before the first reply is in, that reply still
    // carries 1 while ranking is 2, and is ignored.
    if (tabType === this.ranking) this.showRewards(this.rewardScroller, { rows, ir: GuildBossRankItem_IR, irsn: 'guildboss_rankitem', gap: 0 });
  }
}
