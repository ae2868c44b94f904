/*
 * Shows the own guild's elite, with a link to the record of past battles and a button that enters
 * the contest's map. Entering the tab requests the data, and refresh rebuilds the rows from
 * eliteRows for GuildEliteItem_IR to draw.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { openPanel } from '../../common/openPanel';
import { NetMsg_GUILD_GetGuildInfo, NetMsg_GUILD_onGuildEliteLookBattleNty } from '../../ids/netMessages';
import { Panel_GuildEliteRecordUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { type EliteRow, eliteRows, GuildEliteItem_IR } from './GuildEliteItem_IR';
import { GuildEliteMgr } from './GuildEliteMgr';

/** The elite of the own guild, and the way to the contest's map. */
export class SubGuildEliteMemberUI extends PanelUILayer {
  readonly pskinName = 'subGuildEliteMemberUISkin';
  declare memberScroller: Scroller;
  declare recordLabel: Label;
  declare enterBtn: Button;
  private readonly rows = new ArrayCollection<EliteRow>();

  protected override initCommon(): void {
    this.bindList(this.memberScroller, { dp: this.rows, ir: GuildEliteItem_IR, irsn: 'guildelite_item02', layout: new VerticalLayout({ gap: 6 }) });
    this.bindLink(this.recordLabel, () => openPanel(Panel_GuildEliteRecordUI));
    this.bindTap(this.enterBtn, () => GuildEliteMgr.ins().enterScene());
  }
  protected override regNetMsgHdlrs(): void {
    // The same push also brings battles, so the manager is asked first whether this one is about
    // the own appointments. Without that test the list would be rebuilt for answers that don't
    // concern it.
    this.addNetMsgHdlr(NetMsg_GUILD_onGuildEliteLookBattleNty, (look) => GuildEliteMgr.ins().isOwnAppointment(look) && this.refresh());
  }
  protected override refresh(): void {
    this.rows.replaceAll(eliteRows());
  }
  override onSubTabIn(): void {
    // Asked here and not in initCommon, so that coming back to the tab fetches the members anew.
    GuildEliteMgr.ins().reqMemberInfo();
    this.requestMsg(NetMsg_GUILD_GetGuildInfo, undefined);
  }
}
