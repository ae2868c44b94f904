import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { sortBy } from '../../common/lists/sortBy';
import { openPanel } from '../../common/openPanel';
import { sameId } from '../../engine/ids';
import * as Net from '../../ids/netMessages';
import { Panel_GuildCreateUI, Panel_GuildUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { Guild2Mgr } from '../Guild2Mgr';
import { GuildListItem_IR, type GuildListRow } from './GuildListItem_IR';

type GuildInfo = GuildListRow['info'];
const PAGE = 10;

/** The guilds of the server: to join one, or, with `op_forbit`, to look at them from one's own. */
export class GuildListUI extends PanelUILayer<{ op_forbit?: boolean } | void> {
  readonly pskinName = 'guildListUISkin';
  protected override readonly descKey = 'guild_desc';
  declare bgComp: BgComp;
  declare guildScroller: Scroller;
  declare createBtn: Button;
  /** Offers to found a guild while the server has none. */
  declare createLabel: Label;
  private readonly op_forbit = this.data?.op_forbit ?? false;
  private readonly guilds = new ArrayCollection<GuildListRow>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: 4, paddingTop: 1 });
    this.bindList(this.guildScroller, { dp: this.guilds, ir: GuildListItem_IR, irsn: 'guildlist_item01', layout });
    this.bindPanel(this.createBtn, Panel_GuildCreateUI);
    this.bindLink(this.createLabel, () => openPanel(Panel_GuildCreateUI));
    this.createBtn.visible = !this.op_forbit;
    this.createLabel.visible = false;
    this.reqGuilds();
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_GUILD_CreateGuild, () => this.enter());
    this.addNetMsgHdlr(Net.NetMsg_GUILD_GuildJoinTipsNty, ({ allow }) => allow && this.enter());
    for (const id of [
      Net.NetMsg_GUILD_ApplyJoinGuild,
      Net.NetMsg_GUILD_CancelApplyJoinGuild,
      Net.NetMsg_GUILD_onRefuseGuildApplicantNty,
      Net.NetMsg_GUILD_GuildMergeInfoNty,
    ])
      this.addNetMsgHdlr(id, () => this.reqGuilds());
    this.addNetMsgHdlr(Net.NetMsg_GUILD_GuildMerge, () => Guild2Mgr.ins().getAcceptCode() === 0 && this.reqGuilds());
  }
  private enter(): void {
    this.close();
    openPanel(Panel_GuildUI);
  }

  private reqGuilds(): void {
    this.requestMsg(Net.NetMsg_GUILD_QueryGuildInfo, { fromIndex: 0, toIndex: PAGE }, ({ guildInfos }) => {
      if (!guildInfos.length && !this.op_forbit) return void (this.createLabel.visible = true);
      this.createLabel.visible = false;
      this.showGuilds(guildInfos);
      if (this.op_forbit && guildInfos.length >= PAGE) this.reqApplicants(guildInfos, PAGE);
    });
  }
  private showGuilds(infos: readonly GuildInfo[]): void {
    this.guilds.replaceAll(sortBy(infos, ({ rank }) => rank).map((info) => ({ info, op_forbit: this.op_forbit })));
  }
  /** A guild that would join this one is listed too, however far down it stands: it is answered here. */
  private reqApplicants(listed: readonly GuildInfo[], fromIndex: number): void {
    const isListed = (id: number): boolean => listed.some(({ guildId }) => sameId(guildId, id));
    const missing = Guild2Mgr.ins()
      .getMergeApplies()
      .filter(({ guildId }) => !isListed(guildId));
    if (!missing.length) return;
    this.requestMsg(Net.NetMsg_GUILD_QueryGuildInfo, { fromIndex, toIndex: fromIndex + PAGE }, ({ guildInfos }) => {
      const all = [...listed, ...guildInfos.filter((info) => missing.some(({ guildId }) => sameId(guildId, info.guildId)))];
      this.showGuilds(all);
      if (guildInfos.some(({ rank }) => rank > fromIndex)) this.reqApplicants(all, fromIndex + PAGE);
    });
  }
}
