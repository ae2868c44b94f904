/*
 * Shows the result of a guild war from the end message that the panel is opened with: the player's
 * own rewards, the winning guild and the place of the player's guild.
 */
import { type EventResult, EventResultUI, toRewards } from '../../common/event/EventResultUI';
import { serverName } from '../../common/rank/person';
import { placeText } from '../../common/rank/place';
import type { Messages } from '../../ids/messages';
import type { Label } from '../../platform/ui/controls';

/** How the guild war ended. */
export class GuildWarRewardUI extends EventResultUI<{ guildwar_end_nty: Messages['GuildWarEndNty'] }> {
  override readonly pskinName = 'guildWarRewardUISkin';
  declare nameLabel: Label;
  declare guildRankLabel: Label;

  protected override result(): EventResult {
    return { rewards: [toRewards(this.data.guildwar_end_nty.personalRewards)] };
  }
  /**
   * The base class refreshes first, then the two labels are filled. With no upper bound on the
   * place, a low-ranked guild still gets its number.
   */
  protected override refresh(): void {
    super.refresh();
    const { top1GuildName, top1GuildId, myGuildRank } = this.data.guildwar_end_nty;
    this.nameLabel.text = serverName(top1GuildName, top1GuildId);
    this.guildRankLabel.text = placeText(myGuildRank, { to: Infinity, ordinal: true });
  }
}
