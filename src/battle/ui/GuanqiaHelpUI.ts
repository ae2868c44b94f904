/*
 * Sends a call for help with a stage to the world or to the guild. Both links end in the same
 * method, which closes the panel and sends the channel; the guild link checks membership first.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { GuildMgr } from '../../guild/GuildMgr';
import { NetMsg_DUNGEON_SeekHelp } from '../../ids/netMessages';
import type { Label } from '../../platform/ui/controls';
import { Channel_Guild, Channel_World } from '../../social/chat/channels';

/** Asks others for help with the next stage. */
export class GuanqiaHelpUI extends PanelUILayer {
  readonly pskinName = 'guanqiaHelpUISkin';
  declare bgComp?: BgComp;
  declare worldLabel: Label;
  declare guildLabel: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindLink(this.worldLabel, () => this.seekHelp(Channel_World), false);
    this.bindLink(this.guildLabel, () => this.seekGuildHelp(), false);
  }
  private seekGuildHelp(): void {
    // Without a guild the panel stays open behind the tip, so the world link can still be used.
    if (GuildMgr.ins().hasGuild()) this.seekHelp(Channel_Guild);
    else SN.AMTK('please_join_guild');
  }
  private seekHelp(channelType: number): void {
    this.close();
    // The channel is the whole content of the request; no stage is named in it.
    NetMsgHdlr.ins().requestMsg(NetMsg_DUNGEON_SeekHelp, { channelType });
  }
}
