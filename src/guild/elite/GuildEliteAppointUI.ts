/*
 * Shows the posts of the own guild's elite while the truce allows changes. It asks GuildEliteMgr
 * for the members on opening and draws the rows again when a push about the own guild arrives.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { NetMsg_GUILD_onGuildEliteLookBattleNty } from '../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { type EliteRow, eliteRows, GuildEliteItem_IR } from './GuildEliteItem_IR';
import { GuildEliteMgr } from './GuildEliteMgr';

/** The members change places before the final. */
export class GuildEliteAppointUI extends PanelUILayer {
  readonly pskinName = 'guildEliteAppointUISkin';
  declare bgComp: BgComp;
  declare memberScroller: Scroller;
  private readonly rows = new ArrayCollection<EliteRow>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.memberScroller, { dp: this.rows, ir: GuildEliteItem_IR, irsn: 'guildelite_item02', layout: new VerticalLayout({ gap: 6 }) });
    GuildEliteMgr.ins().reqMemberInfo();
  }
  protected override regNetMsgHdlrs(): void {
    // The redraw reads GuildEliteMgr and not the push itself, so the manager must have stored the
    // push by then.
    this.addNetMsgHdlr(NetMsg_GUILD_onGuildEliteLookBattleNty, (look) => GuildEliteMgr.ins().isOwnAppointment(look) && this.refresh());
  }
  protected override refresh(): void {
    // The rows carry only the post and the truce flag; each looks up its members when it is drawn.
    this.rows.replaceAll(eliteRows(true));
  }
}
