import { PanelUILayer } from '../../app/PanelUILayer';
import * as Net from '../../ids/netMessages';
import type { Label } from '../../platform/ui/controls';
import { Guild2Mgr } from '../Guild2Mgr';
import { GuildCfg } from '../GuildCfg';
import { GuildTmpMgr } from '../GuildTmpMgr';

/** The guild's card, and the ways to all that it has. */
export class SubGuildHallUI extends PanelUILayer {
  readonly pskinName = 'subGuildHallUISkin';
  declare nameLabel: Label;
  declare chairmanLabel: Label;
  declare memberLabel: Label;
  declare fundLabel: Label;
  declare lvLabel: Label;
  declare noticeLabel: Label;

  override onSubTabIn(): void {
    super.onSubTabIn();
    this.requestMsg(Net.NetMsg_GUILD_GetGuildInfo, undefined);
  }
  protected override regNetMsgHdlrs(): void {
    const { NetMsg_GUILD_GetGuildInfo, NetMsg_GUILD_RecruitSetting, NetMsg_GUILD_KickOffGuildMember, NetMsg_GUILD_GuildRename } = Net;
    for (const id of [NetMsg_GUILD_GetGuildInfo, NetMsg_GUILD_RecruitSetting, NetMsg_GUILD_KickOffGuildMember, NetMsg_GUILD_GuildRename])
      this.addNetMsgHdlr(id, () => this.refresh());
    this.addNetMsgHdlr(Net.NetMsg_GUILD_GuildDonate, () => {
      this.requestMsg(Net.NetMsg_GUILD_GetGuildInfo, undefined);
      this.refresh();
    });
    this.addNetMsgHdlr(Net.NetMsg_GUILD_GuildMerge, () => this.refreshAcceptCode());
  }
  protected override refresh(): void {
    const guild = GuildTmpMgr.ins();
    const lv = guild.getGuildLv();
    this.nameLabel.text = guild.getGuildName();
    this.chairmanLabel.text = guild.getGuildChairmanName();
    this.memberLabel.text = `${guild.getMemberCount()}/${GuildCfg.ins().getGuildCapacity(lv)}`;
    this.fundLabel.text = `${guild.getGuildFund()}/${GuildCfg.ins().getGuildUpCost(lv) ?? '—'}`;
    this.lvLabel.text = String(lv);
    this.noticeLabel.text = guild.getGuildNotice();
  }
  /** After a merge that took effect. */
  private refreshAcceptCode(): void {
    if (Guild2Mgr.ins().getAcceptCode() !== 0) return;
    this.requestMsg(Net.NetMsg_GUILD_GuildConvertList, { isCost: false });
    this.requestMsg(Net.NetMsg_GUILD_GuildIncenseInfo, undefined);
    this.requestMsg(Net.NetMsg_GUILD_GetGuildInfo, undefined);
  }
}
