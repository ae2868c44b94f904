/*
 * Sets the guild elite map apart from other special maps: team leadership holds nobody back, no
 * team following is reset, and appointments are redrawn when the server reports them.
 */
import { sameId } from '../../engine/ids';
import { GuildEliteMgr } from '../../guild/elite/GuildEliteMgr';
import { FightType_GuildElite } from '../../ids/fightTypes';
import { NetMsg_GUILD_onGuildEliteLookBattleNty } from '../../ids/netMessages';
import { SpecialMapLayer } from './SpecialMapLayer';

/** The guilds' elites: each walks by itself, and carries what it is in its team. */
export class GuildEliteMapLayer extends SpecialMapLayer {
  protected override readonly _fight_type = FightType_GuildElite;
  override isShowGuildElite(): boolean {
    return true;
  }
  /**
   * True means the action may go on, so members who do not lead pass as well.
   */
  override checkTeamLeaderOpOnly(): boolean {
    return true;
  }
  override resetTeamFollow(): void {}

  protected override regNetMsgHdlr(): void {
    super.regNetMsgHdlr();
    this.addNetMsgHdlr(NetMsg_GUILD_onGuildEliteLookBattleNty, () => this.onNetMsg_GUILD_onGuildEliteLookBattleNty());
  }
  /** Somebody was appointed. */
  onNetMsg_GUILD_onGuildEliteLookBattleNty(): void {
    // The message's content is not used; every player of the own guild is looked up again by
    // entity id.
    for (const player of this._players.values())
      if (sameId(player.getGuildId(), this.getCurPlayerGuildId())) player.refreshGuildEliteImg(GuildEliteMgr.ins().getAppointType(player.entityId));
  }
}
