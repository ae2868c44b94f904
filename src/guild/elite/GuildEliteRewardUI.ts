/*
 * Shows the two leading guilds and the rewards once the contest is over. The end notice comes in
 * as the panel's data: result converts its two reward lists for the base class, and refresh adds
 * the guild names and picks the caption that suits the player.
 */
import { type EventResult, EventResultUI, toRewards } from '../../common/event/EventResultUI';
import { serverName } from '../../common/rank/person';
import type { Messages } from '../../ids/messages';
import type { Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { GuildEliteMgr } from './GuildEliteMgr';

/** How the contest of the guilds' elites ended. */
export class GuildEliteRewardUI extends EventResultUI<{ act_end_nty: Messages['GuildEliteEndNty'] }> {
  override readonly pskinName = 'guildEliteRewardUISkin';
  declare guildLabel1: Label;
  declare guildLabel2: Label;
  /** The caption of the rewards for everybody; the next one is for the elite's members. */
  declare captionLabel1: Label;
  declare captionLabel2: Label;

  protected override result(): EventResult {
    const { guildRewards, teamRewards } = this.data.act_end_nty;
    return { rewards: [toRewards(guildRewards), toRewards(teamRewards)] };
  }
  protected override refresh(): void {
    super.refresh();
    const { top1GuildName, top1GuildId, top2GuildName, top2GuildId } = this.data.act_end_nty;
    // Looked up by the player's own role id at each refresh. The two captions are switched with
    // opposite values, so exactly one of them is visible.
    const isMember = GuildEliteMgr.ins().isAppoint(RoleMgr.ins().getRoleId());
    this.guildLabel1.text = serverName(top1GuildName, top1GuildId);
    this.guildLabel2.text = serverName(top2GuildName, top2GuildId);
    this.captionLabel1.visible = !isMember;
    this.captionLabel2.visible = isMember;
  }
}
